import { getAccountBalance } from './accountSelectors';
import type { TransactionQuery } from './slices/account';
import { createStore } from './store';

test.each<[TransactionQuery, balance: number]>([
  [{ kind: 'available' }, 80],
  [{ kind: 'available', page: 1 }, 80],
  [{ kind: 'available', page: 3 }, 0],
  [{ kind: 'pending' }, 0],
])('the movements of %j give a balance of %d', (transactionsOf, balance) => {
  const store = createStore();
  const transactionList = [{ currentBalance: 80 }];
  const details = { transactionList, transactionPageData: {}, transactionsOf } as never;
  store.dispatch({ type: 'ADD_USER_TRANSACTION_DATA', details });
  expect(getAccountBalance(store.getState())).toBe(balance);
});
