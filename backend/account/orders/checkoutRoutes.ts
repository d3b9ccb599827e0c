import type { FastifyReply } from 'fastify';
import { fieldsOf, textOf } from '../../core/fields';
import type { House } from '../../core/house';
import type { CashAccounts } from '../balance/cashAccounts';
import { cardName, type Holder, type Holders } from '../holders';
import { readAddress } from '../wallet';
import {
  amountFor,
  type CheckoutReply,
  calculate,
  couponValue,
  faultOf,
  type Wishes,
} from './checkout';
import { isPayable, type Order } from './order';
import type { OrderBook } from './orderBook';

interface Calculation {
  order: Order;
  wishes: Wishes;
  reply: CheckoutReply;
}

function refuse(reply: FastifyReply, error: string, data?: CheckoutReply): FastifyReply {
  return reply.code(400).send({ error, data });
}

/** The card or bank that pays, as an order names it; false when the payment is declined. */
function payerOf(method: string, id: string, holder: Holder): string | undefined | false {
  if (method === 'ach') return id !== '' && 'Chase Bank 6789';
  if (method === 'credit_card') return (id !== '' && cardName(holder, id)) || false;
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
  house.onReset(() => calculations.clear());

  http.post('/api/checkout/calculate', (request, reply) => {
    const { id } = house.requirePerson(request);
    const holder = holders.of(id);
    const body = fieldsOf(request.body);
    const order = orders.find(id, textOf(body, 'orderId'));
    if (!order || !isPayable(order)) return refuse(reply, 'invalid_order');

    const wishes: Wishes = {
      addressType: textOf(body, 'addressType') === 'vault' ? 'vault' : 'home',
      address: body.shipping_address ? readAddress(body.shipping_address) : holder.address,
      useBalance: body.useBalance === true,
      coupons: Array.isArray(body.coupons) ? body.coupons.map(String) : [],
    };
    if (
      wishes.addressType === 'vault' &&
      order.lines.some(({ vaultable }) => vaultable === false)
    ) {
      return refuse(reply, 'bad_request');
    }
    const result = calculate(order, wishes, holder, cash.balanceOf(id));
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
    if (!order || calculation?.order !== order) return refuse(reply, 'bad_request');
    if (!isPayable(order)) return refuse(reply, 'invalid_order');

    const method = textOf(body, 'payment_method');
    const { wishes, reply: costs } = calculation;
    const total = amountFor(method, costs);
    if (total === undefined || costs.balanceTotal > cash.balanceOf(id)) {
      return refuse(reply, 'payment_error');
    }
    const last4 = payerOf(method, textOf(body, 'payment_method_id'), holder);
    if (last4 === false) {
      order.status = 'Payment_Failed';
      return refuse(reply, 'payment_declined');
    }
    if (costs.balanceTotal > 0) {
      cash.enter(id, {
        at: house.clock.now(),
        amount: -costs.balanceTotal,
        kind: 'purchase',
        lot: order.lines[0]?.lot,
        invoiceId: order.number,
        description: `Payment of order ${order.number}`,
      });
    }
    const { addressType, address } = wishes;
    orders.settle(order, { method, last4, total, addressType, address });
    return reply.send({ success: true });
  });

  http.post('/api/validate_coupon', (request) => {
    house.requirePerson(request);
    const amount = couponValue(textOf(fieldsOf(request.body), 'coupon_code'));
    return amount
      ? { is_valid: true, rejects: [], discounts: [{ amount }] }
      : { is_valid: false, rejects: ['unknown_code'], discounts: [] };
  });
}
