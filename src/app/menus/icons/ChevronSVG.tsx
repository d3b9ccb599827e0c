/*
 * Draws a stroked angle, so `SVGFill` colours the line and the inside stays empty. The mobile menu
 * turns it by 90 degrees for "back" and by -90 for "open".
 */
import Svg, { Path } from 'react-native-svg';
import { grays } from '../../../ui/theme/tokens';
import type { MenuIconProps } from './iconProps';

/** An angle that points down. */
export function ChevronSVG({
  SVGFill = grays.iconGray,
  SVGWidth = 16,
  SVGHeight = 16,
}: MenuIconProps) {
  return (
    <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 16 16">
      <Path
        d="M3 5.75l5 5 5-5"
        fill="none"
        stroke={SVGFill}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
