/*
 * Lays the facts that differ in each case over one set under which a buyer can both buy and offer.
 * The options that come back are boiled down to a few words, so that what is shown and what can be
 * pressed are checked together. Two more tests cover who counts as the winner and which offer as
 * the newest.
 */
import { makeLot } from '../../../testing/lots';
import type { BuyerItemOffer } from '../../../types/offer';
import { getDealOptions, getMostRecentOffer } from './dealOptions';

/**
 * Declined by default, so that it uses up one of the buyer's offers without being open. A pending
 * one would block the next offer by itself.
 */
const makeOffer = (changes: Partial<BuyerItemOffer> = {}): BuyerItemOffer => ({
  offer_id: 'o1',
  lot_id: '1',
  offer_price: 60,
  status: 'DECLINED',
  type: 'OPENING_OFFER',
  created_at: '2026-12-01T10:00:00Z',
  ...changes,
});

const lot = makeLot({ status: 'Fixed_Price', current_price: 100, allow_offers: true });
/**
 * With 500 to spend on a price of 100, and the seller's list known but without this listing,
 * nothing stands in the way.
 */
const facts: Parameters<typeof getDealOptions>[0] = {
  lot,
  userId: 'ann',
  biddingPower: 500,
  isPurchased: false,
  offers: [],
  areOffersMissing: false,
  isSellerKnown: true,
  isBuyItNowOn: true,
  isPrivateSale: false,
};
const sold = { ...lot, status: 'Completed_Sold' as const, winner_id: 'bob' };
/**
 * Used twice in the table, they make four moves of the buyer, and the seller's counter adds none:
 * 5 - 4 leaves one offer. A fifth move leaves 0 and disables the button.
 */
const ownMoves = (['OPENING_OFFER', 'COUNTER_BY_BUYER'] as const).map((type) =>
  makeOffer({ type }),
);
const counter = makeOffer({ type: 'COUNTER_BY_SELLER' });

/** "Buy" and "Offer" can be pressed, "buy" and "offer" are only shown. */
test.each<[string, Partial<typeof facts>, string]>([
  ['a buyer', {}, 'Buy Offer'],
  ['a guest, whose power counts for nothing', { userId: undefined, biddingPower: 0 }, 'Buy Offer'],
  ['power that is not known', { biddingPower: undefined }, 'buy offer'],
  ['a price that is not known', { lot: { ...lot, current_price: undefined } }, 'buy offer'],
  ['exactly the price to spend', { biddingPower: 100 }, 'buy offer'],
  ['its seller', { sellerItem: lot }, 'buy offer'],
  ['its seller, whose list is missing', { lot: { ...lot, seller_id: 'ann' } }, 'buy offer'],
  ['perhaps its seller', { isSellerKnown: false }, 'buy Offer'],
  [
    'another seller, who is named',
    { isSellerKnown: false, lot: { ...lot, seller_id: 'bob' } },
    'Buy Offer',
  ],
  ['offers that could not be loaded', { areOffersMissing: true }, 'buy offer'],
  ['an offer that waits', { offers: [makeOffer({ status: 'PENDING' })] }, 'Buy offer'],
  ['four offers made', { offers: [...ownMoves, ...ownMoves, counter] }, 'Buy Offer'],
  ['five offers made', { offers: [...ownMoves, ...ownMoves, makeOffer()] }, 'Buy offer'],
  ['no offers allowed', { lot: { ...lot, allow_offers: false } }, 'Buy'],
  ['a sold listing', { lot: sold }, ''],
  ['a listing just bought', { isPurchased: true }, ''],
  ['selling switched off', { isBuyItNowOn: false }, ''],
  ['private sales', { isBuyItNowOn: false, isPrivateSale: true }, 'Offer'],
])('what can be done with %s', (_, changes, expected) => {
  const options = getDealOptions({ ...facts, ...changes });
  // False while the button isn't shown, which the filter below drops, so that a sold listing ends
  // as an empty string.
  const buy = options.showBuyNow && (options.isBuyNowEnabled ? 'Buy' : 'buy');
  const offer = options.showMakeOffer && (options.isMakeOfferEnabled ? 'Offer' : 'offer');
  expect([buy, offer].filter(Boolean).join(' ')).toBe(expected);
});

test('nobody has won a listing that nobody has bought', () => {
  // A guest has no id and an unsold listing no winner; two undefined values must not pass for a
  // match.
  expect(getDealOptions({ ...facts, userId: undefined }).isWinner).toBe(false);
  expect(getDealOptions({ ...facts, userId: 'bob', lot: sold }).isWinner).toBe(true);
});

test('of two offers that are as new the first counts as the newest', () => {
  // Offer 1 is later than 0 and replaces it, but 2 is no later than 1, so 1 stays.
  const [old, first, second] = ['09', '11', '11'].map((hour, index) =>
    makeOffer({ offer_id: `${index}`, created_at: `2026-12-01T${hour}:00:00Z` }),
  );
  expect(getMostRecentOffer([old, first, second] as BuyerItemOffer[])).toBe(first);
});
