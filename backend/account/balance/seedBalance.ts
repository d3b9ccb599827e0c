import type { House } from '../../core/house';
import type { Lot } from '../../core/lot';
import { people } from '../../core/people';
import { proceedsOf, soldAt } from '../money';
import type { OrderBook } from '../orders/orderBook';
import type { CashAccounts, Entry } from './cashAccounts';

const DAY = 24 * 60 * 60 * 1000;
const SELLER_ENTRIES = 45;
const MOST_FOR_A_LOT = 3_000;
/** Buyers take a while to pay. */
const PAYOUT_DELAY = 2 * DAY;

/** Two and a half pages of a seller's history, and the few movements of a buyer. */
export function seedBalance(house: House, cash: CashAccounts, orders: OrderBook): void {
  const now = house.clock.now();
  const { seller, buyer } = people;
  for (const entry of sellerHistory(house.lots.all(), now)) cash.enter(seller.id, entry);

  const paid = orders.of(buyer.id).findLast(({ status }) => status === 'Paid');
  const credit = 'Credit for a returned item';
  cash.enter(buyer.id, {
    at: now - 80 * DAY,
    amount: 500,
    kind: 'adjustment',
    description: credit,
  });
  if (paid) {
    cash.enter(buyer.id, {
      at: paid.paidAt ?? paid.soldAt,
      amount: -150,
      kind: 'purchase',
      lot: paid.lines[0]?.lot,
      invoiceId: paid.number,
      description: `Payment of order ${paid.number}`,
    });
  }
}

/** The seller's own paid lots, and others that stand for those they sold in the same auctions. */
function sellerHistory(lots: readonly Lot[], now: number): Entry[] {
  const isPaidOut = (lot: Lot) =>
    lot.status === 'Completed_Sold' && soldAt(lot) < now - PAYOUT_DELAY;
  const own = lots.filter(
    (lot) => lot.seller_id === people.seller.id && lot.invoice_status === 'Paid' && isPaidOut(lot),
  );
  const others = lots.filter(
    (lot) =>
      isPaidOut(lot) &&
      lot.title &&
      lot.seller_id !== people.seller.id &&
      lot.winner_id !== people.buyer.id &&
      (lot.final_price ?? 0) < MOST_FOR_A_LOT,
  );
  const count = SELLER_ENTRIES - own.length;
  const spread = others.filter((_, index) => index % Math.floor(others.length / count) === 0);
  const sales = [...own, ...spread.slice(0, count)].sort(
    (one, other) => soldAt(one) - soldAt(other),
  );

  let balance = 0;
  return sales.map((lot, index) => {
    const entry = movement(lot, index, balance, soldAt(lot) + PAYOUT_DELAY);
    balance += entry.amount;
    return entry;
  });
}

/** Every few sales something else happens: a payout, a correction, a purchase. */
function movement(lot: Lot, index: number, balance: number, at: number): Entry {
  const title = lot.title ?? lot.meta_title;
  if (index % 9 === 3 && balance > 100) {
    const amount = -Math.floor(balance / 2);
    return { at, amount, kind: 'withdrawal', description: 'Payout' };
  }
  if (index === 20) {
    return {
      at,
      amount: -12.5,
      kind: 'adjustment',
      lot,
      description: 'Correction of a shipping fee',
    };
  }
  return {
    at,
    amount: proceedsOf(lot.final_price ?? 0),
    kind: 'deposit',
    lot,
    // The statement of one sale was never made.
    sellerStatementId: index === 22 ? undefined : `S-${lot.auction_id}`,
    description: `Sale of ${title}`,
  };
}
