import { useSyncExternalStore } from 'react';
import { createNewestOnly } from '../../../store/answerOrder';
import { deepEqual } from '../../../utils/objects';
import { type BiddingEvent, biddingAfter } from './bidding';
import type { BiddingState } from './biddingState';

/**
 * The bidding on one lot. `tell` gives the state after an event; what runs for a while reads the
 * newest one, as others may bid meanwhile.
 */
export function createBidding(slug: string, start: BiddingState) {
  let state = start;
  const listeners = new Set<() => void>();
  return {
    slug,
    /** Tells the newest bid on the lot from earlier ones that still wait for their outcome. */
    sendings: createNewestOnly(),
    /** Hides the toast that nobody knows yet what became of a bid. The next answer does. */
    takeBackUnknown: () => {},
    read: () => state,
    tell(event: BiddingEvent): BiddingState {
      const before = state;
      state = biddingAfter(state, event);
      if (!looksTheSame(before, state)) for (const listener of [...listeners]) listener();
      return state;
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export type Bidding = ReturnType<typeof createBidding>;

function looksTheSame({ ages: _, ...one }: BiddingState, { ages: __, ...other }: BiddingState) {
  return deepEqual(one, other);
}

/** The state by now. It draws again only when there is something else to see. */
export const useBiddingState = ({ subscribe, read }: Bidding) =>
  useSyncExternalStore(subscribe, read);
