/*
 * Runs the three facet readers on small replies and checks the panels that come out: their order,
 * titles, controls and values. Most cases share one reply through a helper that varies the
 * auctions, the sold switch and the auction type. The auctions end at times relative to now, since
 * listing an ended one depends on the clock.
 */
import type { Auction } from '../../types/auction';
import {
  NormalizeAlgoliaFacetAPIResponse,
  NormalizeFacetAPIResponse,
  NormalizeSearchAndFacetAPIResponse,
} from './facets';

const HOUR = 3_600_000;
const hoursFromNow = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

const auction = (auctionId: string, status: string, hours: number, auctionType?: string) =>
  ({
    auctionId,
    title: auctionId,
    status,
    auctionType,
    endTimestamp: hoursFromNow(hours),
  }) as Auction;

/**
 * The open ones are out of order so that sorting shows. The two completed ones ended 2 and 4 hours
 * ago, and just the first of them is still listed as open.
 */
const auctions = [
  auction('later', 'Active', 30, 'Weekly'),
  auction('soon', 'Preview', 2),
  auction('just ended', 'Completed', -2, 'Elite'),
  auction('ended', 'Completed', -4, 'Elite'),
];

/**
 * Year, Price and the sorts are left out on purpose, to show that they are added. 'Item Type' has
 * a blank that must become "_", and 'Grade And More' and 'MinPrice' must not get a panel.
 */
const facets = [
  { title: 'Sport', buckets: [{ key: 'Golf', doc_count: 2 }] },
  { title: 'Item Type', buckets: [] },
  { title: 'Grade And More', buckets: [] },
  { title: 'MinPrice', buckets: [] },
  { title: 'Allow_Offers', buckets: [{ key: 0 }, { key: 1, doc_count: 3 }] },
  { title: 'Auctions', buckets: [{ key: 'soon', doc_count: 7 }] },
];
const reply = { searchalgolia: { facets, lots: [], total: 3 } };

const read = (...rest: [(readonly Auction[])?, boolean?, string?]) =>
  NormalizeAlgoliaFacetAPIResponse(reply, ...rest).searchalgolia.facets;

test('facets come in the order of the panels, ranges and sorts always among them', () => {
  expect(
    read().map(({ title, type, shouldHideHeader }) => [title, type, shouldHideHeader]),
  ).toEqual([
    ['Auctions', 'checkbox', true],
    ['Allow_Offers', 'checkbox', true],
    ['sort', 'radio', false],
    ['Year', 'range-picker', false],
    ['Price', 'range-picker', false],
    ['Item_Type', 'checkbox', false],
    ['Sport', 'checkbox', false],
  ]);
});

test('values have titles that people can read', () => {
  // Without auctions the facet keeps the service's buckets, with the key as title.
  const [auctionFacet, offers, sort] = read();
  expect(auctionFacet?.buckets).toEqual([{ key: 'soon', title: 'soon', doc_count: 7 }]);
  expect(offers?.buckets).toEqual([
    { key: 0, title: 'Fixed Price' },
    { key: 1, title: 'Allows Offers', doc_count: 3 },
  ]);
  expect(sort?.buckets).toHaveLength(8);
  expect(sort?.buckets[0]).toEqual({ key: 'Featured', title: 'Lowest Lot #' });
  // Index 2 is the sort panel, after Auctions and Allow_Offers. The fixed price type swaps in the
  // marketplace's sorts.
  expect(read(undefined, false, 'Fixed_Price')[2]?.buckets[0]?.key).toBe('Recently_Created');
});

test('open auctions are listed by their end, also while lots may be in extended bidding', () => {
  // The earliest end comes first, so 'just ended' leads. Just 'soon' has a bucket in the reply and
  // thus a count, and as it has no type it gets 'Unset'.
  expect(read(auctions)[0]).toEqual({
    title: 'Auctions',
    shouldHideHeader: true,
    type: 'checkbox',
    buckets: [
      { title: 'just ended', key: 'just ended', type: 'Elite' },
      { title: 'soon', key: 'soon', type: 'Unset', doc_count: 7 },
      { title: 'later', key: 'later', type: 'Weekly' },
    ],
  });
});

test('among sold items the ended auctions are listed, the last one first', () => {
  // toMatchObject compares arrays at full length, so this also proves that no open auction is
  // listed.
  expect(read(auctions, true)[0]).toMatchObject({
    buckets: [{ key: 'just ended' }, { key: 'ended' }],
    displayLimit: 10,
    footerLink: '/results',
    footerText: 'View All Past Auctions',
  });
});

test('each service has its own form of reply', () => {
  // A search reply without facets is still good and gets the added panels. The facet reader below
  // answers 400 in the same case.
  const searched = NormalizeSearchAndFacetAPIResponse({ searchalgolia: { total: 3 } });
  expect(searched).toMatchObject({ statusCode: 200, searchalgolia: { total: 3 } });
  expect(searched.searchalgolia.facets?.map(({ title }) => title)).toEqual([
    'sort',
    'Year',
    'Price',
  ]);
  expect(NormalizeSearchAndFacetAPIResponse({}).statusCode).toBe(400);
  expect(NormalizeAlgoliaFacetAPIResponse({ searchalgolia: {} }).statusCode).toBe(400);
  // This form passes on the service's own status instead of a plain 200.
  expect(NormalizeFacetAPIResponse({ statusCode: 206, body: { facets } }).statusCode).toBe(206);
});
