import { useCallback, useEffect, useReducer, useRef } from 'react';
import { deepEqual } from '../utils/objects';
import { useWhileShown } from './useWhileShown';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** All countdowns share one timer, which runs while there is one on the screen. */
function onSecond(listener: () => void): () => void {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const each of [...listeners]) each();
  }, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/**
 * What `read` makes of the current time. It is asked each second while the screen is in front, and
 * the component is drawn again only when the answer has changed.
 */
export function useEachSecond<Value extends object>(read: () => Value): Value {
  'use no memo'; // The same `read` has another answer each second.
  const value = read();
  const drawn = useRef({ read, value });
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    drawn.current = { read, value };
  });
  useWhileShown(
    useCallback(() => {
      const check = () => {
        if (!deepEqual(drawn.current.value, drawn.current.read())) draw();
      };
      check();
      return onSecond(check);
    }, []),
  );
  return value;
}
