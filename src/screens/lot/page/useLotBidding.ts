import { useCallback, useContext, useState } from 'react';
import { useAction } from '../../../ui/useAction';
import { checkForReserve, getNumberOfLiveBids } from '../../../utils/lotStates';
import { BidModalContext } from '../BidModalContext';
import type { BiddingState } from './bidding';
import { getUserLotType } from './getUserLotType';
import { useBidderCheck } from './useBidderCheck';
import { useBidderLists } from './useBidderLists';
import { useBiddingState } from './useBiddingState';
import { useLiveBidding } from './useLiveBidding';
import { useLotLoads } from './useLotLoads';
import type { PageToast } from './usePageToast';
import { usePlaceBid } from './usePlaceBid';
import { useProcessing } from './useProcessing';

/** The bidding on a lot: what is known of it, and what the user can do. */
export function useLotBidding(slug: string, queryId: string | undefined, toast: PageToast) {
  const bidding = useBiddingState(slug);
  const { state, tell } = bidding;
  const loads = useLotLoads(slug, queryId, bidding);
  const { query, userId, loadLot, loadHistory, loadRecord } = loads;
  useLiveBidding(bidding, loads);

  const lists = useBidderLists(userId);
  const readUserLotType = (known: BiddingState) => getUserLotType(known, lists);
  // A first bid is heard of before it is counted.
  const numberOfBids = getNumberOfLiveBids(state.lot, state.history) || Number(state.userQuickBid);
  const isProcessing = useProcessing(state, numberOfBids, loadLot);

  const { checkIfUserCanBid, missing, closePrompt } = useBidderCheck(toast);
  const placing = usePlaceBid({ bidding, loads, checkIfUserCanBid, readUserLotType, toast });

  // Whoever signs in next finds no modal of the user before.
  const { isBidModalShownDefault } = useContext(BidModalContext);
  const [modalOf, setModalOf] = useState(isBidModalShownDefault ? { userId } : undefined);
  /** Without an amount, the one that was chosen before stays. */
  const { run: selectBid, isRunning: isSelecting } = useAction(async (amount?: string) => {
    if (!(await checkIfUserCanBid())) return;
    if (amount) tell({ type: 'amount chosen', amount: Number(amount), at: performance.now() });
    setModalOf({ userId });
  });

  const refresh = useCallback(async () => {
    loadRecord();
    await loadLot();
    loadHistory();
  }, [loadLot, loadHistory, loadRecord]);

  return {
    ...placing,
    state,
    query,
    userLotType: readUserLotType(state),
    numberOfBids,
    reserveText: checkForReserve(state.currentBid, state.lot?.reserve_amount),
    isProcessing,
    isBiddingDisabled: isSelecting || placing.isLookingForBid,
    selectBid,
    isBidModalShown: modalOf !== undefined && modalOf.userId === userId,
    hideBidModal: useCallback(() => setModalOf(undefined), []),
    missing,
    closePrompt,
    refresh,
  };
}

export type LotBidding = ReturnType<typeof useLotBidding>;
