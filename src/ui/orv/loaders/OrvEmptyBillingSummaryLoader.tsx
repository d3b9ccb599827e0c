/*
 * Draws the skeleton of a bill: labels on the left, amounts on the right and a thin line above the
 * last row.
 */
import { Skeleton, type SkeletonProps } from './Skeleton';
import { type LoaderProps, viewSizeOf } from './size';

/** The lines of a form or bill, which the address skeleton shares. */
export const labelBars: SkeletonProps['bars'] = [
  [0, 0, 107, 15],
  [0, 25, 125, 15],
  [0, 52, 138, 15],
  [0, 79, 79, 15],
  [0, 109, 55, 15],
  [0, 141, 93, 15],
];

/**
 * The amounts repeat the y of the labels, so a moved label needs its amount moved too. The last
 * row, at 184, lies under the line at 172.
 */
const bars: SkeletonProps['bars'] = [
  ...labelBars,
  [0, 172, 225, 1],
  [0, 184, 64, 15],
  ...[0, 25, 52, 79, 109, 141, 184].map((y): [number, number, number, number] => [200, y, 38, 15]),
];

export function OrvEmptyBillingSummaryLoader({ width, height, ...rest }: LoaderProps) {
  const viewSize = viewSizeOf({ width, height }, [400, 250]);
  return <Skeleton width={400} height={250} viewSize={viewSize} bars={bars} {...rest} />;
}
