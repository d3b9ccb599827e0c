/*
 * Adds up what a person has at stake as a bidder, buyer and seller. Each request computes its sums
 * anew from the lots and the order book, so nothing here has to be kept up to date.
 */
import type { House } from '../core/house';
import { isAwaitingPayment, isListing, isRunning, type Lot } from '../core/lot';
import { premiumOf, sum } from './money';
import { isDue } from './orders/order';
import type { OrderBook } from './orders/orderBook';

interface Amount {
  lot: Lot;
  price: number;
}

/**
 * The premium is worked out from each lot and price, so lines of an order can be passed in as they
 * are.
 */
function group(amounts: Amount[]) {
  return {
    total: sum(amounts.map(({ price }) => price)),
    total_with_premium: sum(amounts.map(({ lot, price }) => price + premiumOf(lot, price))),
  };
}

/** How far a person may bid, and what their lots on both sides of the auctions add up to. */
export function serveTotals(house: House, orders: OrderBook): void {
  const { http, lots } = house;

  http.get('/api/credit_limit', (request) => {
    const { id } = house.requirePerson(request);
    const { limit } = house.creditOf(id);
    // Stops at 0: with a limit of 500 and 620 committed, the bidding power is 0 and not -120.
    return {
      statusCode: 200,
      body: { credit_limit: limit, bidding_power: Math.max(0, limit - lots.committedBy(id)) },
    };
  });

  http.get('/api/user_buying_totals', (request) => {
    const { id } = house.requirePerson(request);
    const bids = lots.bidsOf(id).filter(({ lot }) => isRunning(lot));
    const current = (isWinning: boolean) =>
      bids
        .filter(({ winning }) => winning === isWinning)
        .map(({ lot }) => ({ lot, price: lot.current_price ?? 0 }));
    // The same winning bids are summed twice, once at the current price and once at the person's
    // own maximum.
    const highest = bids.filter(({ winning }) => winning);
    return {
      statusCode: 200,
      buying_totals: {
        winning_current_bids: group(current(true)),
        winning_max_bids: group(highest.map(({ lot, maximum }) => ({ lot, price: maximum }))),
        losing_bids: group(current(false)),
        completed_unpaid: group(
          orders
            .of(id)
            .filter(isDue)
            .flatMap(({ lines }) => lines),
        ),
      },
    };
  });

  http.get('/api/user_selling_totals', (request) => {
    const { id } = house.requirePerson(request);
    const own = lots.all().filter((lot) => lot.seller_id === id);
    const running = own.filter(isRunning);
    // A sold lot counts at its final price, a running one at its current price.
    const total = (some: Lot[]) =>
      sum(some.map((lot) => lot.final_price ?? lot.current_price ?? 0));
    return {
      user_lot_activity: {
        current_fixed_price_total: total(running.filter(isListing)),
        current_lots_total: total(running.filter((lot) => !isListing(lot))),
        sold_unpaid_lots_total: total(own.filter(isAwaitingPayment)),
      },
    };
  });
}
