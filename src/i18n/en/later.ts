import { userOffer } from './account/offers';
import { userProfilePage } from './account/profilePage';
import { auctionPages } from './auctions/auctionPages';
import { bulkBid } from './auctions/bulkBid';
import { checkout } from './buying/checkout';
import { counteroffer } from './buying/counteroffer';
import { fixedPrice } from './buying/fixedPrice';
import { purchases } from './buying/purchases';
import { actionItems } from './general/labels';
import { bidlotInfoKeys } from './lot/lotInfo';

/** The texts that only parts show which load later. A group may be in `en`, too, with other texts. */
export const later = {
  Account: {
    accountMenu: { title: 'My Account' },
    userOffer,
    userProfilePage,
  },
  Purchases: purchases,
  ActionItems: actionItems,
  Auctions: auctionPages,
  bulkBid,
  checkout,
  counteroffer,
  fixedPrice,
  singleLot: { bidlotInfo: { bidlotInfoKeys } },
};
