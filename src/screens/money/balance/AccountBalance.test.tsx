/*
 * Draws the whole balance page against mocked account and document calls, and checks what a user
 * sees and which calls go out. The mocks answer with texts that carry the page number they were
 * asked for, so a row such as "Available 2" proves both the request and the display. Call counts
 * tell when the amounts are loaded anew and when the loaded ones are kept. Later tests delay
 * answers, mark them as failed or leave out amounts, to show that unknown money is not drawn as
 * zero.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  getSellerPayoutData,
  getUserBalanceSummary,
  getUserBalanceWithdrawalStatus,
  getUserPendingTransactions,
  getUserTransactions,
} from '../../../api/account/balance';
import { asFailed } from '../../../api/http/failures';
import { getBuyerInvoicePDF, getSellerStatementPDF } from '../../../api/orders/documents';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type {
  BalanceSummary,
  BalanceTransaction,
  BalanceTransactions,
  BalanceWithdrawalStatus,
} from '../../../types/account';
import { BalancePage } from '../../account/pages/BalancePage';

// Jest lifts these calls above the imports, so the page and this test get the same mocked
// functions. Without a factory every function gives undefined until a test sets an answer.
jest.mock('../../../api/account/balance');
jest.mock('../../../api/orders/documents');
// Without a layout, the list library draws no rows.
jest.mock('../../../ui/List', () => ({ List: jest.requireActual('react-native').FlatList }));
// No live message arrives during a test. The two differ in how they are undone: `subscribe` gives
// an object with `unsubscribe`, `onMessagesMissed` gives the function itself.
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

const available = jest.mocked(getUserTransactions);
const pending = jest.mocked(getUserPendingTransactions);
const summary = jest.mocked(getUserBalanceSummary);

/**
 * The ids of documents are empty, so a test that opens one has to name the ids it needs. The
 * positive 50 is drawn as "+$50.00".
 */
const movement: BalanceTransaction = {
  userId: 'u',
  timestamp: '2026-12-01T12:00:00Z',
  currentBalance: 500,
  amountChanged: 50,
  operationType: 'deposit',
  auctionId: 'weekly',
  sellerStatementId: '',
  lotId: '',
  invoiceId: '',
  withdrawalType: '',
  stripeTransactionId: '',
  description: '',
  auctionName: 'Weekly Heroes',
  lotData: {},
};
/**
 * With 45 movements at 20 to a page there are 3 pages, enough for the pager to appear and offer
 * the button "2". `changes` comes last and so wins over the description and the defaults.
 */
const pageOf = (description: string, changes = {}): BalanceTransactions => ({
  transactions: [{ ...movement, description, ...changes }],
  pageData: { orderedBy: '', pageNumber: 1, pageSize: 20, totalCount: 45, totalPages: 3 },
});
/**
 * The shape is that of a real answer without movements; the mark from `asFailed` is what sets it
 * apart from an account that is truly empty.
 */
const failed = () =>
  asFailed<BalanceTransactions>({ transactions: [], pageData: { ...pageOf('').pageData } });
/**
 * Unpaid orders are the one reason for a notice here: as no verified TIN is required, the text
 * about the IRS must stay away.
 */
const withUnpaidOrders = {
  hasUnpaidInvoices: true,
  requiresVerifiedTin: false,
  hasVerifiedTin: true,
  isOverThreshold: true,
};
/** Beside each amount stands what it is. */
const NAMES = ['Net of unpaid orders', 'Awaiting payment from the buyer'];
/**
 * The page name picks which of the two pages is drawn: "payouts" loads at once, "balance" waits
 * until the user comes back to it.
 */
const showPage = (pageName = 'payouts') =>
  show(<BalancePage screen={`/account/${pageName}`} params={{ pageName }} setError={jest.fn()} />, {
    user: buyer,
  });

// `clearAllMocks` forgets calls but keeps implementations, so the defaults are set again before
// each test, over what the last one left. Answers queued with a `Once` method aren't cleared
// either: a test has to use up its own.
beforeEach(() => {
  jest.clearAllMocks();
  available.mockImplementation(async (page) => pageOf(`Available ${page}`));
  pending.mockImplementation(async (page) => pageOf(`Pending ${page}`));
  summary.mockResolvedValue({ currentBalance: 500, available: 420, pendingTotal: 99.5 });
  jest.mocked(getSellerPayoutData).mockResolvedValue({ statusCode: 400 });
  jest.mocked(getUserBalanceWithdrawalStatus).mockResolvedValue(withUnpaidOrders);
});

// Another page of the same tab leaves the amounts as they are, while opening a tab loads them
// again: one call after paging, two after the switch. A newly opened tab asks without a page or
// size, hence the row "Pending undefined".
test('shows amounts, notices and movements, and pages through them', async () => {
  showPage();
  await settle();
  for (const text of ['$500.00', '$420.00', '$99.50', 'You have one or more unpaid orders']) {
    expect(screen.getAllByText(text)).toBeTruthy();
  }
  expect(screen.queryByText(/Due to IRS requirements/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '2' }));
  await settle();
  expect(available).toHaveBeenLastCalledWith(2, 20);
  expect(summary).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('tab', { name: 'Pending' }));
  await settle();
  expect(pending).toHaveBeenLastCalledWith(undefined, undefined);
  expect(screen.getByText('Pending undefined')).toBeTruthy();
  expect(summary).toHaveBeenCalledTimes(2);
});

// Both tabs are pressed before anything settles, so the request for pending movements is still out
// when the user is back on the available ones. Its late answer must not replace their rows.
test('pending money never stands among the available', async () => {
  // Collects the `resolve` of each pending request, so that the test decides when the answer
  // comes.
  const waiting: ((answer: BalanceTransactions) => void)[] = [];
  pending.mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  showPage();
  await settle();
  fireEvent.press(screen.getByRole('tab', { name: 'Pending' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Available' }));
  await settle();
  await act(async () => waiting[0]?.(pageOf('Not paid yet')));
  expect(screen.queryByText('Not paid yet')).toBeNull();
  expect(screen.getByText('Available 1')).toBeTruthy();
});

// The available movements are asked for four times: at the start, for page 2 and on each of the
// two returns. The amounts are loaded three times, since paging doesn't ask for them.
test('a page comes back to its own tab and page, whatever another one has loaded since', async () => {
  const { store, coverAndReturn } = showPage();
  await settle();
  fireEvent.press(screen.getByRole('button', { name: '2' }));
  await settle();
  // Page 2 is on the screen before anything settles, so what was loaded earlier is drawn while the
  // new request runs.
  coverAndReturn();
  expect(screen.getByText('Available 2')).toBeTruthy();
  await settle();
  expect(available).toHaveBeenLastCalledWith(2, 20);
  const { transactions, pageData } = pageOf('Not paid yet');
  // The dispatch stands for another page that has put pending movements into the shared store.
  // `transactionsOf` tells whose they are, and the page has to load its own again.
  coverAndReturn(() => {
    store.dispatch({
      type: 'ADD_USER_PENDING_TRANSACTION_DATA',
      details: {
        transactionList: transactions,
        transactionPageData: pageData,
        transactionsOf: { kind: 'pending' },
      },
    });
  });
  await settle();
  expect(available).toHaveBeenLastCalledWith(2, 20);
  expect(screen.getByText('Available 2')).toBeTruthy();
  expect(available).toHaveBeenCalledTimes(4);
  expect(summary).toHaveBeenCalledTimes(3);
});

test('only the notices wait to hear whether money can be withdrawn', async () => {
  // The promise runs its callback at once, so `answer` already holds `resolve` when the page is
  // drawn. The empty function before it satisfies the type until then.
  let answer: (status: BalanceWithdrawalStatus) => void = () => undefined;
  const status = new Promise<BalanceWithdrawalStatus>((resolve) => {
    answer = resolve;
  });
  jest.mocked(getUserBalanceWithdrawalStatus).mockReturnValueOnce(status);
  showPage();
  await settle();
  for (const text of ['$420.00', 'Pending', 'Available 1']) {
    expect(screen.getAllByText(text)).toBeTruthy();
  }
  // While the answer is awaited, the room for the notices takes no height; the amounts, tabs and
  // rows are there already.
  expect(screen.getByTestId('room-balance-notices')).toHaveStyle({ height: 0 });
  await act(async () => answer(withUnpaidOrders));
  expect(screen.getByText('You have one or more unpaid orders')).toBeTruthy();
  expect(screen.getByTestId('room-balance-notices')).not.toHaveStyle({ height: 0 });
});

// Each row gives the known amounts, the texts that must show and those that must not. A zero that
// the service has sent is an amount like another, but a missing one takes its name with it.
test.each<[BalanceSummary, shown: string[], missing: string[]]>([
  [{ currentBalance: 0, available: 0, pendingTotal: 0 }, [...NAMES, '$0.00'], []],
  [{ available: 420 }, ['Net of unpaid orders', '$420.00'], ['Awaiting payment from the buyer']],
  [
    { currentBalance: 500 },
    ['$500.00'],
    ['Net of unpaid orders', 'Awaiting payment from the buyer'],
  ],
  [{}, [], NAMES],
])('of the amounts %j no other one shows', async (amounts, shown, missing) => {
  summary.mockResolvedValue(amounts);
  // Without a balance after the movement, the row can't add an amount of its own to the "$0.00"
  // texts counted below.
  available.mockResolvedValue(pageOf('Something', { currentBalance: undefined }));
  showPage();
  await settle();
  for (const text of shown) expect(screen.getAllByText(text)).toBeTruthy();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
  // Three zeros were sent in the first case, so three are drawn; in the other cases a "$0.00"
  // would be made up.
  expect(screen.queryAllByText('$0.00')).toHaveLength(shown.includes('$0.00') ? 3 : 0);
  expect(screen.getByText('+$50.00')).toBeTruthy();
  expect(screen.queryByText('Ending Balance')).toBeNull();
});

// Beneath the payouts lies a page that may not be seen at all, so it asks for nothing until the
// user returns to it.
test('the page beneath the payouts loads when the user comes back to it', async () => {
  const { coverAndReturn } = showPage('balance');
  await settle();
  expect(available).not.toHaveBeenCalled();
  expect(summary).not.toHaveBeenCalled();
  coverAndReturn();
  await settle();
  expect(screen.getByText('Available 1')).toBeTruthy();
});

// The failed status says that there are unpaid orders, yet no notice may come of it. The failures
// hold for one call each, so the retry gets the defaults from `beforeEach`.
test('a failure shows neither $0 nor an empty list nor a reason to block money', async () => {
  available.mockResolvedValueOnce(failed());
  summary.mockResolvedValueOnce(asFailed({}));
  jest.mocked(getUserBalanceWithdrawalStatus).mockResolvedValueOnce(
    asFailed({
      hasUnpaidInvoices: true,
      requiresVerifiedTin: true,
      hasVerifiedTin: false,
      isOverThreshold: true,
    }),
  );
  showPage();
  await settle();
  expect(screen.queryByText(/\$0/)).toBeNull();
  expect(screen.queryByText(/unpaid orders/)).toBeNull();
  expect(screen.queryByText('You do not have any transactions to display.')).toBeNull();
  // `getByTestId` throws on more than one match, so a second failure notice with this id would
  // fail the test. One press has to bring back both the movements and the amounts.
  fireEvent.press(screen.getByTestId('load-failed'));
  await settle();
  expect(screen.getByText('Available 1')).toBeTruthy();
  expect(screen.getByText('$420.00')).toBeTruthy();
});

const none = 'Unable to generate PDF.';
// The sign of the change picks the document: above zero the seller's statement, otherwise the
// buyer's invoice, zero included. The other id is no substitute: money received with just the
// invoice "I1" ends in the error text.
test.each([
  ['money received', { sellerStatementId: 'S1', invoiceId: 'I1' }, getSellerStatementPDF, 'S1'],
  [
    'money paid',
    { amountChanged: -5, sellerStatementId: 'S1', invoiceId: 'I1' },
    getBuyerInvoicePDF,
    'I1',
  ],
  ['no change', { amountChanged: 0, invoiceId: 'I1' }, getBuyerInvoicePDF, 'I1'],
  ['money received without a statement', { invoiceId: 'I1' }, undefined, none],
  [
    'money paid without an invoice',
    { amountChanged: -5, sellerStatementId: 'S1' },
    undefined,
    none,
  ],
])('the document of %s', async (_, changes, load, expected) => {
  jest.mocked(getSellerStatementPDF).mockResolvedValue(true);
  jest.mocked(getBuyerInvoicePDF).mockResolvedValue(true);
  available.mockResolvedValue(pageOf('Something', changes));
  showPage();
  await settle();
  fireEvent.press(screen.getByText('Weekly Heroes'));
  await settle();
  if (load) expect(load).toHaveBeenCalledWith(expected, 'weekly');
  else expect(screen.getByText(expected)).toBeTruthy();
  // Counts the statements as well, so that a case expecting an invoice or an error also fails if a
  // statement was loaded.
  expect(jest.mocked(getSellerStatementPDF).mock.calls.length).toBe(
    load === getSellerStatementPDF ? 1 : 0,
  );
});
