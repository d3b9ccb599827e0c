/*
 * Draws the outline of a bookmark: the fill colour goes to the stroke alone, and the fixed 19 by
 * 19 view box scales the path to the wanted size.
 */
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface BookmarkSVGProps {
  SVGFill?: ColorValue;
  SVGWidth?: number;
  SVGHeight?: number;
}

export function BookmarkSVG(props: BookmarkSVGProps) {
  const { SVGFill = '#6C6E6F', SVGWidth = 19, SVGHeight = 19 } = props;
  return (
    <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 19 19" fill="none">
      <Path
        d="M4.5 2h10v15l-5-4-5 4V2Z"
        stroke={SVGFill}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
