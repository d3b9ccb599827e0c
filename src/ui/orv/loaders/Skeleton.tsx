/*
 * Turns lists of numbers into an SVG of bars and dots in one colour; the other loaders supply the
 * lists. Width and height set the room that the drawing takes, viewSize the units in which the
 * shapes are given. With animate, the result is wrapped in a view whose opacity loops.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';
import { useNativeDriver } from '../../../platform/animation';

type Bar = [x: number, y: number, width: number, height: number, radius?: number];

export interface SkeletonProps extends Omit<SvgProps, 'width' | 'height'> {
  width: number | string;
  height: number | string;
  /** The size of the drawing, which is scaled to fit and centred. */
  viewSize: [width: number, height: number];
  /**
   * Bars are keyed by x and y, so no two may start at the same point. Dots are keyed by x alone.
   */
  bars?: Bar[];
  dots?: [x: number, y: number, radius: number][];
  backgroundColor?: string;
  animate?: boolean;
}

/** Grey shapes in place of content that is still loading. Still, unless told to pulse. */
export function Skeleton({
  width,
  height,
  viewSize,
  bars = [],
  dots = [],
  backgroundColor = '#f3f3f3',
  animate = false,
  style,
  ...rest
}: SkeletonProps) {
  // rest comes last, so SVG props from the caller, such as preserveAspectRatio, win over those set
  // here.
  const drawing = (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${viewSize.join(' ')}`}
      style={[styles.canvas, style]}
      {...rest}
    >
      {bars.map(([x, y, barWidth, barHeight, radius]) => (
        <Rect
          key={`${x} ${y}`}
          {...{ x, y, width: barWidth, height: barHeight, rx: radius, fill: backgroundColor }}
        />
      ))}
      {dots.map(([x, y, r]) => (
        <Circle key={x} cx={x} cy={y} r={r} fill={backgroundColor} />
      ))}
    </Svg>
  );
  return animate ? <Pulse>{drawing}</Pulse> : drawing;
}

function Pulse({ children }: { children: ReactNode }) {
  // The ref keeps one value for the component's whole life. A new one in each render would cut the
  // view off from the running loop.
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 600, useNativeDriver });
    // One round goes from 1 to 0.4 and back in 2 × 600 ms. It ends where the next begins, so the
    // loop doesn't jump. The cleanup below ends it on unmount, as it has no end of its own.
    const pulse = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ canvas: { maxWidth: '100%' } });
