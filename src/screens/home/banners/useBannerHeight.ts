import { useEffect, useState } from 'react';
import { Image } from 'react-native';

const UNKNOWN_HEIGHT = 400;

/** The height at which a picture of this width shows whole. The last one holds until it is known. */
export function useBannerHeight(width: number, src?: string): number {
  const [proportion, setProportion] = useState<number>();
  useEffect(() => {
    if (!src) return;
    let isWanted = true;
    Image.getSize(
      src,
      (fullWidth, fullHeight) => {
        if (isWanted && fullWidth > 0) setProportion(fullHeight / fullWidth);
      },
      // The slide stays as high as the last one.
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [src]);
  return proportion === undefined ? UNKNOWN_HEIGHT : width * proportion;
}
