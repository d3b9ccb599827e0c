import { useCallback, useState } from 'react';
import { mapBidMessageTypes } from '../../../api/normalizers/bids';
import {
  type FollowSending,
  isNeverShown,
  unknownOutcome,
  useOutcome,
} from '../../../auth/session/useOutcome';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useOperations } from '../../../store/hooks';
import { toastKinds } from '../../../ui/orv/toasts/Toaster';
import { useAction } from '../../../ui/useAction';
import { mapBidTypesToToaster, type UserLotType } from '../../../utils/lotStates';
import { withTimeLimit } from '../../../utils/withTimeLimit';
import type { SubmittedBid } from '../bid/BidModal';
import { acceptedBids } from './bidding';
import type { BiddingState } from './biddingState';
import type { Bidding } from './createBidding';
import { type BidOutcome, findOutcome, isOpen, loadBidRecord, sendBid } from './sendBid';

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

interface SentBid extends ReturnType<FollowSending> {
  bidding: Bidding;
  amount: number;
  sentAt: number;
  /** Whether no other one has gone out on the lot since. */
  isNewest: () => boolean;
  isWindowShown: () => boolean;
}

const refused: SubmittedBid = { success: false };

const describe = (type: string) => ({
  isDone: acceptedBids.includes(type),
  title: mapBidMessageTypes(type),
  kind: toastKinds[mapBidTypesToToaster(type)],
});

/** After that, whoever still waits for an outcome hears that nobody knows it yet. */
const SOON = 2_000;

/** Places maximum bids, one at a time, and tells what became of them. */
export function usePlaceBid(place: BidPlace) {
  const { follow } = useOutcome(place.promptSignIn);
  const { submitBid, resetBid } = useOperations(commonOperations);
  const [isCreditLimitShown, setIsCreditLimitShown] = useState(false);

  const hear = async (sent: SentBid, first: BidOutcome): Promise<SubmittedBid> => {
    const { bidding, amount, sentAt, isNewest, isSenderHere, tell, isWindowShown } = sent;
    let answer = first;
    if (isOpen(first)) {
      const search = findOutcome(bidding, amount, first, isSenderHere);
      const isSlow = !(await withTimeLimit(search, SOON));
      if (isSlow) tell(unknownOutcome, isNeverShown);
      answer = await search;
      // What became of a newer one tells where the user stands.
      if (!isNewest() || (isSlow && answer.isUnknown)) return refused;
    }
    const { success, type = 'SERVER_ERROR' } = answer;
    if (answer.isUnknown || !isSenderHere()) {
      tell(answer.isUnknown ? unknownOutcome : describe(type), isNeverShown);
      return refused;
    }

    const at = performance.now();
    const { ages } = bidding.tell({ type: 'bid answered', amount, sentAt, at, answer });
    if (!success) {
      tell(describe(type), isNeverShown);
      return refused;
    }
    const isAccepted = acceptedBids.includes(type);
    // Refused bids mostly come from a page that is behind, and one that was found tells no price.
    place.onAnswered?.(isAccepted && answer.bidAmount !== undefined);
    resetBid();
    const record = loadBidRecord(bidding);
    // Somebody may have bid more since. Who looks at the lot would see it, all others have to be told.
    const isOutbidHeard = ages.outbid && ages.outbid.at >= sentAt;
    if (type === 'HIGHEST_BIDDER' && (isOutbidHeard || !isWindowShown())) await record;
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
    const sending = follow(bidding.read().lot?.title);
    const sent = { ...sending, bidding, amount, isWindowShown, isNewest: bidding.sendings.start() };
    const sentAt = performance.now();
    const answer = await sendBid(bidding, amount, submitBid);
    // The next bid doesn't wait for what this answer leaves open.
    return { outcome: hear({ ...sent, sentAt }, answer) };
  });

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
