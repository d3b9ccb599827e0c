import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

interface Course {
  /** In milliseconds, as `delay`. */
  duration: number;
  /** Before each change but the first. */
  delay?: number;
}

/** An amount on its way to its new value, in whole dollars until it is there. */
export function useCountingAmount(amount: number, { duration, delay = 0 }: Course): number {
  const [shown, setShown] = useState(amount);
  const start = useRef(amount);
  const hasMoved = useRef(false);

  useEffect(() => {
    if (start.current === amount) return;
    const value = new Animated.Value(start.current);
    value.addListener((moved) => {
      start.current = moved.value;
      setShown(moved.value === amount ? amount : Math.round(moved.value));
    });
    Animated.timing(value, {
      toValue: amount,
      duration,
      delay: hasMoved.current ? delay : 0,
      // A text can't be moved by the native driver.
      useNativeDriver: false,
    }).start();
    hasMoved.current = true;
    return () => {
      value.removeAllListeners();
      value.stopAnimation();
    };
  }, [amount, duration, delay]);

  return shown;
}
