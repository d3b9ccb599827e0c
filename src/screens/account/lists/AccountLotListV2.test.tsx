/*
 * Renders the account lot lists through LotListPage against mocked services and checks what the
 * user sees and which calls go out. Defaults are set before each test; a test then puts its own
 * answers in place, opens a list by its path and lets pending work settle before it looks.
 * Returning to a covered page makes the list load again, which is how repeated loads are provoked.
 * The handlers that rows register for live updates gather in one shared array, so a test can play
 * the part of the server. The bidding tests change the answer of getBiddingLots midway, because
 * that is where a doubtful bid is looked up.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { getStripePaymentInfo, getUserShippingAddress } from '../../../api/account/cards';
import { getUserBuyingTotal, getUserSellingTotal } from '../../../api/account/profile';
import { getBiddingLots, submitBid } from '../../../api/bidding';
import { asFailed } from '../../../api/http/failures';
import { deleteFromWatchList, getSellerLots, getWatchlistLots } from '../../../api/watchList';
import { OrvPageLinks } from '../../../config/pageLinks';
import type { LiveUpdateHandler } from '../../../platform/liveUpdates';
import { makeLot } from '../../../testing/lots';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type { Lot } from '../../../types/lot';
import { hideToast } from '../../../ui/orv/toasts/showToast';
import { configureUrlOpener } from '../../../ui/urlOpener';
import { LotListPage } from '../pages/LotListPage';
import { useReports } from '../useReports';

// Jest lifts these calls above the imports, so the modules under test receive the mocks from their
// first import on.
jest.mock('../../../analytics/productAnalytics');
jest.mock('../../../api/account/cards');
jest.mock('../../../api/account/profile');
jest.mock('../../../api/bidding');
jest.mock('../../../api/watchList');
// The factory runs before the imports are ready, so it has to fetch React Native itself with
// requireActual.
jest.mock('../../../ui/List', () => ({ List: jest.requireActual('react-native').FlatList }));
/**
 * Jest lets a lifted factory refer to an outer variable only when its name begins with "mock". The
 * array is touched when subscribe is called, by which time it exists.
 */
const mockFollowers: LiveUpdateHandler[] = [];
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: (_: string[], follower: LiveUpdateHandler) => {
    // Unsubscribing does not take the handler out again, so the array holds every subscription
    // since the last open().
    mockFollowers.push(follower);
    return { unsubscribe: () => undefined };
  },
  // Registers nothing and returns a function that does nothing, so word of missed messages can
  // come in only through a follower's listening callback.
  onMessagesMissed: () => () => undefined,
}));

const address = {
  line1: '12 Oak St',
  city: 'Springfield',
  state: 'IL',
  country: 'US',
  postal_code: '62701',
};
const card = { id: 'c', card: { brand: 'visa', last4: '4242', exp_month: 1, exp_year: 2030 } };

/**
 * Called without lots it gives a successful answer with an empty list, which differs from a failed
 * one.
 */
const answer = (...lots: Lot[]) => ({ statusCode: 200, body: { lots } });
/**
 * Waits for the text to appear and fails when several elements carry it, so it suits only texts
 * that are unique at that moment.
 */
const press = async (text: string) => {
  fireEvent.press(await screen.findByText(text));
  await settle();
};
/** Chooses an amount, which waits for its confirmation then. */
const chooseBid = async (amount: string) => {
  await press('Place Bid');
  fireEvent.changeText(await screen.findByPlaceholderText('Amount in $'), amount);
  // The row's own button reads "Place Bid" as well, so the search is limited to the modal.
  fireEvent.press(within(screen.getByTestId('bid-modal')).getByText('Place Bid'));
};

/**
 * useReports is a hook and needs a component around it.
 */
function Page({ screen: path, tabName }: { screen: string; tabName?: string }) {
  return <LotListPage screen={path} params={{ tabName }} setError={useReports()} />;
}

async function open(path: string, tabName?: string) {
  // Emptied in place, since the mocked subscribe holds on to this very array; a new one would
  // never be filled.
  mockFollowers.length = 0;
  const shown = show(<Page screen={path} tabName={tabName} />, {
    user: buyer,
    route: { name: 'account' },
  });
  await settle();
  return shown;
}

// A toast is hidden by a module function and not by unmounting, so it is closed here before the
// next test searches for texts.
afterEach(() => act(hideToast));
beforeEach(() => {
  // This forgets the calls but keeps the implementations. The answers below are therefore set anew
  // each time, and a test that needs getWatchlistLots, getSellerLots or submitBid has to set its
  // own.
  jest.clearAllMocks();
  jest.mocked(getUserShippingAddress).mockResolvedValue({ statusCode: 200, body: { address } });
  jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 200, body: [card] });
  jest.mocked(getBiddingLots).mockResolvedValue(answer());
  for (const load of [getUserBuyingTotal, getUserSellingTotal]) {
    jest.mocked(load).mockResolvedValue({ statusCode: 400 } as never);
  }
});

test('a list that can not be loaded says so, and keeps its rows when only the repeat fails', async () => {
  const load = jest.mocked(getWatchlistLots);
  // The failed answer carries an empty list on purpose: the page must not take it for a watch list
  // without lots.
  load.mockResolvedValue(asFailed({ statusCode: 400, body: { lots: [] } }));
  const { coverAndReturn } = await open(OrvPageLinks.accountWatchlist);
  expect(screen.queryByText(/not currently watching/)).toBeNull();

  load.mockResolvedValue(answer(makeLot({ title: 'A rare card' })));
  fireEvent.press(await screen.findByTestId('load-failed'));
  expect(await screen.findByText('A rare card')).toBeOnTheScreen();

  // The same failure as before, but now a row is already there and has to outlive it.
  load.mockResolvedValue(asFailed({ statusCode: 400, body: { lots: [] } }));
  coverAndReturn();
  await settle();
  expect(screen.getByText('A rare card')).toBeOnTheScreen();

  jest.mocked(deleteFromWatchList).mockResolvedValue({ success: true });
  load.mockResolvedValue(answer());
  // The link is looked up once and pressed twice with no wait between, so the second press comes
  // while the first removal is still under way. One call to the service is expected.
  const link = screen.getByText('Remove from Watch List');
  fireEvent.press(link);
  fireEvent.press(link);
  await screen.findByText('Lot removed from watch list');
  expect(deleteFromWatchList).toHaveBeenCalledTimes(1);
  expect(await screen.findByText('You are not currently watching any lots.')).toBeOnTheScreen();
});

test('once its rows follow their lots, a list asks for what it may have missed', async () => {
  const load = jest.mocked(getWatchlistLots).mockClear();
  load.mockResolvedValue(answer(makeLot(), makeLot({ lot_id: '2' })));
  await open(OrvPageLinks.accountWatchlist);
  // Two lots give two followers, one for each row.
  await waitFor(() => expect(mockFollowers).toHaveLength(2));
  // Both rows report that they are listening now. The count of two below is made up of the first
  // load and one catch-up, not one catch-up for each row.
  for (const { listening } of mockFollowers) listening?.();
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2), { timeout: 5000 });
});

test('the watch list tells where the user stands, and shows without that, too', async () => {
  const watched = makeLot({ title: 'A rare card', current_price: 110 });
  const bids = jest.mocked(getBiddingLots);
  jest.mocked(getWatchlistLots).mockResolvedValue(answer(watched));
  // Only the lookup of the user's bids fails here; the lot itself must still be shown.
  bids.mockResolvedValue(asFailed({ statusCode: 400, body: { lots: [] } }));
  const { coverAndReturn } = await open(OrvPageLinks.accountWatchlist);
  expect(screen.getByText('A rare card')).toBeOnTheScreen();

  // At a current price of 110 a maximum of 90 is outbid, and one of 150 leads.
  const outbid: Lot = { ...watched, max_bid: 90, bidding_status: 'outbid' };
  const leading: Lot = { ...watched, max_bid: 150, bidding_status: 'winning' };
  for (const bid of [outbid, leading]) {
    // Clearing the calls in each round makes the count below cover just this return to the page.
    bids.mockClear().mockResolvedValue(answer(bid));
    coverAndReturn();
    await settle();
    expect(screen.getByText(`$${bid.max_bid}`)).toBeOnTheScreen();
    expect(screen.queryAllByText("You've Been Outbid")).toHaveLength(bid === outbid ? 1 : 0);
    expect(bids).toHaveBeenCalledTimes(1);
  }
});

test.each([
  [OrvPageLinks.accountSeller, 1],
  [OrvPageLinks.accountActive, 1],
  [OrvPageLinks.accountPaymentReceived, 0],
])(
  '%s shows listings alone, with the way to their offers where they can be answered',
  async (path, count) => {
    // These fields turn a plain lot into a marketplace listing with offers to answer.
    const offers = {
      auction_id: 'fixed_price_marketplace',
      allow_offers: true,
      number_of_offers: 2,
    };
    const listing = makeLot({ lot_id: '2', title: 'A listing', ...offers });
    // The service answers with both sorts, so the list itself has to leave out the auction lot.
    jest.mocked(getSellerLots).mockResolvedValue(answer(makeLot({ title: 'A lot' }), listing));
    await open(path, 'fixed-price');
    expect(await screen.findByText('A listing')).toBeOnTheScreen();
    expect(screen.queryByText('A lot')).toBeNull();
    expect(screen.queryAllByText('View Offers')).toHaveLength(count);
  },
);

// Only an explicit false refuses offers; a listing without the field is treated like one with
// true.
test.each([
  [true, 'View Offers'],
  [undefined, 'View Offers'],
  [false, 'Does Not Allow Offers'],
])('of a listing with 13 offers whose "allow_offers" is %s, it says "%s"', async (allow, text) => {
  const listing = makeLot({
    auction_id: 'fixed_price_marketplace',
    allow_offers: allow,
    number_of_offers: 13,
  });
  jest.mocked(getSellerLots).mockResolvedValue(answer(listing));
  await open(OrvPageLinks.accountActive, 'fixed-price');
  // Searching for both labels at once proves that one is shown and the other is not.
  const said = screen.getAllByText(/View Offers|Does Not Allow Offers/);
  expect(said.map(({ props }) => props.children)).toEqual([text]);
});

// The plain lot has a bid of $100. Once it is sold, $100 reads as $122 and a final price of $200
// as $244, so 22 percent is added in both cases. Without a current price and without bids the
// starting bid is shown, even when the lot has ended unsold.
test.each<[Partial<Lot>, price: string]>([
  [{}, 'Current Bid: $100'],
  [{ current_price: undefined, number_of_bids: 0 }, 'Starting Bid: $50'],
  [
    { current_price: undefined, status: 'Completed_Unsold', number_of_bids: 0 },
    'Starting Bid: $50',
  ],
  [{ status: 'Completed_Sold' }, 'Final Price: $122 w/ Buyer’s Premium'],
  [
    { status: 'Completed_Sold', current_price: undefined, final_price: 200 },
    'Final Price: $244 w/ Buyer’s Premium',
  ],
])('a lot with %j reads "%s"', async (fields, price) => {
  jest.mocked(getSellerLots).mockResolvedValue(answer(makeLot(fields)));
  await open(OrvPageLinks.accountSeller);
  const texts = screen.getAllByText(/^(Current Bid|Starting Bid|Final Price|\$\d)/);
  // Label and amount may stand in separate text elements, so they are joined with a space before
  // comparing.
  expect(texts.map((text) => text.props.children).join(' ')).toBe(price);
});

describe('bidding from a row', () => {
  const lot = makeLot({ bidding_status: 'outbid', max_bid: 90 });
  const leading = makeLot({ bidding_status: 'winning', max_bid: 150, current_price: 110 });
  const serverError = 'Sorry, there was an error on our end. Please try again.';
  // Two forms of a lost answer: one typed as a server error, the other with status 200 but no
  // type. Neither tells whether the bid has arrived.
  const noAnswer = { statusCode: 400, message: serverError, type: 'SERVER_ERROR' };
  const untyped = { statusCode: 200, message: serverError };
  // Runs after the outer beforeEach and so replaces its empty list of bids.
  beforeEach(() => jest.mocked(getBiddingLots).mockResolvedValue(answer(lot)));

  test('a bid is sent once, and the row tells that the user leads', async () => {
    await open(OrvPageLinks.accountBidding);
    await screen.findByText("You've Been Outbid");
    await chooseBid('150');

    const outcome = { statusCode: 200, message: '', type: 'HIGHEST_BIDDER', bidAmount: 110 };
    jest.mocked(submitBid).mockResolvedValue(outcome);
    // Set before the press, so that a load after the bid finds the user leading.
    jest.mocked(getBiddingLots).mockResolvedValue(answer(leading));
    const confirm = screen.getByText('Confirm Your Bid');
    // Two presses in a row, with no time to render the first one's effect, may send one bid only.
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await settle();
    expect(submitBid).toHaveBeenCalledTimes(1);
    // The typed text "150" has to go out as the number 150.
    expect(submitBid).toHaveBeenCalledWith(
      expect.objectContaining({ lot_id: '1', maximum_bid: 150, increment_value: 10 }),
    );
    expect(await screen.findByText('$150')).toBeOnTheScreen();
    expect(screen.queryByText("You've Been Outbid")).toBeNull();
  });

  test.each([noAnswer, untyped])('a bid without an answer is looked up: %j', async (lost) => {
    await open(OrvPageLinks.accountBidding);
    await chooseBid('150');
    // The lookup still gives the old maximum of 90, so this bid of 150 has not arrived and the
    // error is shown.
    jest.mocked(submitBid).mockResolvedValue(lost);
    await press('Confirm Your Bid');
    expect(await screen.findByText(serverError)).toBeOnTheScreen();
    await act(hideToast);

    // The second one arrives, and so does its outcome.
    jest.mocked(submitBid).mockImplementation(async () => {
      // The lookup changes only once the bid is sent. It then shows a maximum of 150 in the lead,
      // which settles the bid although its own answer is lost again.
      jest.mocked(getBiddingLots).mockResolvedValue(answer(leading));
      return lost;
    });
    await press('Confirm Your Bid');
    expect(submitBid).toHaveBeenCalledTimes(2);
    expect(screen.queryByText(serverError)).toBeNull();
    expect(await screen.findByText('You are the highest bidder')).toBeOnTheScreen();
    expect(screen.queryByText("You've Been Outbid")).toBeNull();
  });

  test('it can be sent again, and counts as the first one that has arrived', async () => {
    await open(OrvPageLinks.accountBidding);
    await chooseBid('150');
    jest.mocked(submitBid).mockResolvedValue(noAnswer);
    // Now the lookup fails as well, so the page can claim neither success nor failure.
    jest.mocked(getBiddingLots).mockResolvedValue(asFailed({ statusCode: 400, body: {} }));
    await press('Confirm Your Bid');
    expect(screen.getByText("We don't know yet whether this went through.")).toBeOnTheScreen();
    expect(screen.queryByText(serverError)).toBeNull();

    // The repeat is turned down, yet the lookup shows the user leading with 150. That outcome
    // counts, not the refusal.
    jest.mocked(submitBid).mockResolvedValue({ statusCode: 200, message: '', type: 'INVALID' });
    jest.mocked(getBiddingLots).mockResolvedValue(answer(leading));
    await press('Confirm Your Bid');
    expect(submitBid).toHaveBeenCalledTimes(2);
    expect(await screen.findByText('You are the highest bidder')).toBeOnTheScreen();
  });

  test('an answer that comes after word of being outbid is checked with the house', async () => {
    await open(OrvPageLinks.accountBidding);
    await chooseBid('150');
    jest.mocked(submitBid).mockImplementation(async () => {
      const value = { type: 'OUTBID', lot_id: '1' };
      // Word of being outbid reaches the followers before submitBid resolves, so the answer
      // "HIGHEST_BIDDER" is already stale when it arrives. The lookup, with a price of 160 against
      // a maximum of 150, decides.
      for (const { next } of mockFollowers) next({ value });
      const outbid = makeLot({ bidding_status: 'outbid', max_bid: 150, current_price: 160 });
      jest.mocked(getBiddingLots).mockResolvedValue(answer(outbid));
      return { statusCode: 200, message: '', type: 'HIGHEST_BIDDER', bidAmount: 110 };
    });
    await press('Confirm Your Bid');
    expect(await screen.findByText('You were outbid.')).toBeOnTheScreen();
    expect(screen.queryByText('Agree & Sign Up')).toBeNull();
  });

  test('without a card there is no bid, but the way to add one', async () => {
    // Marked as failed, the answer leaves open whether there is a card, which calls for an error
    // and not for the prompt.
    const cards = jest
      .mocked(getStripePaymentInfo)
      .mockResolvedValue(asFailed({ statusCode: 400 }));
    await open(OrvPageLinks.accountBidding);
    // Nobody is told to add what the service only failed to tell.
    await press('Place Bid');
    expect(await screen.findByText('There was an error, please try again')).toBeOnTheScreen();
    expect(screen.queryByText('Must be Verified in Order to Place Bid!')).toBeNull();

    // The status is 400 again, but this answer is not marked as failed and holds an empty array,
    // so it counts as knowing that there is no card.
    cards.mockResolvedValue({ statusCode: 400, body: [] });
    await press('Place Bid');
    const prompt = await screen.findByText('Must be Verified in Order to Place Bid!');
    expect(prompt).toBeOnTheScreen();
    expect(screen.queryByTestId('bid-modal')).toBeNull();
    // Stands in for the app's navigation and records the path that the prompt's button opens.
    const openInApp = jest.fn(() => true);
    configureUrlOpener({ openInApp });
    await press('Add Payment Method');
    expect(openInApp).toHaveBeenCalledWith('/account/settings');
    expect(screen.queryByText('Must be Verified in Order to Place Bid!')).toBeNull();
  });
});
