/*
 * Reads the signed-in state from the store and returns an object that stays the same until that
 * state changes.
 */
import { useMemo } from 'react';
import { useAppSelector } from '../../store/hooks';
import { selectIsAuthenticated } from './selectors';

/** Whether somebody is signed in. */
export function useIsSessionActive(): { isLoggedIn: boolean } {
  const isLoggedIn = useAppSelector(selectIsAuthenticated);
  return useMemo(() => ({ isLoggedIn }), [isLoggedIn]);
}
