import { useLayoutEffect } from 'react';

/**
 * Tells the page what an option of it costs, while that option is the chosen one: before anything is
 * painted, so that no total shows without it. A new `report` is told again.
 */
export function useReport<Value>(
  isActive: boolean,
  value: Value | undefined,
  report: ((value: Value) => void) | undefined,
): void {
  useLayoutEffect(() => {
    if (isActive && value !== undefined) report?.(value);
  }, [isActive, value, report]);
}
