/**
 * Shapes for auctions, their list and carousel banners. An auction's extended bidding duration may
 * be text, so convert it before calculating: "5" + 1 gives "51".
 */
export interface Auction {
  auctionId: string;
  title?: string;
  status?: string;
  auctionType?: string;
  startTimestamp?: string;
  endTimestamp?: string;
  /** In percent. */
  buyerPremium?: number;
  /** In minutes. */
  extendedBiddingDuration: string | number;
  description?: string;
  primaryImage?: string;
  auctionSlug?: string;
}

export interface AuctionList {
  auctions: Auction[];
}

export interface CarouselBanner {
  id: string | number;
  url: string;
  title?: string;
  src: string;
}
