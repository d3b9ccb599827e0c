/*
 * Takes an amount from the modal through the checks to the server, and turns the answer into a new
 * bidding state, a toast or the credit limit notice. The user and the state are read anew around
 * each wait, because messages and sign-ins go on meanwhile. An answer that never came is noted in
 * the state as a lost bid, and the user's record is asked for to settle it.
 */
import { useCallback, useState } from 'react';
import { mapBidMessageTypes } from '../../../api/normalizers/bids';
import { selectUser } from '../../../auth/session/selectors';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useAppStore, useOperations } from '../../../store/hooks';
import { useAction } from '../../../ui/useAction';
import { mapBidTypesToToaster, type UserLotType } from '../../../utils/lotStates';
import type { SubmittedBid } from '../bid/BidModal';
import { acceptedBids, type BiddingState } from './bidding';
import { makeBidRequest } from './makeBidRequest';
import type { Bidding } from './useBiddingState';
import type { LotLoads } from './useLotLoads';
import type { PageToast } from './usePageToast';

interface BidOptions {
  bidding: Bidding;
  loads: LotLoads;
  checkIfUserCanBid: () => Promise<boolean>;
  /**
   * Takes the state as an argument, so that the standing can be read from the state right after an
   * answer, before a render.
   */
  readUserLotType: (state: BiddingState) => UserLotType;
  toast: PageToast;
}

const refused: SubmittedBid = { success: false };
/** Their outcome stands in the modal, not in a toast. */
const toldByModal = ['HIGHEST_BIDDER', 'OUTBID'];

/** Sends maximum bids, one at a time, and makes sure that none is sent twice. */
export function usePlaceBid(options: BidOptions) {
  const { checkIfUserCanBid, readUserLotType, toast } = options;
  const { newest, tell } = options.bidding;
  const { loadLot, loadHistory, loadRecord } = options.loads;
  const store = useAppStore();
  const readUserId = () => selectUser(store.getState())?.id;
  const { submitBid, resetBid } = useOperations(commonOperations);
  const [isCreditLimitShown, setIsCreditLimitShown] = useState(false);

  const refuse = (type: string, message = mapBidMessageTypes(type)) => {
    toast(mapBidTypesToToaster(type), message);
    return refused;
  };

  /** Asks for the user's own bids: they tell whether the one without an answer has arrived. */
  const { run: findLostBid, isRunning: isLookingForBid } = useAction(loadRecord);

  const { run: submitBidHandler, isRunning: isBiddingLoading } = useAction(
    async (amount: number): Promise<SubmittedBid> => {
      // `newest` is read after the check, which may have waited for requests. An amount of 0 or
      // `NaN` ends here without a toast.
      if (!(await checkIfUserCanBid()) || !newest.current.lot || !amount) return refused;
      if (newest.current.lostBid) {
        if (!(await findLostBid())) return refuse('SERVER_ERROR');
        if (!newest.current.userBid) return refused;
      }
      const request = makeBidRequest(newest.current, amount);
      // There is no request for a lot without a current price.
      if (!request) return refuse('INVALID');

      const bidderId = readUserId();
      // Taken before sending, so that a message of being outbid that overtakes the answer is seen
      // as newer. Sent at 1000 and outbid at 1200 by a higher price, an answer of HIGHEST_BIDDER
      // still ends as outbid.
      const sentAt = performance.now();
      const answer = await submitBid(request);
      const at = performance.now();
      const { success, type = 'SERVER_ERROR', message } = answer;
      // What became of it is no concern of whoever has signed in since.
      if (readUserId() !== bidderId) return refused;
      if (!success) {
        if (type === 'SERVER_ERROR') {
          // Also moves `recordAt`, so a record that was asked for earlier can't settle the matter.
          // If 500 was lost, a later record with a `max_bid` of 500 shows that it arrived.
          tell({ type: 'answer lost', amount, at });
          findLostBid();
        }
        return refuse(type, message);
      }
      const state = tell({ type: 'bid answered', amount, sentAt, at, answer });
      // OUTBID counts as accepted too: the maximum stands, although somebody else leads.
      const isAccepted = acceptedBids.includes(type);
      // Refused bids mostly come from a page that is behind.
      if (!isAccepted) loadLot();
      loadHistory();
      loadRecord();
      resetBid();
      if (type === 'CREDIT_LIMIT') setIsCreditLimitShown(true);
      else if (!toldByModal.includes(type)) refuse(type, message);
      return { success: isAccepted, userLotType: readUserLotType(state) };
    },
  );

  return {
    submitBidHandler,
    isBiddingLoading,
    isLookingForBid,
    isCreditLimitShown,
    hideCreditLimit: useCallback(() => setIsCreditLimitShown(false), []),
  };
}
