/*
 * Keeps the orders in memory and carries each from sale to payment. A sale becomes an order that
 * awaits payment, and settling it records the payment, takes the balance's part from the buyer and
 * sets the next status. Cash movements go through the shared accounts, and times come from the
 * house's clock.
 */
import type { House, Sale } from '../../core/house';
import type { CashAccounts } from '../balance/cashAccounts';
import { proceedsOf } from '../money';
import { isDue, lineOf, type NewOrder, type Order, type Payment, totalOf } from './order';

const DAY = 24 * 60 * 60 * 1000;
const FIRST_NUMBER = 50_001;

/** Everybody's orders. Paying one is also what credits the sellers of its lots. */
export class OrderBook {
  #orders: Order[] = [];

  constructor(
    private readonly house: House,
    private readonly cash: CashAccounts,
  ) {}

  reset(): void {
    this.#orders = [];
  }

  add(order: NewOrder): Order {
    // The number follows from the count: the first order is 50001, the third 50003. It stays
    // unique because orders are never removed one by one, and counting starts anew after a reset.
    // Callers should go on with the returned object, since it is the one kept here and not the one
    // passed in.
    const added = { ...order, number: String(FIRST_NUMBER + this.#orders.length) };
    this.#orders.push(added);
    return added;
  }

  /** The order of a lot that was just sold. */
  addSale({ lot, buyerId, price }: Sale): Order {
    const now = this.house.clock.now();
    return this.add({
      buyerId,
      status: 'Awaiting_Payment',
      soldAt: now,
      dueAt: now + 7 * DAY,
      lines: [lineOf(lot, price)],
      adjustments: [],
    });
  }

  /** Newest first. */
  of(buyerId: string): Order[] {
    // `filter` makes a new array, so sorting it leaves the stored order alone.
    return this.#orders
      .filter((order) => order.buyerId === buyerId)
      .sort((one, other) => other.soldAt - one.soldAt);
  }

  find(buyerId: string, number: string): Order | undefined {
    return this.#orders.find((order) => order.number === number && order.buyerId === buyerId);
  }

  /** Finds an order by the last part of its document's address, which nobody can guess. */
  withDocument(key: string): Order | undefined {
    // The slash makes the key match a whole last part, not just the end of a longer one. Orders
    // without a document are passed over.
    return this.#orders.find(({ pdfUrl }) => pdfUrl?.endsWith(`/${key}`));
  }

  amountDue(buyerId: string): number {
    // Drafts and payments under way don't count as due.
    return this.of(buyerId)
      .filter(isDue)
      .reduce((due, order) => due + totalOf(order), 0);
  }

  /** Takes note of a payment. Only cards and the balance pay at once. */
  settle(order: Order, payment: Payment): void {
    // From here on the order's total is made up of the payment's extras in place of its
    // adjustments.
    order.payment = payment;
    // The balance's part leaves the account at once, even when the rest comes by a slower method.
    if (payment.fromBalance > 0) {
      this.cash.enter(order.buyerId, {
        at: this.house.clock.now(),
        amount: -payment.fromBalance,
        kind: 'purchase',
        lot: order.lines[0]?.lot,
        invoiceId: order.number,
        description: `Payment of order ${order.number}`,
      });
    }
    // Bank, wire and crypto payments stop at a waiting status, and the sellers get nothing yet.
    if (payment.method === 'ach') order.status = 'Payment_Processing';
    else if (payment.method === 'wire' || payment.method === 'crypto') {
      order.status = 'User_Submitted';
    } else this.#markPaid(order, payment);
  }

  #markPaid(order: Order, payment: Payment): void {
    order.status = 'Paid';
    order.paidAt = this.house.clock.now();
    order.shipping = payment.addressType === 'vault' ? 'vault' : 'unshipped';
    // Lines may belong to different sellers, so each is credited on its own. The proceeds are
    // worked out from the price, without the premium.
    for (const { lot, price } of order.lines) {
      this.house.lots.change(lot.lot_id, { invoice_status: 'Paid' });
      this.cash.enter(lot.seller_id, {
        at: order.paidAt,
        amount: proceedsOf(price),
        kind: 'deposit',
        lot,
        sellerStatementId: `S-${lot.auction_id}`,
        description: `Sale of ${lot.title ?? lot.meta_title}`,
      });
    }
  }
}
