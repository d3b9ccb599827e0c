import { useAskRepeatedly } from '../../../frame/useAskRepeatedly';
import { useEachSecond } from '../../../frame/useEachSecond';
import { getSingleLotTimeText } from '../../../utils/time';
import type { BiddingState } from './biddingState';

/**
 * Whether the lot's time is up and the house decides how it goes on. Not everybody hears live
 * messages, so it asks for the outcome from time to time. Keep `reload` stable.
 */
export function useProcessing(
  { lotType, timeStamp, numberOfBids }: BiddingState,
  reload: () => unknown,
  everyMs: number,
): boolean {
  const { isProcessing } = useEachSecond(() => {
    const { type } = getSingleLotTimeText(lotType, timeStamp, numberOfBids, false);
    return { isProcessing: type === 'PROCESSING' };
  });
  useAskRepeatedly(isProcessing, reload, everyMs);
  return isProcessing;
}
