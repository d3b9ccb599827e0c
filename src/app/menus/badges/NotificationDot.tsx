/*
 * Draws a round dot, 14 wide with a radius of 7; the caller's style comes last, so it can place
 * the dot or change its look.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '../../../ui/theme/tokens';

/** Something waits for the user in the account area. */
export function NotificationDot({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.dot, style]} />;
}

const styles = StyleSheet.create({
  dot: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: color.white,
    backgroundColor: color.primary500,
  },
});
