/*
 * Builds the titled rows of an auction's facts, chosen by its status.
 */
import type { Auction } from '../../../../types/auction';
import { humanReadableTime } from '../../../../utils/humanReadableTime';
import type { AuctionInfoRow } from '../auctionInfoData';

/** When an auction starts and ends and what it costs, as far as that still matters. */
export function getAuctionFacts(auction: Auction): AuctionInfoRow[] {
  const { status, startTimestamp, endTimestamp, extendedBiddingDuration, buyerPremium } = auction;
  const endTime = humanReadableTime(endTimestamp);
  // An unknown end stays empty, without the minutes. Otherwise a duration of 30 adds " | 30
  // minutes" to the time.
  const end = endTime && `${endTime} | ${extendedBiddingDuration} minutes`;
  // Compared with undefined, so that a premium of 0 still reads "0% buyer's premium".
  const premium = buyerPremium === undefined ? '' : `${buyerPremium}% buyer's premium`;
  switch (status) {
    case 'Active':
      return [
        { title: 'Extended Bidding Starts', subtitle: end },
        { title: "Buyer's Premium", subtitle: premium },
      ];
    case 'Completed':
      return [{ title: 'Auction Ended', subtitle: end }];
    case 'Preview':
      return [
        { title: 'Auction Starts', subtitle: humanReadableTime(startTimestamp) },
        { title: 'Extended Bidding Starts', subtitle: end },
        { title: 'Buyers Premium', subtitle: premium },
      ];
    default:
      // Other statuses, such as `Extended_Bidding`, get a single blank row, so the list is never
      // empty.
      return [{ title: '', subtitle: '' }];
  }
}
