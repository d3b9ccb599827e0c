/*
 * Connects the bidding requests to the auction hall: each handler looks up what it needs in the
 * hall and wraps the outcome in a body with its own statusCode. Placing a bid and subscribing call
 * requirePerson first, while the history of a lot is open to anybody.
 */
import { fieldsOf } from '../core/fields';
import type { House } from '../core/house';
import type { AuctionHall } from './hall';

interface BidBody {
  lot_id: string;
  maximum_bid: number;
}

const bidSchema = {
  body: {
    type: 'object',
    required: ['lot_id', 'maximum_bid'],
    properties: { lot_id: { type: 'string' }, maximum_bid: { type: 'number' } },
  },
} as const;

export function serveBidding(house: House, hall: AuctionHall): void {
  const { http } = house;

  http.post<{ Body: BidBody }>('/api/place_bid', { schema: bidSchema }, (request) => {
    const person = house.requirePerson(request);
    const lot = hall.byId(request.body.lot_id);
    // The lot may be undefined here and placeBid has to answer for that too. The reply reads price
    // and end after this call, so a change it makes to the lot shows.
    const responseType = hall.placeBid(lot, person.id, request.body.maximum_bid);
    return {
      statusCode: 200,
      body: { responseType, bidAmount: lot?.current_price, endTimestamp: lot?.end_timestamp },
    };
  });

  http.post('/api/bid_history', (request) => {
    const lot = hall.byId(String(fieldsOf(request.body).lot_id));
    return { statusCode: lot ? 200 : 404, bidHistory: lot ? hall.historyOf(lot) : [] };
  });

  http.post('/api/subscribe_updates', (request) => {
    house.requirePerson(request);
    return { statusCode: 200 };
  });
}
