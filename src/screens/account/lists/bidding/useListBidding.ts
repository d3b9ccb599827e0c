/*
 * Leads from a press on a row to an open bidding: the conditions are checked, the rows object
 * opens the lot, and the result is kept as state for the modals. usePlaceBid works on that same
 * bidding, and closing sets it back to undefined.
 */
import { useCallback, useState } from 'react';
import { useAuthProvider } from '../../../../auth/session/useAuthProvider';
import type { Lot } from '../../../../types/lot';
import { useAction } from '../../../../ui/useAction';
import type { BiddingState } from '../../../lot/bidding/biddingState';
import type { Bidding } from '../../../lot/bidding/createBidding';
import { getUserLotType } from '../../../lot/bidding/getUserLotType';
import { usePlaceBid } from '../../../lot/bidding/usePlaceBid';
import type { SetError } from '../../useReports';
import type { LotRows } from '../row/lotRows';
import { useBidConditions } from './useBidConditions';

/**
 * Bidding from the rows of a list, on one lot at a time. The list holds it: a row may leave the list
 * while its user still bids.
 */
export function useListBidding(rows: LotRows, setError: SetError) {
  const { user } = useAuthProvider();
  const { canOpenBidModal, prompt } = useBidConditions(setError);
  const [bidding, setBidding] = useState<Bidding>();

  const { run: openBidModal } = useAction(async (lot: Lot) => {
    // Nothing is opened when a condition is not met, for useBidConditions has already told the
    // user why.
    if (!(await canOpenBidModal())) return;
    const opened = rows.open(lot);
    // Sets the amount to 0 before the modal is shown, so it begins without a chosen bid.
    opened.tell({ type: 'amount chosen', amount: 0, at: performance.now() });
    setBidding(opened);
  });

  const readUserLotType = (state: BiddingState) => getUserLotType(state, { userId: user?.id });
  const placing = usePlaceBid({ bidding, readUserLotType });

  return {
    ...placing,
    bidding,
    readUserLotType,
    openBidModal,
    closeBidModal: useCallback(() => setBidding(undefined), []),
    prompt,
  };
}

export type ListBidding = ReturnType<typeof useListBidding>;
