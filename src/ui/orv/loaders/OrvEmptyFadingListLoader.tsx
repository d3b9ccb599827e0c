/*
 * Stacks one card skeleton for each shade, all with the same bars. The shade is also the React
 * key, so no two may be equal.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton, type SkeletonProps } from './Skeleton';
import { type LoaderProps, viewSizeOf } from './size';

/** From the first card to the last, so that the list fades out downward. */
const shades = ['#ababab', '#bfbfbf', '#dadada', '#ececec', '#f7f7f7'];

/**
 * The text bars start at 190, clear of the square, which ends at 20 + 140 = 160.
 */
const bars: SkeletonProps['bars'] = [
  [190, 15, 500, 25, 5],
  [190, 50, 320, 20, 5],
  [20, 10, 140, 140],
];

/**
 * rest is spread last, so a style left in it would replace the card's full width.
 */
export function OrvEmptyFadingListLoader({ width, height, style: _, ...rest }: LoaderProps) {
  const viewSize = viewSizeOf({ width, height }, [700, 140]);
  return (
    <View>
      {shades.map((shade) => (
        <Skeleton
          key={shade}
          width={700}
          height={140}
          viewSize={viewSize}
          bars={bars}
          backgroundColor={shade}
          style={styles.card}
          {...rest}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { width: '100%' } });
