import type { Lot } from '../../../types/lot';
import { createThumbnailImageURL } from '../../../utils/images';
import { mapLotStatusToTypes } from '../../../utils/lotStates';
import { getLotPrice, MARKETPLACE_AUCTION_ID } from '../../../utils/search/lotLists';
import { getLotTimestamp } from '../../../utils/time';

/** What a lot card shows of a lot's record. Equal lots give equal values, so no card redraws. */
export function getLotCardProps(lot: Lot) {
  const isFixedPrice = lot.auction_id === MARKETPLACE_AUCTION_ID;
  const status = mapLotStatusToTypes(lot.status);
  const price = getLotPrice({
    view: isFixedPrice ? 'marketplace' : 'auction',
    // What a sold lot opened at says nothing of its price.
    minPrice: status === 'COMPLETED_SOLD' ? undefined : lot.min_bid_price,
    currentPrice: lot.current_price,
    finalPrice: lot.final_price,
    lotStatus: status,
  });
  return {
    id: lot.lot_id,
    slug: lot.meta_slug,
    title: lot.title,
    lotNumber: lot.lot_number,
    imageKey: createThumbnailImageURL(lot),
    isFixedPrice,
    status,
    price,
    timeStamp: getLotTimestamp(status, lot.end_timestamp, lot.start_timestamp),
    lotEndTimeStamp: lot.end_timestamp,
    numberOfBids: lot.number_of_bids,
    buyersPremium: lot.buyer_premium,
    reserve: lot.reserve_amount,
    isOffersAllowed: lot.allow_offers,
    isTrending: lot.is_trending,
    isSimpleAuction: lot.simple_auction_info !== undefined,
  };
}
