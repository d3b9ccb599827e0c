import { useCallback, useMemo, useState } from 'react';
import { selectIsAuthenticated, selectUser } from '../../../auth/session/selectors';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useAppStore, useOperations } from '../../../store/hooks';
import type { Lot } from '../../../types/lot';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { type WishOutcome, wish } from '../../../ui/wishes';

/** As the lists of lots take it. False when there is no request, as for a guest. */
export type AddToWatchList = (
  lotId: string,
  add: boolean,
  lot: Lot,
) => false | Promise<WishOutcome>;

interface WatchListOptions {
  /** Hears of each wish of a signed-in user. Keep it stable. */
  onWish?: (lot: Lot, add: boolean) => void;
  isPromptShownDefault?: boolean;
}

/**
 * Watching lots, for every screen that shows some: `addToWatchList` for its lists and buttons, and
 * the props of the `WatchPrompt` that asks guests to sign in. A press that fails shows a toast, and
 * `useIsWatched` goes back to what the store knows.
 */
export function useWatchList({ onWish, isPromptShownDefault = false }: WatchListOptions = {}) {
  const store = useAppStore();
  const { addtoWatchList, removeFromWatchList } = useOperations(commonOperations);
  const [isVisible, setIsVisible] = useState(isPromptShownDefault);

  const addToWatchList: AddToWatchList = useCallback(
    (lotId, add, lot) => {
      if (!selectIsAuthenticated(store.getState())) {
        setIsVisible(true);
        return false;
      }
      onWish?.(lot, add);
      const readUserId = () => selectUser(store.getState())?.id;
      const userId = readUserId();
      const outcome = wish(userId, lotId, add, async (isWatched) => {
        // A wish that was waiting isn't the next user's.
        if (readUserId() !== userId) return { success: false };
        const request = isWatched ? addtoWatchList(lotId, lot) : removeFromWatchList(lotId);
        const { success } = await request;
        return { success };
      });
      outcome.then(({ success }) => {
        const text1 = appI18n.string(translationKeys.messages.globalMessage.error);
        if (!success && readUserId() === userId) showToast({ type: 'error', text1 });
      });
      return outcome;
    },
    [store, onWish, addtoWatchList, removeFromWatchList],
  );

  const closeModal = useCallback(() => setIsVisible(false), []);
  const prompt = useMemo(() => ({ isVisible, closeModal }), [isVisible, closeModal]);
  return { addToWatchList, prompt };
}
