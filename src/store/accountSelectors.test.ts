/*
 * Puts a transaction list in a real store and checks when `getAccountBalance` takes a balance from
 * it.
 */
import { getAccountBalance } from './accountSelectors';
import type { TransactionQuery } from './slices/account';
import { createStore } from './store';

const some = [{ currentBalance: 80 }, { currentBalance: 50 }];

// No page means page 1, and the first movement counts, so 80 and not 50. An empty list gives 0;
// page 3 and pending movements tell nothing.
test.each<[TransactionQuery, movements: object[], balance?: number]>([
  [{ kind: 'available' }, some, 80],
  [{ kind: 'available', page: 1 }, some, 80],
  [{ kind: 'available' }, [], 0],
  [{ kind: 'available', page: 3 }, some, undefined],
  [{ kind: 'pending' }, some, undefined],
])('the movements of %j, %j, give the balance %p', (transactionsOf, transactionList, balance) => {
  const store = createStore();
  expect(getAccountBalance(store.getState())).toBeUndefined();
  const details = { transactionList, transactionPageData: {}, transactionsOf } as never;
  store.dispatch({ type: 'ADD_USER_TRANSACTION_DATA', details });
  expect(getAccountBalance(store.getState())).toBe(balance);
});
