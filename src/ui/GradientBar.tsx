/*
 * Turns a `Gradient` token, whose colours and locations are parallel lists, into a horizontal
 * band, and hands style, test id and children on to `LinearGradient`, so the children lie on the
 * colours.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Gradient } from './theme/tokens';

interface GradientBarProps {
  gradient: Gradient;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Colours that run from the left edge to the right one. */
export function GradientBar({ gradient, ...rest }: GradientBarProps) {
  return (
    <LinearGradient
      colors={gradient.color}
      locations={gradient.location}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      {...rest}
    />
  );
}
