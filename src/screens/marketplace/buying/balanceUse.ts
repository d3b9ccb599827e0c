/** How much of an offer the balance of the account pays. */
export interface BalanceUse {
  payWithBalance: 'FULL' | 'PARTIAL' | 'NONE';
  payWithBalanceAmount: number;
}

export function getBalanceUse(isWanted: boolean, balance: number, offerPrice: number): BalanceUse {
  if (!isWanted || !offerPrice) return { payWithBalance: 'NONE', payWithBalanceAmount: 0 };
  const isEnough = balance > 0 && balance >= offerPrice;
  return isEnough
    ? { payWithBalance: 'FULL', payWithBalanceAmount: offerPrice }
    : { payWithBalance: 'PARTIAL', payWithBalanceAmount: balance };
}

const FREE_OF_FEES = 10_000;
const CARD_FEE = 0.03;

/** What it costs to pay by card what the balance and coupons leave of a price. */
export function getPaymentFeeAmount(price: number, balanceUse: BalanceUse): number {
  const { payWithBalance, payWithBalanceAmount } = balanceUse;
  if (payWithBalance === 'FULL') return 0;
  if (payWithBalance === 'PARTIAL' && payWithBalanceAmount === 0) return 0;
  const paidByCard = price - payWithBalanceAmount;
  return paidByCard > FREE_OF_FEES ? paidByCard * CARD_FEE : 0;
}
