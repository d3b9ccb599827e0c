/*
 * Draws a full-width line of height 1; `dividerStyles` comes last in the style array, so it can
 * override the line's size, colour and margins.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '../theme/tokens';

export const OrvDivider = memo(function OrvDivider({
  dividerStyles,
}: {
  dividerStyles?: StyleProp<ViewStyle>;
}) {
  return <View style={[styles.divider, dividerStyles]} />;
});

const styles = StyleSheet.create({
  divider: { width: '100%', height: 1, backgroundColor: color.lightStroke2, marginVertical: 10 },
});
