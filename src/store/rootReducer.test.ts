/*
 * Runs lists of actions through the whole root reducer and compares the state that comes out,
 * without a store or anything asynchronous. Most actions are made by `raw`, which skips the types,
 * so that missing and odd details can be tried as well. `stateAfter` applies them in order, from
 * the initial state or from one that a test has prepared. Where a test uses `toBe` on a state, the
 * same object has to come back, as that is how subscribers see that nothing changed.
 */
import type { Lot } from '../types/lot';
import { ActionTypes, CLEAR_SESSION, SET_SESSION, SET_SESSION_ERROR } from './actionTypes';
import { type RootAction, rootReducer } from './rootReducer';

type State = ReturnType<typeof rootReducer>;

/**
 * No slice knows this type, so each one answers with its own initial state.
 */
const initial = rootReducer(undefined, { type: 'none' } as unknown as RootAction);
/**
 * Applies the actions from left to right, each to the state that the one before it left.
 */
const stateAfter = (actions: RootAction[], state: State = initial) =>
  actions.reduce(rootReducer, state);

/** An action as a caller without types could send it. */
const raw = (type: string, details?: object) => ({ type, details }) as unknown as RootAction;

const lot = (lot_id: string): Lot => ({ lot_id });

// The tests below write action types as plain strings, which only reach the right case as long as
// value and name are the same. The count makes a type that is added or lost show up here.
test('an action type stands for its own name', () => {
  for (const [name, value] of Object.entries(ActionTypes)) expect(value).toBe(name);
  expect(Object.keys(ActionTypes)).toHaveLength(139);
});

// Details may be undefined at run time whatever the types say, so each reducer has to allow for it
// when it reads a field.
test('an action without its details fails nowhere', () => {
  for (const type of Object.values(ActionTypes)) {
    expect(() => stateAfter([raw(type)])).not.toThrow();
  }
});

// `toBe` asks for more than equal content: a slice that copied its state for an unknown type would
// give the root a new object and fail here.
test('an action that nobody handles leaves the very same state', () => {
  expect(stateAfter([raw('ADD_OUTBID_DATA', { outbid: true })])).toBe(initial);
});

test('an action changes its own slice only', () => {
  const state = stateAfter([raw('SET_GRID_VIEW', { lotView: 'list' })]);
  // With `shop` put back to its initial value, any difference that is left must come from another
  // slice.
  expect({ ...state, shop: initial.shop }).toEqual(initial);
  expect(state.search).toBe(initial.search);
});

describe('Buy listing', () => {
  // Each row holds a type, its details and the fields of `shop` that must differ afterwards. A
  // number of lots that is zero, empty, missing or not a number falls back to 24, while '48' is
  // kept as the text it came as. In the last row `facets` must not reach the state: `toEqual`
  // would report the extra field.
  test.each([
    ['ADD_NUMBER_OF_LOTS', { numberOfLots: '48' }, { numberOfLots: '48' }],
    ['ADD_NUMBER_OF_LOTS', { numberOfLots: 'abc' }, { numberOfLots: 24 }],
    ['ADD_NUMBER_OF_LOTS', { numberOfLots: 0 }, { numberOfLots: 24 }],
    ['ADD_NUMBER_OF_LOTS', { numberOfLots: '' }, { numberOfLots: 24 }],
    ['ADD_NUMBER_OF_LOTS', undefined, { numberOfLots: 24 }],
    ['SET_GRID_VIEW', { lotView: '' }, { lotView: 'list' }],
    ['ADD_IS_STATIC_URL_DATA', undefined, { isStaticURL: false }],
    ['ADD_USER_SHOP_SEARCH', { shopSearch: '' }, { shopSearch: '' }],
    [
      'RESET_AUCTION_DATA',
      undefined,
      { auctionData: { lots: [], showError: false, errorMessage: '' } },
    ],
    [
      'ERROR_AUCTION_DATA',
      { errorMessage: 'Search is unavailable' },
      {
        auctionData: { lots: [], showError: true, errorMessage: 'Search is unavailable' },
      },
    ],
    [
      'ADD_SHOP_SEARCH_DATA',
      { shopUserSearchData: { lots: [], total: 3, facets: [] } },
      { shopUserSearchData: { lots: [], total: 3, showError: false } },
    ],
  ])('%s with %j', (type, details, expected) => {
    // Starts from 96, so that a result of 24 proves that the fallback was written and the old
    // number not just left alone.
    const before = stateAfter([raw('ADD_NUMBER_OF_LOTS', { numberOfLots: 96 })]);
    expect(stateAfter([raw(type, details)], before).shop).toEqual({ ...before.shop, ...expected });
  });
});

test('rows of Home are added to those that are there', () => {
  // The merge goes by row name: `Featured` goes from 1 to 3, `Most_Bids` stays from the first load
  // and `Most_Views` is new.
  const state = stateAfter([
    raw('ADD_LOTS_DATA', { allLots: { Featured: { total: 1 }, Most_Bids: { total: 2 } } }),
    raw('ADD_LOTS_DATA', { allLots: { Featured: { total: 3 }, Most_Views: { total: 4 } } }),
  ]);
  expect(state.home.lotData?.lots).toEqual({
    Featured: { total: 3 },
    Most_Bids: { total: 2 },
    Most_Views: { total: 4 },
  });
});

describe('lots', () => {
  test('similar lots reach the lot page and the marketplace item at once', () => {
    // A single action is enough, because the root reducer offers it to both slices.
    const state = stateAfter([
      { type: ActionTypes.ADD_SIMILAR_LOT_DATA, details: { similarLots: [lot('1')] } },
    ]);
    const expected = { lots: [lot('1')], showError: false };
    expect(state.singleItem.similarLots).toEqual(expected);
    expect(state.fixedPriceItem.similarLots).toEqual(expected);
  });

  test('a load without a lot keeps the last one', () => {
    const loaded = stateAfter([raw('ADD_SINGLE_ITEM_DATA', { singleItemData: lot('1') })]);
    // The whole state must be the same object, so the empty load may not even copy the slice.
    expect(stateAfter([raw('ADD_SINGLE_ITEM_DATA', {})], loaded)).toBe(loaded);
  });

  // Shared by all rows of the table below, so a reducer that changed the list in place would spoil
  // the rows after it.
  const queue = [
    { lotId: '1', bidAmount: 10 },
    { lotId: '2', bidAmount: 20 },
  ];
  // A bid on a queued lot takes the place of the old one and keeps its position: lot 1 goes from
  // 10 to 15 and stays first. A new lot goes to the end. A bid without an amount or a lot id is
  // ignored, and so is the removal of a lot that isn't queued.
  test.each([
    ['ADD_BID_TO_QUEUE', { lotId: '1', bidAmount: 15 }, [{ lotId: '1', bidAmount: 15 }, queue[1]]],
    ['ADD_BID_TO_QUEUE', { lotId: '3', bidAmount: 5 }, [...queue, { lotId: '3', bidAmount: 5 }]],
    ['ADD_BID_TO_QUEUE', { lotId: '1', bidAmount: 0 }, queue],
    ['ADD_BID_TO_QUEUE', { lotId: '', bidAmount: 5 }, queue],
    ['REMOVE_BID_FROM_QUEUE', { lotId: '1' }, [queue[1]]],
    ['REMOVE_BID_FROM_QUEUE', { lotId: '3' }, queue],
  ])('%s with %j', (type, bid, expected) => {
    const state = { ...initial, bulkBid: { bidQueue: queue } };
    expect(stateAfter([raw(type, { bid })], state).bulkBid.bidQueue).toEqual(expected);
  });
});

describe('lists of the user', () => {
  // Stands for a load of the watchlist. It may bring ids, lots or both, and what it leaves out has
  // to stay.
  const listed = (watchlistLots: object) =>
    raw('ADD_USER_WATCHLIST_DETAILS', { allLots: { watchlistLots } });
  const watch = (id: string) => raw('ADD_TO_WATCHLIST', { watchlistLot: lot(id) });
  // Carries the id alone, whereas `watch` carries the whole lot; both the ids and the lots have to
  // be cut down by it.
  const unwatch = (id: string) => raw('REMOVE_FROM_WATCHLIST', { removeWatchListId: id });
  const failure = { showError: true, errorMessage: 'Watchlist load error' };
  const failedLoad = raw('ERROR_USER_WATCHLIST_DETAILS', { allLots: { watchlistLots: failure } });

  // Each row gives the actions and the watchlist they must lead to. `toEqual` passes over
  // undefined fields, so a total or a failure counts as dropped when it is set to undefined. The
  // ids 1 and 11 are there to catch a removal that matches part of an id.
  test.each<[string, RootAction[], object]>([
    [
      'ids and lots of two loads are merged',
      [listed({ lotIds: ['1'], total: 1 }), listed({ lots: [lot('1')] })],
      { lotIds: ['1'], total: 1, lots: [lot('1')] },
    ],
    [
      'a watched lot joins the ids, and the total is dropped',
      [listed({ lotIds: ['1'], total: 1 }), watch('2')],
      { lotIds: ['1', '2'], lots: [lot('2')] },
    ],
    [
      'a lot that is watched twice is listed once',
      [watch('1'), watch('1')],
      { lotIds: ['1'], lots: [lot('1')] },
    ],
    [
      'a lot is taken out by its exact id',
      [watch('1'), watch('11'), unwatch('1')],
      { lotIds: ['11'], lots: [lot('11')] },
    ],
    [
      'taking out a lot that is not listed',
      [watch('1'), unwatch('2')],
      { lotIds: ['1'], lots: [lot('1')] },
    ],
    ['a first load that fails is told', [failedLoad], failure],
    [
      'a repeat that fails is told beside the list',
      [watch('1'), failedLoad],
      { lotIds: ['1'], lots: [lot('1')], ...failure },
    ],
    [
      'a later load ends the failure, and nothing else',
      [watch('1'), failedLoad, listed({ lotIds: ['1', '2'] })],
      { lotIds: ['1', '2'], lots: [lot('1')] },
    ],
  ])('%s', (_, actions, expected) => {
    // The seller's list is loaded first and expected unchanged in each row, which shows that a
    // change to one list leaves its neighbour alone.
    const seller = raw('ADD_USER_SELLER_ID', { allLots: { sellerLots: { lotIds: ['9'] } } });
    expect(stateAfter([seller, ...actions]).common.userInfo?.userLotInfo).toEqual({
      sellerLots: { lotIds: ['9'] },
      watchlistLots: expected,
    });
  });

  test('a check without an answer keeps the last one', () => {
    // False is an answer and has to be stored; only missing details leave the earlier one in
    // place.
    const { common } = stateAfter([
      raw('CHECK_PAYMENT_DETAILS', { hasPayment: false }),
      raw('CHECK_PAYMENT_DETAILS', {}),
    ]);
    expect(common.hasPayment).toBe(false);
  });
});

describe('search', () => {
  const thematic = { thematicAuctions: [{ auctionId: 't', extendedBiddingDuration: 5 }] };

  // The second load does replace `allAuctions`, by an empty list, but it has no `navData`, so the
  // earlier one must stay whole.
  test('auctions without thematic ones leave those of an earlier load', () => {
    const { search } = stateAfter([
      raw('ADD_NAVIGATION_DATA', { allAuctions: [{ auctionId: 't' }], navData: thematic }),
      raw('ADD_NAVIGATION_DATA', { allAuctions: [] }),
    ]);
    expect(search).toEqual({ allAuctions: [], navData: thematic });
  });

  test('a failed marketplace search leaves the auction lots', () => {
    const { search } = stateAfter([
      raw('ADD_SEARCH_DATA', { searchData: { lots: [lot('1')] } }),
      raw('ERROR_MARKETPLACE_SEARCH_DATA', { errorMessage: 'Search is unavailable' }),
    ]);
    // The two searches keep their results in separate fields, so the failure of one may empty only
    // its own.
    expect(search.searchData?.lots).toEqual([lot('1')]);
    expect(search.marketplaceSearchData).toMatchObject({ lots: [], showError: true });
  });
});

describe('checkout', () => {
  // A calculation followed by what the user chose. The shipping method and the coupons are kept in
  // `checkoutData`, beside the calculated `data`.
  const choices = [
    raw('ADD_CHECKOUT_DATA', { checkoutData: { subtotal: 10 }, errorMessage: '' }),
    raw('SET_CHECKOUT_SHIPPING_METHOD', { shippingMethod: 'vault', termsCheckboxChecked: true }),
    raw('SET_APPLICABLE_COUPONS', { applicableCoupons: [{ code: 'TEN' }] }),
  ];

  test('choices outlive a new calculation', () => {
    const { checkout } = stateAfter([
      ...choices,
      raw('ADD_CHECKOUT_DATA', { checkoutData: { subtotal: 20 } }),
    ]);
    expect(checkout).toMatchObject({ isLoading: false, showError: false });
    // Only `data` is replaced, its subtotal going from 10 to 20.
    expect(checkout.checkoutData).toEqual({
      data: { subtotal: 20 },
      shippingData: { shippingMethod: 'vault', termsCheckboxChecked: true },
      applicableCoupons: [{ code: 'TEN' }],
    });
  });

  test('a failed calculation drops them for good', () => {
    const failed = stateAfter([
      ...choices,
      raw('ERROR_CHECKOUT_DATA', { errorMessage: 'No', errorType: 'tax_error' }),
    ]);
    expect(failed.checkout).toMatchObject({
      showError: true,
      errorMessage: 'No',
      errorType: 'tax_error',
    });
    // Calculates once more after the failure: choices that had merely been hidden by the error
    // would turn up again here. The error type has to go too.
    const { checkout } = stateAfter(
      [raw('ADD_CHECKOUT_DATA', { checkoutData: { subtotal: 20 } })],
      failed,
    );
    expect(checkout.checkoutData).toEqual({ data: { subtotal: 20 } });
    expect(checkout.errorType).toBeUndefined();
  });
});

test('flags are stored as true or false', () => {
  // 'yes' must come out as true itself. The last action has no details and must turn the flag back
  // to false, although it was true before.
  const { storage } = stateAfter([
    raw('SET_IS_FOOTER_VISIBLE', { isFooterVisible: 'yes' }),
    raw('SET_IS_ONBOARDING_DISMISSED', { isOnboardingDismissed: true }),
    raw('SET_IS_ONBOARDING_DISMISSED'),
  ]);
  expect(storage).toMatchObject({ isFooterVisible: true, isOnboardingDismissed: false });
});

test('pending proceeds replace the list of all transactions and its paging', () => {
  const page = (transactionList: object[], totalCount: number) => ({
    transactionList,
    transactionPageData: { totalCount },
  });
  // The second page replaces two transactions by none and the count of 2 by 0. The balance was set
  // in between and isn't part of a page, so it stays.
  const { account } = stateAfter([
    raw('ADD_USER_TRANSACTION_DATA', page([{}, {}], 2)),
    raw('SET_CURRENT_BALANCE', { currentBalance: 5 }),
    raw('ADD_USER_PENDING_TRANSACTION_DATA', page([], 0)),
  ]);
  expect(account.userData).toEqual({ ...page([], 0), currentBalance: 5 });
});

test('a sign-out takes the data of the user along and leaves the rest to the guest', () => {
  // What a guest may see as well. The state after these actions alone is the yardstick for the
  // state after the sign-out.
  const forGuests = [
    raw('ADD_LOTS_DATA', { allLots: { Featured: { total: 1 } } }),
    raw('ADD_AUCTION_DATA', { auctionData: { total: 5 } }),
    raw('ADD_NAVIGATION_DATA', { allAuctions: [] }),
    raw('ADD_SINGLE_ITEM_DATA', { singleItemData: lot('1') }),
    { type: SET_SESSION_ERROR, payload: { errorMessage: 'Sign In User Error' } } as const,
  ];
  // One action for each kind of data that must not outlive the user. A new field with such data
  // needs its action here, or this test can't notice that it stays behind.
  const ofUser = [
    { type: SET_SESSION, payload: { id: 'u1', email: 'ann@example.com' } } as const,
    raw('ADD_STRIPE_CARD_DETAILS', { cardDetails: [{ id: 'card' }] }),
    raw('ADD_TO_WATCHLIST', { watchlistLot: lot('1') }),
    raw('CHECK_PAYMENT_DETAILS', { hasPayment: true }),
    raw('ADD_CHECKOUT_ORDER_DATA', { orderData: { name: 'Ann' } }),
    raw('ADD_USER_OFFERS_FOR_ITEM', { offersMadeByUser: { numberOffersMade: 1 } }),
    raw('SET_APPLICABLE_COUPONS_BUY_NOW', { applicableCoupons: [{ code: 'ANN' }] }),
    raw('ADD_USER_MAX_BID_DATA', { userMaxBid: { maximum_bid: 100 } }),
    raw('ADD_USER_ACCOUNT_BADGE_DATA', { userAccountBadges: { offerNotifications: {} } }),
  ];
  // Signing in, using the app and signing out has to end where the guest's actions alone end.
  expect(stateAfter([...forGuests, ...ofUser, { type: CLEAR_SESSION }])).toEqual(
    stateAfter(forGuests),
  );
});
