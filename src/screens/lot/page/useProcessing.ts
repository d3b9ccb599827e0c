import { useAskRepeatedly } from '../../../frame/useAskRepeatedly';
import { useEachSecond } from '../../../frame/useEachSecond';
import { getSingleLotTimeText } from '../../../utils/time';
import type { BiddingState } from '../bidding/biddingState';

const ASK_EVERY_MS = 10_000;

/**
 * Whether the lot's time is up and the house decides how it goes on. Guests hear no live messages,
 * so the page asks for the outcome.
 */
export function useProcessing(
  { lotType, timeStamp, numberOfBids }: BiddingState,
  reload: () => unknown,
): boolean {
  const { isProcessing } = useEachSecond(() => {
    const { type } = getSingleLotTimeText(lotType, timeStamp, numberOfBids, false);
    return { isProcessing: type === 'PROCESSING' };
  });
  useAskRepeatedly(isProcessing, reload, ASK_EVERY_MS);
  return isProcessing;
}
