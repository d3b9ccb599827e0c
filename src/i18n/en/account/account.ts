import { balance } from './balance';
import { summary } from './lists';
import { messages } from './messages';
import { userOffer } from './offers';
import { userProfilePage } from './profilePage';
import { lotInfo, savedSearch, sellerStatus, userOrder, userTransaction } from './records';

export const account = {
  accountMenu: { title: 'My Account' },
  messages,
  balance,
  bidding: { completed: 'Completed' },
  lotInfo,
  userOrder,
  userTransaction,
  savedSearch,
  sellerStatus,
  userOffer,
  userProfilePage,
  summary,
};
