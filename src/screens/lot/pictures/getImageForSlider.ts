import { Dimensions } from 'react-native';
import { ResponsiveImgBreakpoint } from '../../../config/breakpoints';
import type { LotSliderImage } from '../../../utils/images';

/** The address of each picture, in the size that suits the window or in the largest one. */
export function getImageForSlider(images: LotSliderImage[], isZoomed = false) {
  const { width } = Dimensions.get('window');
  const { mobile, tablet } = ResponsiveImgBreakpoint;
  return images.map(({ small, medium, large, extraLarge }) => {
    if (isZoomed) return extraLarge;
    if (width <= mobile) return small;
    return width <= tablet ? medium : large;
  });
}
