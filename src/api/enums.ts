/** Kinds of auctions. */
export const AuctionTypeOption = {
  Elite: 'Elite',
  Thematic: 'Thematic',
  Weekly: 'Weekly',
  Unset: 'Unset',
} as const;
export type AuctionTypeOption = (typeof AuctionTypeOption)[keyof typeof AuctionTypeOption];

export const AuctionStatus = {
  Active: 'Active',
  Completed: 'Completed',
  /** The app itself gives it to auctions that ended less than three hours ago. */
  ExtendedBidding: 'Extended_Bidding',
  Preview: 'Preview',
} as const;
export type AuctionStatus = (typeof AuctionStatus)[keyof typeof AuctionStatus];

export const CheckoutAddressType = { home: 'home', vault: 'vault' } as const;
export type CheckoutAddressType = (typeof CheckoutAddressType)[keyof typeof CheckoutAddressType];

/** What an adjustment line of a checkout is for. */
export const OrderAdjustmentCategories = {
  Advance: 'advance',
  Lot: 'lot',
  Shipping: 'shipping',
  Handling: 'handling',
  Insurance: 'insurance',
  Offset: 'offset',
  Other: 'other',
  Balance: 'balance',
  Coupon: 'coupon',
  Credits: 'credits',
  PartialPayment: 'partial_payment',
} as const;
export type OrderAdjustmentCategories =
  (typeof OrderAdjustmentCategories)[keyof typeof OrderAdjustmentCategories];

/** What became of a new offer. */
export const MakeOfferStatus = {
  offerCreated: 'offer_created',
  offerDeclined: 'offer_declined',
  paymentDeclined: 'payment_declined',
  unknownError: 'unknown_error',
  insufficientBalance: 'insufficient_balance',
  balanceChanged: 'balance_changed',
  unverifiedTIN: 'unverified_tin',
} as const;
export type MakeOfferStatus = (typeof MakeOfferStatus)[keyof typeof MakeOfferStatus];
