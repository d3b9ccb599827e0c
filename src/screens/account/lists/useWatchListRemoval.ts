import { useCallback } from 'react';
import { ToasterType } from '../../../config/enums';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useOperations } from '../../../store/hooks';
import type { SetError } from '../useReports';

const { removeFromWatchlist: removed, error } = translationKeys.messages.globalMessage;

/** Takes a lot off the watch list, says how that went, and loads the list again. */
export function useWatchListRemoval(reload: () => unknown, setError: SetError) {
  const { removeFromWatchList } = useOperations(commonOperations);
  return useCallback(
    async (lotId: string) => {
      const { success } = await removeFromWatchList(lotId);
      if (success) reload();
      const type = success ? ToasterType.success : ToasterType.error;
      setError(type, appI18n.string(success ? removed : error));
    },
    [removeFromWatchList, reload, setError],
  );
}
