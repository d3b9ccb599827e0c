/*
 * Creates the stores for holders, cash, orders and offers, fills them with seeded data and
 * connects them to the house. The routes and the callbacks all work on these same objects, so a
 * purchase in one shows in the others.
 */
import type { House, Service } from '../core/house';
import { isRival, people } from '../core/people';
import { serveBalance } from './balance/balanceRoutes';
import { CashAccounts } from './balance/cashAccounts';
import { servePayoutAccounts } from './balance/payoutAccount';
import { seedBalance } from './balance/seedBalance';
import { serveBuyNow } from './buyNow';
import { serveGateway } from './gateway';
import { Holders } from './holders';
import { OfferBook } from './offers/offerBook';
import { serveOffers } from './offers/offerRoutes';
import { paymentOf } from './offers/payment';
import { playSellers } from './offers/scriptedSellers';
import { seedOffers } from './offers/seedOffers';
import { serveCheckout } from './orders/checkoutRoutes';
import { OrderBook } from './orders/orderBook';
import { serveOrders } from './orders/orderRoutes';
import { seedOrders } from './orders/seedOrders';
import { serveTotals } from './totals';
import { serveWallet } from './wallet';

/** Plays the services around a person's money: orders, balance, cards, offers, saved searches. */
export const accountService: Service = (house: House) => {
  const holders = new Holders();
  const cash = new CashAccounts();
  const orders = new OrderBook(house, cash);
  const offers = new OfferBook(house);

  // A reset empties the stores instead of replacing them, since the routes hold on to them.
  // Balances are seeded after the orders, which they are given.
  const open = () => {
    holders.reset();
    cash.reset();
    orders.reset();
    offers.reset();
    seedOrders(house, orders, holders.of(people.buyer.id).address);
    seedBalance(house, cash, orders);
    seedOffers(house, offers);
  };
  open();
  house.onReset(open);

  // Rivals have no limit to their bids, but a disabled account counts for them as for others.
  house.creditOf = (personId) => {
    const { creditLimit, isDisabled } = holders.of(personId);
    return {
      limit: isRival(personId) ? Number.POSITIVE_INFINITY : creditLimit,
      disabled: isDisabled,
    };
  };
  house.onSold((sale) => {
    const order = orders.addSale(sale);
    const { lot, buyerId, price } = sale;
    const offer = offers.acceptedOf(lot.lot_id, buyerId);
    // If an accepted offer led to the sale, the order is settled at once with the payment chosen
    // in the offer. Otherwise it waits for the checkout.
    if (offer) {
      const holder = holders.of(buyerId);
      orders.settle(order, paymentOf(offer, price, holder, cash.balanceOf(buyerId)));
    }
    offers.closeOthers(lot.lot_id);
  });

  serveWallet(house, holders);
  serveTotals(house, orders);
  serveOrders(house, orders);
  serveCheckout(house, orders, holders, cash);
  serveBalance(house, cash, orders, holders);
  servePayoutAccounts(house, holders);
  serveOffers(house, offers, holders, cash);
  playSellers(house, offers);
  serveBuyNow(house, orders);
  serveGateway(house, holders);
};
