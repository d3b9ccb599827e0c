/*
 * Picks a skeleton by the name of the content it stands for and passes the remaining SVG props on
 * to it. It keeps no state. A missing or unknown pallet ends in the text skeleton.
 */
import { OrvEmptyBillingSummaryLoader } from './OrvEmptyBillingSummaryLoader';
import { OrvEmptyFadingListLoader } from './OrvEmptyFadingListLoader';
import { OrvEmptyShippingAddressLoader } from './OrvEmptyShippingAddressLoader';
import { OrvEmptyTextLoader } from './OrvEmptyTextLoader';
import { OrvThreeDotsLoader } from './OrvThreeDotsLoader';
import { Skeleton } from './Skeleton';
import { type LoaderProps, viewSizeOf } from './size';

export type OrvContentLoaderPallet =
  | 'TEXT'
  | 'BILLING_TOTAL'
  | 'FADING_LIST'
  | 'SHIPPING_ADDRESS'
  | 'THREE_DOTS'
  | 'SINGLE_LOADING_BAR';

export interface OrvContentLoaderProps extends LoaderProps {
  pallet?: OrvContentLoaderPallet;
}

/** Stands in for content of the given kind. Only text and single bars take another size. */
export function OrvContentLoader({ pallet, width, height, ...rest }: OrvContentLoaderProps) {
  // Width and height are already taken out of rest, so the kinds of fixed size don't receive them
  // and use their defaults.
  switch (pallet) {
    case 'BILLING_TOTAL':
      return <OrvEmptyBillingSummaryLoader {...rest} />;
    case 'FADING_LIST':
      return <OrvEmptyFadingListLoader {...rest} />;
    case 'SHIPPING_ADDRESS':
      return <OrvEmptyShippingAddressLoader {...rest} />;
    case 'THREE_DOTS':
      return <OrvThreeDotsLoader {...rest} />;
    case 'SINGLE_LOADING_BAR':
      // A width such as "100%" is no number of points, so the drawing stays 284 wide. "none" then
      // stretches the bar over the whole width, where the default would keep its proportions and
      // centre it.
      return (
        <Skeleton
          width={width || 284}
          height={height || 28}
          viewSize={viewSizeOf({ width, height }, [284, 20])}
          bars={[[0, 0, 284, 28]]}
          preserveAspectRatio={typeof width === 'string' ? 'none' : undefined}
          {...rest}
        />
      );
    default:
      return <OrvEmptyTextLoader width={width} height={height} {...rest} />;
  }
}
