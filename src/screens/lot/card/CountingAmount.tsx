import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { OrvText, type OrvTextProps } from '../../../ui/orv/OrvText';
import { convertNumberToCurrency } from '../../../utils/money/currency';

const DURATION = 500;

/** An amount of money that counts up or down to its new value. Only this text redraws meanwhile. */
export function CountingAmount({ amount, ...rest }: { amount: number } & OrvTextProps) {
  const [shown, setShown] = useState(amount);
  const start = useRef(amount);

  useEffect(() => {
    if (start.current === amount) return;
    const value = new Animated.Value(start.current);
    value.addListener((moved) => {
      start.current = moved.value;
      setShown(moved.value === amount ? amount : Math.round(moved.value));
    });
    // A text can't be moved by the native driver.
    Animated.timing(value, { toValue: amount, duration: DURATION, useNativeDriver: false }).start();
    return () => {
      value.removeAllListeners();
      value.stopAnimation();
    };
  }, [amount]);

  return <OrvText {...rest}>{convertNumberToCurrency(shown)}</OrvText>;
}
