import { useLayoutEffect } from 'react';

/**
 * Puts a choice into the store before it shows, and again whenever the store has lost it: a failed
 * calculation empties it, and so does the checkout of another order.
 */
export function useStored<Choice extends object>(
  choice: Choice,
  stored: Partial<Choice> | undefined,
  /** Nothing while the store isn't this screen's. */
  store: ((choice: Choice) => void) | undefined,
): void {
  useLayoutEffect(() => {
    const names = Object.keys(choice) as (keyof Choice)[];
    if (names.some((name) => stored?.[name] !== choice[name])) store?.(choice);
  }, [choice, stored, store]);
}
