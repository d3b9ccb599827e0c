import { useCallback } from 'react';
import { getLots } from '../../../../api/lots';
import { NormalizeSingleItem } from '../../../../api/normalizers/lots';
import { useEachSecond } from '../../../../frame/useEachSecond';
import { useWhileShown } from '../../../../frame/useWhileShown';
import { getSingleLotTimeText } from '../../../../utils/time';
import { type Bidding, useBiddingState } from '../../../lot/bidding/createBidding';

const ASK_EVERY_MS = 30_000;
const nothing = () => {};

/**
 * Whether the lot's time is up and the house decides how it goes on. The row asks for the outcome:
 * at once where nobody can go on bidding, and then from time to time.
 */
export function useSettling(bidding: Bidding): boolean {
  const { lotType, timeStamp, numberOfBids } = useBiddingState(bidding);
  const { isSettling } = useEachSecond(() => {
    const { type } = getSingleLotTimeText(lotType, timeStamp, numberOfBids, false);
    return { isSettling: type === 'PROCESSING' };
  });
  const isDecided = numberOfBids < 2;

  useWhileShown(
    useCallback(() => {
      const { slug, tell } = bidding;
      if (!isSettling || !slug) return nothing;
      const reload = async () => {
        const at = performance.now();
        const lot = NormalizeSingleItem(await getLots([slug]));
        if (lot) tell({ type: 'lot loaded', lot, at });
      };
      if (isDecided) reload();
      const timer = setInterval(reload, ASK_EVERY_MS);
      return () => clearInterval(timer);
    }, [bidding, isSettling, isDecided]),
  );
  return isSettling;
}
