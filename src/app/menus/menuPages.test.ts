/*
 * Checks how the menu's entries come out of the configured pages: which auction status wins, what
 * a situation shows, where thematic auctions go and what becomes of the balance. Small builders
 * make the auctions and a signed-out situation, and the cases override the fields they are about.
 * Expected lists are compared in order, so moving a configured entry can fail them too.
 */
import { type NavPageItem, PageDataForNavBarV2 } from '../../config/navMenus';
import type { Auction } from '../../types/auction';
import { getMenuPages, type MenuSituation } from './getMenuPages';
import {
  filterMyAccountDropDownPages,
  getAuctionStatus,
  updateBalanceToPayoutsMyAccountDropDownPages,
} from './menuPages';

const HOUR = 3_600_000;
/**
 * Counts back from the moment of the call: `hoursAgo(2)` is now minus 7,200,000 ms.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();

/**
 * `more` is spread last, so it can replace any default, such as the kind 'Weekly'.
 */
function auction(status: string, more: Partial<Auction> = {}): Auction {
  return { auctionId: 'a', auctionType: 'Weekly', status, extendedBiddingDuration: 5, ...more };
}
/**
 * The status is 'Completed' whatever the age, so the end time alone decides: the cases below
 * expect 2 hours to count as extended bidding and 4 hours not to.
 */
const ended = (hours: number) => auction('Completed', { endTimestamp: hoursAgo(hours) });

// Position in the list must not matter, hence the strongest auction between two weaker ones.
// Without an auction of the kind the answer is 'Completed', as with the lone Elite one.
test.each([
  ['Completed', []],
  ['Completed', [auction('Active', { auctionType: 'Elite' })]],
  ['Active', [auction('Preview'), auction('Active'), auction('Preview')]],
  ['Extended_Bidding', [auction('Active'), ended(2), auction('Active')]],
  ['Preview', [ended(4), auction('Preview')]],
  ['Completed', [ended(4)]],
])('the strongest status is %s', (status, auctions) => {
  expect(getAuctionStatus(auctions, 'Weekly')).toBe(status);
});

const titles = (pages: NavPageItem[] = []) => pages.map(({ title }) => title);
const findAuctions = (pages: NavPageItem[]) => pages.find(({ title }) => title === 'Auctions');

const signedOut: MenuSituation = {
  isLoggedIn: false,
  hasMarketplace: false,
  isPrivateSales: false,
  showsPayouts: true,
};

test.each<[string, Partial<MenuSituation>, string[]]>([
  ['signed out', {}, ['Auctions', 'Calendar', 'Results', 'Sign In', 'Sell']],
  ['signed in', { isLoggedIn: true }, ['Auctions', 'Calendar', 'Results', 'Sell']],
  [
    'with the marketplace',
    { isLoggedIn: true, hasMarketplace: true, isPrivateSales: true },
    ['Auctions', 'Private Sales', 'Calendar', 'Results', 'Sell'],
  ],
])('the menu %s', (_, situation, expected) => {
  expect(titles(getMenuPages({ ...signedOut, ...situation }))).toEqual(expected);
});

test('the auctions of the moment stand behind the fixed entries, marked with their state', () => {
  // Read before the call, because thematic entries go in by `splice`, which changes an array in
  // place. Done on the shared configuration, it would add them again at each call.
  const untouched = structuredClone(titles(PageDataForNavBarV2.nonUserV2ForMobileApp[0]?.dropDown));
  const thematic = (title: string, status: string) =>
    auction(status, { auctionId: title, title, auctionType: 'Thematic' });
  const pages = getMenuPages({
    ...signedOut,
    allAuctions: [auction('Active')],
    thematicAuctions: [
      thematic('Soon', 'Preview'),
      thematic('Rookie_Cards of 86', 'Active'),
      thematic('Over', 'Completed'),
    ],
  });
  // 'Soon' is passed first but ends up behind the active auction, and 'Over' is left out. The two
  // land at indexes 3 and 4, after the three fixed entries and ahead of the divider.
  const entries = findAuctions(pages)?.dropDown;
  expect(entries?.map(({ title, status }) => [title, status])).toEqual([
    ['Browse All', undefined],
    ['Weekly Auctions', 'Active'],
    ['Elite Auctions', 'Completed'],
    ['Rookie_Cards of 86', 'Active'],
    ['Soon', 'Preview'],
    ['divider', undefined],
  ]);
  expect(entries?.[3]).toMatchObject({
    link: '/buy/?Auctions=Rookie_Cards of 86',
    testId: 'orv-nav-auction-active-rookie-cards-of-86',
  });
  // The `id` has the "active" prefix even for a preview; the `testId` follows the status.
  expect(entries?.[4]).toMatchObject({
    id: 'orv-nav-auction-active-soon',
    testId: 'orv-nav-auction-preview-soon',
  });
  expect(titles(PageDataForNavBarV2.nonUserV2ForMobileApp[0]?.dropDown)).toEqual(untouched);
});

test('payouts take the place of the balance in the account menu', () => {
  const pages = updateBalanceToPayoutsMyAccountDropDownPages(
    filterMyAccountDropDownPages(PageDataForNavBarV2.userV2),
  );
  const account = pages.find(({ title }) => title === 'Account')?.dropDown ?? [];
  // Headings share the title 'dividerHeading', so their names tell them apart. 'Payouts' is
  // inserted two places from the end, which puts it before the divider and 'Log Out'.
  expect(account.map(({ title, name }) => (title === 'dividerHeading' ? name : title))).toEqual([
    'Account Info',
    'Summary',
    'Account Details',
    'Saved Searches',
    'BUYING',
    'Watching',
    'Bidding',
    'Offers',
    'Purchases',
    'SELLING',
    'Preview',
    'Active Selling',
    'Awaiting Payment',
    'Payment Received',
    'Unsold',
    'Payouts',
    'divider',
    'Log Out',
  ]);
});
