import { getUserTransactions, submitWithdrawalRequest } from '../../../api/account/balance';
import { toOutcome } from '../../../api/http/failures';
import { NormalizeWithdrawalRequestErrorResponse } from '../../../api/normalizers/balance';
import { type Follower, joinSending, sendOnce } from '../../../auth/session/sendings';
import {
  type FollowSending,
  isNeverShown,
  type Outcome,
  unknownOutcome,
} from '../../../auth/session/useOutcome';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { inOneWindow } from '../../../platform/windowLock';
import type { BalanceTransaction } from '../../../types/account';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';
import { parseTimestamp } from '../../../utils/time';
import { notePaymentEnd } from '../../paying/paymentEnds';

/** The form that a payout was asked for with. It tells everything but a failure. */
export interface PayoutForm {
  isShown: () => boolean;
  onDone: () => void;
}

/** A withdrawal of the amount that isn't among the earlier ones is the payout that was asked for. */
interface Before {
  amount: number;
  withdrawals: string[];
  /** When the newest movement was, by the clock of the services. */
  newestAt?: string;
}

const { withdraw, modal } = translationKeys.Account.balance;

/** What toasts and the form call a payout. */
export const namePayout = (amount?: string) =>
  `${appI18n.string(withdraw)}: ${convertNumberToCurrency(Number(amount), CENTS)}`;

const paidOut: Outcome = {
  isDone: true,
  title: appI18n.string(modal.success),
  reason: appI18n.string(modal.successExplain),
};

const notPaidOut = (
  { errorMessage = '' } = NormalizeWithdrawalRequestErrorResponse(),
): Outcome => ({
  isDone: false,
  title: errorMessage,
});

const PAGE_SIZE = 20;

/** The newest movements, by pages back to `since`; nothing when they can't be had. */
async function loadMovements(since?: string): Promise<BalanceTransaction[] | undefined> {
  const movements: BalanceTransaction[] = [];
  for (let page = 1; ; page += 1) {
    const answer = toOutcome(await getUserTransactions(page, PAGE_SIZE));
    if (!answer.ok) return undefined;
    const { transactions, pageData } = answer.data;
    movements.push(...transactions);
    const isNewer = parseTimestamp(transactions.at(-1)?.timestamp) > parseTimestamp(since);
    if (!isNewer || page >= pageData.totalPages) return movements;
  }
}

const findWithdrawals = (movements: BalanceTransaction[], amount: number) =>
  movements
    .filter((entry) => entry.operationType === 'withdrawal' && entry.amountChanged === -amount)
    .map(({ timestamp, currentBalance }) => `${timestamp} ${currentBalance}`);

function followPayout(
  key: string,
  { isSenderHere, tell }: ReturnType<FollowSending>,
  form?: PayoutForm,
): Follower<Outcome, Before> {
  return {
    key,
    isSenderHere,
    notedAs: 'payout',
    async ask({ amount, withdrawals, newestAt }) {
      const movements = await loadMovements(newestAt);
      if (!movements) return undefined;
      const found = findWithdrawals(movements, amount);
      return found.every((withdrawal) => withdrawals.includes(withdrawal)) ? 'absent' : paidOut;
    },
    hear(found, isOwn, what) {
      if (found) notePaymentEnd();
      const outcome = found === 'absent' ? notPaidOut() : (found ?? unknownOutcome);
      const isForForm = isOwn && outcome.isDone !== false;
      const isWindowShown = (isForForm && form?.isShown) || isNeverShown;
      const isToldByForm = tell({ ...outcome, subject: namePayout(what) }, isWindowShown);
      if (isToldByForm && outcome.isDone) form?.onDone();
    },
  };
}

/** Tells by a toast what became of a payout from before the app was started anew. */
export function followEarlierPayout(follow: FollowSending, key: string): void {
  joinSending(followPayout(key, follow()), true);
}

/** Pays out an amount, as it was typed. Where nobody tells what was there before, nothing goes out. */
export function payOut(
  key: string,
  sender: ReturnType<FollowSending>,
  typed: string,
  form: PayoutForm,
): void {
  const amount = Number(typed);
  const { isSenderHere } = sender;
  const follower = followPayout(key, sender, form);
  sendOnce({
    ...follower,
    what: String(amount),
    async send(goOut) {
      const movements = await loadMovements();
      if (!movements) return notPaidOut();
      const withdrawals = findWithdrawals(movements, amount);
      const before = { amount, withdrawals, newestAt: movements[0]?.timestamp };
      const findPayout = async () => (isSenderHere() ? follower.ask(before) : undefined);
      // Another window sees what this one has noted only some milliseconds later.
      return inOneWindow(key, async () => {
        const earlier = await findPayout();
        if (earlier && earlier !== 'absent') return earlier;
        if (!isSenderHere()) return notPaidOut();

        // One of another window is followed, also where nobody can tell yet what became of it.
        if (!(await goOut(before))) return undefined;
        if (!earlier) return notPaidOut();
        const answer = await submitWithdrawalRequest(typed);
        const sent = toOutcome(answer);
        if (sent.ok) return paidOut;
        if (sent.reason === 'unanswered') return undefined;
        const found = await findPayout();
        return found && found !== 'absent' ? found : notPaidOut(answer);
      });
    },
  });
}
