/*
 * Draws one tab with its title, an optional count and a line under it when selected.
 * SearchTabPanel holds the selection, and a press on the selected tab is reported too.
 */
import { StyleSheet } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

interface SearchTabProps {
  title: string;
  /**
   * Zero is a real count: it gives "Auction (0)", while undefined gives plain "Auction".
   */
  count?: number;
  isSelected: boolean;
  onPress: () => void;
}

export function SearchTab({ title, count, isSelected, onPress }: SearchTabProps) {
  return (
    <OrvTouchableOpacity
      role="tab"
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.selected]}
    >
      <OrvText style={[CommonTextStyles.body1Text, !isSelected && styles.faint]}>
        {count === undefined ? title : `${title} (${count})`}
      </OrvText>
    </OrvTouchableOpacity>
  );
}

/**
 * The transparent border keeps its 2 points reserved, so the title doesn't shift when selection
 * colours it.
 */
const styles = StyleSheet.create({
  tab: {
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: color.lightForeground1 },
  faint: { color: color.lightForeground3 },
});
