/*
 * Lays out a row with a link to the previous lot, this lot's number and a link to the next, and
 * puts the title below as a header. The styles of the caller come last in each array and so win
 * over the ones here.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { NeighbourLink } from './NeighbourLink';

interface JumbotronProps {
  title?: string;
  /** What stands between the arrows. */
  lotNumber?: string;
  /**
   * The slug decides whether an arrow shows; a lot number alone brings none.
   */
  prevSlug?: string;
  nextSlug?: string;
  prevLotNumber?: number | string;
  nextLotNumber?: number | string;
  containerStyles?: StyleProp<ViewStyle>;
  lotNoStyles?: StyleProp<TextStyle>;
  lotTitleStyles?: StyleProp<TextStyle>;
}

/** A lot's title, below its number and the ways to its neighbours. */
export const Jumbotron = memo(function Jumbotron(props: JumbotronProps) {
  const { title = '', prevSlug, nextSlug, nextLotNumber } = props;
  // On the last lot the row has two children, and `space-between` would push the number to the
  // right end. The automatic side margins of `lastNumber` take up the free space and keep it off
  // the edge.
  const isLast = !nextSlug && !nextLotNumber;
  // The view around the left link stays even when empty. With `space-between` it holds the left
  // end, so the number of a first lot doesn't slide there.
  return (
    <View style={[styles.container, props.containerStyles]}>
      <View style={styles.row}>
        <View>
          {prevSlug ? (
            <NeighbourLink side="left" slug={prevSlug} number={props.prevLotNumber} title={title} />
          ) : null}
        </View>
        <OrvText style={[styles.number, isLast && styles.lastNumber, props.lotNoStyles]}>
          {props.lotNumber}
        </OrvText>
        {nextSlug ? (
          <NeighbourLink side="right" slug={nextSlug} number={nextLotNumber} title={title} />
        ) : null}
      </View>
      <OrvText accessibilityRole="header" style={[styles.title, props.lotTitleStyles]}>
        {title}
      </OrvText>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: '100%',
    maxWidth: 650,
    minHeight: 32,
  },
  number: {
    minWidth: 70,
    textAlign: 'center',
    fontSize: fontSize.small,
    fontWeight: fontWeight.light,
    color: grays.otherTextGray,
  },
  lastNumber: { marginHorizontal: 'auto' },
  title: {
    maxWidth: 600,
    marginVertical: 24,
    textAlign: 'center',
    fontSize: fontSize.xxLarge,
    fontWeight: fontWeight.normal,
    letterSpacing: -0.15,
    color: color.lightForeground1,
  },
});
