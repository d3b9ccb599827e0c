import type { Lot } from '../../../types/lot';
import { useParams } from '../../../ui/useParams';
import { useOpened } from '../../ownLists/useOpened';

/** The listing whose offers are open, among those that the user sells. Other lists have none. */
export function useOpenedListing(lots: readonly Lot[] = []) {
  const { lotid, offerid } = useParams('account');
  const find = (id: string) => lots.find(({ lot_id }) => lot_id === id);
  const { opened, open, close } = useOpened(lotid, find);
  return {
    viewOffers: open,
    listing: {
      // As it was loaded last: an answer changes it, or takes it out of the list.
      lot: opened && (find(opened.lot_id) ?? opened),
      offerId: opened?.lot_id === lotid ? offerid : undefined,
      onClose: close,
    },
  };
}
