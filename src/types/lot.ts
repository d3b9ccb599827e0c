/** What the server says about a lot's life. */
export type LotStatus =
  | 'Preview'
  | 'Pause'
  | 'Fixed_Price'
  | 'Unassigned'
  | 'Not_Started'
  | 'Withdrawn'
  | 'Live'
  | 'Extended_Bidding'
  | 'Completed_Sold'
  | 'Completed_Unsold';

/** A picture that is hosted elsewhere, by size. */
export interface ExternalImage {
  small?: string;
  medium?: string;
  large?: string;
  xlarge?: string;
}

/**
 * An auction lot or a marketplace item, as the services send it. Records pass through the app
 * unchanged and may hold further fields. Amounts are US dollars, times are UTC unless they name
 * a zone.
 */
export interface Lot {
  lot_id: string;
  meta_slug?: string;
  meta_title?: string;
  lot_number?: number | string;
  collectible_id?: string;
  prev_slug?: string;
  next_slug?: string;
  prev_lot_number?: number;
  next_lot_number?: number;

  /** "fixed_price_marketplace" for a marketplace item. */
  auction_id?: string;
  auction_type?: string;
  auction_name?: string;
  auction_title?: string;
  /** In percent. */
  buyer_premium?: number;
  extended_bidding_duration?: string | number;
  /** Present, whatever its value, for a lot of a simple auction. */
  simple_auction_info?: unknown;

  status?: LotStatus;
  start_timestamp?: string;
  end_timestamp?: string;
  has_end_timestamp_changed?: boolean;
  sold_at?: string;
  created_at?: string;
  winner_id?: string;
  seller_id?: string;

  /** The current bid, or the asking price of a marketplace item. */
  current_price?: number;
  /** The opening bid: stands in for the current price while there is none. */
  min_bid_price?: number;
  final_price?: number;
  reserve_amount?: number;
  number_of_bids?: number;
  number_of_watchers?: number;
  views_last_day?: number;
  is_trending?: boolean;

  allow_offers?: boolean;
  number_of_offers?: number;
  number_of_pending_offers?: number;
  highest_offer_price?: number;

  title?: string;
  /** A fragment of HTML. */
  description?: string;
  category?: string;
  sub_category?: string;
  item_type?: string;
  player?: string;
  player_subject?: string;
  sport?: string;
  team?: string;
  season?: string;
  manufacturer?: string;
  set?: string;
  grading_company?: string;
  grade?: string;
  serial_number?: string;
  enable_custom_shipping?: boolean;

  images?: string[];
  primary_image_name?: string;
  thumbnail_name?: string;
  external_images?: ExternalImage[];

  /** The signed-in user's maximum bid: only in the user's own lists. */
  max_bid?: number;
  bidding_status?: 'winning' | 'outbid';
  invoice_status?: string;

  /** The user's standing on the lot. The account lists add it, no service sends it. */
  type?: string;
}
