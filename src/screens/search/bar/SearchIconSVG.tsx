/*
 * Draws lens and handle as one stroked, unfilled path, scaled from a 16-unit view box. Colour and
 * size have separate defaults, so SearchButton passes a size and still gets the faint colour.
 */
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { color } from '../../../ui/theme/tokens';

interface SearchIconSVGProps {
  SVGFill?: ColorValue;
  SVGWidth?: number;
  SVGHeight?: number;
}

/** A magnifier. */
export function SearchIconSVG({
  SVGFill = color.lightForeground3,
  SVGWidth = 15,
  SVGHeight = 15,
}: SearchIconSVGProps) {
  return (
    <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 16 16" fill="none">
      <Path
        d="M11.5 6.75a4.75 4.75 0 1 1-9.5 0 4.75 4.75 0 0 1 9.5 0ZM10.2 10.2 14 14"
        stroke={SVGFill}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
