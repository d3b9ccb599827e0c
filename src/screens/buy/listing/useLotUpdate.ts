import { useCallback } from 'react';
import { getLotsData } from '../../../api/lots';
import { AWSSortParamsLinkTypes } from '../../../config/enums';
import { shopOperations } from '../../../store/connectors/withShop';
import { useAppStore, useOperations } from '../../../store/hooks';

/** Asks once for all lots that the listing shows, as they are by now. */
export function useLotUpdate() {
  const store = useAppStore();
  const { updateShownLots } = useOperations(shopOperations);
  return useCallback(async () => {
    const result = store.getState().shop.auctionData;
    const id = result?.lots?.map(({ lot_id }) => lot_id) ?? [];
    if (id.length === 0) return;
    const queryType = AWSSortParamsLinkTypes.featured;
    const { body } = await getLotsData({ queryType, id, size: id.length });
    // A search in between knows the lots as they are now.
    if (body?.lots && store.getState().shop.auctionData === result) updateShownLots(body.lots);
  }, [store, updateShownLots]);
}
