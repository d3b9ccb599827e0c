import { useCallback, useState } from 'react';
import { mapBidMessageTypes } from '../../../api/normalizers/bids';
import { isNeverShown, unknownOutcome, useOutcome } from '../../../auth/session/useOutcome';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useOperations } from '../../../store/hooks';
import { toastKinds } from '../../../ui/orv/toasts/Toaster';
import { useAction } from '../../../ui/useAction';
import { mapBidTypesToToaster, type UserLotType } from '../../../utils/lotStates';
import type { SubmittedBid } from '../bid/BidModal';
import { acceptedBids } from './bidding';
import type { BiddingState } from './biddingState';
import type { Bidding } from './createBidding';
import { loadBidRecord, sendBid } from './sendBid';

interface BidPlace {
  /** The lot that is bid on, if any is open. */
  bidding?: Bidding;
  readUserLotType: (state: BiddingState) => UserLotType;
  /** Asked before each bid. */
  canBid?: () => Promise<boolean>;
  /** For a page that doesn't ask its guests to sign in by itself. */
  promptSignIn?: () => void;
  /** Loads what else an answer has changed. */
  onAnswered?: (isAccepted: boolean) => void;
}

const refused: SubmittedBid = { success: false };

const describe = (type: string) => ({
  isDone: acceptedBids.includes(type),
  title: mapBidMessageTypes(type),
  kind: toastKinds[mapBidTypesToToaster(type)],
});

/** Places maximum bids, one at a time, and tells what became of them. */
export function usePlaceBid(place: BidPlace) {
  const { follow } = useOutcome(place.promptSignIn);
  const { submitBid, resetBid } = useOperations(commonOperations);
  const [isCreditLimitShown, setIsCreditLimitShown] = useState(false);

  const { run, isRunning } = useAction(
    async (amount: number, isWindowShown: () => boolean): Promise<SubmittedBid> => {
      const { bidding, canBid } = place;
      if (!bidding || !amount || (canBid && !(await canBid()))) return refused;
      const { isSenderHere, tell } = follow(bidding.read().lot?.title);
      const sentAt = performance.now();
      const answer = await sendBid(bidding, amount, submitBid);
      const { success, type = 'SERVER_ERROR' } = answer;
      if (!success || !isSenderHere()) {
        tell(answer.isUnknown ? unknownOutcome : describe(type), isNeverShown);
        return refused;
      }

      const at = performance.now();
      const { ages } = bidding.tell({ type: 'bid answered', amount, sentAt, at, answer });
      const isAccepted = acceptedBids.includes(type);
      place.onAnswered?.(isAccepted);
      resetBid();
      const record = loadBidRecord(bidding);
      // Being outbid was heard before the answer: only the house knows what came last.
      if (type === 'HIGHEST_BIDDER' && ages.outbid && ages.outbid.at >= sentAt) await record;
      const userLotType = place.readUserLotType(bidding.read());
      const isOutbid = isAccepted && userLotType.endsWith('OUTBID');
      const hasWindow = isAccepted || type === 'CREDIT_LIMIT';
      const isShown = tell(
        describe(isOutbid ? 'OUTBID' : type),
        hasWindow ? isWindowShown : isNeverShown,
      );
      if (type === 'CREDIT_LIMIT') setIsCreditLimitShown(isShown);
      return { success: isAccepted, type, userLotType };
    },
  );

  return {
    submitBid: run,
    isBiddingLoading: isRunning,
    isCreditLimitShown,
    hideCreditLimit: useCallback(() => setIsCreditLimitShown(false), []),
  };
}
