/*
 * Joins the slice reducers into one and derives the types of state and action from the same map,
 * so that a new slice needs only its entry there. Each action is offered to every slice, which
 * lets one sign-out clear several of them.
 */
import {
  type ActionFromReducersMapObject,
  combineReducers,
  type Reducer,
  type StateFromReducersMapObject,
} from '@reduxjs/toolkit';
import { accountReducer } from './slices/account';
import { auctionReducer } from './slices/auction';
import { bulkBidReducer } from './slices/bulkBid';
import { checkoutReducer } from './slices/checkout';
import { commonReducer } from './slices/common';
import { fixedPriceItemReducer } from './slices/fixedPriceItem';
import { homeReducer } from './slices/home';
import { searchReducer } from './slices/search';
import { sessionReducer } from './slices/session';
import { shopReducer } from './slices/shop';
import { singleItemReducer } from './slices/singleItem';
import { storageReducer } from './slices/storage';

/**
 * The keys become the fields of the state. `storage` and `session` are also named in the persist
 * whitelist, so renaming them here alone would end their storing.
 */
const reducers = {
  account: accountReducer,
  auction: auctionReducer,
  bulkBid: bulkBidReducer,
  checkout: checkoutReducer,
  common: commonReducer,
  fixedPriceItem: fixedPriceItemReducer,
  home: homeReducer,
  search: searchReducer,
  shop: shopReducer,
  singleItem: singleItemReducer,
  storage: storageReducer,
  session: sessionReducer,
};

type State = StateFromReducersMapObject<typeof reducers>;
export type RootAction = ActionFromReducersMapObject<typeof reducers>;

// Its own type would ask for a preloaded state that can't exist.
export const rootReducer = combineReducers(reducers) as unknown as Reducer<State, RootAction>;
