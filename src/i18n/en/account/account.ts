/*
 * Gathers the account texts into one tree, which `en` holds as `Account`: `Account.balance.title`
 * gives 'Balance'.
 */
import { balance } from './balance';
import { summary } from './lists';
import { messages } from './messages';
import { lotInfo, savedSearch, sellerStatus, userOrder, userTransaction } from './records';

export const account = {
  messages,
  balance,
  bidding: { completed: 'Completed' },
  lotInfo,
  userOrder,
  userTransaction,
  savedSearch,
  sellerStatus,
  summary,
};
