/*
 * Serves the requests that price an order, pay it and check a coupon. Each accepted calculation is
 * kept in memory under its id, and paying must name that id, so the buyer is charged what was
 * worked out and not a fresh sum. The web checkout has only the order's number and pays by its
 * latest calculation. Both ways end in the same function, which checks the balance again and
 * settles the order.
 */
import type { FastifyReply } from 'fastify';
import { fieldsOf, textOf } from '../../core/fields';
import type { House } from '../../core/house';
import type { CashAccounts } from '../balance/cashAccounts';
import { type Holder, type Holders, payingCard } from '../holders';
import { cents } from '../money';
import { readAddress } from '../wallet';
import {
  type CheckoutReply,
  calculate,
  couponValue,
  extrasFor,
  faultOf,
  isCovered,
  type Wishes,
} from './checkout';
import { isPayable, type Order } from './order';
import type { OrderBook } from './orderBook';
import { serveWebCheckout } from './webCheckout';

interface Calculation {
  order: Order;
  wishes: Wishes;
  reply: CheckoutReply;
}

/**
 * A refusal may carry the calculation, so that the caller still gets the figures when, say, the
 * address is at fault.
 */
function refuse(reply: FastifyReply, error: string, data?: CheckoutReply): FastifyReply {
  return reply.code(400).send({ error, data });
}

const BANK = 'Chase Bank 6789';

/** The card or bank that pays, as an order names it; false when the payment is declined. */
function payerOf(method: string, id: string, holder: Holder): string | undefined | false {
  // An empty id counts as declined. Methods other than a bank or card fall through to undefined,
  // which names no payer but lets the payment go on.
  if (method === 'ach') return id !== '' && BANK;
  if (method === 'credit_card') return payingCard(holder, id) ?? false;
  return undefined;
}

export function serveCheckout(
  house: House,
  orders: OrderBook,
  holders: Holders,
  cash: CashAccounts,
): void {
  const { http } = house;
  const calculations = new Map<string, Calculation>();
  // Calculations hold on to their order objects, which the house drops when it resets.
  house.onReset(() => calculations.clear());

  /** False when the method can't pay this, or the balance has shrunk since. */
  const pay = ({ order, wishes, reply }: Calculation, chosen: string, payer?: string): boolean => {
    const extras = extrasFor(chosen, reply);
    // When the balance covers all, the chosen method and its payer are dropped. The order book
    // then settles the order as paid at once.
    const [method, last4] = isCovered(reply) ? ['balance'] : [chosen, payer];
    const { balanceTotal: fromBalance } = reply;
    // The balance may have been spent on another order since the calculation. Checking before
    // `settle` means that a refused payment changes nothing.
    if (!extras || fromBalance > cash.balanceOf(order.buyerId)) return false;
    const { addressType, address } = wishes;
    orders.settle(order, { method, last4, extras, fromBalance, addressType, address });
    return true;
  };

  http.post('/api/checkout/calculate', (request, reply) => {
    const person = house.requirePerson(request);
    const { id } = person;
    const holder = holders.of(id);
    const body = fieldsOf(request.body);
    // The search is tied to the person, so somebody else's order counts as not found.
    const order = orders.find(id, textOf(body, 'orderId'));
    if (!order || !isPayable(order)) return refuse(reply, 'invalid_order');

    // Anything but `vault` means home, and a missing address falls back on the holder's own.
    const wishes: Wishes = {
      addressType: textOf(body, 'addressType') === 'vault' ? 'vault' : 'home',
      address: body.shipping_address ? readAddress(body.shipping_address) : holder.address,
      useBalance: body.useBalance === true,
      coupons: Array.isArray(body.coupons) ? body.coupons.map(String) : [],
    };
    // Only an explicit false keeps a line out of the vault; a line that doesn't say may go there.
    if (
      wishes.addressType === 'vault' &&
      order.lines.some(({ vaultable }) => vaultable === false)
    ) {
      return refuse(reply, 'bad_request');
    }
    const result = calculate(order, wishes, person, cash.balanceOf(id));
    // The fault is looked for after the sum so that the refusal can include it, but before the
    // calculation is stored, so a faulty one can't be paid.
    const fault = faultOf(wishes, holder);
    if (fault) return refuse(reply, fault, result);
    calculations.set(result.calculationId, { order, wishes, reply: result });
    return reply.send(result);
  });

  http.post('/api/pay', (request, reply) => {
    const { id } = house.requirePerson(request);
    const holder = holders.of(id);
    const body = fieldsOf(request.body);
    const calculation = calculations.get(textOf(body, 'calculation_id'));
    const order = orders.find(id, textOf(body, 'order_id'));
    // Comparing the objects themselves covers an unknown calculation and one made for a different
    // order, or for another buyer's.
    if (!order || calculation?.order !== order) return refuse(reply, 'bad_request');
    // A calculation stays in the map after payment. This check is what stops it from paying the
    // same order twice.
    if (!isPayable(order)) return refuse(reply, 'invalid_order');

    const method = textOf(body, 'payment_method');
    const last4 = payerOf(method, textOf(body, 'payment_method_id'), holder);
    // Compared with false itself, because undefined is a valid answer. A failed order stays
    // payable, so the buyer can try again.
    if (last4 === false) {
      order.status = 'Payment_Failed';
      return refuse(reply, 'payment_declined');
    }
    return pay(calculation, method, last4)
      ? reply.send({ success: true })
      : refuse(reply, 'payment_error');
  });

  serveWebCheckout(house, (orderNumber) => {
    // A map keeps the order of insertion, so the last match is the newest calculation for this
    // order.
    const calculation = [...calculations.values()].findLast(
      ({ order }) => order.number === orderNumber && isPayable(order),
    );
    if (!calculation) return undefined;
    const { subtotal, taxes } = calculation.reply;
    // A bank payment has no fee, so a subtotal of 150 and a tax of 12 make 162.
    const total = isCovered(calculation.reply) ? 0 : cents(subtotal + taxes.ach);
    return { total, pay: () => pay(calculation, 'ach', BANK) };
  });

  http.post('/api/validate_coupon', (request) => {
    house.requirePerson(request);
    const amount = couponValue(textOf(fieldsOf(request.body), 'coupon_code'));
    return amount
      ? { is_valid: true, rejects: [], discounts: [{ amount }] }
      : { is_valid: false, rejects: ['unknown_code'], discounts: [] };
  });
}
