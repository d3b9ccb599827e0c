/*
 * Draws a button in the shape of the header's search field, using the same pill styles, and calls
 * `onPress` when touched; it takes no text itself.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { color, fontSize } from '../../ui/theme/tokens';
import { searchPill } from './searchPill';

/** Looks like the search field and leads to it. */
export function SearchTabButton({ onPress }: { onPress: () => void }) {
  // One text serves as both the visible words and the accessibility label.
  const placeholder = appI18n.string(translationKeys.search.placeholder);
  return (
    <OrvTouchableOpacity
      onPress={onPress}
      accessibilityLabel={placeholder}
      style={searchPill.frame}
    >
      <View style={searchPill.icon}>
        <OrvIcomoonIcon name="search" size={18} color={color.lightForeground3} />
      </View>
      <OrvText style={styles.text} numberOfLines={1}>
        {placeholder}
      </OrvText>
    </OrvTouchableOpacity>
  );
}

/**
 * Shrinking lets a long placeholder stay inside the row, where it is cut to one line.
 */
const styles = StyleSheet.create({
  text: { flexShrink: 1, color: color.lightForeground3, fontSize: fontSize.xNormal },
});
