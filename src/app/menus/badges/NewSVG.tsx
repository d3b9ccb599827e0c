/*
 * Draws a small filled box with the word New in it. The caller's containerStyle comes after the
 * box's own style, so it can place the box and also override its padding, corners or colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

/** Marks an entry that wasn't there before. */
export function NewSVG({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.box, containerStyle]}>
      <OrvText style={[CommonTextStyles.caption3Text, styles.text]}>New</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: color.primary500,
  },
  text: { color: color.lightBackground1 },
});
