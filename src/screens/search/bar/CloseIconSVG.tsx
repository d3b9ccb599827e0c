/*
 * One stroked, unfilled path holds both the ring and the two diagonals, so a single colour paints
 * the whole; the 20-unit view box scales it to the size passed in.
 */
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface CloseIconSVGProps {
  SVGFill: ColorValue;
  SVGWidth: number;
  SVGHeight: number;
}

/** A cross in a circle. */
export function CloseIconSVG({ SVGFill, SVGWidth, SVGHeight }: CloseIconSVGProps) {
  return (
    <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 20 20" fill="none">
      <Path
        d="M18 10a8 8 0 1 1-16 0 8 8 0 0 1 16 0ZM7.25 7.25l5.5 5.5M12.75 7.25l-5.5 5.5"
        stroke={SVGFill}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
