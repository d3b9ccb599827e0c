/*
 * Takes a fresh sign-in through three steps in a fixed order: the check of the credentials, the
 * token, then the user. A step that rejects skips the later ones and becomes a session error and
 * `false`, so callers needn't catch anything.
 */
import { useCallback, useMemo } from 'react';
import { useAppDispatch } from '../../store/hooks';
import { setSessionError, setSessionLoading } from './actions';
import { signInService } from './services';
import { useSetToken } from './useSetToken';
import { useSetUser } from './useSetUser';

/**
 * Sets the session up after a sign-in. `initializeSession` calls back once the user is there, and
 * gives whether it got that far.
 */
export function useInitializeSession() {
  const dispatch = useAppDispatch();
  const { setToken } = useSetToken();
  const { setUser } = useSetUser();

  const initializeSession = useCallback(
    async (onInitialized?: () => void): Promise<boolean> => {
      dispatch(setSessionLoading(true));
      try {
        await signInService.checkAuthentication();
        await setToken();
        const isInitialized = Boolean(await setUser());
        // Still inside the `try`: a callback that throws is reported as a failed sign-in, too.
        if (isInitialized) onInitialized?.();
        return isInitialized;
      } catch {
        dispatch(setSessionError({ errorMessage: 'Sign In User Error' }));
        return false;
      } finally {
        // Runs after each `return` above, so the loading state ends on failure as well.
        dispatch(setSessionLoading(false));
      }
    },
    [dispatch, setToken, setUser],
  );

  return useMemo(() => ({ initializeSession }), [initializeSession]);
}
