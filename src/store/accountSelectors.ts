import type { RootState } from './store';

export const getBuyingTotal = ({ account }: RootState) => account.userData?.buyingTotal;

export const getSellingTotal = ({ account }: RootState) => account.userData?.sellingTotal;

/** What the user's open offers come to, in US dollars. */
export const getOffersTotal = ({ account }: RootState) =>
  account.userData?.offerData?.totalOutstandingBalance;
