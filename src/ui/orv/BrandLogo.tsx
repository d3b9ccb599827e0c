import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { brandSign, brandWord } from '../icons/brandPaths';

/** The sign and the name of the house, as large as the space it is given allows. */
export function BrandLogo({ SVGFill }: { SVGFill: ColorValue }) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 400 124" accessibilityLabel="Velmor" role="img">
      <Path d={brandSign} fill={SVGFill} transform="translate(22 27) scale(0.73)" />
      <Path
        d={brandWord}
        fill="none"
        stroke={SVGFill}
        strokeWidth={7}
        strokeMiterlimit={2}
        transform="translate(110 40)"
      />
    </Svg>
  );
}

export { BrandLogo as BrandLogoSVG };
