/*
 * Turns an auction's state, times and premium into a heading and rows of text. The times are made
 * readable first, then the state decides which rows appear and in which order.
 */
import { humanReadableTime } from '../../../utils/humanReadableTime';

export interface AuctionInfoRow {
  title: string;
  subtitle: string;
}

export interface AuctionInfoData {
  title: string;
  auctionInfo: AuctionInfoRow[];
  /**
   * Narrower than the string that comes in, so whoever reads it has four cases to handle.
   */
  status: 'Active' | 'Preview' | 'Completed' | 'Extended_Bidding';
}

const row = (title: string, subtitle: string): AuctionInfoRow => ({ title, subtitle });

/** The facts about an auction that matter in its state. Times are in UTC. */
export function getAuctionInfoData(
  status: string,
  startTime: string,
  endTime: string,
  buyersPremium: string,
): AuctionInfoData {
  const start = humanReadableTime(startTime);
  const end = humanReadableTime(endTime);
  // An empty premium stays empty, without a stray percent sign: '20' becomes "20% buyer's
  // premium", '' remains ''.
  const premium = buyersPremium && `${buyersPremium}% buyer's premium`;
  switch (status) {
    case 'Extended_Bidding':
      return {
        title: 'Extended Bidding is Live',
        auctionInfo: [row('Started', start), row("Buyer's Premium", premium)],
        status,
      };
    case 'Completed':
      return {
        title: 'Auction',
        auctionInfo: [row('Started', start), row('Ended', end)],
        status,
      };
    case 'Preview':
      return {
        title: 'Auction Starts',
        auctionInfo: [
          row('Auction Starts', start),
          row('Extended Bidding Starts', end),
          row('Buyers Premium', premium),
        ],
        status,
      };
    // Takes 'Active' and each status not named above, and reports them all as 'Active'.
    default:
      return {
        title: 'Started',
        auctionInfo: [
          row('Auction Ends', end),
          row('Extended Bidding Starts', ''),
          row('Buyers Premium', premium),
        ],
        status: 'Active',
      };
  }
}

/** Whether the header of an auction lists facts in place of a countdown. */
export function whenToShowAuctionInfo(status?: string): boolean {
  // A missing status gives false, and so the countdown.
  return status === 'Completed' || status === 'Extended_Bidding';
}
