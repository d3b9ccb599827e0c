/** Sort codes of the lot search. */
export const AWSSortParamsLinkTypes = {
  empty: '',
  endingSoonest: 'Ending_Soonest',
  featured: 'Featured',
  highestBids: 'Highest_Bids',
  highestLotNumber: 'Highest_Lot_Number',
  leastBids: 'Least_Bids',
  lowestBids: 'Lowest_Bids',
  mostBids: 'Most_Bids',
  mostRecentBids: 'Most_Recent_Bids',
  recentlyCreated: 'Recently_Created',
  underOneThousand: 'Affordable_Fixed_Price',
  newestListed: 'Recently_Started',
  recommended: 'Recommended',
} as const;

/** Suffixes of a lot image's address, one for each stored rendition. */
export const ImageSizeEnum = {
  small: '@1x',
  medium: '@2x',
  large: '@3x',
  zoom: '@4x',
} as const;

export const PaginationModeEnum = {
  infiniteScroll: 'infinite',
  pagination: 'pagination',
  none: 'none',
} as const;

/** How a menu entry shows the value beside its title. */
export const ExtraTextType = {
  string: 'string',
  number: 'number',
  currency: 'currency',
} as const;
export type ExtraTextType = (typeof ExtraTextType)[keyof typeof ExtraTextType];

export const ToasterType = {
  error: 'ERROR',
  none: 'NONE',
  notification: 'NOTIFICATION',
  success: 'SUCCESS',
  warning: 'WARNING',
} as const;
export type ToasterType = (typeof ToasterType)[keyof typeof ToasterType];

/** Types of the live messages about a lot. */
export const MQTTBidEnum = {
  OUTBID: 'OUTBID',
  AUCTION_ENDED: 'AUCTION_ENDED',
  WINNER: 'WINNER',
  EXTENDED_BIDDING: 'EXTENDED_BIDDING',
  BID_UPDATE: 'BID_UPDATE',
  END_TIMESTAMP_CHANGED: 'END_TIMESTAMP_CHANGED',
} as const;
export type MQTTBidEnum = (typeof MQTTBidEnum)[keyof typeof MQTTBidEnum];
