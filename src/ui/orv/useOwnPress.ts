import { useCallback, useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

const QUICK_MS = 350;
const NEAR = 16;

/** A browser reports a key that presses a button as a click, too, but as one without a count. */
function isByKey({ nativeEvent }: GestureResponderEvent): boolean {
  const { type, detail } = nativeEvent as { type?: string; detail?: number };
  return type === 'click' && detail === 0;
}

let lastTap = { control: '', time: 0, x: 0, y: 0 };

/**
 * The first of two quick taps may change what is under the finger: a menu shows its next level, a
 * modal the page behind it, a button its next step. The second one isn't meant for what has come up
 * there. A button that goes on to mean something else tells so by its `meaning`. Taps while it is off
 * count, too: give them to the press of an `onPress` that does nothing.
 */
export function useOwnPress(onPress?: Press, meaning = ''): Press | undefined {
  const control = useId() + meaning;
  const press = useCallback<Press>(
    (event) => {
      const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
      if ((x || y) && !isByKey(event)) {
        const time = event.timeStamp;
        const isSecond =
          time - lastTap.time < QUICK_MS && Math.hypot(x - lastTap.x, y - lastTap.y) < NEAR;
        const isStray = isSecond && control !== lastTap.control;
        lastTap = { control: isStray ? lastTap.control : control, time, x, y };
        if (isStray) return;
      }
      onPress?.(event);
    },
    [control, onPress],
  );
  return onPress && press;
}
