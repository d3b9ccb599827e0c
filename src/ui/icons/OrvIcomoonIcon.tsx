import type { ComponentProps } from 'react';
import { type ColorValue, StyleSheet, Text } from 'react-native';
import glyphs from './glyphs.json';

export type IconName = keyof typeof glyphs;

export interface OrvIcomoonIconProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  name: IconName;
  /** Size and colour may also come as `fontSize` and `color` of the style. */
  size?: number;
  color?: ColorValue;
}

/** A glyph of the app's icon font. Screen readers pass over it unless it has a label. */
export function OrvIcomoonIcon({ name, size = 16, color, style, ...rest }: OrvIcomoonIconProps) {
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={!rest.accessibilityLabel}
      {...rest}
      style={[{ fontSize: size, color }, style, styles.glyph]}
    >
      {name in glyphs ? String.fromCodePoint(glyphs[name]) : null}
    </Text>
  );
}

const styles = StyleSheet.create({
  glyph: {
    fontFamily: 'icomoon',
    fontWeight: 'normal',
    fontStyle: 'normal',
    letterSpacing: 0,
    includeFontPadding: false,
  },
});
