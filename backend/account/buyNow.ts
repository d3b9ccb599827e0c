/*
 * Sells a marketplace listing to the signed-in person at the price they were shown, and answers
 * with the number of the resulting order.
 */
import { refusesBuyers } from '../auctions/catalogue/showpieces';
import { fieldsOf, textOf } from '../core/fields';
import type { House } from '../core/house';
import type { OrderBook } from './orders/orderBook';

/** Buying a listing at its price. The sale itself makes the order, which is then paid. */
export function serveBuyNow(house: House, orders: OrderBook): void {
  house.http.post('/api/buy_it_now', (request, reply) => {
    const { id } = house.requirePerson(request);
    const body = fieldsOf(request.body);
    const lotId = textOf(body, 'lot_id');
    const lot = house.lots.byId(lotId);
    const refuse = (reason: string) => reply.code(400).send({ statusCode: 400, body: { reason } });

    if (lot?.seller_id === id) return refuse('OWN_ITEM');
    // Also refuses an unknown lot, whose undefined price equals no number; from here on the lot
    // exists.
    if (lot?.current_price !== Number(body.price)) return refuse('PRICE_CHANGED');
    if (refusesBuyers(lot)) return refuse('NOT_AVAILABLE');
    if (!house.lots.sellListing(lotId, id, lot.current_price)) return refuse('NOT_AVAILABLE');
    // Found by identity: the order's line must hold the very lot object that the house's lots
    // return.
    const order = orders.of(id).find(({ lines }) => lines.some((line) => line.lot === lot));
    return reply.send({ statusCode: 200, body: { reason: 'OK', order: order?.number } });
  });
}
