import type { Auction } from '../../../types/auction';
import { getCompletedAuctionsForExtendedBidding } from '../../../utils/search/extendedBidding';
import { parseTimestamp } from '../../../utils/time';

const MOST_TILES = 9;
const TYPE_ORDER = ['Elite', 'Thematic', 'Weekly'];

function rankOfType({ auctionType = '' }: Auction): number {
  const rank = TYPE_ORDER.indexOf(auctionType);
  return rank < 0 ? TYPE_ORDER.length : rank;
}

/** Auctions in extended bidding come first, then what is live, then what can be previewed. */
export function chooseAuctionTiles(auctions: readonly Auction[]): Auction[] {
  const extended = getCompletedAuctionsForExtendedBidding(auctions);
  const open = auctions
    .filter(({ status }) => status === 'Active' || status === 'Preview')
    .sort(
      (first, second) =>
        Number(first.status !== 'Active') - Number(second.status !== 'Active') ||
        rankOfType(first) - rankOfType(second) ||
        // An end that can't be read counts as equal to any other.
        parseTimestamp(first.endTimestamp) - parseTimestamp(second.endTimestamp) ||
        0,
    );
  return [...extended, ...open.slice(0, MOST_TILES - extended.length)];
}
