/*
 * Gives `useProcessing` a way to load one row's lot again and passes on whether that lot is still
 * being settled. What was loaded goes back into the same `bidding` whose state is read here, so
 * the result of a load decides whether more are needed.
 */
import { useCallback } from 'react';
import { getLots } from '../../../../api/lots';
import { NormalizeSingleItem } from '../../../../api/normalizers/lots';
import { useWhileShown } from '../../../../frame/useWhileShown';
import { type Bidding, useBiddingState } from '../../../lot/bidding/createBidding';
import { useProcessing } from '../../../lot/bidding/useProcessing';

const ASK_EVERY_MS = 30_000;
const nothing = () => {};

/** `useProcessing` for a row, which also asks at once where nobody can go on bidding. */
export function useSettling(bidding: Bidding): boolean {
  const state = useBiddingState(bidding);
  const reload = useCallback(async () => {
    const { slug, tell } = bidding;
    if (!slug) return;
    // Taken before the request, because the record is only as fresh as the moment at which it was
    // asked for.
    const at = performance.now();
    const lot = NormalizeSingleItem(await getLots([slug]));
    if (lot) tell({ type: 'lot loaded', lot, at });
  }, [bidding]);
  const isSettling = useProcessing(state, reload, ASK_EVERY_MS);

  // No bid or a single one passes; from the second on, only the regular asking remains.
  const isDecided = isSettling && state.numberOfBids < 2;
  useWhileShown(
    useCallback(() => {
      if (isDecided) reload();
      return nothing;
    }, [isDecided, reload]),
  );
  return isSettling;
}
