import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { Persistor } from 'redux-persist';
import { logFailure } from '../../../api/http/failures';
import { ActionTypes } from '../../../store/actionTypes';
import { searchOperations } from '../../../store/connectors/withSearch';
import { useAppDispatch } from '../../../store/hooks';
import { stepUpService } from '../../stepUp/stepUpService';
import { clearSession } from '../actions';
import { initializeOrvRoute } from '../navigation/browserRoutes';
import { useSetToken } from '../useSetToken';
import { forgetUserQueries } from './userQueries';

/**
 * Gives the clean-up after a sign-out, whatever started that. Nothing of the user stays behind but
 * the remembered e-mail address, so a step that fails doesn't keep the later ones from running.
 */
export function useSignOutCleanUp(persistor: Persistor): () => Promise<void> {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const { clearToken } = useSetToken();

  return useCallback(async () => {
    const search = searchOperations(dispatch);
    const steps: (() => unknown)[] = [
      () => dispatch(clearSession()),
      search.resetSearch,
      search.resetSearchData,
      search.setSearchAuctionIds,
      () => forgetUserQueries(queryClient),
      clearToken,
      () => dispatch({ type: ActionTypes.RESET_BULK_BID_QUEUE }),
      () => persistor.purge(),
      stepUpService.clearState,
      initializeOrvRoute,
    ];
    for (const step of steps) {
      try {
        await step();
      } catch (error) {
        logFailure('A step of the sign-out clean-up', error);
      }
    }
  }, [dispatch, queryClient, clearToken, persistor]);
}
