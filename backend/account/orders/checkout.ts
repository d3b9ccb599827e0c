import { randomUUID } from 'node:crypto';
import type { Address, Holder } from '../holders';
import { cents, sum } from '../money';
import { type Adjustment, checkoutLine, type Order } from './order';

const TAX = 0.08;
const CARD_FEE = 0.03;
const CRYPTO_FEE = 0.01;
const COUPONS = new Map([
  ['WELCOME10', 10],
  ['COLLECT25', 25],
]);

export function couponValue(code: string): number | undefined {
  return COUPONS.get(code.trim().toUpperCase());
}

/** How the buyer wants an order sent and paid. */
export interface Wishes {
  addressType: 'home' | 'vault';
  address?: Address;
  useBalance: boolean;
  coupons: string[];
}

export type Fault =
  'invalid_address' | 'international_address' | 'shipping_cost_error' | 'missing_verified_tin';

/** Why an order can't be paid in this way, if so. */
export function faultOf(wishes: Wishes, holder: Holder): Fault | undefined {
  const { addressType, address, useBalance } = wishes;
  if (useBalance && !holder.hasVerifiedTin) return 'missing_verified_tin';
  if (addressType === 'vault') return undefined;
  if (!address?.line1 || !address.city || !address.state) return 'invalid_address';
  if (address.country !== 'US') return 'international_address';
  if (!/^\d{5}(-\d{4})?$/.test(address.postal_code)) return 'shipping_cost_error';
  return address.postal_code.startsWith('00000') ? 'invalid_address' : undefined;
}

export type CheckoutReply = ReturnType<typeof calculate>;

/** What an order costs in every way of paying it. The balance covers it whole or in part. */
export function calculate(order: Order, wishes: Wishes, holder: Holder, balance: number) {
  const priceTotal = sum(order.lines.map(({ price }) => price));
  const bpTotal = sum(order.lines.map(({ premium }) => premium));
  const isSent = wishes.addressType === 'home';
  const fees = {
    shipping: isSent ? 10 + 2.5 * order.lines.length : 0,
    handling: isSent ? 5 : 0,
    insurance: isSent ? cents(priceTotal * 0.003) : 0,
  };
  const tax = isSent ? cents(priceTotal * TAX) : 0;
  const costs = sum([priceTotal, bpTotal, ...Object.values(fees)]);

  const adjustments: Adjustment[] = [...order.adjustments];
  for (const couponCode of wishes.coupons) {
    const value = couponValue(couponCode);
    const isNew = !adjustments.some(({ metadata }) => metadata?.couponCode === couponCode);
    if (value && isNew) {
      adjustments.push({ category: 'coupon', amount: -value, metadata: { couponCode } });
    }
  }
  const due = cents(costs + total(adjustments) + tax);
  const balanceTotal = wishes.useBalance ? Math.max(0, Math.min(balance, due)) : 0;
  const isCovered = balanceTotal > 0 && balanceTotal === due;
  if (balanceTotal > 0 && !isCovered) {
    adjustments.push({ category: 'balance', amount: -balanceTotal });
  }
  const adjustmentsTotal = total(adjustments);
  const subtotal = cents(costs + adjustmentsTotal);

  return {
    calculationId: randomUUID(),
    name: holder.name,
    address: wishes.address && { ...wishes.address, postalCode: wishes.address.postal_code },
    lots: order.lines.map(checkoutLine),
    priceTotal,
    bpTotal,
    fees,
    subtotal,
    paymentOptionFees: {
      creditCard: cents(subtotal * CARD_FEE),
      ach: 0,
      wire: 0,
      crypto: cents(subtotal * CRYPTO_FEE),
    },
    taxes: { creditCard: tax, ach: tax, wire: tax, crypto: tax, balance: tax },
    accountBalance: balance,
    balanceTotal,
    balancePurchaseType: isCovered ? 'full_balance' : undefined,
    adjustments,
    adjustmentsTotal,
    achClientId: `seti_${randomUUID()}_secret_${randomUUID()}`,
  };
}

function total(adjustments: Adjustment[]): number {
  return sum(adjustments.map(({ amount }) => amount));
}

const METHOD_KEYS: Record<string, 'creditCard' | 'ach' | 'wire' | 'crypto'> = {
  credit_card: 'creditCard',
  ach: 'ach',
  wire: 'wire',
  crypto: 'crypto',
};

/** What is paid in the end by a method; nothing for one that can't pay this calculation. */
export function amountFor(method: string, reply: CheckoutReply): number | undefined {
  if (method === 'balance') {
    return reply.balancePurchaseType === 'full_balance' ? reply.balanceTotal : undefined;
  }
  const key = METHOD_KEYS[method];
  return key && sum([reply.subtotal, reply.paymentOptionFees[key], reply.taxes[key]]);
}
