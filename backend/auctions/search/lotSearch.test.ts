/*
 * Searches the generated catalogue and compares what is found with plain predicates over the same
 * lots, so that hardly any expected figure is written down. Bodies pass through
 * `readSearchRequest` before they reach the index. The index is built once and shared, which works
 * because a search changes nothing in it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isCompleted, type Lot } from '../../core/lot';
import { makeCatalogue } from '../catalogue/catalogue';
import { LotSearch } from './lotSearch';
import { readSearchRequest } from './request';
import { priceOf } from './sorts';

const { lots } = makeCatalogue(Date.now(), 'http://localhost');
const index = new LotSearch(lots);
/**
 * The body is spread last, so a test of paging can replace the large size with its own.
 */
const search = (body: object) => index.search(readSearchRequest({ size: 1000, ...body }));
const isListing = (lot: Lot) => lot.auction_id === 'fixed_price_marketplace';
const everyAuction = [
  ...new Set(lots.filter((lot) => !isListing(lot)).map((lot) => lot.auction_id)),
];

/**
 * `fits` must hold for every lot found. Naming all auctions still hides ended lots as long as one
 * lot among them isn't over; 'silver-age' alone is the opposite case.
 */
const filters: [why: string, body: object, fits: (lot: Lot) => boolean][] = [
  ['no auction named: lots of auctions only', { keyword: 'rookie' }, (lot) => !isListing(lot)],
  ['ended ones are left out', { auction_id: everyAuction }, (lot) => !isCompleted(lot)],
  [
    'sold ones on request, without those that found no buyer',
    { auction_id: everyAuction, show_only: 'Sold' },
    (lot) => lot.status === 'Completed_Sold' && !isListing(lot),
  ],
  ['an auction that is over shows its results', { auction_id: ['silver-age'] }, isCompleted],
  [
    'listings that take offers',
    { auctionType: 'Fixed_Price', allowOffers: true },
    (lot) => isListing(lot) && lot.allow_offers === true && !isCompleted(lot),
  ],
  [
    'ranges include their ends, and one bound is enough',
    { priceRange: { min: 100, max: 250 }, yearRange: { max: 1987 } },
    (lot) => priceOf(lot) >= 100 && priceOf(lot) <= 250 && (lot.year ?? 0) <= 1987,
  ],
  [
    'values of one facet are alternatives, facets narrow each other',
    { sub_category: ['Baseball', 'Soccer'], item_type: ['Single Cards'] },
    (lot) => ['Baseball', 'Soccer'].includes(lot.sub_category) && lot.item_type === 'Single Cards',
  ],
];

for (const [why, body, fits] of filters) {
  test(`search: ${why}`, () => {
    const found = search(body);
    // Without this, a search that found nothing would pass the next check.
    assert.ok(found.total > 0);
    assert.deepEqual(
      found.lots.filter((lot) => !fits(lot)),
      [],
    );
    const isPlain = !('keyword' in body);
    // The total is compared only where `fits` describes open auction lots. For the rows on sold
    // lots, results and listings `wanted` is empty, and a keyword narrows more than `fits` can
    // tell.
    const wanted = lots.filter((lot) => fits(lot) && !isCompleted(lot) && !isListing(lot));
    if (isPlain && wanted.length > 0) assert.equal(found.total, wanted.length);
  });
}

test('facets count what one more tick would bring', () => {
  const count = (body: object, title: string, key: string) =>
    search(body)
      .facets.find((facet) => facet.title === title)
      ?.buckets.find((bucket) => bucket.key === key)?.doc_count;
  const baseball = { queryType: 'Facet', sub_category: ['Baseball'] };
  // Soccer is an alternative to Baseball, so its count ignores that choice and equals a search for
  // Soccer alone.
  assert.equal(
    count(baseball, 'Sub Category', 'Soccer'),
    search({ sub_category: ['Soccer'] }).total,
  );
  // Item Type is another facet, so here the choice of Baseball stays in force.
  assert.equal(
    count(baseball, 'Item Type', 'Memorabilia'),
    search({ ...baseball, queryType: '', item_type: ['Memorabilia'] }).total,
  );
});

test('where a kind of auction is listed, the others count what they would add', () => {
  const counts = (body: object) =>
    search(body).facets.find(({ title }) => title === 'Auctions')?.buckets;
  // The kind is a choice within the Auctions facet, which doesn't narrow its own counts.
  assert.deepEqual(counts({ auctionType: 'Weekly' }), counts({}));
  assert.ok(search({ auctionType: 'Weekly' }).lots.every((lot) => lot.auction_type === 'Weekly'));
});

test('pages follow each other in the order of the sort', () => {
  const body = { queryType: 'Highest_Bids', auction_id: ['weekly-current'] };
  const whole = search(body).lots;
  const page = search({ ...body, from: 24, size: 24 });
  assert.deepEqual(page.lots, whole.slice(24, 48));
  assert.equal(page.total, whole.length);
  // Comparing prices instead of lots leaves the order of equally priced ones open.
  assert.deepEqual(
    whole.map(priceOf),
    whole.map(priceOf).sort((a, b) => b - a),
  );
});

test('text is found with a slip and half typed, and similar lots begin with the lot itself', () => {
  // A word of seven letters may differ by one: 0.2 of its length is 1.4, rounded to 1. Words of up
  // to four letters get no such allowance.
  const lot = search({ queryType: 'Search', keyword: 'voltusc' }).lots[0];
  assert.match(lot?.title ?? '', /Voltusk/);
  assert.ok(search({ keyword: 'memorab' }).total > 0);
  // Similar lots need to share just one longer word of the title, and the lot itself matches the
  // most.
  const similar = search({ queryType: 'Similar', keyword: `${lot?.title} ${lot?.set}`, size: 11 });
  assert.equal(similar.lots[0]?.title, lot?.title);
  assert.equal(similar.lots.length, 11);
});
