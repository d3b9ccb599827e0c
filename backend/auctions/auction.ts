import type { AuctionKind } from '../core/lot';

/** An auction as the service sends it, but for its status, which follows from the time. */
export interface Auction {
  auction_id: string;
  auction_slug: string;
  title: string;
  auction_type: AuctionKind;
  start_timestamp: string;
  end_timestamp: string;
  buyer_premium: number;
  /** Minutes that each bid in extended bidding keeps a lot open for. */
  extended_bidding_duration: string;
  description: string;
  primary_image_name: string;
}

export type AuctionStatus = 'Preview' | 'Active' | 'Completed';

export function statusOf(auction: Auction, now: number): AuctionStatus {
  if (now < Date.parse(auction.start_timestamp)) return 'Preview';
  return now < Date.parse(auction.end_timestamp) ? 'Active' : 'Completed';
}
