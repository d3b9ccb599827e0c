/*
 * Draws four bars like lines of text, by default in 400 by 100; the last ends at 71 + 18 = 89.
 */
import { Skeleton } from './Skeleton';
import { type LoaderProps, viewSizeOf } from './size';

export function OrvEmptyTextLoader({ width, height, ...rest }: LoaderProps) {
  return (
    <Skeleton
      width={width || 400}
      height={height || 100}
      viewSize={viewSizeOf({ width, height }, [400, 100])}
      bars={[0, 24, 48, 71].map((y) => [0, y, 284, 18])}
      {...rest}
    />
  );
}
