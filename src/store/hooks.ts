import { useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, RootState } from './store';

/** Select the least that a component needs: it redraws whenever the selected value changes. */
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** For what a press needs to know, but the component doesn't show. */
export const useAppStore: () => { getState(): RootState } = useStore;

/**
 * The operations of a connector without its slice, as `useOperations(commonOperations)`. They stay
 * the same from render to render.
 */
export function useOperations<Operations>(
  createOperations: (dispatch: AppDispatch) => Operations,
): Operations {
  const dispatch = useAppDispatch();
  return useMemo(() => createOperations(dispatch), [createOperations, dispatch]);
}
