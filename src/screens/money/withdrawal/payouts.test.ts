import { getUserTransactions, submitWithdrawalRequest } from '../../../api/account/balance';
import { asFailed } from '../../../api/http/failures';
import type { WithdrawalResult } from '../../../api/normalizers/balance';
import { writeNote } from '../../../auth/session/sendingNotes';
import type { Outcome } from '../../../auth/session/useOutcome';
import type { BalanceTransaction, BalanceTransactions } from '../../../types/account';
import { followEarlierPayout, payOut } from './payouts';

jest.mock('../../../api/account/balance');

const send = jest.mocked(submitWithdrawalRequest);
const generic = 'Something went wrong, please refresh and try again.';
const unknown = "We don't know yet whether this went through.";
const success = 'Success';
/** Every toast names the payout that it is about. */
const of100 = (title: string) => `${title} Withdraw: $100.00`;
/**
 * Has the same status code as a lost answer. What sets the two apart is the mark that `asFailed`
 * puts on the other one, not the number.
 */
const refused: WithdrawalResult = { statusCode: 400, errorMessage: 'Not enough' };
const lost = () => asFailed<WithdrawalResult>({ statusCode: 400, errorMessage: generic });

/** What a look at the transactions finds: payouts of $100, by their time; nothing when it fails. */
function toTransactions(times: string[] | undefined): BalanceTransactions {
  // No `currentBalance` is given, so `findWithdrawals` turns an entry of May into "May undefined".
  // The amount is -100 because a withdrawal is matched by the negated amount that was asked for.
  const transactions = (times ?? []).map((timestamp) => ({
    timestamp,
    operationType: 'withdrawal',
    amountChanged: -100,
  })) as BalanceTransaction[];
  // Without `totalPages` the page count can't end the loading, since `1 >= undefined` is false.
  // One look stays one page only as long as the times in it don't count as newer than `since`.
  const answer = { transactions, pageData: {} } as BalanceTransactions;
  return times ? answer : asFailed(answer);
}
/** The last look is repeated. */
function answerTransactions(...looks: (string[] | undefined)[]) {
  // The reset drops looks left over from an earlier call, so a test can change the answers halfway
  // through.
  const load = jest.mocked(getUserTransactions).mockReset();
  for (const times of looks) load.mockResolvedValueOnce(toTransactions(times));
  load.mockResolvedValue(toTransactions(looks.at(-1)));
}

/** Nothing is remembered from one user to the next. */
let users = 0;
let isSenderHere = true;
const told: string[] = [];
const onDone = jest.fn();
/**
 * A function, because `users` goes up before each test and the key has to be read afterwards.
 */
const key = () => `${users} payout`;
const sender = () => ({
  isSenderHere: () => isSenderHere,
  tell({ title, subject }: Outcome, isWindowShown = () => false) {
    // Returns whether the form was there to tell the outcome itself. Only then is there no toast,
    // and only then does `hear` go on to call `onDone`.
    const isToldByWindow = isWindowShown();
    if (!isToldByWindow) told.push(`${title} ${subject}`);
    return isToldByWindow;
  },
  takeBack() {},
});
/**
 * Even with 0 milliseconds this lets pending promises run, which `withdraw` relies on because
 * `payOut` returns nothing to wait for.
 */
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);
async function withdraw(amount = '100', isShown = false) {
  payOut(key(), sender(), amount, { isShown: () => isShown, onDone });
  await pass();
}

beforeEach(() => {
  send.mockReset();
  onDone.mockReset();
  jest.useFakeTimers();
  users += 1;
  isSenderHere = true;
  told.length = 0;
});
afterEach(() => jest.useRealTimers());

// Columns: what each look finds, what the service answers, and the toasts in order. For a refusal
// of what was paid out, the first look notes May, the second finds nothing new, so the request
// goes out and is refused. The third finds June, which wasn't noted, and so the outcome is a
// success.
test.each<[string, (string[] | undefined)[], WithdrawalResult[], outcomes: string[]]>([
  ['an answer', [['May']], [{ statusCode: 200 }], [success]],
  ['a refusal', [['May']], [refused], ['Not enough']],
  ['a refusal of what was paid out', [['May'], ['May'], ['June', 'May']], [refused], [success]],
  ['a lost answer to what was paid out', [['May'], ['May'], ['June', 'May']], [lost()], [success]],
  ['one that is paid out later', [[], [], [], [], ['June']], [lost()], [unknown, success]],
  ['a lost answer to what was not', [['May']], [lost()], [unknown, generic]],
  ['a lost answer where nobody can tell', [['May'], ['May'], undefined], [lost()], [unknown]],
  ['transactions that can’t be had', [undefined], [], [generic]],
  ['what another window has just paid out', [['May'], ['June', 'May']], [], [success]],
  ['transactions that can’t be had any more', [['May'], undefined], [], [generic]],
])('%s', async (_, looks, answers, outcomes) => {
  answerTransactions(...looks);
  for (const answer of answers) send.mockResolvedValueOnce(answer);
  await withdraw();
  // Rows with a lost answer must reach their last toast within this time, or, where nobody can
  // tell, get no further one.
  await pass(61_000);
  expect(told).toEqual(outcomes.map(of100));
  // Rows without an answer thus also check that nothing was sent at all.
  expect(send).toHaveBeenCalledTimes(answers.length);
});

test('after a lost answer nothing is sent again before it is known that nothing was paid', async () => {
  send.mockResolvedValue(lost());
  // The first two looks come before the request goes out; all looks after the lost answer fail
  // until the answers are changed below.
  answerTransactions([], [], undefined);
  await withdraw();
  await pass(61_000);
  await withdraw();
  answerTransactions(['June']);
  // Becomes the number 100 and so counts as the same payout as "100". June is new to it, so the
  // shown form hears of the success without a second request.
  await withdraw(' 100.00 ', true);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(send).toHaveBeenCalledTimes(1);

  // That was the first one; this is another.
  send.mockResolvedValue({ statusCode: 200 });
  // June is now among the withdrawals noted beforehand, so it no longer passes for the payout
  // asked for.
  await withdraw();
  expect(send).toHaveBeenCalledTimes(2);
});

test('another amount isn’t paid out meanwhile, and its form doesn’t take the first for it', async () => {
  send.mockResolvedValue(lost());
  answerTransactions([], [], [], ['June']);
  await withdraw();
  await withdraw('150', true);
  await pass(1000);
  // The second toast answers the request for 150, yet names the 100 that is still open.
  expect(told).toEqual([unknown, unknown, success].map(of100));
  expect(onDone).not.toHaveBeenCalled();
  expect(send).toHaveBeenCalledTimes(1);
});

test('nothing is sent in the name of whoever has signed in meanwhile', async () => {
  answerTransactions([]);
  const withdrawal = withdraw();
  // Set while the first look is still unanswered, so the payout has begun but nothing has gone
  // out.
  isSenderHere = false;
  await withdrawal;
  expect(told).toEqual([of100(generic)]);
  expect(send).not.toHaveBeenCalled();
});

test('after a restart, what was there before still tells whether it was paid out', async () => {
  const before = { amount: 100, withdrawals: ['May undefined'] };
  // Puts in place what an earlier run would have left behind: the amount and the withdrawals known
  // before it was sent.
  await writeNote(key(), { at: Date.now(), what: '100', before });
  answerTransactions(['May'], ['June', 'May']);
  followEarlierPayout(sender, key());
  await pass(2000);
  expect(told).toEqual([unknown, success].map(of100));
});

test('after a restart it is found behind whatever has happened since', async () => {
  const day = (date: number) => `2026-05-${String(date).padStart(2, '0')}T10:00:00Z`;
  // Twenty deposits, from the 28th down to the 9th, fill the first page and push the withdrawals
  // to the second.
  const deposits = Array.from({ length: 20 }, (_, index) => day(28 - index));
  // Page one ends on the 9th, newer than the 7th, so page two is loaded. That one ends on the 7th,
  // so loading stops there. The 8th isn't among the noted withdrawals and is taken for the payout.
  const before = { amount: 100, withdrawals: [`${day(7)} undefined`], newestAt: day(7) };
  await writeNote(key(), { at: Date.now() - 61_000, what: '100', before });
  const pages = [
    deposits.map((timestamp) => ({ timestamp, operationType: 'deposit', amountChanged: 100 })),
    toTransactions([day(8), day(7)]).transactions,
    // An earlier one, which wasn't looked at before it went out.
    toTransactions([day(1)]).transactions,
  ];
  const load = jest.mocked(getUserTransactions).mockReset();
  load.mockImplementation(
    async (page = 1) =>
      ({ transactions: pages[page - 1], pageData: { totalPages: 3 } }) as BalanceTransactions,
  );
  followEarlierPayout(sender, key());
  await pass();
  expect(told).toEqual([of100(success)]);
  // A third page would bring in the withdrawal of the 1st, which isn't noted either and would be
  // mistaken for a new one.
  expect(load).toHaveBeenCalledTimes(2);
});
