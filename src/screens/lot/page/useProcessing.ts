import { useCallback } from 'react';
import { useEachSecond } from '../../../frame/useEachSecond';
import { useWhileShown } from '../../../frame/useWhileShown';
import { getSingleLotTimeText } from '../../../utils/time';
import type { BiddingState } from './bidding';

const ASK_EVERY_MS = 10_000;
const nothing = () => {};

/**
 * Whether the lot's time is up and the house decides how it goes on. Guests hear no live messages,
 * so the page asks for the outcome.
 */
export function useProcessing(
  { lotType, timeStamp }: BiddingState,
  numberOfBids: number,
  reload: () => unknown,
): boolean {
  const { isProcessing } = useEachSecond(() => {
    const { type } = getSingleLotTimeText(lotType, timeStamp, numberOfBids, false);
    return { isProcessing: type === 'PROCESSING' };
  });
  useWhileShown(
    useCallback(() => {
      if (!isProcessing) return nothing;
      const timer = setInterval(reload, ASK_EVERY_MS);
      return () => clearInterval(timer);
    }, [isProcessing, reload]),
  );
  return isProcessing;
}
