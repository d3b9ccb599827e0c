import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { onStoredElsewhere } from '../../platform/otherWindows';
import { ActionTypes } from '../../store/actionTypes';
import { useAppDispatch, useAppStore } from '../../store/hooks';
import { readStoredUser, STORED_COPY } from '../../store/persistence';
import { clearSession, setSession } from './actions';
import { selectUser } from './selectors';
import { forgetUserQueries } from './signOut/userQueries';

/**
 * All windows of a browser share one session. When another one signs out or in, this one must not go
 * on showing one user and sending requests as the next.
 */
export function useOtherWindows(): void {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const queryClient = useQueryClient();

  useEffect(
    () =>
      onStoredElsewhere(STORED_COPY, (copy) => {
        const user = readStoredUser(copy);
        if (user?.id === selectUser(store.getState())?.id) return;
        closeSession();
        dispatch(clearSession());
        dispatch({ type: ActionTypes.RESET_BULK_BID_QUEUE });
        forgetUserQueries(queryClient);
        if (!user) return;
        openSession();
        dispatch(setSession(user));
      }),
    [dispatch, store, queryClient],
  );
}
