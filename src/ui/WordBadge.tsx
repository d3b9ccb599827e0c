/*
 * Draws a word as vector graphics on a rounded rectangle, its letters filled with a gradient of
 * two colours. The caller picks `width` to suit the word, since nothing here measures it.
 * `SVGWidth` and `SVGHeight` change only the size on the screen.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop, Text } from 'react-native-svg';
import { fontFamily } from './theme/tokens';

export interface BadgeSize {
  SVGWidth?: number;
  SVGHeight?: number;
}

interface WordBadgeProps extends BadgeSize {
  word: string;
  /** The width of the drawing, which is 16 high. */
  width: number;
  background: string;
  /** The word's colours, from its beginning to its end. */
  colors: readonly [string, string];
}

/** A small pill with a word in capitals. */
export function WordBadge(props: WordBadgeProps) {
  // All positions count in units of `width` by 16. With a `width` of 40, an `SVGWidth` of 80 and
  // an `SVGHeight` of 32 draw everything twice as large.
  const { word, width, background, colors, SVGWidth = width, SVGHeight = 16 } = props;
  // In a browser ids hold for the whole page, so each badge needs its own, or its letters could
  // take another badge's colours.
  const gradientId = useId();
  return (
    <View style={styles.container}>
      <Svg
        width={SVGWidth}
        height={SVGHeight}
        viewBox={`0 0 ${width} 16`}
        role="img"
        accessibilityLabel={word}
      >
        <Defs>
          <LinearGradient id={gradientId} x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor={colors[0]} />
            <Stop offset="1" stopColor={colors[1]} />
          </LinearGradient>
        </Defs>
        <Rect y={0.5} width={width} height={15} rx={4} fill={background} />
        <Text
          x={width / 2}
          y={11.25}
          textAnchor="middle"
          fontFamily={fontFamily.AreaNormal}
          fontSize={9}
          fontWeight="800"
          letterSpacing={0.2}
          fill={`url(#${gradientId})`}
        >
          {word}
        </Text>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { height: 15, borderRadius: 4, marginTop: 10, marginBottom: 13 },
});
