/*
 * Keeps what was loaded about the signed-in user's account, and forgets it at sign-out. Nearly all
 * actions name their details after the fields of `UserData`, so `withUserData` can lay them over
 * the old data without a case of their own. Failures take one of two ways: those of the seller,
 * bidding power and totals are stored in the field itself, the others as one message beside the
 * data.
 */
import type {
  AccountOrder,
  BalanceSummary,
  BalanceTransaction,
  BalanceWithdrawalStatus,
  BiddingPower,
  BuyingTotals,
  PageData,
  PurchasedItems,
  PurchasesSummary,
  SavedCard,
  SellerPayoutData,
  SellingTotals,
  ShippingAddress,
} from '../../types/account';
import type { UserLotList } from '../../types/bid';
import type { AccountOffersResponse } from '../../types/offer';
import {
  ActionTypes,
  CLEAR_SESSION,
  type ClearSessionAction,
  type StoreAction,
} from '../actionTypes';
import type { LoadError } from './loadError';

export interface TransactionQuery {
  kind: 'available' | 'pending';
  page?: number;
}

/** The signed-in user's account data. Each field is absent until its load has run. */
export interface UserData {
  userCardDetails?: SavedCard[];
  shippingDetails?: ShippingAddress;
  /**
   * Data and failure share the field, so a reader has to look at the failure before taking the
   * rest as loaded.
   */
  sellerDetails?: UserLotList & LoadError;
  biddingPower?: { data?: BiddingPower } & LoadError;
  buyingTotal?: Partial<BuyingTotals> & LoadError;
  sellingTotal?: Partial<SellingTotals> & LoadError;
  orderList?: AccountOrder[];
  /** The status of the orders that were asked for. */
  orderStatus?: string;
  purchasedItems?: PurchasedItems;
  /** How many newer purchases were left out. */
  purchasedFrom?: number;
  purchasesSummary?: PurchasesSummary;
  offerData?: AccountOffersResponse;
  /** The status of the offers that were asked for. */
  offersOf?: string;
  /** In US dollars. */
  currentBalance?: number;
  balanceSummary?: BalanceSummary;
  isBalanceWithdrawableData?: BalanceWithdrawalStatus;
  /** All transactions or the pending proceeds, whichever was loaded last. */
  transactionList?: BalanceTransaction[];
  transactionPageData?: PageData;
  /** What was asked for; without a page it was the first one. */
  transactionsOf?: TransactionQuery;
  payoutData?: SellerPayoutData;
  attributes?: { email?: string };
}

/**
 * `errorMessage` lies outside `userData`, so setting or clearing it leaves the loaded data
 * untouched.
 */
export interface AccountState {
  userData?: UserData;
  errorMessage?: string;
}

/**
 * Takes the type of an action's details from the state itself, so that the two can't drift apart.
 */
type Field<Name extends keyof UserData> = Pick<UserData, Name>;
/**
 * These belong together: a list that came without its page data would be shown with that of the
 * list before.
 */
type Transactions = Field<'transactionList' | 'transactionPageData' | 'transactionsOf'>;

/**
 * Maps each action type to its details. A key that is no field of `UserData` would end up in the
 * state unnoticed by readers, so such an action needs a case that renames it, as the cards have.
 */
export interface AccountDetails {
  ADD_STRIPE_CARD_DETAILS: { cardDetails?: SavedCard[] };
  ADD_USER_SHIPPING_DETAILS: Field<'shippingDetails'>;
  ADD_USER_SELLER_DETAILS: Field<'sellerDetails'>;
  ERROR_USER_SELLER_DETAILS: Field<'sellerDetails'>;
  ADD_USER_BIDDING_POWER: Field<'biddingPower'>;
  ERROR_USER_BIDDING_POWER: Field<'biddingPower'>;
  ADD_USER_BUYING_TOTAL_DATA: Field<'buyingTotal'>;
  ERROR_USER_BUYING_TOTAL_DATA: Field<'buyingTotal'>;
  ADD_USER_SELLING_TOTAL_DATA: Field<'sellingTotal'>;
  ERROR_USER_SELLING_TOTAL_DATA: Field<'sellingTotal'>;
  ADD_USER_ORDER_DATA: Field<'orderList' | 'orderStatus'>;
  ADD_USER_PURCHASED_ITEMS_DATA: Field<'purchasedItems' | 'purchasedFrom'>;
  ADD_USER_PURCHASES_SUMMARY_DATA: Field<'purchasesSummary'>;
  ADD_USER_OFFER_DATA: Field<'offerData' | 'offersOf'>;
  SET_CURRENT_BALANCE: Field<'currentBalance'>;
  ADD_BALANCE_SUMMARY_DATA: Field<'balanceSummary'>;
  ADD_BALANCE_WITHDRAWABLE_DATA: Field<'isBalanceWithdrawableData'>;
  SET_USER_PAYOUT_DATA: Field<'payoutData'>;
  ADD_USER_TRANSACTION_DATA: Transactions;
  ADD_USER_PENDING_TRANSACTION_DATA: Transactions;
  ERROR_USER_ACCOUNT_DATA: { errorMessage?: string };
  ERROR_USER_DATA: { errorMessage?: string };
  RESET_USER_ERROR_DATA: undefined;
  RESET_FORGET_PASSWORD_DATA: undefined;
}

const initialState: AccountState = { userData: {} };

export function accountReducer(
  state: AccountState = initialState,
  action: StoreAction<AccountDetails> | ClearSessionAction,
): AccountState {
  switch (action.type) {
    case ActionTypes.ADD_STRIPE_CARD_DETAILS:
      // Here missing details still make a change: they set the cards to undefined. In the group
      // below they leave the state as it is.
      return withUserData(state, { userCardDetails: action.details?.cardDetails });

    // The details of all these are named as the fields that they replace.
    case ActionTypes.ADD_USER_SHIPPING_DETAILS:
    case ActionTypes.ADD_USER_SELLER_DETAILS:
    case ActionTypes.ADD_USER_BIDDING_POWER:
    case ActionTypes.ADD_USER_BUYING_TOTAL_DATA:
    case ActionTypes.ADD_USER_SELLING_TOTAL_DATA:
    case ActionTypes.ADD_USER_ORDER_DATA:
    case ActionTypes.ADD_USER_PURCHASED_ITEMS_DATA:
    case ActionTypes.ADD_USER_PURCHASES_SUMMARY_DATA:
    case ActionTypes.ADD_USER_OFFER_DATA:
    case ActionTypes.SET_CURRENT_BALANCE:
    case ActionTypes.ADD_BALANCE_SUMMARY_DATA:
    case ActionTypes.ADD_BALANCE_WITHDRAWABLE_DATA:
    case ActionTypes.SET_USER_PAYOUT_DATA:
    case ActionTypes.ADD_USER_TRANSACTION_DATA:
    case ActionTypes.ADD_USER_PENDING_TRANSACTION_DATA:
      return withUserData(state, action.details);

    // What can't be loaded again stays as it is known.
    case ActionTypes.ERROR_USER_SELLER_DETAILS:
    case ActionTypes.ERROR_USER_BIDDING_POWER:
    case ActionTypes.ERROR_USER_BUYING_TOTAL_DATA:
    case ActionTypes.ERROR_USER_SELLING_TOTAL_DATA:
      // The known data is spread last and wins. With `biddingPower: { data }` loaded, a failed
      // repeat changes nothing; with the field absent, the failure is stored. A later success
      // replaces it, as it goes through the case above. Turning the two spreads round would wipe
      // good data at each failure.
      return withUserData(state, { ...action.details, ...state.userData });

    case ActionTypes.ERROR_USER_ACCOUNT_DATA:
    case ActionTypes.ERROR_USER_DATA:
      return { ...state, errorMessage: action.details?.errorMessage };
    case ActionTypes.RESET_USER_ERROR_DATA:
      return { ...state, errorMessage: undefined };

    case CLEAR_SESSION:
      // The same object is handed out at each sign-out, so nothing may ever change it in place.
      return initialState;
    default:
      return state;
  }
}

/**
 * Merges one level deep: a field that is given replaces the old one as a whole, and one given as
 * undefined clears it. Without changes the very same state comes back, so nothing is redrawn for
 * it.
 */
function withUserData(state: AccountState, changes?: UserData): AccountState {
  return changes ? { ...state, userData: { ...state.userData, ...changes } } : state;
}
