/*
 * Fills the offer book with offers in different states, all dated back from the house's clock.
 * Lots come from fixed slugs or from live listings of other sellers, and each price is a share of
 * what its lot costs. A shared helper turns those shares into dated moves and quietly skips a lot
 * that can't be found, so the seed also works with a smaller catalogue.
 */
import { randomUUID } from 'node:crypto';
import { isShowpiece } from '../../auctions/catalogue/showpieces';
import type { House } from '../../core/house';
import { isListing, type Lot } from '../../core/lot';
import { people } from '../../core/people';
import { OFFER_VALID_FOR, type Offer, type OfferType } from './offer';
import type { OfferBook } from './offerBook';

const HOUR = 60 * 60 * 1000;

/** More than the page of twelve that the app shows at once. */
const MANY = 13;

/** Open and finished offers of the buyer, and offers that wait for the seller. */
export function seedOffers(house: House, offers: OfferBook): void {
  const { buyer, seller } = people;
  const now = house.clock.now();
  const listings = house.lots.all().filter(isListing);
  const ofOthers = listings.filter(
    (lot) =>
      lot.status === 'Live' &&
      lot.allow_offers &&
      lot.seller_id !== seller.id &&
      priceOf(lot) >= 30 &&
      !isShowpiece(lot),
  );

  const add = (
    lot: Lot | undefined,
    buyerId: string,
    hoursAgo: number,
    moves: [OfferType, number][],
    end?: Offer['status'],
  ) => {
    // Moves lie an hour apart and the last is `hoursAgo` old: three moves with `hoursAgo` 1 are 3,
    // 2 and 1 hours old. Prices are whole and at least 1. A missing lot counts as price 0 here and
    // is dropped just below.
    const [first, ...others] = moves.map(([type, share], index) => ({
      id: randomUUID(),
      type,
      price: Math.max(1, Math.round(priceOf(lot) * share)),
      at: now - (hoursAgo + moves.length - 1 - index) * HOUR,
    }));
    if (!lot || !first) return;
    // An expired offer ends when its validity runs out after the last move, any other finished one
    // an hour after that move.
    const ranOut = end === 'EXPIRED' ? OFFER_VALID_FOR : HOUR;
    offers.add({
      lotId: lot.lot_id,
      buyerId,
      cardId: 'pm_visa',
      status: end ?? 'PENDING',
      moves: [first, ...others],
      ...(end && { endedAt: now - hoursAgo * HOUR + ranOut }),
    });
  };

  const named = (slug: string) => house.lots.bySlug(slug);
  for (let rival = 1; rival <= MANY; rival += 1) {
    // Shares rise from 0.525 for the first rival to 0.825 for the thirteenth. The same number is
    // the age in hours, so the newest offer is the lowest.
    const share = 0.5 + rival / 40;
    add(named('offers-for-the-seller'), `rival-${rival}`, rival, [['OPENING_OFFER', share]]);
  }
  add(named('counteroffer-received'), buyer.id, 2, [
    ['OPENING_OFFER', 0.6],
    ['COUNTER_BY_SELLER', 0.9],
  ]);
  add(named('counteroffer-sent'), buyer.id, 1, [
    ['OPENING_OFFER', 0.6],
    ['COUNTER_BY_SELLER', 0.9],
    ['COUNTER_BY_BUYER', 0.75],
  ]);
  // Up to eleven here, which with the two counteroffers above make thirteen pending offers of the
  // buyer.
  const pending = [named('offer-pending'), ...ofOthers].slice(0, MANY - 2);
  for (const [index, lot] of pending.entries()) {
    add(lot, buyer.id, index + 1, [['OPENING_OFFER', 0.7]]);
  }
  add(named('offer-declined'), buyer.id, 50, [['OPENING_OFFER', 0.3]], 'DECLINED');
  const moves: [OfferType, number][] = [
    ['OPENING_OFFER', 0.6],
    ['COUNTER_BY_SELLER', 0.95],
  ];
  add(named('offer-expired'), buyer.id, 80, moves, 'EXPIRED');
  add(named('offer-accepted'), buyer.id, 2, [['OPENING_OFFER', 1]], 'ACCEPTED');
}

function priceOf(lot: Lot | undefined): number {
  return lot?.final_price ?? lot?.current_price ?? 0;
}
