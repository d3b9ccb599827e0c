/*
 * Supplies the English wording that explains a lot: its auction's times, shipping fees, tariffs,
 * sales history and SMS notices. One entry, vistrumURL, is an address read from the settings at
 * load, yet it gets a key like the texts around it. singleLot nests the object under
 * bidlotInfo.bidlotInfoKeys, which fixes the path of each key.
 */
import { settings } from '../../../config/deployment/settings';

/**
 * The two auction texts take the same three values, but auctionEndTime is the deadline for a first
 * bid in lotAuctionInfo and the start of open bidding in lotWeeklyAuctionInfo, so the kind of
 * auction decides which one fits. tariffDisclaimer1 to tariffDisclaimer6 are read in order as one
 * paragraph: pieces 3 and 5 begin with the full stop that closes the piece before, and the spaces
 * at the ends keep words apart. The fees are wording only; nothing here calculates them.
 */
export const bidlotInfoKeys = {
  vistrumURL: settings.outsidePages.salesHistoryHost,
  enableSMS: 'Enable SMS notifications',
  infoDescription: 'Description',
  infoTitle: 'Lot Information',
  lotAuctionInfo:
    'You are viewing a lot in the {{auctionName}}. You must place a bid before {{auctionEndTime}} on {{auctionEndDate}} to be able to bid in Extended Bidding.',
  lotWeeklyAuctionInfo:
    'You are viewing a lot in the {{auctionName}}. Open Extended Bidding starts at {{auctionEndTime}} on {{auctionEndDate}} and is available to everyone - no prior bidding required.',
  maxBidDescription: 'Only you can see your max bid.',
  salesHistory: 'Sales History',
  shippingAuctionFee: '$19 shipping + 0.9% insurance fee per auction order',
  shippingCardLessFee: '$6 shipping + 0.9% insurance fee for orders of single cards under $1,000',
  shippingCardMoreFee: '$19 shipping + 0.9% insurance fee for orders over $1,000',
  shippingCustomFee:
    'This item requires special shipping and handling. Please contact us for rates.',
  shippingHandling: 'Shipping & Handling',
  shippingToUS: 'Shipping to a U.S. home address',
  smsNotifications: 'SMS Notifications',
  viewRecentSalesHistory:
    'View recent sales history and more about this listing on Velmor trusted partner site ',
  viewSalesHistory: 'View Sales History on Vistrum',
  tariffDisclaimer1:
    'Customers shipping items internationally are responsible for tariffs, duties, or customs fees based on the ',
  tariffDisclaimer2: "shipping destination country's tariffs",
  tariffDisclaimer3: '. These fees typically depend on the ',
  tariffDisclaimer4: "item's final sale price, item type, and its country of origin",
  tariffDisclaimer5:
    '. Shipments from Velmor within the U.S., either to a U.S-based vault or U.S.-based buyer, do not incur duties at the time of shipment. ',
  tariffDisclaimer6: 'See our FAQ page for details.',
};
