/*
 * Reads the replies about a seller's balance, transactions, withdrawals and payout account.
 * Amounts go through toKnownAmount, and a reply that is no record gives a result without amounts
 * or with a status that blocks withdrawing. Both outcomes of a withdrawal share one result type:
 * the request's reader hands a refusal to the error reader, which looks up the reason and
 * translates its text at that moment.
 */
import { appI18n, translationKeys } from '../../i18n/i18n';
import type {
  BalanceSummary,
  BalanceTransaction,
  BalanceTransactions,
  BalanceWithdrawalStatus,
  SellerPayoutData,
} from '../../types/account';
import { asFailed } from '../http/failures';
import { readPageData } from './paging';
import { isRecord, type Reply, toKnownAmount, toRecords } from './reply';

const { errors } = translationKeys.Account.balance;

/**
 * The keys are typed unknown so that a raw status can be looked up without a cast.
 */
const WITHDRAWAL_ERRORS = new Map<unknown, string>([
  // No reason at all: the request didn't come through.
  [undefined, translationKeys.checkout.errorFields.genericIssue],
  ['insufficient_balance', errors.insufficientBalance],
  ['unpaid_orders', errors.unpaidOrders],
]);

/**
 * Serves both as the list of text fields to copy and as their fallbacks. A text field that isn't
 * listed here doesn't reach the transaction.
 */
const EMPTY_TRANSACTION = {
  userId: '',
  timestamp: '',
  operationType: '',
  auctionId: '',
  sellerStatementId: '',
  lotId: '',
  invoiceId: '',
  withdrawalType: '',
  stripeTransactionId: '',
  description: '',
  auctionName: 'No Auction Data',
};

function toTransaction(transaction: Reply): BalanceTransaction {
  // With || a null or empty text gets the fallback, too: an auctionName of '' becomes 'No Auction
  // Data'.
  const fields = Object.entries(EMPTY_TRANSACTION).map(([field, fallback]) => [
    field,
    transaction[field] || fallback,
  ]);
  // Without a lot, lotData is still an object whose three fields are undefined, so it can be read
  // without a check.
  const { id, slug, title } = isRecord(transaction.lot) ? transaction.lot : {};
  return {
    ...Object.fromEntries(fields),
    currentBalance: toKnownAmount(transaction.currentBalance),
    amountChanged: toKnownAmount(transaction.amountChanged),
    lotData: { id, slug, title },
  };
}

export function NormalizeAccountTransactionsResponse(
  data?: unknown,
  headers?: Record<string, unknown>,
): BalanceTransactions {
  const transactions = toRecords(data);
  if (!transactions) return asFailed({ transactions: [], pageData: readPageData() });
  return { transactions: transactions.map(toTransaction), pageData: readPageData(headers) };
}

export function NormalizeUserCurrentBalance(data?: unknown): { currentBalance?: number } {
  return { currentBalance: isRecord(data) ? toKnownAmount(data.currentBalance) : undefined };
}

export function NormalizeUserBalanceSummary(data?: unknown): BalanceSummary {
  if (!isRecord(data)) return asFailed({});
  return {
    currentBalance: toKnownAmount(data.currentBalance),
    available: toKnownAmount(data.available),
    pendingTotal: toKnownAmount(data.pendingTotal),
  };
}

/** Without an answer nothing may be withdrawn. */
export function NormalizeBalanceWithdrawalStatusResponse(data?: unknown): BalanceWithdrawalStatus {
  if (isRecord(data)) return data as unknown as BalanceWithdrawalStatus;
  return asFailed({
    hasUnpaidInvoices: true,
    requiresVerifiedTin: true,
    hasVerifiedTin: false,
    isOverThreshold: true,
  });
}

export interface WithdrawalResult {
  /** 200 only when the withdrawal was accepted. */
  statusCode: number;
  status?: string;
  /**
   * Already translated. It is missing when the reply was no record at all.
   */
  errorMessage?: string;
}

export function NormalizeWithdrawalRequestResponse(data?: unknown): WithdrawalResult {
  if (!isRecord(data)) return { statusCode: 400 };
  // A refusal carries its reason in the same status field that an accepted withdrawal uses for its
  // state.
  if (data.success === false) return NormalizeWithdrawalRequestErrorResponse(data.status);
  return { statusCode: 200, status: data.status as string | undefined };
}

export function NormalizeWithdrawalRequestErrorResponse(status?: unknown): WithdrawalResult {
  // Null and '' are turned into undefined to hit the map's entry for a missing reason. A reason
  // that the map doesn't know gets the generic balance error instead.
  const message = WITHDRAWAL_ERRORS.get(status || undefined) ?? errors.generic;
  return { statusCode: 400, errorMessage: appI18n.string(message) };
}

/** A reply without a status doesn't tell whether the account is set up. */
export function NormalizeStripePayoutResponse(data?: unknown): {
  statusCode: number;
  data?: SellerPayoutData;
} {
  return isRecord(data) && data.status ? { statusCode: 200, data } : { statusCode: 400 };
}
