/*
 * Tests the connectors with a real store and a mocked API: what a connected component is given and
 * when it redraws, and what bids, lists, cards, offers and profile updates return and leave in the
 * state. The component tests draw through `show`; the others call the operations from `setUp`
 * directly, without a screen, and look at the returned value, the store or both.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { getStripePaymentInfo } from '../../api/account/cards';
import { updateAWSUserAttributesv2 } from '../../api/account/profile';
import { getBiddingLots, submitBid } from '../../api/bidding';
import { getUserOffers } from '../../api/orders/offers';
import { deleteFromWatchList, getWatchlistLots } from '../../api/watchList';
import type { SavedCard } from '../../types/account';
import type { BidRequest } from '../../types/bid';
import type { Lot } from '../../types/lot';
import type { AccountOffer } from '../../types/offer';
import { ActionTypes, CLEAR_SESSION, SET_SESSION } from '../actionTypes';
import type { CommonState } from '../slices/common';
import { createStore } from '../store';
import { accountOperations, withAccount } from './withAccount';
import { commonOperations, withCommon } from './withCommon';
import { withStorage } from './withStorage';

// Automatic mocks give undefined until a test sets an answer, so no request goes out through these
// modules. Jest lifts the calls above the imports, so the operations get the mocks as well.
jest.mock('../../api/account/balance');
jest.mock('../../api/bidding');
jest.mock('../../api/account/cards');
jest.mock('../../api/orders/offers');
jest.mock('../../api/orders/orders');
jest.mock('../../api/account/profile');
jest.mock('../../api/watchList');

const user = { id: 'u1', email: 'ann@example.com' };
const card = { id: 'card' } as SavedCard;

/**
 * Signs a user in first, then binds the operations to the store's own dispatch, so that they run
 * without a component.
 */
function setUp() {
  const store = createStore();
  store.dispatch({ type: SET_SESSION, payload: user });
  const { dispatch, getState } = store;
  return {
    store,
    getState,
    common: commonOperations(dispatch),
    account: accountOperations(dispatch),
  };
}

const show = (Screen: ComponentType, store = createStore()) => {
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
  return store;
};

describe('a connected component', () => {
  test('gets its slice and operations beside its own props, and redraws for its slice only', () => {
    const draws: object[] = [];
    interface Props {
      title: string;
      storage: { isFooterVisible: boolean };
      setIsFooterVisible(isVisible: boolean): void;
    }
    const Footer = withStorage(({ title, storage, setIsFooterVisible }: Props) => {
      // One entry per draw, so the length counts the draws and the entries show whether the
      // operation kept its identity.
      draws.push(setIsFooterVisible);
      return (
        <Text onPress={() => setIsFooterVisible(true)}>
          {title}: {storage.isFooterVisible ? 'shown' : 'hidden'}
        </Text>
      );
    });
    const store = show(() => <Footer title="Footer" />);
    act(() => {
      // The search text belongs to another slice, so the footer is not drawn again.
      store.dispatch({ type: ActionTypes.ADD_USER_SEARCH_DATA, details: { userSearch: 'card' } });
    });
    expect(draws).toHaveLength(1);

    act(() => screen.getByText('Footer: hidden').props.onPress());
    expect(screen.getByText('Footer: shown')).toBeTruthy();
    expect(draws).toHaveLength(2);
    // The same function after a redraw means that effects and memoised children that depend on it
    // are not set off again.
    expect(draws[1]).toBe(draws[0]);
  });

  test('gets the props of all connectors around it', () => {
    interface Props {
      common: CommonState;
      account: { userData?: { currentBalance?: number } };
    }
    // The outer connector passes `common` on as an ordinary prop, and the inner one keeps it when
    // it adds `account`. The text "true 7" needs both.
    const Screen = withCommon(
      withAccount(({ common, account }: Props) => (
        <Text>{`${common.hasPayment} ${account.userData?.currentBalance}`}</Text>
      )),
    );
    const store = createStore();
    store.dispatch({ type: ActionTypes.CHECK_PAYMENT_DETAILS, details: { hasPayment: true } });
    store.dispatch({ type: ActionTypes.SET_CURRENT_BALANCE, details: { currentBalance: 7 } });
    show(() => <Screen />, store);
    expect(screen.getByText('true 7')).toBeTruthy();
  });
});

describe('bids and lists', () => {
  // The status code decides, not the type: a bid answered with 200 and OUTBID was still placed.
  // The amount and the end time go to the caller only, and a failure's message is stored as
  // `errorMessage`.
  test.each([
    [
      { statusCode: 200, type: 'OUTBID', message: 'Outbid', bidAmount: 12, endTimestamp: 'soon' },
      { success: true, type: 'OUTBID', message: 'Outbid', bidAmount: 12, endTimestamp: 'soon' },
      { bidPlaced: true, showError: false, type: 'OUTBID', message: 'Outbid' },
    ],
    [
      { statusCode: 400, type: 'SERVER_ERROR', message: 'Sorry' },
      { success: false, type: 'SERVER_ERROR', message: 'Sorry' },
      { bidPlaced: false, showError: true, errorMessage: 'Sorry' },
    ],
  ])('a bid answered with %j', async (answer, result, stored) => {
    const { common, getState } = setUp();
    jest.mocked(submitBid).mockResolvedValue(answer);
    const request = { lot_id: '1', maximum_bid: 12 } as BidRequest;
    expect(await common.submitBid(request)).toEqual(result);
    expect(submitBid).toHaveBeenLastCalledWith(request);
    expect(getState().common.BidData).toEqual(stored);
  });

  test('a lot that could not be taken off the watch list stays watched', async () => {
    const { common, getState } = setUp();
    jest.mocked(getWatchlistLots).mockResolvedValue({ statusCode: 200, body: { lotIds: ['1'] } });
    jest.mocked(deleteFromWatchList).mockResolvedValue({ success: false });
    expect(await common.getUserWatchList({ responseType: 'Id' })).toEqual({ success: true });
    // The list was loaded first, so that there is something to lose; the refused removal must
    // leave lot 1 in it.
    expect(await common.removeFromWatchList('1')).toEqual({ success: false });
    expect(getState().common.userInfo?.userLotInfo?.watchlistLots).toEqual({ lotIds: ['1'] });
  });

  // Lot 1 is winning, so with the flag only lot 2 is stored; without it both are, in the order
  // they came.
  test.each([
    [true, ['2']],
    [false, ['1', '2']],
  ])('with the winning lots left out: %p', async (featureFlag, ids) => {
    const { common, getState } = setUp();
    const lots: Lot[] = [
      { lot_id: '1', bidding_status: 'winning' },
      { lot_id: '2', bidding_status: 'outbid' },
    ];
    jest.mocked(getBiddingLots).mockResolvedValue({ statusCode: 200, body: { lots } });
    await common.getUserBiddingList({ queryType: 'Active', featureFlag });
    const stored = getState().common.userInfo?.userLotInfo?.biddingLots?.lots;
    expect(stored?.map(({ lot_id }) => lot_id)).toEqual(ids);
  });
});

describe('account data', () => {
  // Both answers have the status 400, but a body, even an empty one, is an answer: the user has no
  // cards. Without a body nothing is known, and what was stored before stays.
  test.each([
    ['a failed load keeps the cards', { statusCode: 400 }, false, [card]],
    ['an empty list replaces them', { statusCode: 400, body: [] }, true, []],
  ])('%s', async (_, answer, isKnown, stored) => {
    const { account, common, getState } = setUp();
    jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 200, body: [card] });
    expect(await account.fetchUserPaymentCards()).toBe(true);
    expect(await common.checkUserPaymentCards()).toEqual({ success: true });

    jest.mocked(getStripePaymentInfo).mockResolvedValue(answer);
    expect(await account.fetchUserPaymentCards()).toBe(isKnown);
    const check = await common.checkUserPaymentCards();
    expect(check).toEqual({ success: false, ...(!isKnown && { isUnknown: true }) });
    expect(getState().account.userData?.userCardDetails).toEqual(stored);
    // The first check stored true. A failure leaves it so, while an empty list turns it to false.
    expect(getState().common.hasPayment).toBe(!isKnown);
  });

  test('an older list of cards that comes last does not take the new card away', async () => {
    const { account, getState } = setUp();
    const answers: ((answer: { statusCode: number; body?: SavedCard[] }) => void)[] = [];
    jest
      .mocked(getStripePaymentInfo)
      .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
    // The requests start in order, so `answers[0]` belongs to the oldest. The third fails, which
    // must not hold back the card that the second brings; then the first comes with an empty list
    // and is dropped as older than the second.
    const loads = [1, 2, 3].map(() => account.fetchUserPaymentCards());
    answers[2]?.({ statusCode: 400 });
    answers[1]?.({ statusCode: 200, body: [card] });
    // The first load has no answer yet, so waiting for it here would hang.
    await Promise.all(loads.slice(1));
    expect(getState().account.userData?.userCardDetails).toEqual([card]);
    answers[0]?.({ statusCode: 400, body: [] });
    await loads[0];
    expect(getState().account.userData?.userCardDetails).toEqual([card]);
  });

  test.each([
    [true, ['PENDING']],
    [false, ['ACCEPTED', 'PENDING']],
  ])('with accepted offers hidden: %p', async (hideAccepted, statuses) => {
    const { account, getState } = setUp();
    const offers = [{ offerStatus: 'ACCEPTED' }, { offerStatus: 'PENDING' }] as AccountOffer[];
    jest.mocked(getUserOffers).mockResolvedValue({
      statusCode: 200,
      offers,
      totalOutstandingBalance: 0,
      totalAcceptedBalance: 0,
      total: 2,
      lastEvaluatedKey: '',
    });
    await account.getOffers('All', 10, hideAccepted);
    const stored = getState().account.userData?.offerData?.offers;
    expect(stored?.map(({ offerStatus }) => offerStatus)).toEqual(statuses);
  });

  test('a refused profile update reaches the caller', async () => {
    const refusal = new Error('403');
    jest.mocked(updateAWSUserAttributesv2).mockRejectedValue(refusal);
    const { account } = setUp();
    // Unlike the card load, which reports a failure in its result, this operation rejects, with
    // the very error it got. On the way to the service `given_name` becomes `firstname`.
    await expect(account.updateAWSUserAttributesv2({ given_name: 'Ann' })).rejects.toBe(refusal);
    expect(updateAWSUserAttributesv2).toHaveBeenLastCalledWith({ firstname: 'Ann' });
  });

  test('a profile update that the service would not take is no success', async () => {
    // Clears the calls and the refusal of the test before. The mocked service would now agree, so
    // `success: false` can only come from the operation itself.
    jest.mocked(updateAWSUserAttributesv2).mockReset().mockResolvedValue({ success: true });
    const { account } = setUp();
    for (const values of [undefined, {}, { email: 'new@example.com' }]) {
      expect(await account.updateAWSUserAttributesv2(values)).toEqual({ success: false });
    }
    expect(updateAWSUserAttributesv2).not.toHaveBeenCalled();
  });

  test.each([
    ['signed out', []],
    [
      'made way for another user',
      [{ type: SET_SESSION, payload: { id: 'u2', email: 'bob@example.com' } } as const],
    ],
  ])('cards that arrive after their user has %s are dropped', async (_, next) => {
    const { store, account } = setUp();
    let answer = (_: { statusCode: number; body: SavedCard[] }) => {};
    jest.mocked(getStripePaymentInfo).mockReturnValue(
      new Promise((resolve) => {
        // The promise runs this at once, so `answer` is set before the load begins and can be
        // called after the session has changed.
        answer = resolve;
      }),
    );
    const load = account.fetchUserPaymentCards();
    // The session is cleared in both cases; in the second, another user then signs in. The cards
    // asked for by the first user must not turn up in either state.
    for (const action of [{ type: CLEAR_SESSION } as const, ...next]) store.dispatch(action);
    answer({ statusCode: 200, body: [card] });
    await load;
    expect(store.getState().account.userData).toEqual({});
  });
});
