import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';
import { getAuctionDetails } from '../../../api/lots';
import { cachedCall } from '../../../api/queries';

const AUCTIONS_ASKED_FOR = 6;

/** How old an answer may be that came before Home was there to show it. */
const EARLY_ANSWER_AGE_MS = 5_000;

/** The auctions at the top of Home. The start asks for them, while nothing can be drawn yet. */
export const homeAuctionsQuery = {
  ...cachedCall(['auctions', { status: 'Active' }], () =>
    getAuctionDetails('Active', 'asc', AUCTIONS_ASKED_FOR),
  ),
  // Which tiles an answer makes depends on the time, too: the same answer counts as a new one.
  structuralSharing: false,
};

/** The auctions, and how to ask for them: the first time takes what the start has asked for. */
export function useHomeAuctions() {
  const queryClient = useQueryClient();
  const isAskedFor = useRef(false);
  const { data, isLoadingError } = useQuery({ ...homeAuctionsQuery, enabled: false });

  const loadAuctions = useCallback(async () => {
    const staleTime = isAskedFor.current ? 0 : EARLY_ANSWER_AGE_MS;
    // What has been on its way since before a gap may never come, or be old when it does.
    if (isAskedFor.current) queryClient.cancelQueries(homeAuctionsQuery);
    isAskedFor.current = true;
    await queryClient.prefetchQuery({ ...homeAuctionsQuery, staleTime });
  }, [queryClient]);

  return {
    auctions: isLoadingError ? [] : data?.auctions,
    haveAuctionsFailed: isLoadingError,
    loadAuctions,
  };
}
