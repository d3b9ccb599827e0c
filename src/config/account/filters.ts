/*
 * Holds the tabs and sort choices of the account lists as plain constants. Each set of tabs is
 * written once in full, and the shorter set for the summary page is cut from its front, so the
 * order of the tabs also decides what the summary offers. Titles are for display. The values
 * differ in case between lists, such as 'Active' and 'active', and should be kept exactly.
 */
import type { FilterOption } from '../options';

interface AccountListFilters {
  /**
   * The complete set. A new tab placed early here can push another one out of `summary`.
   */
  all: FilterOption[];
  /** Those that the summary page offers. */
  summary: FilterOption[];
}

/**
 * Without a count the summary gets every tab. Bidding has four tabs and a count of 3, so its
 * summary gets Active, Winning and Losing but not Completed. Purchases passes 0 and gets an empty
 * summary.
 */
function filters(all: FilterOption[], summaryCount = all.length): AccountListFilters {
  // `slice` makes a new array, but both arrays hold the same option objects.
  return { all, summary: all.slice(0, summaryCount) };
}

/** The tabs of each account list. The selling pages take theirs by position: keep their order. */
export const userAccountFilters = {
  watchlist: filters(
    [
      { title: 'Active', value: 'Current' },
      { title: 'Preview', value: 'Preview' },
      { title: 'Completed', value: 'Completed' },
    ],
    2,
  ),
  bidding: filters(
    [
      { title: 'Active', value: 'Active' },
      { title: 'Winning', value: 'Winning' },
      { title: 'Losing', value: 'Losing' },
      { title: 'Completed', value: 'Completed' },
    ],
    3,
  ),
  counteroffers: filters([
    { title: 'Active', value: 'active' },
    { title: 'Closed', value: 'closed' },
  ]),
  seller: filters(
    [
      { title: 'Active', value: 'Active' },
      { title: 'Preview', value: 'Preview' },
      { title: 'Awaiting Payment', value: 'Awaiting_Payment' },
      { title: 'Paid', value: 'Paid' },
      { title: 'Not Sold', value: 'Unsold' },
    ],
    2,
  ),
  fixedPrice: filters([
    { title: 'Active', value: 'Active' },
    { title: 'Sold', value: 'Awaiting_Payment' },
  ]),
  invoice: filters([
    { title: 'Open', value: 'open' },
    { title: 'Closed', value: 'closed' },
  ]),
  orders: filters([
    { title: 'Open', value: 'unpaid' },
    { title: 'Paid', value: 'paid' },
  ]),
  purchases: filters(
    [
      { title: 'Items', value: 'items' },
      { title: 'Orders', value: 'orders' },
    ],
    0,
  ),
  balance: filters(
    [
      { title: 'Available', value: 'available' },
      { title: 'Pending', value: 'pending' },
    ],
    1,
  ),
};

/** Sort choices of lists of lots that are still for sale. */
export const userAccountSorts: FilterOption[] = [
  { title: 'Ending Soonest', value: 'Ending_Soonest' },
  { title: 'Starting Soonest', value: 'Starting_Soonest' },
  { title: 'Highest Current Bid', value: 'Highest_Bid' },
  { title: 'Lowest Current Bid', value: 'Lowest_Bid' },
  { title: 'Newest Listed', value: 'Recently_Started' },
  { title: 'Recommended', value: 'Recommended' },
];

/** Sort choices of lists of sold lots. */
export const userAccountSortsV2: FilterOption[] = [
  { title: 'Most Recent', value: 'Most_Recent' },
  { title: 'Highest Price', value: 'Highest_Bid' },
];
