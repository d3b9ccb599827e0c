import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { OrvIcomoonIcon } from '../icons/OrvIcomoonIcon';
import { color, fontSize, grays } from '../theme/tokens';
import { OrvTouchableOpacity } from './OrvTouchableOpacity';

export interface OrvArrowsProps {
  leftPress: () => void;
  rightPress: () => void;
  leftArrowContainer?: StyleProp<ViewStyle>;
  rightArrowContainer?: StyleProp<ViewStyle>;
  leftArrowStyles?: StyleProp<TextStyle>;
  rightArrowStyles?: StyleProp<TextStyle>;
}

/** Two buttons at the left and right edges of their parent, which page through it. */
export function OrvArrows(props: OrvArrowsProps) {
  return (
    <>
      <OrvTouchableOpacity
        accessibilityLabel="Previous"
        onPress={props.leftPress}
        style={[styles.button, styles.left, props.leftArrowContainer]}
      >
        <OrvIcomoonIcon name="angle-left" style={[styles.arrow, props.leftArrowStyles]} />
      </OrvTouchableOpacity>
      <OrvTouchableOpacity
        accessibilityLabel="Next"
        onPress={props.rightPress}
        style={[styles.button, styles.right, props.rightArrowContainer]}
      >
        <OrvIcomoonIcon name="angle-right" style={[styles.arrow, props.rightArrowStyles]} />
      </OrvTouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    justifyContent: 'center',
    alignItems: 'center',
    zIndex: 9,
    padding: 5,
    backgroundColor: grays.lightest,
    borderWidth: 1,
    borderColor: color.lightStroke2,
  },
  left: { left: 0 },
  right: { right: 0 },
  arrow: { fontSize: fontSize.xLarge, color: color.black },
});
