/*
 * Reads the user's cash account, its transactions and payout data, and sends withdrawal requests.
 * Each reader gives load a name, a function that makes the request and one that shapes the reply;
 * the withdrawal gives submit a second shaping function for refusals. The requests shown here all
 * carry the tenant's settings.
 */
import { env } from '../../config/env';
import type {
  BalanceSummary,
  BalanceTransactions,
  BalanceWithdrawalStatus,
} from '../../types/account';
import { apiClient, withTenant } from '../http/client';
import { load, submit } from '../http/requests';
import {
  NormalizeAccountTransactionsResponse,
  NormalizeBalanceWithdrawalStatusResponse,
  NormalizeStripePayoutResponse,
  NormalizeUserBalanceSummary,
  NormalizeUserCurrentBalance,
  NormalizeWithdrawalRequestErrorResponse,
  NormalizeWithdrawalRequestResponse,
} from '../normalizers/balance';
import { isRecord } from '../normalizers/reply';

/**
 * Base path for the balance, the summary, the withdrawal status and both lists of transactions.
 */
const { cashAccount } = env.api.userData;

/** The balance as the service sends it, null when it can't be had. */
export function getUserCashAccountBalance(): Promise<number | undefined | null> {
  // A reply that is no record gives null, while a record without currentBalance gives undefined.
  // The cast checks nothing at run time, so a balance sent as text would come through as text.
  return load(
    'getUserCashAccountBalance',
    () => apiClient.get(cashAccount, withTenant),
    (data) => (isRecord(data) ? (data.currentBalance as number | undefined) : null),
  );
}

/**
 * Asks the same address as getUserCashAccountBalance, but gives the normalizer's object instead of
 * the bare value.
 */
export function getUserCurrentBalance(): Promise<{ currentBalance?: number }> {
  return load(
    'getUserCurrentBalance',
    () => apiClient.get(cashAccount, withTenant),
    (data) => NormalizeUserCurrentBalance(data),
  );
}

export function getUserBalanceSummary(): Promise<BalanceSummary> {
  return load(
    'getUserBalanceSummary',
    () => apiClient.get(`${cashAccount}/summary`, withTenant),
    (data) => NormalizeUserBalanceSummary(data),
  );
}

/** Whether the user may withdraw. When that can't be had, the answer is no on every count. */
export function getUserBalanceWithdrawalStatus(): Promise<BalanceWithdrawalStatus> {
  return load(
    'getUserBalanceWithdrawalStatus',
    () => apiClient.get(`${cashAccount}/withdrawal_status`, withTenant),
    (data) => NormalizeBalanceWithdrawalStatusResponse(data),
  );
}

/**
 * Shared by both lists, which differ in the name and the last part of the address. The normalizer
 * gets the headers as well as the body. Page 2 with a size of 20 is sent as the parameters page=2
 * and pageSize=20.
 */
function loadTransactions(name: string, path: string, page?: number, pageSize?: number) {
  return load<BalanceTransactions>(
    name,
    () => apiClient.get(`${cashAccount}/${path}`, { ...withTenant, params: { page, pageSize } }),
    (data, headers) => NormalizeAccountTransactionsResponse(data, headers),
  );
}

export function getUserTransactions(
  page?: number,
  pageSize?: number,
): Promise<BalanceTransactions> {
  // The name passed on is the public function's, so load can tell the two lists apart.
  return loadTransactions('getUserTransactions', 'all', page, pageSize);
}

export function getUserPendingTransactions(
  page?: number,
  pageSize?: number,
): Promise<BalanceTransactions> {
  // Same paging and same result type as getUserTransactions, for proceeds that are still pending.
  return loadTransactions('getUserPendingTransactions', 'pending_proceeds', page, pageSize);
}

/** Only the status code 200 means that the money is on its way. */
export function submitWithdrawalRequest(amount: string) {
  // The amount is sent as the text it came in, without a check here. For a refusal only the status
  // is handed on, so the message can't depend on the reply's body.
  return submit(
    'submitWithdrawalRequest',
    () => apiClient.post(env.api.balance.withdraw, { amount }, withTenant),
    NormalizeWithdrawalRequestResponse,
    ({ status }) => NormalizeWithdrawalRequestErrorResponse(status),
  );
}

/**
 * Takes its address from the Stripe settings, not from the cash account's path.
 */
export function getSellerPayoutData() {
  return load(
    'getSellerPayoutData',
    () => apiClient.get(env.api.stripe.payout, withTenant),
    (data) => NormalizeStripePayoutResponse(data),
  );
}
