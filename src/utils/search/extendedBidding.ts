import { OrvPageLinks } from '../../config/pageLinks';
import { getServiceTime } from '../../platform/clock';
import type { Auction } from '../../types/auction';
import { parseTimestamp } from '../time';

/** Lots of an ended auction can be in extended bidding for this long. */
const EXTENDED_BIDDING_WINDOW = 3 * 60 * 60 * 1000;
const MOST_AUCTIONS_ON_HOME = 6;

/** No service tells whether an ended auction still has lots in extended bidding. */
export function checkIfClosedAuctionIsInExtendedBidding(
  status?: string,
  endTimestamp?: string,
): boolean {
  const windowEnd = parseTimestamp(endTimestamp) + EXTENDED_BIDDING_WINDOW;
  return status === 'Completed' && windowEnd > getServiceTime();
}

/** The ended auctions that Home shows first, marked as being in extended bidding. */
export function getCompletedAuctionsForExtendedBidding(auctions: readonly Auction[]): Auction[] {
  return auctions
    .filter(({ status, endTimestamp }) =>
      checkIfClosedAuctionIsInExtendedBidding(status, endTimestamp),
    )
    .slice(0, MOST_AUCTIONS_ON_HOME)
    .map((auction) => ({ ...auction, status: 'Extended_Bidding' }));
}

/** The web path of the Buy listing with the lots of one auction. */
export function makeAuctionBuyPageURL(auctionId: string, isSold = false): string {
  // Links carry their values encoded twice.
  const soldOnly = isSold ? '&show_only=Sold%2520Items' : '';
  return `${OrvPageLinks.buy}/?Auctions=${auctionId}${soldOnly}`;
}
