import { useMemo } from 'react';
import { getAllAWSUserAttributes } from '../../api/account/profile';
import { getFailureMessage } from '../../api/http/failures';
import { followSession } from '../../platform/identity/sessionEntries';
import { createAnswerOrder } from '../../store/answerOrder';
import { useOperations } from '../../store/hooks';
import type { AppDispatch, RootState } from '../../store/store';
import type { SessionUser } from '../../types/user';
import { setSession, setSessionError } from './actions';
import { selectUser } from './selectors';

/** Pages ask whenever they are shown: an older answer must not replace a newer one. */
const answers = createAnswerOrder();

const showSaved =
  (saved: Partial<SessionUser>) => (dispatch: AppDispatch, getState: () => RootState) => {
    const user = selectUser(getState());
    if (user) dispatch(setSession({ ...user, ...saved }));
  };

/**
 * Loads the signed-in user into the store and gives them. Gives nothing, and keeps the old one, when
 * that fails. What has just been `saved` of them shows at once, and no answer from before that takes it
 * back.
 */
const createSetUser = (dispatch: AppDispatch) => async (saved?: Partial<SessionUser>) => {
  const isCurrent = followSession();
  if (saved) {
    answers.forgetPending();
    dispatch(showSaved(saved));
  }
  const isInOrder = answers.start();
  try {
    const user = await getAllAWSUserAttributes();
    // Whoever signed out meanwhile stays signed out.
    if (!isCurrent()) return undefined;
    if (isInOrder()) dispatch(setSession(user));
    return user;
  } catch (error) {
    dispatch(setSessionError({ errorMessage: getFailureMessage(error) }));
    return undefined;
  }
};

export function useSetUser() {
  const setUser = useOperations(createSetUser);
  return useMemo(() => ({ setUser }), [setUser]);
}
