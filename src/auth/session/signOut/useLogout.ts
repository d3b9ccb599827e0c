import { useCallback, useEffect, useRef } from 'react';
import { ActionTypes } from '../../../store/actionTypes';
import { useAppDispatch } from '../../../store/hooks';
import { stepUpService } from '../../stepUp/stepUpService';
import { signOutService } from '../services';

/**
 * Gives an operation that signs the user out, also while the identity service is silent. Calling it
 * again while it runs changes nothing. The clean-up hangs on the sign-out itself; see
 * `useSignOutCleanUp`.
 */
export function useLogout(onError?: (error: unknown) => void): () => void {
  const dispatch = useAppDispatch();
  const isRunning = useRef(false);
  const callback = useRef(onError);
  useEffect(() => {
    callback.current = onError;
  });

  return useCallback(async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await stepUpService.clearState();
      await signOutService.signOut();
    } catch (error) {
      dispatch({ type: ActionTypes.ERROR_USER_DATA, details: { errorMessage: 'Logout error' } });
      callback.current?.(error);
    } finally {
      isRunning.current = false;
    }
  }, [dispatch]);
}
