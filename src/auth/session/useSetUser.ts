import { useMemo } from 'react';
import { getAllAWSUserAttributes } from '../../api/account/profile';
import { getFailureMessage } from '../../api/http/failures';
import { followSession } from '../../platform/identity/sessionEntries';
import { createAnswerOrder } from '../../store/answerOrder';
import { useOperations } from '../../store/hooks';
import type { AppDispatch } from '../../store/store';
import { setSession, setSessionError } from './actions';

/** Pages ask whenever they are shown: an older answer must not replace a newer one. */
const answers = createAnswerOrder();

/** Loads the signed-in user into the store. Gives false, and keeps the old one, when that fails. */
const createSetUser = (dispatch: AppDispatch) => async (): Promise<boolean> => {
  const isCurrent = followSession();
  const isInOrder = answers.start();
  try {
    const user = await getAllAWSUserAttributes();
    // Whoever signed out meanwhile stays signed out.
    if (!isCurrent()) return false;
    if (isInOrder()) dispatch(setSession(user));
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
