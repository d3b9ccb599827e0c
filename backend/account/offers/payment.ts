import { type Holder, payingCard } from '../holders';
import { cents } from '../money';
import type { Cost, Payment } from '../orders/order';
import type { Offer } from './offer';

const CARD_FEE = 0.03;
const FREE_OF_FEE = 10_000;

/**
 * How an accepted offer is paid: who makes one agrees to be charged then, as far as they wished from
 * the balance, and the rest from the card that they chose.
 */
export function paymentOf(offer: Offer, price: number, holder: Holder, balance: number): Payment {
  const fromBalance = Math.max(0, Math.min(offer.fromBalance ?? 0, price, balance));
  const rest = cents(price - fromBalance);
  const extras: Cost[] = [
    ['Payment fee', rest > FREE_OF_FEE ? cents(rest * CARD_FEE) : 0],
    ['Balance', rest > 0 ? -fromBalance : 0],
  ];
  return {
    method: rest > 0 ? 'credit_card' : 'balance',
    last4: rest > 0 ? payingCard(holder, offer.cardId) : undefined,
    fromBalance,
    extras: extras.filter(([, amount]) => amount !== 0),
    addressType: 'vault',
  };
}
