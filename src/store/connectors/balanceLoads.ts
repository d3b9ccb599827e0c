/*
 * Fetches the user's balance data and puts it in the store, one part of the account slice per
 * load, save that available and pending transactions share one. `recordLoad` gets the request, the
 * function that makes an action from its answer and the entry of `answers` that sorts out late
 * replies. No load here passes an action for a failure, so none hands over an error text for the
 * store.
 */
import {
  getSellerPayoutData,
  getUserBalanceSummary,
  getUserBalanceWithdrawalStatus,
  getUserCurrentBalance,
  getUserPendingTransactions,
  getUserTransactions,
} from '../../api/account/balance';
import { ActionTypes } from '../actionTypes';
import { createAnswerOrder, createNewestOnly } from '../answerOrder';
import { recordLoad } from '../record';
import type { AppDispatch } from '../store';

/** One for each part of the slice. */
const answers = {
  currentBalance: createAnswerOrder(),
  summary: createAnswerOrder(),
  withdrawable: createAnswerOrder(),
  /** Those of both kinds and of all pages share a part. */
  transactions: createNewestOnly(),
  payout: createAnswerOrder(),
};

/** The loads of the account slice that are about the user's balance. */
export const balanceLoads = (dispatch: AppDispatch) => ({
  getCurrentBalance() {
    return recordLoad(
      dispatch,
      answers.currentBalance,
      getUserCurrentBalance(),
      ({ currentBalance }) => ({
        type: ActionTypes.SET_CURRENT_BALANCE,
        details: { currentBalance },
      }),
    );
  },

  getBalanceSummary() {
    return recordLoad(dispatch, answers.summary, getUserBalanceSummary(), (balanceSummary) => ({
      type: ActionTypes.ADD_BALANCE_SUMMARY_DATA,
      details: { balanceSummary },
    }));
  },

  getIsBalanceWithdrawable() {
    return recordLoad(
      dispatch,
      answers.withdrawable,
      getUserBalanceWithdrawalStatus(),
      (isBalanceWithdrawableData) => ({
        type: ActionTypes.ADD_BALANCE_WITHDRAWABLE_DATA,
        details: { isBalanceWithdrawableData },
      }),
    );
  },

  // The page is stored as asked for, so it is undefined when the caller names none;
  // `getAccountBalance` reads that as page 1 and takes the balance from the first movement.
  getTransactions(page?: number, pageSize?: number) {
    return recordLoad(
      dispatch,
      answers.transactions,
      getUserTransactions(page, pageSize),
      ({ transactions, pageData }) => ({
        type: ActionTypes.ADD_USER_TRANSACTION_DATA,
        details: {
          transactionList: transactions,
          transactionPageData: pageData,
          transactionsOf: { kind: 'available', page },
        },
      }),
    );
  },

  // This fills the same fields as `getTransactions`, and `kind` tells the two apart. If available
  // ones are asked for while this is on its way, the late pending answer is dropped.
  getPendingTransactions(page?: number, pageSize?: number) {
    return recordLoad(
      dispatch,
      answers.transactions,
      getUserPendingTransactions(page, pageSize),
      ({ transactions, pageData }) => ({
        type: ActionTypes.ADD_USER_PENDING_TRANSACTION_DATA,
        details: {
          transactionList: transactions,
          transactionPageData: pageData,
          transactionsOf: { kind: 'pending', page },
        },
      }),
    );
  },

  getSellerPayoutDetails() {
    return recordLoad(dispatch, answers.payout, getSellerPayoutData(), ({ data }) => ({
      type: ActionTypes.SET_USER_PAYOUT_DATA,
      details: { payoutData: data },
    }));
  },
});
