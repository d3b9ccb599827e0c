import { useCallback, useRef, useState } from 'react';
import { toLots } from '../../../api/normalizers/lots';
import { findKnownLot } from '../../../utils/lotNews';
import { type BiddingEvent, biddingAfter, nothingKnown } from './bidding';

/** The list that leads to a lot knows most of it already. */
function startFrom(slug: string) {
  const [lot] = toLots([findKnownLot(slug)]) ?? [];
  return lot ? biddingAfter(nothingKnown, { type: 'lot loaded', lot, at: 0 }) : nothingKnown;
}

/**
 * The state of the bidding, and `tell`, which gives the state after an event. What runs for a while
 * reads `newest`: others may bid meanwhile.
 */
export function useBiddingState(slug: string) {
  const [state, setState] = useState(() => startFrom(slug));
  const newest = useRef(state);
  const tell = useCallback((event: BiddingEvent) => {
    newest.current = biddingAfter(newest.current, event);
    setState(newest.current);
    return newest.current;
  }, []);
  return { state, newest, tell };
}

export type Bidding = ReturnType<typeof useBiddingState>;
