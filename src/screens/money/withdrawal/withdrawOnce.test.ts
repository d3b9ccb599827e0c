/*
 * Checks `withdrawOnce` through the status code it returns and the number of requests sent, with
 * the balance API mocked. Lost answers are remembered in a map of the module that outlives a test,
 * so each test takes a new user number. An undefined result means that nobody can tell what became
 * of the payout.
 */
import { getUserTransactions, submitWithdrawalRequest } from '../../../api/account/balance';
import { asFailed } from '../../../api/http/failures';
import type { WithdrawalResult } from '../../../api/normalizers/balance';
import { closeSession, openSession } from '../../../platform/identity/sessionEntries';
import type { BalanceTransaction, BalanceTransactions } from '../../../types/account';
import { withdrawOnce } from './withdrawOnce';

jest.mock('../../../api/account/balance');

const send = jest.mocked(submitWithdrawalRequest);
const generic = 'Something went wrong, please refresh and try again.';
const refused: WithdrawalResult = { statusCode: 400, errorMessage: 'Not enough' };
const lost = () => asFailed<WithdrawalResult>({ statusCode: 400, errorMessage: generic });

/** What each look at the transactions finds: payouts, by their time; nothing when it fails. */
function answerTransactions(...looks: (string[] | undefined)[]) {
  for (const times of looks) {
    const transactions = (times ?? []).map((timestamp) => ({
      timestamp,
      operationType: 'withdrawal',
      amountChanged: -100,
    })) as BalanceTransaction[];
    const answer = { transactions } as BalanceTransactions;
    // Each look is used up once and the last isn't repeated, so a test has to list as many as the
    // code will take.
    jest.mocked(getUserTransactions).mockResolvedValueOnce(times ? answer : asFailed(answer));
  }
}

/** Nothing is remembered from one user to the next. */
let userId = 0;
const withdraw = (amount = '100') => withdrawOnce(amount, String(userId));

beforeEach(() => {
  // Also removes answers that an earlier test queued but didn't use.
  jest.resetAllMocks();
  userId += 1;
});

// In the row of a lost answer to what was paid out, May is known beforehand and June turns up
// afterwards, so the result is 200 although the answer itself said 400.
test.each<[string, (string[] | undefined)[], WithdrawalResult[], statusCode?: number]>([
  ['an answer', [['May']], [{ statusCode: 200 }], 200],
  ['a refusal', [['May']], [refused], 400],
  ['a lost answer to what was paid out', [['May'], ['June', 'May']], [lost()], 200],
  ['a lost answer to what was not', [['May'], ['May']], [lost()], 400],
  ['a lost answer where nobody can tell', [['May'], undefined], [lost()], undefined],
  ['transactions that can’t be had', [undefined], [], 400],
])('%s', async (_, looks, answers, statusCode) => {
  answerTransactions(...looks);
  for (const answer of answers) send.mockResolvedValueOnce(answer);
  expect((await withdraw())?.statusCode).toBe(statusCode);
  expect(send).toHaveBeenCalledTimes(answers.length);
});

test('after a lost answer nothing is sent again before it is known that nothing was paid', async () => {
  send.mockResolvedValue(lost());
  // One look before the request, one after the lost answer, then one for each further try. The
  // last finds June, which the empty first look didn't have, so that try reports success without
  // sending.
  answerTransactions([], undefined, undefined, ['June']);
  expect(await withdraw()).toBeUndefined();
  expect(await withdraw()).toBeUndefined();
  expect(await withdraw(' 100.00 ')).toEqual({ statusCode: 200 });
  expect(send).toHaveBeenCalledTimes(1);

  // That was the first one; this is another.
  send.mockResolvedValue({ statusCode: 200 });
  // The lost try has been settled and forgotten, so June counts as known beforehand and a new
  // request goes out.
  answerTransactions(['June']);
  await withdraw();
  expect(send).toHaveBeenCalledTimes(2);
});

test('nothing is sent in the name of whoever has signed in meanwhile', async () => {
  answerTransactions([]);
  const withdrawal = withdraw();
  // The call has already taken hold of the first session and is waiting for its look, so the
  // session that opens next must not be taken for it.
  closeSession();
  openSession();
  expect(await withdrawal).toMatchObject({ statusCode: 400 });
  expect(send).not.toHaveBeenCalled();
});
