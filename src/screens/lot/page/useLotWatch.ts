/*
 * Adds the page's lot to the watch list or removes it, and confirms this in a toast once the
 * request has succeeded. `watch` and `unwatch` both go through `change`.
 */
import { useCallback } from 'react';
import { ToasterType } from '../../../config/enums';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { useIsWatched } from '../watch/useIsWatched';
import { useWatchList } from '../watch/useWatchList';
import type { PageToast } from './usePageToast';

const { addToWatchlist, removeFromWatchlist } = translationKeys.messages.globalMessage;

/** Watching the lot of the page, which says so in a toast, and those that are like it. */
export function useLotWatch(lot: Lot | undefined, toast: PageToast) {
  const { addToWatchList, prompt } = useWatchList();
  const isWatched = useIsWatched(lot?.lot_id ?? '');
  const change = useCallback(
    async (add: boolean) => {
      const outcome = lot && addToWatchList(lot.lot_id, add, lot);
      // Without a lot, or where `addToWatchList` gives nothing to wait for, no toast appears.
      if (!outcome) return;
      const { success, isOn: isAdded } = await outcome;
      if (!success) return;
      // The wording follows the state that was answered, not the one that was asked for.
      toast(ToasterType.success, appI18n.string(isAdded ? addToWatchlist : removeFromWatchlist));
    },
    [lot, addToWatchList, toast],
  );
  const watch = useCallback(() => change(true), [change]);
  const unwatch = useCallback(() => change(false), [change]);
  // `addToWatchList` is handed on as it is, for other lots, and shows no toast of this hook.
  return { isWatched, watch, unwatch, addToWatchList, prompt };
}

export type LotWatch = ReturnType<typeof useLotWatch>;
