/*
 * Shows a centred white text on a coloured box as wide as its parent. With the role "status",
 * screen readers can announce it without the focus moving there.
 */
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color as colors } from '../../../ui/theme/tokens';

interface ColorBannerProps {
  /**
   * Doubles as the key into `ColorBannerStyles`, so a new value needs a style of the same name.
   */
  color: 'info' | 'success';
  text: string;
}

/** A notice above a form. */
export function ColorBanner({ color, text }: ColorBannerProps) {
  return (
    <View role="status" style={[ColorBannerStyles.container, ColorBannerStyles[color]]}>
      <OrvText style={ColorBannerStyles.text}>{text}</OrvText>
    </View>
  );
}

const ColorBannerStyles = StyleSheet.create({
  container: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 32,
    padding: 16,
    borderRadius: 8,
  },
  text: { ...CommonTextStyles.body2StrongText, color: colors.white, textAlign: 'center' },
  info: { backgroundColor: colors.primary500 },
  success: { backgroundColor: colors.lightSuccess500 },
});
