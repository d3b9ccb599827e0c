/*
 * Runs the whole purchases page against a mocked orders API and checks what a buyer sees. Most of
 * it is about timing: the sum that is due is requested along with each list, answers may come
 * late, fail or arrive out of order, and the page may be covered and shown again. The mocks answer
 * at once by default; tests that care about order swap in answerLater and release the answers by
 * index. Call counts then show that nothing was loaded too often.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { asFailed } from '../../../api/http/failures';
import {
  getUserOrders,
  getUserPurchases,
  getUserPurchasesSummary,
} from '../../../api/orders/orders';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type { PurchasedItems } from '../../../types/account';
import { PurchasesPage } from '../../account/pages/PurchasesPage';

// Replaces the module's functions with mocks that return undefined until beforeEach gives them
// answers. asFailed comes from another module and stays real.
jest.mock('../../../api/orders/orders');
// Without a layout, the list library draws no rows.
jest.mock('../../../ui/List', () => ({ List: jest.requireActual('react-native').FlatList }));
// No live message ever arrives, so the reloads counted below come from the tests' own steps. Both
// stubs still return something to unsubscribe with.
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

const purchases = jest.mocked(getUserPurchases);
const summary = jest.mocked(getUserPurchasesSummary);
const orders = jest.mocked(getUserOrders);

/**
 * With ten purchases to a page, a total of 23 gives three pages, which is why the tests can press
 * '2' and '3'.
 */
const pageOf = (title: string): PurchasedItems => ({
  purchases: [{ title, lotId: title, invoiceStatus: 'Awaiting_Payment', orderNumber: '50001' }],
  pageData: { totalCount: 23 },
});

/** Answers in the order in which the test wants it. */
function answerLater<Answer>() {
  const waiting: ((answer: Answer) => void)[] = [];
  // The function given to a Promise runs at once, so the position in waiting is the order of the
  // requests, counted from 0.
  const ask = () => new Promise<Answer>((resolve) => waiting.push(resolve));
  return {
    ask,
    // The asynchronous act lets the code that awaits the answer run, and the page render, before
    // the test looks.
    answer: (index: number, answer: Answer) => act(async () => waiting[index]?.(answer)),
  };
}

beforeEach(() => {
  // This clears the recorded calls but not the implementations, so those set below also replace an
  // answerLater left by the test before.
  jest.clearAllMocks();
  summary.mockResolvedValue({
    totalAmountDue: 1234.5,
    numberUnpaidItems: 0,
    numberUnpaidOrders: 2,
  });
  // The title carries the offset that was asked for, so 'Purchase 20' proves that the third page
  // was loaded.
  purchases.mockImplementation(async (from) => pageOf(`Purchase ${from}`));
  orders.mockImplementation(async (status) => [
    { invoiceNumber: 'A1', description: `An ${status} order`, usesCheckout: true },
  ]);
});

test('shows what is due and pages through the purchases', async () => {
  show(<PurchasesPage />, { user: buyer });
  await settle();
  expect(screen.getByText('$1,234.50')).toBeTruthy();
  expect(screen.queryByText('Unpaid Items')).toBeNull();
  fireEvent.press(screen.getByText('3'));
  expect(screen.queryByText('Purchases')).toBeNull();
  await settle();
  // The third page starts at (3 - 1) * 10 = 20.
  expect(purchases).toHaveBeenLastCalledWith(20, 10, 'desc', 'end');
  expect(screen.getByText('Purchase 20')).toBeTruthy();

  // Something was won meanwhile.
  summary.mockResolvedValueOnce({ totalAmountDue: 2820.5 });
  fireEvent.press(screen.getByText('Items'));
  await settle();
  expect(screen.getByText('Purchase 0')).toBeTruthy();
  expect(screen.getByText('$2,820.50')).toBeTruthy();
});

test('tells a failure from having bought nothing', async () => {
  // The content equals that of the truly empty answer further down; the mark from asFailed is the
  // one difference the page can go by.
  purchases.mockResolvedValueOnce(asFailed({ purchases: [], pageData: {} }));
  show(<PurchasesPage />, { user: buyer });
  await settle();
  expect(screen.queryByText("There's nothing here.")).toBeNull();
  purchases.mockResolvedValueOnce({ purchases: [], pageData: {} });
  fireEvent.press(screen.getByTestId('load-failed'));
  await settle();
  expect(screen.getByText("There's nothing here.")).toBeTruthy();
  expect(screen.getByRole('link', { name: 'here' })).toBeTruthy();
});

test.each(['repeated', 'shown again'])(
  'what is due, missing after a failure, comes with a list that is %s',
  async (how) => {
    // Both failures hold for one call, so the second attempt gets the usual answers from
    // beforeEach.
    summary.mockResolvedValueOnce(asFailed({}));
    purchases.mockResolvedValueOnce(asFailed({ purchases: [], pageData: {} }));
    const { coverAndReturn } = show(<PurchasesPage />, { user: buyer });
    await settle();
    if (how === 'repeated') fireEvent.press(screen.getByTestId('load-failed'));
    else coverAndReturn();
    await settle();
    expect(screen.getByText('$1,234.50')).toBeTruthy();
    expect(summary).toHaveBeenCalledTimes(2);
  },
);

test('only the answer to the newest request fills the list and ends the loading', async () => {
  const { ask, answer } = answerLater<Awaited<ReturnType<typeof getUserOrders>>>();
  orders.mockImplementation(ask);
  show(<PurchasesPage />, { user: buyer });
  await settle();
  fireEvent.press(screen.getByText('Orders'));
  fireEvent.press(screen.getByText('Paid'));
  const order = (description: string) => [{ invoiceNumber: 'A1', description, usesCheckout: true }];
  // Request 0 belongs to the open orders, which the press on 'Paid' has overtaken. Its answer must
  // neither fill the list nor end the loading, and a text about an empty list would betray the
  // latter.
  await answer(0, order('Still to pay'));
  expect(screen.queryByText('Still to pay')).toBeNull();
  expect(screen.queryByText("There's nothing here.")).toBeNull();
  await answer(1, order('Paid long ago'));
  expect(screen.getByText('Paid long ago')).toBeTruthy();
});

test('the orders stay as they are when their tab is pressed again', async () => {
  show(<PurchasesPage />, { user: buyer });
  await settle();
  fireEvent.press(screen.getByText('Orders'));
  await settle();
  fireEvent.press(screen.getByText('Paid'));
  await settle();
  fireEvent.press(screen.getByText('Orders'));
  await settle();
  expect(screen.getByText('An paid order')).toBeTruthy();
  // One call for the open orders and one for the paid ones; the second press on 'Orders' adds
  // none.
  expect(orders).toHaveBeenCalledTimes(2);
});

test('what is due and the list load again together when the page is shown again', async () => {
  const { coverAndReturn } = show(<PurchasesPage />, { user: buyer });
  await settle();
  fireEvent.press(screen.getByRole('button', { name: '2' }));
  await settle();

  purchases.mockResolvedValueOnce(pageOf('Won meanwhile'));
  summary.mockResolvedValueOnce({ totalAmountDue: 2000 });
  coverAndReturn();
  // Nothing has settled yet: the old list and sum stay up while the new ones load.
  expect(screen.getByText('Purchase 10')).toBeTruthy();
  expect(screen.getByText('$1,234.50')).toBeTruthy();
  await settle();
  // The second page is asked for again, not the first.
  expect(purchases).toHaveBeenLastCalledWith(10, 10, 'desc', 'end');
  expect(screen.getByText('Won meanwhile')).toBeTruthy();
  expect(screen.getByText('$2,000.00')).toBeTruthy();

  fireEvent.press(screen.getByText('Orders'));
  await settle();
  coverAndReturn();
  await settle();
  // Purchases load at the start, for page 2 and on the return, which makes 3. Orders load on
  // opening and on the return, which makes 2. The sum comes with each of these, so 3 + 2 = 5.
  expect([purchases, orders, summary].map(({ mock }) => mock.calls.length)).toEqual([3, 2, 5]);
});

test('the list waits a second for what is due, and no older sum shows until that has failed', async () => {
  // The fake clock also moves along with real time, so other timers don't stand still between the
  // jumps made by hand.
  jest.useFakeTimers({ advanceTimers: true });
  show(<PurchasesPage />, { user: buyer });
  await settle();
  const { ask, answer } = answerLater<Awaited<ReturnType<typeof getUserPurchasesSummary>>>();
  summary.mockImplementation(ask);
  fireEvent.press(screen.getByText('3'));
  // A full second uses up SUMMARY_PATIENCE_MS, after which the list shows without its sum.
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  screen.getByText('Purchase 20');
  expect(screen.queryByText('$1,234.50')).toBeNull();
  await answer(0, { totalAmountDue: 2000 });
  screen.getByText('$2,000.00');

  fireEvent.press(screen.getByText('2'));
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(screen.queryByText('$2,000.00')).toBeNull();
  await answer(1, asFailed({}));
  // The failure ends the wait, and the last sum that is known comes back.
  screen.getByText('$2,000.00');

  // These two presses make requests 2 and 3, and both run late. Answer 2 then belongs to an
  // overtaken request, so its 3000 stays hidden until answer 3 brings 4000.
  for (const page of ['3', '2']) {
    fireEvent.press(screen.getByText(page));
    await act(() => jest.advanceTimersByTimeAsync(1_000));
  }
  await answer(2, { totalAmountDue: 3000 });
  expect(screen.queryByText('$3,000.00')).toBeNull();
  await answer(3, { totalAmountDue: 4000 });
  screen.getByText('$4,000.00');
  jest.useRealTimers();
});

test('a page whose list another one has replaced shows its own again', async () => {
  const { store, coverAndReturn } = show(<PurchasesPage />, { user: buyer });
  await settle();
  coverAndReturn(() => {
    // Stands in for another page that loads its own part, from offset 10, into the shared store
    // while this one is covered. This page is at offset 0, so it has to ask again on return, which
    // makes the second call.
    store.dispatch({
      type: 'ADD_USER_PURCHASED_ITEMS_DATA',
      details: { purchasedItems: pageOf('Of another page'), purchasedFrom: 10 },
    });
  });
  await settle();
  expect(screen.getByText('Purchase 0')).toBeTruthy();
  expect(purchases).toHaveBeenCalledTimes(2);
});
