/*
 * Checks which banner a listing gets by its heading, as the cases overlap and their order decides,
 * and then the line of text below it for offers in different states. Offers are dated back from
 * the present moment, since the time left is counted against the clock.
 */
import { makeLot } from '../../../testing/lots';
import type { BuyerItemOffer } from '../../../types/offer';
import { chooseItemBanner, type ItemBannerFacts } from './itemBanners';

const HOUR = 3_600_000;

/**
 * Made two and a half hours ago: of the 24 hours that an offer lasts, 21 and a half are left. The
 * pattern below also allows 29 minutes, for the time that passes until the check.
 */
const makeOffer = (changes: Partial<BuyerItemOffer>): BuyerItemOffer => ({
  offer_id: 'o1',
  lot_id: '1',
  offer_price: 900,
  status: 'PENDING',
  type: 'OPENING_OFFER',
  created_at: new Date(Date.now() - 2.5 * HOUR).toISOString(),
  ...changes,
});
const listing = makeLot({ created_at: '2026-12-24T12:00:00Z' });
const withOffers = {
  ...listing,
  number_of_offers: 5,
  number_of_pending_offers: 3,
  highest_offer_price: 1200,
};
/**
 * The final price is below the current one, so a winner with these facts has bought by an offer
 * and not at the price.
 */
const sold = { isItemSold: true, currentPrice: 100, finalPrice: 90 };
const won = { ...sold, isWinner: true };
/**
 * Also given to the case that was bought at the price, to show that equal prices count before an
 * accepted offer.
 */
const accepted = makeOffer({ status: 'ACCEPTED', type: 'COUNTER_BY_SELLER' });

test.each<[string, Partial<ItemBannerFacts>, string | undefined]>([
  [
    'bought at the price',
    { ...won, finalPrice: 100, mostRecentOffer: accepted },
    'Order Confirmed',
  ],
  ['bought by an offer', { ...won, mostRecentOffer: accepted }, 'Counteroffer: $900'],
  ['sold to somebody else', { ...sold, mostRecentOffer: makeOffer({}) }, 'Listing Sold'],
  ['sold by the user', { ...sold, sellerItem: withOffers }, 'Your Sold Listing'],
  ['for sale by the user', { sellerItem: listing }, 'Your Listing'],
  ['with offers for the user', { sellerItem: withOffers }, '3 Pending Offers'],
  [
    'with one offer',
    { sellerItem: { ...withOffers, number_of_pending_offers: 1 } },
    '1 Pending Offer',
  ],
  ['with an offer by the user', { mostRecentOffer: makeOffer({}) }, 'Your Offer: $900'],
  ['with an offer that is over', { mostRecentOffer: makeOffer({ status: 'CLOSED' }) }, undefined],
  ['that the user has nothing to do with', {}, undefined],
])('a listing %s', (_, facts, heading) => {
  const open = { currentPrice: 100, finalPrice: 0, isItemSold: false, isWinner: false };
  expect(chooseItemBanner({ ...open, ...facts })?.heading).toBe(heading);
});

// An offer past its time shows zero and not a negative rest. Where a date is missing the text must
// be an empty string, as toMatch fails on undefined.
test.each<[Partial<BuyerItemOffer>, RegExp]>([
  [{}, /^Expires: 21H (29|30)M \| \d+\/\d\d\/\d\d, /],
  [{ created_at: new Date(Date.now() - 30 * HOUR).toISOString() }, /^Expires: 0M 0S \| /],
  [{ created_at: '' }, /^$/],
  [{ status: 'DECLINED', ended_at: '2026-12-24T12:00:00Z' }, /^Declined: 12\/24\/26, /],
  [{ status: 'EXPIRED' }, /^$/],
])('what the banner says of the offer %j', (changes, text) => {
  const facts = { currentPrice: 100, finalPrice: 0, isItemSold: false, isWinner: false };
  expect(chooseItemBanner({ ...facts, mostRecentOffer: makeOffer(changes) })?.text).toMatch(text);
});
