import { useCallback, useState } from 'react';
import { mapBidMessageTypes } from '../../../api/normalizers/bids';
import { isNeverShown, useOutcome } from '../../../auth/session/useOutcome';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useOperations } from '../../../store/hooks';
import { toastKinds } from '../../../ui/orv/toasts/Toaster';
import { useAction } from '../../../ui/useAction';
import { isLeftOpen } from '../../../utils/bidAnswers';
import { mapBidTypesToToaster, type UserLotType } from '../../../utils/lotStates';
import type { SubmittedBid } from '../bid/BidModal';
import { acceptedBids, type BidAnswer } from './bidding';
import type { BiddingState } from './biddingState';
import type { Bidding } from './createBidding';
import { findOutcome, loadBidRecord, type SentBid, sendBid } from './sendBid';

interface BidPlace {
  /** The lot that is bid on, if any is open. */
  bidding?: Bidding;
  readUserLotType: (state: BiddingState) => UserLotType;
  /** Asked before each bid. */
  canBid?: () => Promise<boolean>;
  /** For a page that doesn't ask its guests to sign in by itself. */
  promptSignIn?: () => void;
  /** Loads what else an answer has changed, and the lot itself where it may be behind. */
  onAnswered?: (isUpToDate: boolean) => void;
}

const refused: SubmittedBid = { success: false };

const describe = (type: string) => ({
  isDone: acceptedBids.includes(type),
  title: mapBidMessageTypes(type),
  kind: toastKinds[mapBidTypesToToaster(type)],
});

/** Places maximum bids, one at a time on a lot, and tells what became of them. */
export function usePlaceBid(place: BidPlace) {
  const { follow } = useOutcome(place.promptSignIn);
  const { submitBid, resetBid } = useOperations(commonOperations);
  const [isCreditLimitShown, setIsCreditLimitShown] = useState(false);

  const hear = async (sent: SentBid, first: BidAnswer): Promise<SubmittedBid> => {
    const { bidding, amount, sentAt, isSenderHere, tell, isWindowShown } = sent;
    const answer = isLeftOpen(first) ? await findOutcome(sent, first) : first;
    if (!answer) return refused;
    bidding.takeBackUnknown();
    const { type = 'SERVER_ERROR' } = answer;
    if (!isSenderHere()) {
      tell(describe(type), isNeverShown);
      return refused;
    }

    const at = performance.now();
    const { ages } = bidding.tell({ type: 'bid answered', amount, sentAt, at, answer });
    const isAccepted = acceptedBids.includes(type);
    const isFound = answer !== first;
    // Refused bids mostly come from a page that is behind, and one that was found tells no price.
    place.onAnswered?.(isAccepted && !isFound);
    resetBid();
    const record = loadBidRecord(bidding);
    // Somebody may have bid more since. The user's record tells, which is where a lost bid was found,
    // and whoever looks at the lot sees it.
    const isOutbidHeard = ages.outbid && ages.outbid.at >= sentAt;
    const isStandingKnown = !isOutbidHeard && (isFound || isWindowShown());
    if (type === 'HIGHEST_BIDDER' && !isStandingKnown) await record;
    const userLotType = place.readUserLotType(bidding.read());
    const isOutbid = isAccepted && userLotType.endsWith('OUTBID');
    const hasWindow = isAccepted || type === 'CREDIT_LIMIT';
    const isShown = tell(
      describe(isOutbid ? 'OUTBID' : type),
      hasWindow ? isWindowShown : isNeverShown,
    );
    if (type === 'CREDIT_LIMIT') setIsCreditLimitShown(isShown);
    return { success: isAccepted, type, userLotType };
  };

  const { run, isRunning } = useAction(async (amount: number, isWindowShown: () => boolean) => {
    const { bidding, canBid } = place;
    if (!bidding || !amount || (canBid && !(await canBid()))) return { outcome: refused };
    const sent: SentBid = {
      ...follow(bidding.read().lot?.title),
      bidding,
      amount,
      sentAt: performance.now(),
      isNewest: bidding.sendings.start(),
      isWindowShown,
    };
    const answer = await sendBid(sent, submitBid);
    // The next bid doesn't wait for what this answer leaves open.
    return { outcome: hear(sent, answer) };
  }, place.bidding);

  return {
    submitBid: useCallback(
      async (...bid: Parameters<typeof run>): Promise<SubmittedBid> => (await run(...bid)).outcome,
      [run],
    ),
    isBiddingLoading: isRunning,
    isCreditLimitShown,
    hideCreditLimit: useCallback(() => setIsCreditLimitShown(false), []),
  };
}
