/*
 * Shows the image component with different shapes and sources, then the brand logo in two sizes
 * and the app's fallback screen. The pictures are drawn in code, so these examples need no image
 * server.
 */
import { View } from 'react-native';
import { BrandLogo } from '../../../src/ui/orv/BrandLogo';
import { OrvAppFallback } from '../../../src/ui/orv/loaders/OrvAppFallback';
import { OrvImage } from '../../../src/ui/orv/OrvImage';
import { Shelf } from '../Shelf';

/**
 * The encoding is needed because a bare # in the fill colour would end the data address there. The
 * circle is placed by percentages: at 200 by 320 its centre lies at 100, 128.
 */
const drawing = (width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
      <rect width="100%" height="100%" fill="#50A36C"/><circle cx="50%" cy="40%" r="40" fill="white"/>
    </svg>`,
  )}`;

export default function Pictures() {
  // The .invalid domain is reserved and never resolves, so that image fails on every machine.
  return (
    <>
      <Shelf title="OrvImage: upright, wide, backdrop, by width alone, unreachable, without address">
        <OrvImage src={drawing(200, 320)} style={{ width: 116, height: 116 }} effect="blur" />
        <OrvImage src={drawing(320, 200)} style={{ width: 116, height: 116 }} />
        <OrvImage src={drawing(200, 320)} style={{ width: 116, height: 116 }} isBackdrop />
        <OrvImage src={drawing(200, 320)} width={80} />
        <OrvImage
          src="https://nowhere.invalid/a.png"
          alt="Card"
          style={{ width: 116, height: 116 }}
        />
        <OrvImage style={{ width: 200, height: 116 }} />
      </Shelf>
      <Shelf title="BrandLogo">
        <View style={{ width: 200, height: 60 }}>
          <BrandLogo SVGFill="#191919" />
        </View>
        <View style={{ width: 120, height: 40 }}>
          <BrandLogo SVGFill="#065FF5" />
        </View>
      </Shelf>
      <View style={{ height: 780 }}>
        <OrvAppFallback />
      </View>
    </>
  );
}
