/*
 * Turns a list of options into pressable tabs and reports the pressed one to the caller, who keeps
 * the selection and hands it back as `selected`. The result is a bare array without a container,
 * so the row around the tabs is the caller's to draw.
 */
import { useWindowDimensions } from 'react-native';
import { OrvText } from '../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { AccountLotListStyles } from './AccountLotListStyles';

interface TabsProps<Option extends { title: string }> {
  options: readonly Option[];
  /** The title of the open one. */
  selected?: string;
  onSelect: (option: Option) => void;
}

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** The tabs above a list, of which the open one is underlined. */
export function Tabs<Option extends { title: string }>(props: TabsProps<Option>) {
  const styles = pickStyles(useWindowDimensions().width);
  return props.options.map((option) => {
    // Titles serve both as React keys and as the mark of the open tab, so they must differ within
    // one list. Without `selected` no tab is underlined.
    const isSelected = option.title === props.selected;
    return (
      <OrvTouchableOpacity
        key={option.title}
        role="tab"
        accessibilityState={{ selected: isSelected }}
        onPress={() => props.onSelect(option)}
        style={[styles.tab, isSelected && styles.activeTab]}
      >
        <OrvText style={[styles.tabText, isSelected && styles.activeTabText]}>
          {option.title}
        </OrvText>
      </OrvTouchableOpacity>
    );
  });
}
