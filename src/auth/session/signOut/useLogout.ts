import { ActionTypes } from '../../../store/actionTypes';
import { useAppDispatch } from '../../../store/hooks';
import { useAction } from '../../../ui/useAction';
import { stepUpService } from '../../stepUp/stepUpService';
import { signOutService } from '../services';

/**
 * Gives an operation that signs the user out, also while the identity service is silent. Calling it
 * again while it runs changes nothing. The clean-up hangs on the sign-out itself; see
 * `useSignOutCleanUp`.
 */
export function useLogout(onError?: (error: unknown) => void): () => void {
  const dispatch = useAppDispatch();
  const { run } = useAction(async () => {
    try {
      await stepUpService.clearState();
      await signOutService.signOut();
    } catch (error) {
      dispatch({ type: ActionTypes.ERROR_USER_DATA, details: { errorMessage: 'Logout error' } });
      onError?.(error);
    }
  });
  return run;
}
