/*
 * Draws an arrow that leaves an open frame, as a single path in one colour.
 */
import Svg, { Path } from 'react-native-svg';
import { color } from '../../../ui/theme/tokens';

interface NewWindowSVGProps {
  SVGFill?: string;
  SVGWidth?: number;
  SVGHeight?: number;
}

/** Marks a link that leaves the app. */
export function NewWindowSVG(props: NewWindowSVGProps) {
  // The default size equals the view box of 24 by 25, so the path is drawn unscaled. Keep that
  // ratio for other sizes, or empty space appears around the icon.
  const { SVGFill = color.lightForeground1, SVGWidth = 24, SVGHeight = 25 } = props;
  return (
    <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 24 25" fill="none">
      <Path
        d="M6 4.5h5v2H6.500a1 1 0 0 0-1 1v10.500a1 1 0 0 0 1 1H17a1 1 0 0 0 1-1V13.500h2V18.500a2.500 2.500 0 0 1-2.500 2.500H6a2.500 2.500 0 0 1-2.500-2.500V7A2.500 2.500 0 0 1 6 4.500zM13.500 4.500H20V11h-2V7.900l-6.800 6.800-1.400-1.400L16.600 6.500h-3.100z"
        fill={SVGFill}
      />
    </Svg>
  );
}
