import { Skeleton, type SkeletonProps } from './Skeleton';
import { type LoaderProps, viewSizeOf } from './size';

const dots: SkeletonProps['dots'] = [
  [150, 86, 8],
  [194, 86, 8],
  [238, 86, 8],
];

/** It is the only sign of life on its screen, so it moves. */
export function OrvThreeDotsLoader({ width, height, ...rest }: LoaderProps) {
  const viewSize = viewSizeOf({ width, height }, [400, 160]);
  return (
    <Skeleton
      width={400}
      height={160}
      viewSize={viewSize}
      dots={dots}
      backgroundColor="#cacaca"
      animate
      {...rest}
    />
  );
}
