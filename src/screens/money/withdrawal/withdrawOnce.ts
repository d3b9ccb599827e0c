import { getUserTransactions, submitWithdrawalRequest } from '../../../api/account/balance';
import { toOutcome } from '../../../api/http/failures';
import {
  NormalizeWithdrawalRequestErrorResponse,
  type WithdrawalResult,
} from '../../../api/normalizers/balance';
import { followSession } from '../../../platform/identity/sessionEntries';

const done: WithdrawalResult = { statusCode: 200 };

/** Withdrawals that still run, by user and amount. They go on when their page is left. */
const running = new Map<string, Promise<WithdrawalResult>>();

/** Where an answer was lost: what had been withdrawn before that try, by user and amount. */
const unanswered = new Map<string, string[]>();

/** The newest withdrawals of an amount; nothing when they can't be had. */
async function findWithdrawals(amount: number): Promise<string[] | undefined> {
  const answer = toOutcome(await getUserTransactions(1, 20));
  if (!answer.ok) return undefined;
  return answer.data.transactions
    .filter((entry) => entry.operationType === 'withdrawal' && entry.amountChanged === -amount)
    .map(({ timestamp, currentBalance }) => `${timestamp} ${currentBalance}`);
}

/**
 * Pays out an amount, unless an earlier try whose answer was lost has done so. Where nobody can tell,
 * nothing is paid out.
 */
async function withdraw(amount: string, key: string): Promise<WithdrawalResult> {
  const isStillSignedIn = followSession();
  const known = await findWithdrawals(Number(amount));
  if (!known || !isStillSignedIn()) return NormalizeWithdrawalRequestErrorResponse();
  const before = unanswered.get(key) ?? known;
  const isNew = (withdrawal: string) => !before.includes(withdrawal);
  unanswered.delete(key);
  if (known.some(isNew)) return done;

  const answer = await submitWithdrawalRequest(amount);
  const outcome = toOutcome(answer);
  if (outcome.ok || outcome.reason === 'refused') return answer;
  if ((await findWithdrawals(Number(amount)))?.some(isNew)) return done;
  unanswered.set(key, before);
  return answer;
}

/** Pays out an amount once at a time, whichever page asks for it. */
export function withdrawOnce(
  amount: string,
  userId: string | undefined,
): Promise<WithdrawalResult> {
  const key = `${userId} ${Number(amount)}`;
  const started = running.get(key);
  if (started) return started;
  const withdrawal = withdraw(amount, key).finally(() => running.delete(key));
  running.set(key, withdrawal);
  return withdrawal;
}
