/*
 * Draws the bill's labels without amounts. By default the drawing of 400 by 250 is scaled by 100 /
 * 250 = 0.4.
 */
import { labelBars } from './OrvEmptyBillingSummaryLoader';
import { Skeleton } from './Skeleton';
import { type LoaderProps, viewSizeOf } from './size';

export function OrvEmptyShippingAddressLoader({ width, height, ...rest }: LoaderProps) {
  const viewSize = viewSizeOf({ width, height }, [400, 250]);
  return <Skeleton width={400} height={100} viewSize={viewSize} bars={labelBars} {...rest} />;
}
