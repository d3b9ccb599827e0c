/*
 * Builds orders from the lots that already have a winner and puts them into the order book. Plans
 * say what state each order is in, and lots are dealt out to them from the latest sale back. The
 * buyer's orders are then sorted by time, marked as paid where their plan says so, added, and a
 * few are changed in place at the end. The lots must therefore be in the house before this runs.
 */
import { randomUUID } from 'node:crypto';
import type { House } from '../../core/house';
import { isListing, type Lot } from '../../core/lot';
import { people } from '../../core/people';
import type { Address } from '../holders';
import { soldAt } from '../money';
import { costOf, lineOf, type NewOrder, type Order } from './order';
import type { OrderBook } from './orderBook';

const DAY = 24 * 60 * 60 * 1000;

/**
 * What a plan gives is laid over the defaults in place(), while lots and dueIn are taken out first
 * because an order has no such fields.
 */
interface Plan extends Partial<Omit<Order, 'dueAt'>> {
  /** How many of the buyer's lots are in the order. */
  lots: number;
  status: Order['status'];
  /** Days from now; the past makes the order overdue. */
  dueIn?: number;
}

const shippedByParcel = [{ trackingId: '1Z999AA10123456784', vendor: 'UPS' }];
const shippedByPost = [
  { trackingId: '9400111899223197428490', vendor: 'USPS' },
  { trackingId: '986578788855', vendor: 'Fedex' },
];

/** From the newest auction back: every state that an order can be in. */
const auctionOrders: Plan[] = [
  { lots: 2, status: 'Draft' },
  { lots: 6, status: 'Awaiting_Payment', dueIn: 3 },
  {
    lots: 2,
    status: 'Awaiting_Payment',
    dueIn: -2,
    adjustments: [
      { category: 'credits', amount: -15 },
      { category: 'coupon', amount: -10, metadata: { couponCode: 'WELCOME10' } },
    ],
  },
  { lots: 2, status: 'Payment_Failed', dueIn: 1 },
  { lots: 2, status: 'Payment_Processing' },
  { lots: 1, status: 'Paid', shipping: 'shipped', trackingNumbers: shippedByParcel },
  { lots: 2, status: 'Paid', shipping: 'vault' },
];
/**
 * The third plan has no shipping on purpose of its state: a paid order without a shipping status
 * is one of the cases that replies.test.ts expects.
 */
const listingOrders: Plan[] = [
  { lots: 1, status: 'User_Submitted' },
  { lots: 1, status: 'Paid', shipping: 'unshipped' },
  { lots: 1, status: 'Paid' },
  { lots: 1, status: 'On_Hold' },
  { lots: 1, status: 'Paid', shipping: 'shipped', trackingNumbers: shippedByPost },
];
/**
 * Used once the plans have run out, so that the remaining lots get an order each.
 */
const otherwise: Plan = { lots: 1, status: 'Paid', shipping: 'shipped', trackingNumbers: [] };

/** Gives people the orders of everything they have won or bought before the house opened. */
export function seedOrders(house: House, orders: OrderBook, address?: Address): void {
  const now = house.clock.now();
  const { buyer, winner } = people;
  const wonBy = ({ id }: { id: string }) => house.lots.all().filter((lot) => lot.winner_id === id);
  for (const order of place(
    wonBy(winner),
    [{ lots: 1, status: 'Awaiting_Payment', dueIn: 5 }],
    now,
  ))
    orders.add(order);
  const won = wonBy(buyer);
  const seeded = [
    ...place(
      won.filter((lot) => !isListing(lot)),
      auctionOrders,
      now,
    ),
    ...place(won.filter(isListing), listingOrders, now),
  ];
  // Auction and listing orders arrive as two lists, each newest first; this makes one sequence
  // with the oldest sale first.
  seeded.sort((one, other) => one.soldAt - other.soldAt);
  for (const order of seeded) {
    if (order.status === 'Paid') markPaid(order, now, address);
    orders.add(order);
    for (const { lot } of order.lines) {
      // Lots keep an invoice status of their own, which has to follow the order's.
      if (order.status === 'Paid') house.lots.change(lot.lot_id, { invoice_status: 'Paid' });
    }
  }
  showSpecialCases(orders.of(people.buyer.id), house.origin);
}

function place(lots: Lot[], plans: Plan[], now: number): NewOrder[] {
  // Both lists are copied because the loop empties them. The plans are constants of the module,
  // and a reset seeds from them again.
  const left = [...lots].sort((one, other) => soldAt(other) - soldAt(one));
  const waiting = [...plans];
  const placed: NewOrder[] = [];
  while (left.length > 0) {
    const { lots: count, dueIn, ...plan } = waiting.shift() ?? otherwise;
    // The last order may get fewer lots than planned: a plan for 6 with 5 left takes 5. A plan
    // must ask for at least one, since the latest sale of no lots would be -Infinity.
    const taken = left.splice(0, count);
    placed.push({
      buyerId: taken[0]?.winner_id ?? '',
      soldAt: Math.max(...taken.map(soldAt)),
      ...(dueIn !== undefined && { dueAt: now + dueIn * DAY }),
      adjustments: [],
      ...plan,
      lines: taken.map((lot) => lineOf(lot, lot.final_price ?? 0)),
    });
  }
  return placed;
}

function markPaid(order: NewOrder, now: number, address?: Address): void {
  // A lot sold three days ago was paid for two days ago; one sold an hour ago counts as paid now,
  // not tomorrow.
  order.paidAt = Math.min(order.soldAt + DAY, now);
  order.payment = {
    method: 'credit_card',
    last4: 'visa 4242',
    extras: order.adjustments.map(costOf),
    fromBalance: 0,
    addressType: order.shipping === 'vault' ? 'vault' : 'home',
    address,
  };
}

/** Single orders that differ from the others in what the app can do with them. */
function showSpecialCases(orders: Order[], origin: string): void {
  const failed = orders.find(({ status }) => status === 'Payment_Failed');
  if (failed) failed.outsideCheckout = `${origin}/outside/former-checkout/pay`;
  const paid = orders.find(({ status }) => status === 'Paid');
  if (paid) paid.pdfUrl = `${origin}/documents/${randomUUID()}.pdf`;
  const [bare] = paid?.lines ?? [];
  if (bare)
    Object.assign(bare.lot, {
      images: [],
      primary_image_name: undefined,
      external_images: undefined,
    });
  // Among orders of equal size the first stays, as only a larger one replaces it: sizes 2, 6, 2
  // give the 6.
  const largest = orders.reduce<Order | undefined>(
    (most, order) => (order.lines.length > (most?.lines.length ?? 0) ? order : most),
    undefined,
  );
  const [bulky] = largest?.lines ?? [];
  if (bulky) bulky.vaultable = false;
}
