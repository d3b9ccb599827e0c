import { randomUUID } from 'node:crypto';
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
  const open = listings.filter((lot) => lot.status === 'Live' && lot.allow_offers);
  const ofSeller = open.filter((lot) => lot.seller_id === seller.id && priceOf(lot) >= 30);
  const ofOthers = open.filter((lot) => lot.seller_id !== seller.id && priceOf(lot) >= 30);

  const add = (
    lot: Lot | undefined,
    buyerId: string,
    hoursAgo: number,
    moves: [OfferType, number][],
    end?: Offer['status'],
  ) => {
    const [first, ...others] = moves.map(([type, share], index) => ({
      id: randomUUID(),
      type,
      price: Math.max(1, Math.round(priceOf(lot) * share)),
      at: now - (hoursAgo + moves.length - 1 - index) * HOUR,
    }));
    if (!lot || !first) return;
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

  const [popular, countered, answered] = ofSeller;
  for (let rival = 1; rival <= MANY; rival += 1) {
    add(popular, `rival-${rival}`, rival, [['OPENING_OFFER', 0.5 + rival / 40]]);
  }
  add(countered, buyer.id, 2, [
    ['OPENING_OFFER', 0.6],
    ['COUNTER_BY_SELLER', 0.9],
  ]);
  add(answered, buyer.id, 1, [
    ['OPENING_OFFER', 0.6],
    ['COUNTER_BY_SELLER', 0.9],
    ['COUNTER_BY_BUYER', 0.75],
  ]);
  for (const [index, lot] of ofOthers.slice(0, MANY - 2).entries()) {
    add(lot, buyer.id, index + 1, [['OPENING_OFFER', 0.7]]);
  }
  const [declined, expired] = ofOthers.slice(MANY);
  add(declined, buyer.id, 50, [['OPENING_OFFER', 0.3]], 'DECLINED');
  add(
    expired,
    buyer.id,
    80,
    [
      ['OPENING_OFFER', 0.6],
      ['COUNTER_BY_SELLER', 0.95],
    ],
    'EXPIRED',
  );
  const bought = listings.find((lot) => lot.winner_id === buyer.id);
  add(bought, buyer.id, 24 * 20, [['OPENING_OFFER', 1]], 'ACCEPTED');
}

function priceOf(lot: Lot | undefined): number {
  return lot?.final_price ?? lot?.current_price ?? 0;
}
