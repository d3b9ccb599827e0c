import { useCallback, useRef, useState } from 'react';
import { type BiddingEvent, biddingAfter, nothingKnown } from './bidding';

/**
 * The state of the bidding, and `tell`, which gives the state after an event. What runs for a while
 * reads `newest`: others may bid meanwhile.
 */
export function useBiddingState() {
  const [state, setState] = useState(nothingKnown);
  const newest = useRef(state);
  const tell = useCallback((event: BiddingEvent) => {
    newest.current = biddingAfter(newest.current, event);
    setState(newest.current);
    return newest.current;
  }, []);
  return { state, newest, tell };
}

export type Bidding = ReturnType<typeof useBiddingState>;
