import { useCallback, useContext, useState } from 'react';
import { toLots } from '../../../api/normalizers/lots';
import { useAction } from '../../../ui/useAction';
import { findKnownLot } from '../../../utils/lotNews';
import { BidModalContext } from '../BidModalContext';
import { biddingAfter } from '../bidding/bidding';
import { type BiddingState, getReserveText, nothingKnown } from '../bidding/biddingState';
import { createBidding, useBiddingState } from '../bidding/createBidding';
import { getUserLotType } from '../bidding/getUserLotType';
import { usePlaceBid } from '../bidding/usePlaceBid';
import { useProcessing } from '../bidding/useProcessing';
import { useBidderCheck } from './useBidderCheck';
import { useBidderLists } from './useBidderLists';
import { useLiveBidding } from './useLiveBidding';
import { useLotLoads } from './useLotLoads';
import type { PageToast } from './usePageToast';

/** How often the outcome is asked for when the lot's time is up. */
const ASK_EVERY_MS = 10_000;

/** The list that leads to a lot knows most of it already. */
function startFrom(slug: string): BiddingState {
  const [lot] = toLots([findKnownLot(slug)]) ?? [];
  return lot ? biddingAfter(nothingKnown, { type: 'lot loaded', lot, at: 0 }) : nothingKnown;
}

/** The bidding on a lot: what is known of it, and what the user can do. */
export function useLotBidding(slug: string, queryId: string | undefined, toast: PageToast) {
  const [bidding] = useState(() => createBidding(slug, startFrom(slug)));
  const state = useBiddingState(bidding);
  const loads = useLotLoads(bidding, queryId);
  const { query, userId, loadLot, loadHistory, loadRecord } = loads;
  useLiveBidding(bidding, loads);
  const isProcessing = useProcessing(state, loadLot, ASK_EVERY_MS);

  const lists = useBidderLists(userId);
  const readUserLotType = (known: BiddingState) => getUserLotType(known, lists);
  const { checkIfUserCanBid, missing, promptSignIn, closePrompt } = useBidderCheck(toast);
  const placing = usePlaceBid({
    bidding,
    readUserLotType,
    canBid: checkIfUserCanBid,
    promptSignIn,
    onAnswered(isUpToDate) {
      if (!isUpToDate) loadLot();
      loadHistory();
    },
  });

  // Whoever signs in next finds no modal of the user before.
  const { isBidModalShownDefault } = useContext(BidModalContext);
  const [modalOf, setModalOf] = useState(isBidModalShownDefault ? { userId } : undefined);
  /** Without an amount, the one that was chosen before stays. */
  const { run: selectBid, isRunning: isBiddingDisabled } = useAction(async (amount?: string) => {
    if (!(await checkIfUserCanBid())) return;
    const at = performance.now();
    if (amount) bidding.tell({ type: 'amount chosen', amount: Number(amount), at });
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
    reserveText: getReserveText(state),
    isProcessing,
    isBiddingDisabled,
    selectBid,
    isBidModalShown: modalOf !== undefined && modalOf.userId === userId,
    hideBidModal: useCallback(() => setModalOf(undefined), []),
    missing,
    closePrompt,
    refresh,
  };
}

export type LotBidding = ReturnType<typeof useLotBidding>;
