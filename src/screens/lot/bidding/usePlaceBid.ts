import { useCallback, useState } from 'react';
import { mapBidMessageTypes } from '../../../api/normalizers/bids';
import { useSender } from '../../../auth/session/useSender';
import type { ToasterType } from '../../../config/enums';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useOperations } from '../../../store/hooks';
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
  report: (type: ToasterType, text: string) => void;
  /** Asked before each bid. */
  canBid?: () => Promise<boolean>;
  /** For a page that doesn't ask its guests to sign in by itself. */
  promptSignIn?: () => void;
  /** Loads what else an answer has changed. */
  onAnswered: (isAccepted: boolean) => void;
}

const refused: SubmittedBid = { success: false };
/** Their outcome stands in a modal, not in a toast. */
const toldByModal = ['HIGHEST_BIDDER', 'OUTBID', 'CREDIT_LIMIT'];

/** Places maximum bids, one at a time, and tells what became of them. */
export function usePlaceBid(place: BidPlace) {
  const { followSender } = useSender(place.promptSignIn);
  const { submitBid, resetBid } = useOperations(commonOperations);
  const [isCreditLimitShown, setIsCreditLimitShown] = useState(false);

  const refuse = (type: string, message = mapBidMessageTypes(type)) => {
    place.report(mapBidTypesToToaster(type), message);
    return refused;
  };

  const { run, isRunning } = useAction(async (amount: number): Promise<SubmittedBid> => {
    const { bidding, canBid } = place;
    if (!bidding || !amount || (canBid && !(await canBid()))) return refused;
    const isSenderHere = followSender();
    const sentAt = performance.now();
    const answer = await sendBid(bidding, amount, submitBid);
    const { success, type = 'SERVER_ERROR', message } = answer;
    if (!isSenderHere(success)) return refused;
    if (!success) return refuse(type, message);

    const at = performance.now();
    const { ages } = bidding.tell({ type: 'bid answered', amount, sentAt, at, answer });
    const isAccepted = acceptedBids.includes(type);
    place.onAnswered(isAccepted);
    resetBid();
    const record = loadBidRecord(bidding);
    // Being outbid was heard before the answer: only the house knows what came last.
    if (type === 'HIGHEST_BIDDER' && ages.outbid && ages.outbid.at >= sentAt) await record;
    if (type === 'CREDIT_LIMIT') setIsCreditLimitShown(true);
    else if (!toldByModal.includes(type)) refuse(type, message);
    return { success: isAccepted, type, userLotType: place.readUserLotType(bidding.read()) };
  });

  return {
    submitBid: run,
    isBiddingLoading: isRunning,
    isCreditLimitShown,
    hideCreditLimit: useCallback(() => setIsCreditLimitShown(false), []),
  };
}
