/*
 * Lets a caller set an icon's colour and size, or leave them to the icon's own defaults.
 */
import type { ColorValue } from 'react-native';

export interface MenuIconProps {
  SVGFill?: ColorValue;
  SVGWidth?: number;
  SVGHeight?: number;
}
