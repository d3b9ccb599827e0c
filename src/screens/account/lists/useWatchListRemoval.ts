import { useCallback } from 'react';
import { ToasterType } from '../../../config/enums';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { useWatchList } from '../../lot/watch/useWatchList';
import type { SetError } from '../useReports';

const removed = appI18n.string(translationKeys.messages.globalMessage.removeFromWatchlist);

/** Takes a lot off the watch list, says how that went, and loads the list again. */
export function useWatchListRemoval(reload: () => unknown, setError: SetError) {
  const { addToWatchList } = useWatchList();
  return useCallback(
    async (lot: Lot) => {
      const { success } = (await addToWatchList(lot.lot_id, false, lot)) || { success: false };
      // Of a failure the user has been told.
      if (!success) return;
      reload();
      setError(ToasterType.success, removed);
    },
    [addToWatchList, reload, setError],
  );
}
