import { useMemo } from 'react';
import { getAllAWSUserAttributes } from '../../api/account/profile';
import { getFailureMessage } from '../../api/http/failures';
import { followSession } from '../../platform/identity/sessionEntries';
import { useOperations } from '../../store/hooks';
import type { AppDispatch } from '../../store/store';
import { setSession, setSessionError } from './actions';

/** Loads the signed-in user into the store. Gives false, and keeps the old one, when that fails. */
const createSetUser = (dispatch: AppDispatch) => async (): Promise<boolean> => {
  const isCurrent = followSession();
  try {
    const user = await getAllAWSUserAttributes();
    // Whoever signed out meanwhile stays signed out.
    if (!isCurrent()) return false;
    dispatch(setSession(user));
    return true;
  } catch (error) {
    dispatch(setSessionError({ errorMessage: getFailureMessage(error) }));
    return false;
  }
};

export function useSetUser() {
  const setUser = useOperations(createSetUser);
  return useMemo(() => ({ setUser }), [setUser]);
}
