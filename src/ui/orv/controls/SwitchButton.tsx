import { useState } from 'react';
import {
  type ColorValue,
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { pressedBySpace } from '../../../platform/focus';
import { OrvText } from '../OrvText';
import { knobStyle, trackStyle } from './SwitchButton.sizes';

export interface SwitchButtonProps {
  buttonWidth?: number;
  fixedButtonWidth?: number;
  buttonPadding?: number;
  buttonColor?: ColorValue;
  buttonBorderWidth?: number;
  buttonBorderColor?: ColorValue;
  /** The label of the knob: one for both ends, or a pair. */
  buttonText?: string;
  buttonTextLeft?: string;
  buttonTextRight?: string;
  buttonTextStyle?: StyleProp<TextStyle>;
  switchWidth?: number;
  switchBackgroundColor?: ColorValue;
  switchBorderWidth?: number;
  switchBorderColor?: ColorValue;
  /** Shows while the knob is at the right end. */
  switchLeftText?: string;
  switchLeftTextStyle?: StyleProp<TextStyle>;
  /** Shows while the knob is at the left end. */
  switchRightText?: string;
  switchRightTextStyle?: StyleProp<TextStyle>;
  /** Called when the knob moves to the right, and `onSwitchReverse` when it moves back. */
  onSwitch?: () => void;
  onSwitchReverse?: () => void;
  /** The knob starts at the right end. Later changes are not followed. */
  startOnLeft?: boolean;
  disabled?: boolean;
}

const fade = { type: 'easeInEaseOut', property: 'opacity' } as const;
const slide = {
  duration: 150,
  create: fade,
  update: { type: 'spring', springDamping: 0.7 },
  delete: fade,
} as const;

/** The track has a fixed size, and its texts have to stay in it. */
const fixed = { maxFontSizeMultiplier: 1.2 };

/** A switch whose knob slides between two ends of a track. */
export function SwitchButton(props: SwitchButtonProps) {
  const { buttonText, buttonTextLeft, buttonTextRight, switchLeftText, switchRightText } = props;
  const [isRight, setIsRight] = useState(props.startOnLeft === true);
  const hasSideText = Boolean(switchLeftText || switchRightText);
  const pairText = isRight ? buttonTextRight : buttonTextLeft;
  const knobText = buttonTextLeft && buttonTextRight ? pairText : buttonText;

  const press = () => {
    if (isRight) props.onSwitchReverse?.();
    else props.onSwitch?.();
    setIsRight(!isRight);
    LayoutAnimation.configureNext(slide);
  };

  return (
    <Pressable
      {...pressedBySpace}
      onPress={press}
      disabled={props.disabled}
      role="switch"
      aria-checked={isRight}
      style={[
        trackStyle(props),
        hasSideText && styles.row,
        hasSideText && isRight && !switchLeftText && styles.atEnd,
      ]}
    >
      {isRight && switchLeftText ? (
        <View style={styles.sideText}>
          <OrvText {...fixed} style={props.switchLeftTextStyle}>
            {switchLeftText}
          </OrvText>
        </View>
      ) : null}
      <View
        style={[
          styles.knob,
          knobStyle(props),
          hasSideText ? styles.shared : isRight ? styles.right : styles.left,
        ]}
      >
        {knobText ? (
          <OrvText {...fixed} style={props.buttonTextStyle}>
            {knobText}
          </OrvText>
        ) : null}
      </View>
      {!isRight && switchRightText ? (
        <View style={styles.sideText}>
          <OrvText {...fixed} style={props.switchRightTextStyle}>
            {switchRightText}
          </OrvText>
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  atEnd: { justifyContent: 'flex-end' },
  knob: { alignItems: 'center', justifyContent: 'center' },
  shared: { flexGrow: 1, flexBasis: 0 },
  left: { alignSelf: 'flex-start', width: '100%' },
  right: { alignSelf: 'flex-end', width: '100%' },
  sideText: { flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
});
