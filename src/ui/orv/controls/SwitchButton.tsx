import { useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { useNativeDriver } from '../../../platform/animation';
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
  /** What it does. Otherwise it is called by the texts of both ends. */
  accessibilityLabel?: string;
}

const SLIDE_TIME = 150;

/** The track has a fixed size, and its texts have to stay in it. */
const fixed = { maxFontSizeMultiplier: 1.2 };

/** A switch whose knob slides between two ends of a track. */
export function SwitchButton(props: SwitchButtonProps) {
  const { buttonText, buttonTextLeft, buttonTextRight, switchLeftText, switchRightText } = props;
  const [isRight, setIsRight] = useState(props.startOnLeft === true);
  const hasSideText = Boolean(switchLeftText || switchRightText);
  const pairText = isRight ? buttonTextRight : buttonTextLeft;
  const knobText = buttonTextLeft && buttonTextRight ? pairText : buttonText;
  // The knob stands at its new end at once, and comes from where it was.
  const way = useRef(new Animated.Value(1)).current;
  const [trackWidth, setTrackWidth] = useState(0);
  const [knobWidth, setKnobWidth] = useState(0);
  const start = isRight ? knobWidth - trackWidth : trackWidth - knobWidth;
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });

  const press = () => {
    if (isRight) props.onSwitchReverse?.();
    else props.onSwitch?.();
    setIsRight(!isRight);
    way.setValue(0);
    Animated.timing(way, { toValue: 1, duration: SLIDE_TIME, useNativeDriver }).start();
  };

  return (
    <Pressable
      {...pressedBySpace}
      onPress={press}
      disabled={props.disabled}
      onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      role="switch"
      accessibilityLabel={props.accessibilityLabel}
      aria-checked={isRight}
      style={[
        trackStyle(props),
        hasSideText && styles.row,
        hasSideText && isRight && !switchLeftText && styles.atEnd,
      ]}
    >
      {isRight && switchLeftText ? (
        <Animated.View style={[styles.sideText, { opacity: way }]}>
          <OrvText {...fixed} style={props.switchLeftTextStyle}>
            {switchLeftText}
          </OrvText>
        </Animated.View>
      ) : null}
      <Animated.View
        onLayout={({ nativeEvent }) => setKnobWidth(nativeEvent.layout.width)}
        style={[
          styles.knob,
          knobStyle(props),
          hasSideText ? styles.shared : isRight ? styles.right : styles.left,
          { transform: [{ translateX }] },
        ]}
      >
        {knobText ? (
          <OrvText {...fixed} style={props.buttonTextStyle}>
            {knobText}
          </OrvText>
        ) : null}
      </Animated.View>
      {!isRight && switchRightText ? (
        <Animated.View style={[styles.sideText, { opacity: way }]}>
          <OrvText {...fixed} style={props.switchRightTextStyle}>
            {switchRightText}
          </OrvText>
        </Animated.View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  atEnd: { justifyContent: 'flex-end' },
  knob: { zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  shared: { flexGrow: 1, flexBasis: 0 },
  left: { alignSelf: 'flex-start', width: '100%' },
  right: { alignSelf: 'flex-end', width: '100%' },
  sideText: { flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
});
