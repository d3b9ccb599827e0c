/*
 * Draws placeholder cards in as many columns as suit the window's width, or hands over to the
 * fading list. The layouts are computed once, when the module loads; a render only chooses among
 * them.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ResponsiveImgBreakpoint } from '../../../config/breakpoints';
import { OrvEmptyFadingListLoader } from './OrvEmptyFadingListLoader';
import { Skeleton, type SkeletonProps } from './Skeleton';
import { type LoaderProps, viewSizeOf } from './size';

const HEIGHT = 650;

/**
 * Two rows with three bars to a card: the tablet's two columns give 2 × 2 × 3 = 12 bars. The
 * lowest ends at 340 + 255 + 20 = 615, within HEIGHT.
 */
function cards(columns: number[]): SkeletonProps['bars'] {
  return [20, 340].flatMap((y) =>
    columns.flatMap((x): [number, number, number, number, number?][] => [
      [x, y, 240, 200, 8],
      [x, y + 230, 240, 18],
      [x, y + 255, 150, 20],
    ]),
  );
}

/**
 * A width has to cover the last column plus a card's 240, or the drawing cuts it off: for the
 * tablet 290 + 240 = 530, within 540.
 */
const layouts = {
  mobile: { width: 310, bars: cards([30]) },
  tablet: { width: 540, bars: cards([30, 290]) },
  desktop: { width: 840, bars: cards([30, 290, 570]) },
};

/**
 * The limits are inclusive: a window exactly as wide as the mobile breakpoint still gets one
 * column.
 */
function layoutFor(windowWidth: number) {
  if (windowWidth <= ResponsiveImgBreakpoint.mobile) return layouts.mobile;
  if (windowWidth <= ResponsiveImgBreakpoint.tablet) return layouts.tablet;
  return layouts.desktop;
}

interface OrvEmptyGridLoaderProps extends LoaderProps {
  viewType?: string;
}

/** The lot grid while it loads, or the list when it is shown as one. */
export function OrvEmptyGridLoader({
  viewType,
  width,
  height,
  style: _,
  ...rest
}: OrvEmptyGridLoaderProps) {
  // The hook has to run before the early return, since React needs the same hooks in each render.
  const layout = layoutFor(useWindowDimensions().width);
  if (viewType === 'list') return <OrvEmptyFadingListLoader />;
  return (
    <Skeleton
      width={layout.width}
      height={HEIGHT}
      viewSize={viewSizeOf({ width, height }, [layout.width, HEIGHT])}
      bars={layout.bars}
      style={[styles.grid, layout === layouts.desktop && styles.wide]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ grid: { width: '100%' }, wide: { flex: 1 } });
