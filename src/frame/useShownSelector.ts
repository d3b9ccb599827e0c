import { useAppSelector } from '../store/hooks';
import type { RootState } from '../store/store';
import { useIsInFront } from './useIsInFront';

/**
 * A value of the store while the screen is in front. What lies beneath follows nothing: each letter
 * of a search would draw the bars of all open screens.
 */
export function useShownSelector<Value>(select: (state: RootState) => Value): Value | undefined {
  const isInFront = useIsInFront();
  return useAppSelector((state) => (isInFront ? select(state) : undefined));
}
