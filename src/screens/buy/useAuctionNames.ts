import { useMemo } from 'react';
import type { Auction } from '../../types/auction';
import type { AuctionName } from '../../utils/search/facetChips';

/** The auctions by the names under which they are chosen. */
export function useAuctionNames(auctions: readonly Auction[] = []): AuctionName[] {
  return useMemo(
    () => auctions.map(({ auctionId, title = '' }) => ({ id: auctionId, title })),
    [auctions],
  );
}
