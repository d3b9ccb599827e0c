/*
 * Works out what an order costs for a given address, balance and set of coupons, and whether those
 * wishes can be met. The calculation leaves the order untouched and returns one reply with the
 * figures for all methods. Once a method is chosen, the extra lines of the payment are read from
 * that same reply, so they agree with what the buyer was shown.
 */
import { randomUUID } from 'node:crypto';
import type { Person } from '../../core/house';
import type { Address, Holder } from '../holders';
import { cents, sum } from '../money';
import { type Adjustment, type Cost, checkoutLine, costOf, type Order } from './order';

const TAX = 0.08;
const CARD_FEE = 0.03;
const CRYPTO_FEE = 0.01;
const COUPONS = new Map([
  ['WELCOME10', 10],
  ['COLLECT25', 25],
]);

/**
 * Codes match in any case, so `welcome10` is worth 10. An unknown code gives undefined.
 */
export function couponValue(code: string): number | undefined {
  return COUPONS.get(code.trim().toUpperCase());
}

function isSameCode(one = '', other = ''): boolean {
  return one.toUpperCase() === other.toUpperCase();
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
  // This comes before the vault check because paying from the balance needs a verified number
  // wherever the order goes.
  if (useBalance && !holder.hasVerifiedTin) return 'missing_verified_tin';
  // Nothing is sent from the vault, so the address doesn't matter and may be missing.
  if (addressType === 'vault') return undefined;
  if (!address?.line1 || !address.city || !address.state) return 'invalid_address';
  if (address.country !== 'US') return 'international_address';
  // Five digits, or nine with a dash, as in 12345-6789. Only addresses in the US get this far.
  if (!/^\d{5}(-\d{4})?$/.test(address.postal_code)) return 'shipping_cost_error';
  return address.postal_code.startsWith('00000') ? 'invalid_address' : undefined;
}

export type CheckoutReply = ReturnType<typeof calculate>;

/** What an order costs in every way of paying it. The balance covers it whole or in part. */
export function calculate(order: Order, wishes: Wishes, { name }: Person, balance: number) {
  const priceTotal = sum(order.lines.map(({ price }) => price));
  const bpTotal = sum(order.lines.map(({ premium }) => premium));
  const isSent = wishes.addressType === 'home';
  // Three lines sent home cost 10 + 3 × 2.5 = 17.5 for shipping and 5 for handling. Insurance is
  // 0.3% of the prices, so 3 on 1000.
  const fees = {
    shipping: isSent ? 10 + 2.5 * order.lines.length : 0,
    handling: isSent ? 5 : 0,
    insurance: isSent ? cents(priceTotal * 0.003) : 0,
  };
  // Tax is taken on the item prices alone and kept out of `costs`, so coupons don't lower it.
  const tax = isSent ? cents(priceTotal * TAX) : 0;
  const costs = sum([priceTotal, bpTotal, ...Object.values(fees)]);

  // A copy, since a calculation may be repeated with other wishes and must not leave its coupons
  // on the order.
  const adjustments: Adjustment[] = [...order.adjustments];
  for (const couponCode of wishes.coupons) {
    // The list grows as the loop runs, so this catches a code named twice in the wishes as well as
    // one already on the order.
    const isUsed = adjustments.some(({ metadata }) => isSameCode(metadata?.couponCode, couponCode));
    // A coupon takes off what there is, and never turns a price into a gift of money.
    const value = Math.min(couponValue(couponCode) ?? 0, cents(costs + total(adjustments)));
    // With costs of 18, WELCOME10 takes 10 and COLLECT25 then only the 8 that are left. An unknown
    // code is worth 0 and adds no line.
    if (value > 0 && !isUsed) {
      adjustments.push({ category: 'coupon', amount: -value, metadata: { couponCode } });
    }
  }
  const due = cents(costs + total(adjustments) + tax);
  const balanceTotal = wishes.useBalance ? Math.max(0, Math.min(balance, due)) : 0;
  // A balance that covers everything is not written as an adjustment, so the subtotal still shows
  // the full cost. One that covers a part is: with 108 due and a balance of 50, the adjustment is
  // -50 and 58 is left to charge.
  const isPaid = balanceTotal > 0 && balanceTotal === due;
  if (balanceTotal > 0 && !isPaid) {
    adjustments.push({ category: 'balance', amount: -balanceTotal });
  }
  const adjustmentsTotal = total(adjustments);
  const subtotal = cents(costs + adjustmentsTotal);
  // The fees of the methods are shares of this, so whatever the balance pays bears none.
  const charged = isPaid ? 0 : cents(subtotal + tax);

  return {
    calculationId: randomUUID(),
    name,
    address: wishes.address && { ...wishes.address, postalCode: wishes.address.postal_code },
    lots: order.lines.map(checkoutLine),
    priceTotal,
    bpTotal,
    fees,
    subtotal,
    paymentOptionFees: {
      creditCard: cents(charged * CARD_FEE),
      ach: 0,
      wire: 0,
      crypto: cents(charged * CRYPTO_FEE),
    },
    taxes: { creditCard: tax, ach: tax, wire: tax, crypto: tax, balance: tax },
    accountBalance: balance,
    balanceTotal,
    balancePurchaseType: isPaid ? 'full_balance' : undefined,
    adjustments,
    adjustmentsTotal,
    achClientId: `seti_${randomUUID()}_secret_${randomUUID()}`,
  };
}

function total(adjustments: Adjustment[]): number {
  return sum(adjustments.map(({ amount }) => amount));
}

/**
 * Maps a method as requests name it to its key in the reply's taxes and fees.
 */
const METHOD_KEYS: Record<string, 'creditCard' | 'ach' | 'wire' | 'crypto'> = {
  credit_card: 'creditCard',
  ach: 'ach',
  wire: 'wire',
  crypto: 'crypto',
};

/** Whether the balance pays everything, so that nothing else is charged. */
export function isCovered({ balancePurchaseType }: CheckoutReply): boolean {
  return balancePurchaseType === 'full_balance';
}

/** What paying by a method adds to the items, or takes off; nothing if it can't pay this order. */
export function extrasFor(method: string, reply: CheckoutReply): Cost[] | undefined {
  // Full cover by the balance goes before the chosen method. The `balance` key has a tax but no
  // payment fee, hence the check below.
  const key = isCovered(reply) ? 'balance' : METHOD_KEYS[method];
  if (!key) return undefined;
  const { shipping, handling, insurance } = reply.fees;
  const extras: Cost[] = [
    ['Shipping and handling', shipping + handling],
    ['Insurance', insurance],
    ['Tax', reply.taxes[key]],
    ['Payment fee', key === 'balance' ? 0 : reply.paymentOptionFees[key]],
    ...reply.adjustments.map(costOf),
  ];
  return extras.filter(([, amount]) => amount !== 0);
}
