/*
 * Draws a button with an arrow that steps back or forward through pages. The direction picks word
 * and arrow from one table, and for 'next' the row is reversed, so that the arrow stands after the
 * word. It knows no page number: a press only calls `onPress`, and the caller decides where that
 * leads and when the button is off.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { OrvText } from '../orv/OrvText';
import { OrvTouchableOpacity } from '../orv/OrvTouchableOpacity';
import { color, fontFamily, fontSize } from '../theme/tokens';

interface PageStepButtonProps {
  direction: 'previous' | 'next';
  /**
   * Leaves out the word beside the arrow. Screen readers still get it, as the label of the button.
   */
  isCompact?: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * `width` is used for the drawing and for its view box alike, so the paths aren't scaled. A new
 * arrow has to fit into its width and a height of 15, ends of the stroke included.
 */
const looks = {
  previous: { word: 'Previous', width: 17, arrow: 'M8 1 2 7.5 8 14M2.5 7.5H16' },
  next: { word: 'Next', width: 16, arrow: 'm8.5 1 6 6.5-6 6.5M14 7.5H1' },
};

/** The button at either end of a page bar. */
export function PageStepButton(props: PageStepButtonProps) {
  const { direction, isCompact, isDisabled, onPress } = props;
  const { word, width, arrow } = looks[direction];
  return (
    <OrvTouchableOpacity
      onPress={onPress}
      disabled={isDisabled}
      accessibilityLabel={word}
      style={[styles.button, isDisabled && styles.disabled]}
    >
      <View style={[styles.content, direction === 'next' && styles.reversed]}>
        <View style={styles.arrow}>
          <Svg width={width} height={15} viewBox={`0 0 ${width} 15`} fill="none">
            <Path
              d={arrow}
              stroke="#212121"
              strokeWidth={1.75}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
        </View>
        {isCompact ? null : <OrvText style={styles.word}>{word}</OrvText>}
      </View>
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { height: 40, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 4 },
  disabled: { opacity: 0.5 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  reversed: { flexDirection: 'row-reverse' },
  arrow: { paddingHorizontal: 10 },
  word: {
    color: color.lightForeground1,
    fontFamily: fontFamily.AreaNormal,
    fontSize: fontSize.xxNormal,
  },
});
