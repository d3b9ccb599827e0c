/** One lot or fixed-price listing as the services send it. */
export interface Lot {
  lot_id: string;
  meta_slug: string;
  meta_title: string;
  lot_number?: number;
  collectible_id: string;
  prev_slug?: string;
  next_slug?: string;
  prev_lot_number?: number;
  next_lot_number?: number;

  /** `FIXED_PRICE_AUCTION` for a listing of the marketplace. */
  auction_id: string;
  auction_type?: AuctionKind | 'Fixed_Price';
  auction_name?: string;
  auction_title?: string;
  buyer_premium?: number;
  extended_bidding_duration?: string;

  status: LotStatus;
  start_timestamp?: string;
  end_timestamp?: string;
  has_end_timestamp_changed?: boolean;
  last_bid_timestamp?: string;
  sold_at?: string;
  created_at: string;
  winner_id?: string;
  seller_id: string;

  current_price?: number;
  min_bid_price?: number;
  final_price?: number;
  reserve_amount?: number;
  number_of_bids?: number;
  number_of_watchers: number;
  views_last_day: number;
  is_trending?: boolean;

  allow_offers?: boolean;
  number_of_offers?: number;
  number_of_pending_offers?: number;
  highest_offer_price?: number;

  title?: string;
  description: string;
  category: string;
  sub_category: string;
  featured_categories: string[];
  tags: string[];
  sport?: string;
  player?: string;
  player_subject?: string;
  team?: string;
  season?: string;
  year?: number;
  manufacturer?: string;
  set?: string;
  item_type: string;
  grading_company?: string;
  grade?: string;
  certification?: string;
  serial_number?: string;
  enable_custom_shipping?: boolean;

  images: string[];
  primary_image_name?: string;
  thumbnail_name?: string;
  external_images?: { small: string; medium: string; large: string; xlarge?: string }[];

  /** There for lots that show neither bid count nor history. */
  simple_auction_info?: { duration: number };

  /** For the seller's lists: "Paid" once the buyer has paid. */
  invoice_status?: string;
}

export type LotStatus =
  | 'Preview'
  | 'Live'
  | 'Extended_Bidding'
  | 'Completed_Sold'
  | 'Completed_Unsold'
  | 'Fixed_Price'
  | 'Withdrawn'
  /** One that the app doesn't know. */
  | 'Under_Review';

export type AuctionKind = 'Weekly' | 'Elite' | 'Thematic';

/** The auction id that marks a fixed-price listing. */
export const FIXED_PRICE_AUCTION = 'fixed_price_marketplace';

export function isListing(lot: Lot): boolean {
  return lot.auction_id === FIXED_PRICE_AUCTION;
}

/** Whether the lot takes bids, or the listing a buyer. */
export function isRunning({ status }: Lot): boolean {
  return status === 'Live' || status === 'Extended_Bidding';
}

export function isCompleted({ status }: Lot): boolean {
  return status === 'Completed_Sold' || status === 'Completed_Unsold';
}

/** Sold, but the buyer hasn't paid yet. */
export function isAwaitingPayment(lot: Lot): boolean {
  return lot.status === 'Completed_Sold' && lot.invoice_status !== 'Paid';
}
