import { getUserTransactions, submitWithdrawalRequest } from '../../../api/account/balance';
import { toOutcome } from '../../../api/http/failures';
import {
  NormalizeWithdrawalRequestErrorResponse,
  type WithdrawalResult,
} from '../../../api/normalizers/balance';
import { followSession } from '../../../platform/identity/sessionEntries';

const done: WithdrawalResult = { statusCode: 200 };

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
 * Pays out an amount, unless an earlier try whose answer was lost has done so. Where nobody can tell
 * about that one, nothing is paid out. Gives nothing where nobody can tell what became of it.
 */
export async function withdrawOnce(
  amount: string,
  userId: string | undefined,
): Promise<WithdrawalResult | undefined> {
  const key = `${userId} ${Number(amount)}`;
  const earlier = unanswered.get(key);
  const isStillSignedIn = followSession();
  const known = await findWithdrawals(Number(amount));
  if (!known || !isStillSignedIn()) {
    return earlier ? undefined : NormalizeWithdrawalRequestErrorResponse();
  }
  const before = earlier ?? known;
  const isNew = (withdrawal: string) => !before.includes(withdrawal);
  unanswered.delete(key);
  if (known.some(isNew)) return done;

  const answer = await submitWithdrawalRequest(amount);
  const outcome = toOutcome(answer);
  if (outcome.ok || outcome.reason === 'refused') return answer;
  // Whoever has signed in since has withdrawals of their own.
  const found = isStillSignedIn() ? await findWithdrawals(Number(amount)) : undefined;
  if (found?.some(isNew)) return done;
  unanswered.set(key, before);
  return found && answer;
}
