/*
 * Tests the lot card and the lot list with a real store and real navigation, while live updates,
 * pictures and the clock are replaced. The subscribe mock records each handler by topic, so a test
 * can push a message to a card and see who is listening. What is known of a lot outlives a single
 * test, so the setup moves the clock on and notes fresh replies before each one. Expected times
 * include the seconds that the helpers let pass.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { clearSession, setSession } from '../../../auth/session/actions';
import { FeatureFlagContext } from '../../../flags/contexts';
import type { FeatureFlagClient } from '../../../platform/featureFlags';
import { type LiveUpdateHandler, subscribe } from '../../../platform/liveUpdates';
import { ActionTypes } from '../../../store/actionTypes';
import { createStore } from '../../../store/store';
import type { Lot } from '../../../types/lot';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { noteReply } from '../../../utils/lotNews';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { LotList } from '../row/LotList';
import { getLotCardProps } from './getLotCardProps';
import { LotItemCard, type LotItemCardProps } from './LotItemCard';

jest.mock('../../../platform/liveUpdates', () => ({ subscribe: jest.fn() }));
// The real formatting stays in place; the wrapper just records calls, which the redraw test reads
// as a log of drawn prices.
jest.mock('../../../utils/money/currency', () => {
  const actual = jest.requireActual('../../../utils/money/currency');
  return { ...actual, convertNumberToCurrency: jest.fn(actual.convertNumberToCurrency) };
});
// The picture draws nothing, but its mock shows whether it was rendered again.
jest.mock('../../../ui/orv/OrvImage', () => ({ OrvImage: jest.fn(() => null) }));

const MINUTE = 60_000;
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();

let day = 0;

/** The open subscriptions by topic. */
const topics = new Map<string, LiveUpdateHandler>();
let store: ReturnType<typeof createStore>;

beforeEach(() => {
  // What was heard of a lot is known for good, until a later reply says otherwise.
  day += 1;
  // The clock has to be set before the lots are built and noted, because their end times and the
  // time of the reply are read from it.
  jest.useFakeTimers({ now: Date.UTC(2030, 0, day) });
  noteReply([lot('1'), lot('2'), lot('3')], Date.now());
  topics.clear();
  jest.mocked(OrvImage).mockClear();
  // Unsubscribing removes the topic, so the size of the map is the number of open subscriptions.
  jest.mocked(subscribe).mockImplementation(([topic = ''], handler) => {
    topics.set(topic, handler);
    return { unsubscribe: () => topics.delete(topic) };
  });
  store = createStore();
  // Signed in by default, since live prices are for members.
  store.dispatch(setSession({ id: 'u1', email: 'ann@example.com' }));
});
afterEach(() => jest.useRealTimers());

/**
 * Answers each flag with an empty variant. The listing case below relies on this: it expects a
 * visible price and "or Best Offer".
 */
const flags = { variant: () => ({}) } as unknown as FeatureFlagClient;
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <FeatureFlagContext.Provider value={flags}>
      <NavigationContainer>{children}</NavigationContainer>
    </FeatureFlagContext.Provider>
  </Provider>
);

/**
 * The end lies 30 minutes after the mocked present, so a lot built later in a test also ends
 * later.
 */
const lot = (id: string): Lot => ({
  lot_id: id,
  title: `Lot ${id}`,
  meta_slug: id,
  auction_id: 'weekly',
  status: 'Live',
  current_price: 100,
  number_of_bids: 3,
  end_timestamp: inMinutes(30),
});
/**
 * Overrides come last and replace the values derived from lot 1.
 */
const card = (props: Partial<LotItemCardProps> = {}) => (
  <LotItemCard {...getLotCardProps(lot('1'))} {...props} />
);
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
/** Sends a live message and waits until the price has counted to its end. */
const tell = (topic: string, value: object) => {
  // If nobody listens to the topic, the message goes nowhere and no error is raised.
  act(() => topics.get(topic)?.next({ value }));
  // One second is more than the 500 ms that the price takes to count to its new value.
  wait(1);
};
const price = () => screen.getByTestId('lot-bid-price').children.join();

/**
 * lot_id is unknown so that a case can send a number where the card expects a string.
 */
type News = { type: string; lot_id?: unknown; bid?: number; endsIn?: number };

// Rows that keep the old end expect 29M 59S: 30 minutes less the second that tell waits. A message
// with a positive bid changes the price but not the end, even if it carries a new one; with a bid
// of 0 the end moves.
test.each<[string, News, string, string[]]>([
  ['a bid', { type: 'BID_UPDATE', bid: 150 }, '$150', ['29M 59S']],
  ['a new end', { type: 'BID_UPDATE', bid: 0, endsIn: 50 }, '$100', ['49M 59S']],
  ['both', { type: 'BID_UPDATE', bid: 150, endsIn: 50 }, '$150', ['29M 59S']],
  ['a bid on another lot', { type: 'BID_UPDATE', lot_id: '2', bid: 150 }, '$100', ['29M 59S']],
  ['an id of another type', { type: 'BID_UPDATE', lot_id: 1, bid: 150 }, '$100', ['29M 59S']],
  ['other news', { type: 'OUTBID', bid: 150 }, '$100', ['29M 59S']],
  [
    'extended bidding',
    { type: 'EXTENDED_BIDDING', endsIn: 50 },
    '$100',
    ['49M 59S', 'Extended Bidding'],
  ],
])('a live message with %s', (_, { endsIn, ...news }, newPrice, texts) => {
  render(card(), { wrapper });
  // The news is spread last, so a row can replace the lot id of the message while the topic stays
  // that of lot 1.
  tell('Lots/1', { lot_id: '1', new_end_timestamp: endsIn && inMinutes(endsIn), ...news });
  expect(price()).toBe(newPrice);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  ['nothing that is missing', {}, []],
  ['the price that the bidding opens at', { min_bid_price: 20 }, ['$20']],
  ['nothing of that on a sold lot', { min_bid_price: 20, status: 'Completed_Sold' }, []],
  ['a count of 0 where it is told', { number_of_bids: 0 }, ['0 bids']],
] as const)('a card tells %s', (_, known, texts) => {
  // Taking out price and bid count leaves a lot that lacks both. Lot 4 is used because the setup
  // notes a price of 100 for lots 1 to 3.
  const { current_price, number_of_bids, ...rest } = lot('4');
  render(card({ ...getLotCardProps({ ...rest, ...known }), timeStamp: '' }), { wrapper });
  expect(screen.queryAllByText(/\$|bid/).map(({ children }) => children.join())).toEqual(texts);
});

test('older messages and replies bring no old price, a newer reply does', () => {
  // Taken before any message arrives, so that a reply noted with this time is older than the live
  // news.
  const askedAt = Date.now();
  const show = (reply: Lot, time: number) => {
    act(() => noteReply({ body: { lots: [reply] } }, time));
    screen.rerender(card(getLotCardProps(reply)));
    wait(1);
  };
  render(card(), { wrapper });
  wait(1);
  // The lower bid of 140 must not replace 150, and the third message moves the end without naming
  // a bid.
  tell('Lots/1', { type: 'BID_UPDATE', lot_id: '1', bid: 150 });
  tell('Lots/1', { type: 'BID_UPDATE', lot_id: '1', bid: 140 });
  tell('Lots/1', { type: 'BID_UPDATE', lot_id: '1', new_end_timestamp: inMinutes(50) });
  show({ ...lot('1'), current_price: 120 }, askedAt);
  expect(price()).toBe('$150');
  // The end was set to 50 minutes ahead; one second passed in tell and another in show.
  expect(screen.getByText('49M 58S')).toBeOnTheScreen();
  // A bid was taken back.
  show({ ...lot('1'), current_price: 130, end_timestamp: inMinutes(40) }, Date.now());
  // A lower price is accepted here because the reply is noted with the present time, after the
  // last message.
  expect(price()).toBe('$130');
  expect(screen.getByText('39M 59S')).toBeOnTheScreen();
});

test('only members get live prices, and only for lots that can still change', () => {
  const rendered = render(card(), { wrapper });
  expect([...topics.keys()]).toEqual(['Lots/1']);
  act(() => {
    store.dispatch(clearSession());
  });
  // Signing out closes the subscription while the card stays on screen; signing in again reopens
  // it.
  expect(topics.size).toBe(0);
  act(() => {
    store.dispatch(setSession({ id: 'u1', email: 'ann@example.com' }));
  });
  expect(topics.size).toBe(1);
  // A sold lot can't change any more, so its subscription ends as well.
  rendered.rerender(card({ status: 'COMPLETED_SOLD' }));
  expect(topics.size).toBe(0);
});

// This test builds its own tree, because it needs two screens and a ref to navigate from outside.
// The first screen stays in the stack beneath the second, so the subscription has to follow focus
// and not mounting.
test('a card beneath another screen gets no messages', () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<{ home: undefined; item: undefined }>();
  render(
    <Provider store={store}>
      <FeatureFlagContext.Provider value={flags}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="home">{() => card()}</Stack.Screen>
            <Stack.Screen name="item">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </FeatureFlagContext.Provider>
    </Provider>,
  );
  expect(topics.size).toBe(1);
  act(() => navigation.navigate('item'));
  expect(topics.size).toBe(0);
  act(() => navigation.goBack());
  expect(topics.size).toBe(1);
});

test('the star asks for the opposite of what the store holds', () => {
  const addToWatchList = jest.fn();
  render(card({ addToWatchList }), { wrapper });
  const press = () => fireEvent.press(screen.getByTestId('auction-item-1-watch-list-icon'));
  press();
  // The mocked callback doesn't change the store, so the lot is added by hand. After that the same
  // press must ask for removal.
  act(() => {
    store.dispatch({ type: ActionTypes.ADD_TO_WATCHLIST, details: { watchlistLot: lot('1') } });
  });
  press();
  expect(addToWatchList.mock.calls).toEqual([
    ['1', true],
    ['1', false],
  ]);
});

// The last two columns hold the texts that must appear and those that must not. The cheap sold lot
// names no premium of its own, yet 50 becomes $69; with a premium of 20, 100 becomes $120. The
// passed lot hides its price but keeps its bid count.
test.each<[string, Partial<LotItemCardProps>, (string | RegExp)[], (string | RegExp)[]]>([
  [
    'sold, cheap',
    { status: 'COMPLETED_SOLD', price: 50, lotEndTimeStamp: '' },
    ['$69', /^Ended: /],
    [],
  ],
  ['sold', { status: 'COMPLETED_SOLD', price: 100, buyersPremium: 20 }, ['$120'], []],
  ['passed', { status: 'COMPLETED_UNSOLD', price: 300, reserve: 500 }, ['3 bids'], ['$300']],
  ['unsold', { status: 'COMPLETED_UNSOLD', price: 300, reserve: 200 }, ['$300'], []],
  ['one bid', { numberOfBids: 1 }, ['1 bid'], []],
  ['extended', { status: 'EXTENDED' }, ['Extended Bidding'], []],
  ['listing', { isFixedPrice: true, isOffersAllowed: true }, ['$100', 'or Best Offer'], ['3 bids']],
])('%s', (_, props, shown, missing) => {
  render(card(props), { wrapper });
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('a bid redraws the price of its card only, and a tick no card', () => {
  // Returns the amounts formatted since the last call and clears the log, so each check sees just
  // what was drawn in between.
  const drawnPrices = () => {
    const amounts = jest
      .mocked(convertNumberToCurrency)
      .mock.calls.map(([amount]) => Number(amount));
    jest.mocked(convertNumberToCurrency).mockClear();
    return amounts;
  };
  // Prices of 1000, 2000 and 3000 lie far enough apart to tell from an amount which card drew it.
  const lots = [1, 2, 3].map((id) => ({ ...lot(String(id)), current_price: id * 1000 }));
  // Without this reply the cards would start from the 100 that the setup noted for the same ids.
  noteReply(lots, Date.now());
  render(<LotList title="Most_Bids" items={lots} />, { wrapper });
  expect(drawnPrices()).toEqual(expect.arrayContaining([1000, 2000, 3000]));
  // Five ticks change the timers to 29M 55S, and yet no price may be formatted again.
  wait(5);
  expect(screen.getAllByText('29M 55S')).toHaveLength(3);
  expect(drawnPrices()).toEqual([]);
  jest.mocked(OrvImage).mockClear();
  tell('Lots/2', { type: 'BID_UPDATE', lot_id: '2', bid: 2050 });
  expect(screen.getByText('$2,050')).toBeOnTheScreen();
  const drawn = drawnPrices();
  expect(drawn).toContain(2050);
  // While lot 2 counts from 2000 to 2050, the steps in between are allowed. An amount outside that
  // range would mean that another card was redrawn.
  expect(drawn.filter((amount) => amount < 2000 || amount > 2050)).toEqual([]);
  expect(OrvImage).not.toHaveBeenCalled();
});
