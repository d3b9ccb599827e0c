import type { ComponentProps, Ref } from 'react';
import { StyleSheet, Text } from 'react-native';
import { fontFamily } from '../theme/tokens';

export type OrvTextProps = ComponentProps<typeof Text> & { ref?: Ref<Text> };

/** Text in the app's own font, unless its style names another. */
export function OrvText({ style, ...rest }: OrvTextProps) {
  return <Text {...rest} style={[styles.base, style]} />;
}

const styles = StyleSheet.create({ base: { fontFamily: fontFamily.AktivGrotesk } });
