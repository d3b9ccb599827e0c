/*
 * Drives the whole listing page through its buttons and texts, with the API modules mocked, to pin
 * how purchases and offers behave when answers are late, missing, refused or overtaken by other
 * news. Before each test the mocks are set to one listing at 1000, no offers and one saved card. A
 * test then changes some answers, opens the page and presses its way through; `open` has to come
 * before `press` and `offer`, which look for what is on screen. Tests that switch to fake timers
 * go back to real ones as their last step.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getStripePaymentInfo } from '../../api/account/cards';
import { getUsersBiddingPower } from '../../api/account/profile';
import { MakeOfferStatus } from '../../api/enums';
import { asFailed } from '../../api/http/failures';
import { getLots, getLotsData } from '../../api/lots';
import {
  getBuyerLotOffers,
  getUserOffers,
  makeOfferForUser,
  manageBuyerLotOffer,
  submitBuyRequestForItemV2,
} from '../../api/orders/offers';
import { getSellerLots, getWatchlistLots } from '../../api/watchList';
import { clearSession, setSession } from '../../auth/session/actions';
import { makeLot } from '../../testing/lots';
import { settle } from '../../testing/settle';
import { buyer, show } from '../../testing/show';
import type { SavedCard } from '../../types/account';
import type { BuyerItemOffer } from '../../types/offer';
import { hideToast } from '../../ui/orv/toasts/showToast';
import { MARKETPLACE_AUCTION_ID } from '../../utils/search/lotLists';
import FixedPriceItem from './FixedPriceItem';
// What is fetched when it is first drawn is there at once.
import './offers/ManageOfferModal';

// Jest moves these calls above the imports, so the page and the tests share the same mocked
// functions.
jest.mock('../../analytics/productAnalytics');
jest.mock('../../api/account/cards');
jest.mock('../../api/account/profile');
jest.mock('../../api/lots');
jest.mock('../../api/orders/offers');
jest.mock('../../api/watchList');
// No live message ever arrives here, so news reaches the page through its requests alone. The
// stubs still hand back something to unsubscribe with.
jest.mock('../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

const listing = makeLot({
  title: 'Rare card',
  status: 'Fixed_Price',
  auction_id: MARKETPLACE_AUCTION_ID,
  current_price: 1000,
  allow_offers: true,
});
/**
 * The same listing sold to the signed-in user. Tests switch getLots to it when the page should
 * learn of a purchase from the lot instead of from the answer to its request.
 */
const bought = { ...listing, status: 'Completed_Sold' as const, winner_id: buyer.id };
const card: SavedCard = {
  id: 'pm_visa',
  card: { brand: 'visa', last4: '4242', exp_month: 8, exp_year: 2030 },
};
/**
 * The half dollar shows that cents survive: 800.5 appears as $800.50 on screen and is expected as
 * '800.5' in the request.
 */
const offered: BuyerItemOffer = {
  offer_id: 'new',
  lot_id: '1',
  offer_price: 800.5,
  status: 'PENDING',
  type: 'OPENING_OFFER',
  created_at: new Date().toISOString(),
};

/**
 * Wraps a lot in the answer of getLots; without an argument it is the shared listing.
 */
const found = (lot = listing) => ({ statusCode: 200, body: { lots: [lot] } });
const lost = asFailed({ statusCode: 400, body: { lots: [] } });
const noOffers = { statusCode: 400 };
const unknownOutcome = "We don't know yet whether this went through.";

// Three mocks are reset because leftover queued answers or recorded calls could leak into the next
// test, and some tests check exactly which calls were made. The others just get their standing
// answer again.
beforeEach(() => {
  jest.mocked(submitBuyRequestForItemV2).mockReset();
  jest.mocked(makeOfferForUser).mockReset();
  jest.mocked(getLots).mockReset().mockResolvedValue(found());
  jest.mocked(getLotsData).mockResolvedValue({ statusCode: 200, body: { lots: [] } });
  jest.mocked(getBuyerLotOffers).mockResolvedValue({ statusCode: 200, offers: [] });
  jest.mocked(getSellerLots).mockResolvedValue({ statusCode: 200, body: { lots: [] } });
  jest.mocked(getWatchlistLots).mockResolvedValue({ statusCode: 200, body: { lotIds: [] } });
  jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 200, body: [card] });
  jest.mocked(getUsersBiddingPower).mockResolvedValue({
    statusCode: 200,
    body: { credit_limit: 5000, bidding_power: 5000 },
  });
});

// A toast left over could be found by the queries of the next test.
afterEach(() => act(hideToast));

/** The last one lies on top. It may wait for what it needs to know. */
const press = async (name: string) => {
  // The page and a window can both have a button of this name, and reduce keeps the last match. It
  // is a function so that each try of waitFor looks anew. Pressing a disabled button does nothing,
  // so without the wait a press could get lost unnoticed.
  const button = () => screen.getAllByRole('button', { name }).reduce((_, next) => next);
  await waitFor(() => expect(button()).toBeEnabled());
  fireEvent.press(button());
  await settle();
};

/**
 * Passing `{}` as options opens the page for a guest, since the buyer is just the default. `link`
 * adds route parameters, as a deep link would.
 */
async function open(options: Parameters<typeof show>[1] = { user: buyer }, link = {}) {
  const route = { name: 'fixedPriceItem', params: { id: 'rare', ...link } } as const;
  const view = show(<FixedPriceItem />, { ...options, route, flags: ['buy-it-now-on'] });
  await settle();
  return view;
}

/**
 * Goes from the page to the sent offer. The answer has to be mocked beforehand, because the last
 * press sends it, and the window is left open on whatever came back.
 */
async function offer(amount: string) {
  await press('Make Offer');
  fireEvent.changeText(screen.getByPlaceholderText('Opening Offer'), amount);
  await press('Continue');
  await press('Review Offer');
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Agree & Make Offer');
}

test('a listing that can not be loaded can be asked for again, and stays when a repeat fails', async () => {
  // One failure is queued ahead of the standing answer, so the first load fails and the retry
  // succeeds.
  jest.mocked(getLots).mockResolvedValueOnce(lost);
  const { coverAndReturn } = await open();
  fireEvent.press(screen.getByTestId('load-failed'));
  await settle();
  await press('Buy it Now');
  // From here on each load fails, yet the open window has to survive it.
  jest.mocked(getLots).mockResolvedValue(lost);
  coverAndReturn();
  await settle();
  // A bare query is an assertion too: getBy throws when nothing matches.
  screen.getByRole('button', { name: 'Review & Confirm' });
});

// Each row names what is missing, makes its first request fail, and checks the page after the
// retry. `prepare` runs before `open`, because opening already sends the requests.
test.each([
  [
    'what the user can spend',
    () => jest.mocked(getUsersBiddingPower).mockResolvedValueOnce(asFailed({} as never)),
    () => expect(screen.getByRole('button', { name: 'Buy it Now' })).toBeEnabled(),
  ],
  [
    'what the user has offered',
    () => {
      // The first load gets no offers, the retry gets a counteroffer, so its price on screen
      // proves that the second answer was used.
      const offers = [{ ...offered, type: 'COUNTER_BY_SELLER' as const }];
      jest
        .mocked(getBuyerLotOffers)
        .mockResolvedValueOnce(noOffers)
        .mockResolvedValue({ statusCode: 200, offers });
    },
    () => {
      screen.getByText('Counteroffer: $800.50');
      expect(screen.getByRole('button', { name: 'Buy it Now' })).toBeEnabled();
    },
  ],
  [
    'what the user sells',
    () => {
      // The user has to be the seller here, or the lots they sell would have no bearing on this
      // page.
      jest.mocked(getLots).mockResolvedValue(found({ ...listing, seller_id: buyer.id }));
      const own = { ...listing, number_of_pending_offers: 2 };
      jest
        .mocked(getSellerLots)
        .mockResolvedValueOnce(asFailed({} as never))
        .mockResolvedValueOnce({ statusCode: 200, body: { lots: [own] } });
    },
    () => screen.getByText('2 Pending Offers'),
  ],
])('%s can be asked for again where it could not be loaded', async (_, prepare, check) => {
  prepare();
  await open();
  const retry = await screen.findByTestId('load-failed');
  // As long as something needed is unknown, the purchase stays blocked.
  expect(screen.getByRole('button', { name: 'Buy it Now' })).toBeDisabled();
  fireEvent.press(retry);
  await settle();
  check();
});

test('a new price is told before anything is confirmed, and a typed offer stays', async () => {
  const { queries } = await open();
  // The new answer has to be in place before the refetch. The key matches by its beginning, so
  // each query starting with 'lot' is loaded again.
  const changePrice = async (current_price: number) => {
    jest.mocked(getLots).mockResolvedValue(found({ ...listing, current_price }));
    queries.refetchQueries({ queryKey: ['lot'] });
    await settle();
  };
  await press('Buy it Now');
  // The first of three ways to meet a new price: it arrives while the window is open.
  await changePrice(900);
  expect(screen.queryByRole('button', { name: 'Review & Confirm' })).toBeNull();
  screen.getByText('Listing price has changed');
  await press('Done');
  await press('Buy it Now');
  // The second way: the window was reopened at 900 and can be confirmed, but the server refuses
  // because the price has moved on.
  jest.mocked(submitBuyRequestForItemV2).mockResolvedValue({
    statusCode: 400,
    status: 'PRICE_CHANGED',
  });
  await press('Review & Confirm');
  screen.getByText('Listing price has changed');
  await press('Done');

  await press('Make Offer');
  fireEvent.changeText(screen.getByPlaceholderText('Opening Offer'), '800');
  await press('Continue');
  await press('Review Offer');
  // The third way, with an offer half made: 800 was below 900 but is not below 700. The amount
  // stays in the field, and Continue then turns it down.
  await changePrice(700);
  screen.getByText('Listing price has changed');
  await press('Done');
  expect(screen.getByPlaceholderText('Opening Offer')).toHaveProp('value', '$800');
  await press('Continue');
  screen.getByText('Please enter an offer below the listed price');
});

test('a lot of an auction is no listing', async () => {
  // Without the overrides above, makeLot gives a lot that is no marketplace listing. The request
  // succeeds, and the page still has to answer as if nothing was found.
  jest.mocked(getLots).mockResolvedValue(found(makeLot()));
  await open();
  screen.getByText('Lot Not Found');
});

test('a purchase without an answer is followed until its outcome is known, and not sent again', async () => {
  // With advanceTimers the fake clock also moves along with real time, so awaited steps do not
  // hang.
  jest.useFakeTimers({ advanceTimers: true });
  const buy = jest.mocked(submitBuyRequestForItemV2);
  // The next test gets the same body without asFailed. Wrapped in it, the answer leaves open
  // whether the purchase went through.
  buy.mockResolvedValue(asFailed({ statusCode: 400, status: 'error' }));
  await open();
  await press('Buy it Now');
  await press('Review & Confirm');
  screen.getByText(unknownOutcome);
  await press('Done');
  // Closing and opening the window again must not bring back a way to buy twice.
  await press('Buy it Now');
  screen.getByText(unknownOutcome);
  expect(screen.queryByRole('button', { name: 'Review & Confirm' })).toBeNull();
  jest.mocked(getLots).mockResolvedValue(found(bought));
  // Nothing is refetched by hand: within five seconds the page itself has to load the lot again
  // and find the user as its winner.
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  screen.getByText('Your Order Has Been Confirmed');
  screen.getByRole('button', { name: 'Purchases' });
  // Comparing the whole list proves that there was one request, for lot '1' at the price of 1000.
  expect(buy.mock.calls).toEqual([['1', 1000]]);
  jest.useRealTimers();
});

test('whose offer was accepted first has bought nothing at the full price', async () => {
  jest.mocked(submitBuyRequestForItemV2).mockResolvedValue({ statusCode: 400, status: 'error' });
  await open();
  // These answers are set after opening, so the page still offers the purchase and learns of the
  // accepted offer only afterwards.
  const accepted = { ...offered, status: 'ACCEPTED' as const };
  jest.mocked(getBuyerLotOffers).mockResolvedValue({ statusCode: 200, offers: [accepted] });
  // The user is the winner, but at 800.50 and not at 1000. That tells an accepted offer from a
  // purchase, so no order may be confirmed.
  jest.mocked(getLots).mockResolvedValue(found({ ...bought, final_price: 800.5 }));
  await press('Buy it Now');
  await press('Review & Confirm');
  expect(screen.queryByRole('button', { name: 'Review & Confirm' })).toBeNull();
  screen.getByText('Your Offer: $800.50');
  screen.getByText('Accepted Offer');
});

test('whose earlier purchase comes to light while another is confirmed has bought it', async () => {
  const { queries } = await open();
  await press('Buy it Now');
  // The lot turns out to be the user's while the window is already open. Confirming then has to
  // show the order without sending a request.
  jest.mocked(getLots).mockResolvedValue(found(bought));
  queries.refetchQueries({ queryKey: ['lot'] });
  await settle();
  await press('Review & Confirm');
  screen.getByText('Your Order Has Been Confirmed');
  expect(submitBuyRequestForItemV2).not.toHaveBeenCalled();
});

/** Leaves a call without an answer, and gives how to answer it. */
function hold<Answer>(call: (...args: never[]) => Promise<Answer>) {
  // The promise runs its callback at once, so `answer` is the real resolver before `hold` returns;
  // the empty function is just a start value.
  let answer: (result: Answer) => void = () => undefined;
  const sent = new Promise<Answer>((resolve) => {
    answer = resolve;
  });
  // Each call gets this same promise, so one answer settles them all. `hold` has to run before the
  // press that sends.
  (call as jest.Mock).mockReturnValue(sent);
  return async (result: Answer) => {
    await act(async () => answer(result));
    await settle();
  };
}

test.each([
  ['OK', 'success', 'Your Order Has Been Confirmed'],
  ['NOT_AVAILABLE', 'error', 'Sorry, Something Went Wrong'],
])('a purchase whose window was closed is told by itself: %s', async (status, kind, title) => {
  const answer = hold(submitBuyRequestForItemV2);
  await open();
  await press('Buy it Now');
  await press('Review & Confirm');
  await press('Close');
  // The answer comes after the window was closed, so a toast has to carry it, with the listing's
  // title to say which one is meant.
  await answer({ statusCode: 200, status });
  const toast = screen.getByTestId(`${kind}-toast`);
  expect(toast).toHaveProp('accessibilityLabel', `${title}. ${listing.title}`);
});

test('once the listing is bought, nobody is left with a window for an offer', async () => {
  const answer = hold(submitBuyRequestForItemV2);
  await open();
  await press('Buy it Now');
  await press('Review & Confirm');
  await press('Close');
  // A purchase under way does not keep the offer window from opening. Once the answer is OK that
  // window has to go, as there is nothing left to offer on.
  await press('Make Offer');
  screen.getByPlaceholderText('Opening Offer');
  await answer({ statusCode: 200, status: 'OK' });
  expect(screen.queryByPlaceholderText('Opening Offer')).toBeNull();
});

// The last value says whether the refusal is told: to the sender who was signed out, but not to
// another user who has signed in since.
test.each([
  ['is over', undefined, true],
  ['is another user’s', { id: 'other', email: 'ben@example.com' }, false],
])('a purchase is refused, and the session %s', async (_, nextUser, isTold) => {
  const { store } = await open();
  // The session changes while the request runs. The page is keyed by user, so the one that sent
  // the purchase is gone when the refusal arrives.
  jest.mocked(submitBuyRequestForItemV2).mockImplementation(async () => {
    store.dispatch(clearSession());
    if (nextUser) store.dispatch(setSession(nextUser));
    return { statusCode: 400, status: 'NOT_AVAILABLE' };
  });
  await press('Buy it Now');
  await press('Review & Confirm');
  // Both the refusal and the prompt to sign in have to show, or neither of them.
  for (const text of ['Sorry, Something Went Wrong', 'Must be signed in to buy an item']) {
    expect(screen.queryAllByText(text).length > 0).toBe(isTold);
  }
});

// In the second pattern the dot stops at a line break, so the reason has to fit on one line, with
// the title on the next.
test.each([
  [MakeOfferStatus.offerCreated, 'success', /^Offer Sent. Rare card$/],
  [
    MakeOfferStatus.paymentDeclined,
    'error',
    /^Cannot Place Order. Your payment method is invalid.*\nRare card$/,
  ],
])('an offer whose window was closed is told by itself: %s', async (status, kind, text) => {
  const answer = hold(makeOfferForUser);
  await open();
  await offer('100');
  await press('Close');
  await answer({ status, offer_id: '', message: '' });
  const toast = screen.getByTestId(`${kind}-toast`);
  expect(toast.props.accessibilityLabel).toMatch(text);
});

test('a window that is opened while a purchase is under way can not send another, and hears of it', async () => {
  const answer = hold(submitBuyRequestForItemV2);
  await open();
  await press('Buy it Now');
  await press('Review & Confirm');
  await press('Close');
  await press('Buy it Now');
  // The new window knows of the purchase begun in the old one, so it can not send a second.
  expect(screen.getByRole('button', { name: 'Review & Confirm' })).toBeDisabled();
  await answer({ statusCode: 400, status: 'NOT_AVAILABLE' });
  screen.getByText('Sorry, Something Went Wrong');
  // An open window tells the refusal itself, and a toast would say it twice.
  expect(screen.queryByTestId('error-toast')).toBeNull();
});

test('an offer without an answer is looked for before another one is sent, which never takes its place', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const send = jest.mocked(makeOfferForUser);
  send.mockResolvedValue(
    asFailed({ status: MakeOfferStatus.unknownError, offer_id: '', message: '' }),
  );
  await open();
  // Set after opening, so that the page can not find out whether the offer arrived.
  jest.mocked(getBuyerLotOffers).mockResolvedValue(noOffers);
  await offer('$800.50');
  screen.getByText(unknownOutcome);
  await press('Done');
  const button = () => screen.getByRole('button', { name: 'Make Offer' });
  expect(button()).toBeDisabled();
  // The house has told nothing for a minute.
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  // After 61 seconds without news the user may try again.
  expect(button()).toBeEnabled();

  // Now the lost offer turns up. The check before sending $700 finds the one of $800.50, reports
  // that as sent and drops the new one.
  jest.mocked(getBuyerLotOffers).mockResolvedValue({ statusCode: 200, offers: [offered] });
  await offer('$700');
  const toast = screen.getByTestId('success-toast');
  expect(toast).toHaveProp('accessibilityLabel', 'Offer Sent. Your Offer: $800.50\nRare card');
  expect(screen.queryByRole('button', { name: 'Agree & Make Offer' })).toBeNull();
  expect(button()).toBeDisabled();
  // One call in all: the typed '$800.50' went out as '800.5', and $700 never did.
  expect(send.mock.calls).toEqual([['1', 'pm_visa', '800.5', false, 0]]);
  jest.useRealTimers();
});

test('an offer that was made counts, also where the offers can not be loaded anew', async () => {
  jest
    .mocked(makeOfferForUser)
    .mockResolvedValue({ status: MakeOfferStatus.offerCreated, offer_id: 'new', message: '' });
  await open();
  // The offers can not be loaded after the sending, so the one on screen has to come from the
  // answer to it.
  jest.mocked(getBuyerLotOffers).mockResolvedValue(noOffers);
  await offer('$800.50');
  await press('Done');
  screen.getByText('Your Offer: $800.50');
  expect(screen.getByRole('button', { name: 'Make Offer' })).toBeDisabled();
});

test('whoever has bought the listing hears no more of an offer that got lost', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const lostOffer = { status: MakeOfferStatus.unknownError, offer_id: '', message: '' };
  jest.mocked(makeOfferForUser).mockResolvedValue(asFailed(lostOffer));
  jest.mocked(submitBuyRequestForItemV2).mockResolvedValue({ statusCode: 200, status: 'OK' });
  await open();
  await offer('100');
  await press('Done');
  await press('Buy it Now');
  // Set before confirming, so that the lot shows the user as winner when it is loaded anew.
  jest.mocked(getLots).mockResolvedValue(found(bought));
  await press('Review & Confirm');
  await press('Close');
  // The same 61 seconds end the wait for a lost offer in an earlier test. Here they have to pass
  // in silence, because the listing is already bought.
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  expect(screen.queryByTestId('error-toast')).toBeNull();
  jest.useRealTimers();
});

test('while an offer is under way no other one can be made', async () => {
  const answer = hold(makeOfferForUser);
  await open();
  await offer('100');
  await press('Close');
  const button = () => screen.getByRole('button', { name: 'Make Offer' });
  expect(button()).toBeDisabled();
  // A declined payment ends the offer without making one, so the button has to come back.
  await answer({ status: MakeOfferStatus.paymentDeclined, offer_id: '', message: '' });
  await waitFor(() => expect(button()).toBeEnabled());
});

test.each([
  ['Accept', false],
  ['Decline', true],
])('while "%s" is under way, the listing can be bought: %s', async (answer, canBuy) => {
  const counter = { type: 'COUNTER_BY_SELLER', status: 'PENDING' } as const;
  const offers = [{ ...offered, ...counter }];
  jest.mocked(getBuyerLotOffers).mockResolvedValue({ statusCode: 200, offers });
  // The same counteroffer is needed twice, as the page and the window for managing offers read
  // different requests with different field names.
  const own = { ...counter, offerId: 'new', lotId: '1', offerPrice: 800.5, lotPrice: 1000 };
  jest.mocked(getUserOffers).mockResolvedValue({
    statusCode: 200,
    offers: [{ ...own, offerStatus: 'PENDING', offerType: counter.type }],
    total: 1,
    totalAcceptedBalance: 0,
    lastEvaluatedKey: '',
  });
  const reply = hold(manageBuyerLotOffer);
  await open();
  await press('Manage Offers');
  await press('Respond');
  fireEvent.press(screen.getByRole('checkbox', { name: answer }));
  await press('Send Response');
  await press('Close');
  const button = () => screen.getByRole('button', { name: 'Buy it Now' });
  // Accepting would settle the lot at 800.50, so a purchase at 1000 has to wait for the answer.
  // Declining leaves it free to buy.
  expect(button().props.accessibilityState.disabled).toBe(!canBuy);
  // A failed reply settles nothing, so either way the listing can be bought again.
  await reply({ status: 'failure' });
  await waitFor(() => expect(button()).toBeEnabled());
});

test('after a declined offer another one can be made, after the last one only a purchase', async () => {
  const declined = { status: MakeOfferStatus.offerDeclined, offer_id: '', message: '' };
  jest.mocked(makeOfferForUser).mockResolvedValue(declined);
  // Sets how many declined offers the server reports, each with an id of its own so that they
  // count separately.
  const offersAre = (count: number) => {
    const offer = { ...offered, status: 'DECLINED' as const };
    const offers = Array.from({ length: count }, (_, index) => ({
      ...offer,
      offer_id: `${index}`,
    }));
    jest.mocked(getBuyerLotOffers).mockResolvedValue({ statusCode: 200, offers });
  };
  await open();
  // With four of five used, one more can be made, and the typed amount is kept for it. With the
  // fifth, "0 of 5" are left and buying is the way that remains.
  offersAre(4);
  await offer('100');
  await press('Make New Offer');
  expect(screen.getByPlaceholderText('Opening Offer').props.value).toBe('$100');
  await press('Continue');
  await press('Review Offer');
  offersAre(5);
  await press('Agree & Make Offer');
  screen.getByText('0 of 5');
  await press('Buy it Now');
  screen.getByRole('button', { name: 'Review & Confirm' });
});

test('the answer of the seller shows by itself', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  jest.mocked(getBuyerLotOffers).mockResolvedValue({ statusCode: 200, offers: [offered] });
  await open();
  await screen.findByText('Your Offer: $800.50');
  const counter = { ...offered, offer_price: 900, type: 'COUNTER_BY_SELLER' as const };
  jest.mocked(getBuyerLotOffers).mockResolvedValue({ statusCode: 200, offers: [counter] });
  // Neither a refetch nor a live message helps here: the page has to ask again by itself within 15
  // seconds.
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  await screen.findByText('Counteroffer: $900');
  jest.useRealTimers();
});

test('a link opens the offer, for a guest the way to sign in', async () => {
  // Empty options sign nobody in, and the link parameter opens the offer without a press.
  await open({}, { makeOfferCheckout: '1' });
  await screen.findByText('Must be signed in to make an offer', undefined, { timeout: 5000 });
});
