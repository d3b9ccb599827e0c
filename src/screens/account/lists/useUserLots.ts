import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useRef } from 'react';
import { cachedCall, orThrow } from '../../../api/queries';
import { useAfterGap } from '../../../frame/useAfterGap';
import type { UserLotQuery, UserLotResponse } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { MARKETPLACE_AUCTION_ID } from '../../../utils/search/lotLists';

/** Until all rows in sight follow their lots. */
const WAIT = 1000;

export type LoadUserLots = (query: UserLotQuery, queries: QueryClient) => Promise<UserLotResponse>;

export interface LoadedLots {
  lots: Lot[];
  /** The time at which they were asked for. */
  askedAt: number;
  /** What was asked for. */
  filter?: string;
}

/**
 * The lots of one of the user's lists. They load again when the screen comes back to the front, and
 * after every gap in the live messages.
 */
export function useUserLots(name: string, query: UserLotQuery, load: LoadUserLots) {
  const queries = useQueryClient();
  const lastAskedAt = useRef(0);
  const { data, isLoadingError, refetch } = useQuery(
    cachedCall([name, query], async (): Promise<LoadedLots> => {
      const askedAt = performance.now();
      lastAskedAt.current = askedAt;
      const { body } = orThrow(await load(query, queries));
      const { lots = [] } = body;
      // Listings at a fixed price have a side of their own.
      const isListing = ({ auction_id }: Lot) => auction_id === MARKETPLACE_AUCTION_ID;
      const isOfListings = query.auctionType === 'Fixed_Price';
      return {
        askedAt,
        filter: query.queryType,
        lots: isOfListings ? lots.filter(isListing) : lots,
      };
    }),
  );
  useAfterGap(refetch);

  // Rows follow their lots one by one, as they are drawn or scrolled into view: one request for all.
  const missedUntil = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const catchUp = useCallback(() => {
    missedUntil.current = performance.now();
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      if (lastAskedAt.current < missedUntil.current) refetch();
    }, WAIT);
  }, [refetch]);

  return { data, isLoadingError, refetch, catchUp };
}
