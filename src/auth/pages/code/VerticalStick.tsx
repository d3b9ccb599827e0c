/*
 * Draws a thin bar that fades out and in from when it is mounted until it is removed.
 */
import { useEffect, useRef } from 'react';
import {
  Animated,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useNativeDriver } from '../../../platform/animation';

interface VerticalStickProps {
  focusColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /** Of each half of a blink, in milliseconds. */
  focusStickBlinkingDuration?: number;
}

/** The blinking caret of a code input. */
export function VerticalStick(props: VerticalStickProps) {
  const { focusColor = 'blue', style, focusStickBlinkingDuration = 350 } = props;
  const opacity = useRef(new Animated.Value(1)).current;
  // Fixed at the first render: a later change of the prop has no effect on a caret already shown.
  const duration = useRef(focusStickBlinkingDuration).current;

  // With the default, 350 ms out and 350 ms in make a blink of 700 ms. `isInteraction: false`
  // keeps the endless loop from holding back work that waits for interactions to end.
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver, isInteraction: false });
    const blink = Animated.loop(Animated.sequence([fadeTo(0), fadeTo(1)]));
    blink.start();
    return () => blink.stop();
  }, [opacity, duration]);

  return (
    <Animated.View
      testID="otp-input-stick"
      style={[styles.stick, { backgroundColor: focusColor, opacity }, style]}
    />
  );
}

const styles = StyleSheet.create({ stick: { width: 2, height: 30 } });
