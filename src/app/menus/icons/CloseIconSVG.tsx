/*
 * Draws two crossing diagonals as strokes coloured by `SVGFill`. With round ends they reach from
 * 0.5 to 15.5, which keeps them inside the 16-unit box.
 */
import Svg, { Path } from 'react-native-svg';
import { grays } from '../../../ui/theme/tokens';
import type { MenuIconProps } from './iconProps';

/** A cross. */
export function CloseIconSVG({
  SVGFill = grays.iconGray,
  SVGWidth = 16,
  SVGHeight = 16,
}: MenuIconProps) {
  return (
    <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 16 16">
      <Path
        d="M1.5 1.5l13 13M14.5 1.5l-13 13"
        fill="none"
        stroke={SVGFill}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
