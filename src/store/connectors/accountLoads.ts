/*
 * Fetches a user's account data and puts it in the store. A load starts the request and passes it
 * to `recordLoad` or `record`, with a function that makes the action from the answer and the entry
 * of `answers` for that part, which decides whether a late answer still counts. The entries live
 * in the module, so operations made for different components share one count.
 */
import { getStripePaymentInfo, getUserShippingAddress } from '../../api/account/cards';
import {
  getUserBuyingTotal,
  getUserSellingTotal,
  getUsersBiddingPower,
} from '../../api/account/profile';
import { toAddress } from '../../api/normalizers/cards';
import { getUserOffers } from '../../api/orders/offers';
import { getUserOrders, getUserPurchases, getUserPurchasesSummary } from '../../api/orders/orders';
import { getSellerLots } from '../../api/watchList';
import type { UserLotQuery } from '../../types/bid';
import { ActionTypes } from '../actionTypes';
import { createAnswerOrder, createNewestOnly } from '../answerOrder';
import { record, recordLoad } from '../record';
import type { AppDispatch } from '../store';
import { loadUnaccepted } from './loadUnaccepted';

/**
 * One for each part of the slice. Where tabs, pages or sorts share a part, only the newest counts.
 */
const answers = {
  cards: createAnswerOrder(),
  address: createAnswerOrder(),
  seller: createNewestOnly(),
  biddingPower: createAnswerOrder(),
  buyingTotal: createAnswerOrder(),
  sellingTotal: createAnswerOrder(),
  orders: createNewestOnly(),
  offers: createNewestOnly(),
  purchases: createNewestOnly(),
  purchasesSummary: createAnswerOrder(),
};

/** The loads of the account slice, but for those of the balance. */
export const accountLoads = (dispatch: AppDispatch) => ({
  /** Gives whether it is known which cards there are. */
  async fetchUserPaymentCards() {
    // The requests ask for the same list, so an older answer may be stored until a newer one has
    // come: if the second of three is answered first, the first is dropped and the third still
    // counts. An empty list is a success too, as it is then known that there are no cards.
    const { success } = await recordLoad(
      dispatch,
      answers.cards,
      getStripePaymentInfo(),
      ({ body }) => ({
        type: ActionTypes.ADD_STRIPE_CARD_DETAILS,
        details: { cardDetails: body },
      }),
    );
    return success;
  },

  /** Gives whether there is an address, as far as that is known. */
  async getUserShippingDetails() {
    // `record` gives the whole outcome, which is needed to tell "no address" from "no answer".
    // Neither of them makes an action, so the stored address is left as it was.
    const address = await record(
      dispatch,
      getUserShippingAddress().then(toAddress),
      (outcome) =>
        outcome.ok && outcome.data
          ? {
              type: ActionTypes.ADD_USER_SHIPPING_DETAILS,
              details: { shippingDetails: outcome.data },
            }
          : undefined,
      answers.address,
    );
    // A found address gives `success` true; a reply without one gives false for both; a failed
    // request gives `success` false and `isUnknown` true.
    return { success: address.ok && Boolean(address.data), isUnknown: !address.ok };
  },

  // Answers to two queries would land in the same `sellerDetails`, so the older query's answer is
  // dropped even when it comes first. The failure action puts its error text in that field as
  // well.
  getSeller(query: UserLotQuery) {
    return recordLoad(
      dispatch,
      answers.seller,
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

  // Readers must look for `data`: the failure action fills the same field with `showError` and a
  // message instead.
  getUserBiddingPower() {
    const biddingPower = { showError: true, errorMessage: 'Error with bidding power' };
    return recordLoad(
      dispatch,
      answers.biddingPower,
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
    return recordLoad(
      dispatch,
      answers.buyingTotal,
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
    return recordLoad(
      dispatch,
      answers.sellingTotal,
      getUserSellingTotal(),
      ({ user_lot_activity }) => ({
        type: ActionTypes.ADD_USER_SELLING_TOTAL_DATA,
        details: { sellingTotal: user_lot_activity },
      }),
      { type: ActionTypes.ERROR_USER_SELLING_TOTAL_DATA, details: { sellingTotal } },
    );
  },

  // The status is stored beside the list to tell which filter it answers; it is undefined when
  // none was asked for.
  getOrders(status?: string) {
    return recordLoad(dispatch, answers.orders, getUserOrders(status), (orderList) => ({
      type: ActionTypes.ADD_USER_ORDER_DATA,
      details: { orderList, orderStatus: status },
    }));
  },

  getPurchases(from?: number, size?: number, sortDirection?: string, sortType?: string) {
    return recordLoad(
      dispatch,
      answers.purchases,
      getUserPurchases(from, size, sortDirection, sortType),
      (purchasedItems) => ({
        type: ActionTypes.ADD_USER_PURCHASED_ITEMS_DATA,
        details: { purchasedItems, purchasedFrom: from },
      }),
    );
  },

  getPurchasesSummary() {
    return recordLoad(
      dispatch,
      answers.purchasesSummary,
      getUserPurchasesSummary(),
      (purchasesSummary) => ({
        type: ActionTypes.ADD_USER_PURCHASES_SUMMARY_DATA,
        details: { purchasesSummary },
      }),
    );
  },

  // Both loaders take the same arguments and share one count, so after a switch of `hideAccepted`
  // a slow answer for the former setting cannot replace the list.
  getOffers(status?: string, limit?: number, hideAccepted = false) {
    const load = hideAccepted ? loadUnaccepted : getUserOffers;
    return recordLoad(dispatch, answers.offers, load(status, limit), (offerData) => ({
      type: ActionTypes.ADD_USER_OFFER_DATA,
      details: { offerData, offersOf: status },
    }));
  },
});
