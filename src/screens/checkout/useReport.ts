import { useEffect } from 'react';

/**
 * Tells the page what an option of it costs, while that option is the chosen one. A new `report`
 * is told again: whoever lost what they were told hands in another.
 */
export function useReport<Value>(
  isActive: boolean,
  value: Value | undefined,
  report: ((value: Value) => void) | undefined,
): void {
  useEffect(() => {
    if (isActive && value !== undefined) report?.(value);
  }, [isActive, value, report]);
}
