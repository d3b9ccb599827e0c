import {
  getSellerPayoutData,
  getUserBalanceSummary,
  getUserBalanceWithdrawalStatus,
  getUserCurrentBalance,
  getUserPendingTransactions,
  getUserTransactions,
} from '../../api/account/balance';
import { getStripePaymentInfo, getUserShippingAddress } from '../../api/account/cards';
import {
  getUserBuyingTotal,
  getUserSellingTotal,
  getUsersBiddingPower,
} from '../../api/account/profile';
import { hasFailed } from '../../api/http/failures';
import { getUserOffers } from '../../api/orders/offers';
import { getUserOrders, getUserPurchases, getUserPurchasesSummary } from '../../api/orders/orders';
import { getSellerLots } from '../../api/watchList';
import type { UserLotQuery } from '../../types/bid';
import { ActionTypes } from '../actionTypes';
import { createNewestOnly, type NewestOnly } from '../answerOrder';
import { record, recordByStatus } from '../record';
import type { RootAction } from '../rootReducer';
import type { AppDispatch } from '../store';
import { loadUnaccepted } from './loadUnaccepted';

/** Several pages, and several tabs of a page, may ask for the same part of the slice. */
const newest = {
  orders: createNewestOnly(),
  offers: createNewestOnly(),
  purchases: createNewestOnly(),
  purchasesSummary: createNewestOnly(),
  balanceSummary: createNewestOnly(),
  withdrawable: createNewestOnly(),
  currentBalance: createNewestOnly(),
  transactions: createNewestOnly(),
};

/** The loads that fill the account slice. */
export const accountLoads = (dispatch: AppDispatch) => {
  /**
   * For what pages show as it is: only the answer to the newest request is stored. A failure leaves
   * what is there.
   */
  async function recordNewest<Answer extends object>(
    requests: NewestOnly,
    call: Promise<Answer>,
    toAction: (answer: Answer) => RootAction,
  ) {
    const isNewest = requests.start();
    const answer = await record(dispatch, call, (loaded) =>
      isNewest() && !hasFailed(loaded) ? toAction(loaded) : undefined,
    );
    return { success: !hasFailed(answer) };
  }

  return {
    async fetchUserPaymentCards() {
      const { statusCode } = await record(dispatch, getStripePaymentInfo(), ({ body }) =>
        // An empty list comes as a failure, but it is the truth: the last card is gone.
        body
          ? { type: ActionTypes.ADD_STRIPE_CARD_DETAILS, details: { cardDetails: body } }
          : undefined,
      );
      return statusCode === 200;
    },

    async getUserShippingDetails() {
      const answer = await record(dispatch, getUserShippingAddress(), ({ body }) =>
        body
          ? {
              type: ActionTypes.ADD_USER_SHIPPING_DETAILS,
              details: { shippingDetails: body.address },
            }
          : undefined,
      );
      // Having no address yet is no failure to load it.
      return { success: answer.statusCode === 200, hasFailed: hasFailed(answer) };
    },

    getSeller(query: UserLotQuery) {
      return recordByStatus(
        dispatch,
        getSellerLots(query),
        ({ body }) => ({
          type: ActionTypes.ADD_USER_SELLER_DETAILS,
          details: { sellerDetails: body },
        }),
        {
          type: ActionTypes.ERROR_USER_SELLER_DETAILS,
          details: { sellerDetails: { errorMessage: 'Error fetching seller data' } },
        },
      );
    },

    getUserBiddingPower() {
      const biddingPower = { showError: true, errorMessage: 'Error with bidding power' };
      return recordByStatus(
        dispatch,
        getUsersBiddingPower(),
        ({ body }) => ({
          type: ActionTypes.ADD_USER_BIDDING_POWER,
          details: { biddingPower: { data: body } },
        }),
        { type: ActionTypes.ERROR_USER_BIDDING_POWER, details: { biddingPower } },
      );
    },

    getUserBuyingTotal() {
      const buyingTotal = { showError: true, errorMessage: 'Error with user buying total data' };
      return recordByStatus(
        dispatch,
        getUserBuyingTotal(),
        ({ buying_totals }) => ({
          type: ActionTypes.ADD_USER_BUYING_TOTAL_DATA,
          details: { buyingTotal: buying_totals },
        }),
        { type: ActionTypes.ERROR_USER_BUYING_TOTAL_DATA, details: { buyingTotal } },
      );
    },

    getUserSellingTotal() {
      const sellingTotal = { showError: true, errorMessage: 'Error with user selling total data' };
      return recordByStatus(
        dispatch,
        getUserSellingTotal(),
        ({ user_lot_activity }) => ({
          type: ActionTypes.ADD_USER_SELLING_TOTAL_DATA,
          details: { sellingTotal: user_lot_activity },
        }),
        { type: ActionTypes.ERROR_USER_SELLING_TOTAL_DATA, details: { sellingTotal } },
      );
    },

    getOrders(status?: string) {
      return recordNewest(newest.orders, getUserOrders(status), (orderList) => ({
        type: ActionTypes.ADD_USER_ORDER_DATA,
        details: { orderList, orderStatus: status },
      }));
    },

    getPurchases(from?: number, size?: number, sortDirection?: string, sortType?: string) {
      return recordNewest(
        newest.purchases,
        getUserPurchases(from, size, sortDirection, sortType),
        (purchasedItems) => ({
          type: ActionTypes.ADD_USER_PURCHASED_ITEMS_DATA,
          details: { purchasedItems, purchasedFrom: from },
        }),
      );
    },

    getPurchasesSummary() {
      return recordNewest(
        newest.purchasesSummary,
        getUserPurchasesSummary(),
        (purchasesSummary) => ({
          type: ActionTypes.ADD_USER_PURCHASES_SUMMARY_DATA,
          details: { purchasesSummary },
        }),
      );
    },

    getOffers(status?: string, limit?: number, hideAccepted = false) {
      const load = hideAccepted ? loadUnaccepted : getUserOffers;
      return recordNewest(newest.offers, load(status, limit), (offerData) => ({
        type: ActionTypes.ADD_USER_OFFER_DATA,
        details: { offerData, offersOf: status },
      }));
    },

    getCurrentBalance() {
      return recordNewest(newest.currentBalance, getUserCurrentBalance(), ({ currentBalance }) => ({
        type: ActionTypes.SET_CURRENT_BALANCE,
        details: { currentBalance },
      }));
    },

    getBalanceSummary() {
      return recordNewest(newest.balanceSummary, getUserBalanceSummary(), (balanceSummary) => ({
        type: ActionTypes.ADD_BALANCE_SUMMARY_DATA,
        details: { balanceSummary },
      }));
    },

    getIsBalanceWithdrawable() {
      return recordNewest(
        newest.withdrawable,
        getUserBalanceWithdrawalStatus(),
        (isBalanceWithdrawableData) => ({
          type: ActionTypes.ADD_BALANCE_WITHDRAWABLE_DATA,
          details: { isBalanceWithdrawableData },
        }),
      );
    },

    getTransactions(page?: number, pageSize?: number) {
      return recordNewest(
        newest.transactions,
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

    getPendingTransactions(page?: number, pageSize?: number) {
      return recordNewest(
        newest.transactions,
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
      return recordByStatus(dispatch, getSellerPayoutData(), ({ data }) => ({
        type: ActionTypes.SET_USER_PAYOUT_DATA,
        details: { payoutData: data },
      }));
    },
  };
};
