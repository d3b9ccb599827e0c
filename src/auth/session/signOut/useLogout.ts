import { useCallback, useEffect, useRef } from 'react';
import { ActionTypes } from '../../../store/actionTypes';
import { useAppDispatch } from '../../../store/hooks';
import { pexaSSOService } from '../../pexa/pexaSSOService';
import { stepUpService } from '../../stepUp/stepUpService';
import { signOutService } from '../services';

type OnLogout = (hadPexaIdentity: boolean) => void;
type OnError = (error: unknown) => void;

/**
 * Gives an operation that signs the user out. Calling it again while it runs changes nothing. The
 * clean-up hangs on the sign-out itself; see `useSignOutCleanUp`.
 */
export function useLogoutCommon(onLogout: OnLogout, onError?: OnError): () => void {
  const dispatch = useAppDispatch();
  const isRunning = useRef(false);
  const callbacks = useRef({ onLogout, onError });
  useEffect(() => {
    callbacks.current = { onLogout, onError };
  });

  return useCallback(async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      // Asked first: afterwards nobody is signed in to have one.
      const hadPexaIdentity = await pexaSSOService.verifyIfHasPexaIdentity();
      await stepUpService.clearState();
      await signOutService.signOut();
      callbacks.current.onLogout(hadPexaIdentity);
    } catch (error) {
      dispatch({ type: ActionTypes.ERROR_USER_DATA, details: { errorMessage: 'Logout error' } });
      callbacks.current.onError?.(error);
    } finally {
      isRunning.current = false;
    }
  }, [dispatch]);
}

const doNothing = () => undefined;

export function useLogout(onError?: OnError): () => void {
  return useLogoutCommon(doNothing, onError);
}
