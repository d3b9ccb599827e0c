/*
 * Works out the sizes of a switch's knob and track from its optional props, falling back on a knob
 * of 20 and a track of 50.
 */
import type { ViewStyle } from 'react-native';
import type { SwitchButtonProps } from './SwitchButton';

const KNOB = 20;
const TRACK = 50;

export function knobStyle(props: SwitchButtonProps): ViewStyle {
  const { buttonWidth, switchWidth, fixedButtonWidth } = props;
  // With only `switchWidth` the knob is half the track: 100 gives 50.
  const height = buttonWidth ?? (switchWidth ? switchWidth / 2 : KNOB);
  return {
    height,
    maxWidth: fixedButtonWidth ?? height,
    backgroundColor: props.buttonColor ?? '#FFFFFF',
    borderWidth: props.buttonBorderWidth ?? 0,
    borderColor: props.buttonBorderColor,
    borderRadius: buttonWidth ? buttonWidth / 2 : (switchWidth ?? KNOB / 2),
  };
}

export function trackStyle(props: SwitchButtonProps): ViewStyle {
  return {
    width: '100%',
    maxWidth: trackWidth(props),
    backgroundColor: props.switchBackgroundColor ?? '#D4EDE1',
    borderWidth: props.switchBorderWidth ?? 0,
    borderColor: props.switchBorderColor,
    padding: props.buttonPadding ?? 0,
    borderRadius: trackRadius(props),
  };
}

function trackWidth({ buttonWidth, switchWidth }: SwitchButtonProps): number {
  if (buttonWidth && !switchWidth) return buttonWidth * 2;
  const knob = buttonWidth ?? KNOB;
  const track = switchWidth ?? TRACK;
  // A knob of at least three quarters of the track widens it: 40 in a track of 50 passes 37.5, so
  // the track becomes 44.
  return knob >= track * 0.75 ? knob * 1.1 : track;
}

function trackRadius({ buttonWidth, buttonPadding, switchWidth }: SwitchButtonProps): number {
  // Half the padding is added before doubling: the default knob with padding 4 gives (20 + 2) * 2
  // = 44.
  if (buttonWidth || buttonPadding) return ((buttonWidth ?? KNOB) + (buttonPadding ?? 0) / 2) * 2;
  return switchWidth ? switchWidth * 2 : KNOB * 2;
}
