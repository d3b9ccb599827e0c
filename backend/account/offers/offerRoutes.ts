/*
 * Serves the buyer's and the seller's side of price negotiations over HTTP: making an offer,
 * listing offers, answering them and showing badges. The routes check who asks and how they would
 * pay, and leave the rules of negotiating to the offer book. Offers are read through its all
 * method, which also expires old ones. Clients know an offer by the id of its last move, so that
 * id changes with each counter.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import { fieldsOf, textOf } from '../../core/fields';
import type { House } from '../../core/house';
import type { CashAccounts } from '../balance/cashAccounts';
import { type Holders, payingCard } from '../holders';
import { sum } from '../money';
import { lastMove, type Offer, type Side, turnOf } from './offer';
import { type Answer, type OfferBook, RefusedOffer } from './offerBook';
import { itemOffers, offerRecord } from './records';

/**
 * A set of plain strings, so that has accepts any text, while satisfies still makes the compiler
 * check each entry against Answer.
 */
const ANSWERS = new Set<string>(['ACCEPT', 'DECLINE', 'COUNTER'] satisfies Answer[]);

function isAnswer(text: string): text is Answer {
  return ANSWERS.has(text);
}

interface ListQuery {
  status?: string;
  limit?: string;
}

/** Prices that buyers and sellers of the marketplace offer one another. */
export function serveOffers(
  house: House,
  offers: OfferBook,
  holders: Holders,
  cash: CashAccounts,
): void {
  const { http, lots } = house;
  const record = (offer: Offer) =>
    offerRecord(
      offer,
      lots.byId(offer.lotId),
      offers.remaining(offer.buyerId, offer.lotId),
      house.origin,
    );
  // A limit that is missing, unreadable or 0 falls back to the default, and a negative one becomes
  // 1.
  const limitOf = ({ limit }: ListQuery, otherwise: number) =>
    Math.max(1, Number.parseInt(limit ?? '', 10) || otherwise);
  const isPending = ({ status }: Offer) => status === 'PENDING';

  http.post('/api/buy/offers', (request, reply) => {
    const { id } = house.requirePerson(request);
    const body = fieldsOf(request.body);
    const holder = holders.of(id);
    const refuse = (message: string) => reply.code(400).send({ message });

    // Becomes NaN if the agreed amount is missing; the negated comparison with the balance below
    // then refuses it.
    const fromBalance = body.useBalance === true ? Number(body.balanceChargeAgreedByUser) : 0;
    if (body.useBalance === true && !holder.hasVerifiedTin) return refuse('missing_verified_tin');
    const cardId = textOf(body, 'paymentMethodId');
    const price = Number(body.offerPrice);
    // A card is needed unless the balance covers the whole price: for an offer of 80, taking 80
    // from the balance needs none, taking 50 does. Nothing is charged or booked at this point.
    const isPayable = fromBalance >= price || payingCard(holder, cardId) !== undefined;
    if (!isPayable || !(fromBalance <= cash.balanceOf(id))) return refuse('payment error');
    return attempt(reply, () => {
      const offer = offers.open(
        { lotId: textOf(body, 'lotId'), buyerId: id, cardId, fromBalance },
        price,
      );
      return { status: offer.status, offer_id: lastMove(offer).id };
    });
  });

  http.get<{ Querystring: ListQuery }>('/api/buy/offers', (request) => {
    const { id } = house.requirePerson(request);
    const own = offers.all(({ buyerId }) => buyerId === id);
    // Anything but "closed" asks for the pending offers, a missing status too.
    const wantsActive = request.query.status !== 'closed';
    const listed = own.filter((offer) => isPending(offer) === wantsActive);
    const page = listed.slice(0, limitOf(request.query, 10));
    // Adds up all the buyer's offers of that status, not just the page, each at the price last
    // named by either side.
    const total = (status: Offer['status']) =>
      sum(own.filter((offer) => offer.status === status).map((offer) => lastMove(offer).price));
    return {
      statusCode: 200,
      offers: page.map(record),
      totalOutstandingBalance: total('PENDING'),
      totalAcceptedBalance: total('ACCEPTED'),
      total: listed.length,
      lastEvaluatedKey: lastKey(page, listed),
    };
  });

  // The listing's page may ask before anybody has signed in.
  http.get<{ Params: { lotId: string } }>('/api/buy/offers/:lotId', (request) => {
    // Without a signed-in person this is undefined, which matches no buyer, so the list comes back
    // empty.
    const id = house.personOf(request)?.id;
    const { lotId } = request.params;
    return offers.all((offer) => offer.buyerId === id && offer.lotId === lotId).flatMap(itemOffers);
  });

  http.get<{ Params: { lotId: string }; Querystring: ListQuery }>(
    '/api/sell/lots/:lotId/offers',
    (request, reply) => {
      const { id } = house.requirePerson(request);
      const { lotId } = request.params;
      // An unknown lot has no seller and is refused in the same way.
      if (lots.byId(lotId)?.seller_id !== id) {
        return reply.code(403).send({ message: 'The item is somebody else’s' });
      }
      const { status } = request.query;
      const listed = offers
        .all((offer) => offer.lotId === lotId)
        .filter((offer) => status === 'all' || isPending(offer) === (status !== 'closed'));
      // Without a limit the seller gets the whole list.
      const page = listed.slice(0, limitOf(request.query, listed.length));
      return reply.send({
        offers: page.map(record),
        total: listed.length,
        lastItem: lastKey(page, listed),
      });
    },
  );

  // Builds the handler for one side. The search demands the lot, the last move's id and the right
  // person at once, so an answer to a price that has since been countered finds nothing and gets a
  // 404 instead of accepting a different price.
  const answer = (side: Side) => (request: FastifyRequest, reply: FastifyReply) => {
    const { id } = house.requirePerson(request);
    const { lotId, offerId } = request.params as { lotId: string; offerId: string };
    const [offer] = offers.all(
      (one) =>
        one.lotId === lotId &&
        lastMove(one).id === offerId &&
        (side === 'buyer' ? one.buyerId : lots.byId(lotId)?.seller_id) === id,
    );
    if (!offer) return reply.code(404).send({ message: 'No such offer' });
    const body = fieldsOf(request.body);
    const action = textOf(body, 'offerAction');
    if (!isAnswer(action)) return reply.code(400).send({ message: 'Unknown answer' });
    return attempt(reply, () => {
      // The amount is NaN when none is sent, which matters only for a counter, where the offer
      // book refuses it.
      const { status } = offers.answer(offer, side, action, Number(body.amount));
      return { status, ...(action === 'COUNTER' && { counter_offer_id: lastMove(offer).id }) };
    });
  };
  http.put('/api/buy/offers/:lotId/offers/:offerId', answer('buyer'));
  http.put('/api/sell/lots/:lotId/offers/:offerId', answer('seller'));

  http.get('/api/user_account_badges', (request) => {
    const id = house.personOf(request)?.id;
    const open = offers.all(isPending);
    // It is the buyer's turn only after the seller has countered, so each of these is a counter
    // offer. Those waiting for the seller may also be opening offers, hence the separate check of
    // the last move.
    const toBuyer = open.filter((offer) => offer.buyerId === id && turnOf(offer) === 'buyer');
    const toSeller = open.filter(
      (offer) => lots.byId(offer.lotId)?.seller_id === id && turnOf(offer) === 'seller',
    );
    const hasCounterOffers = toSeller.some((offer) => lastMove(offer).type === 'COUNTER_BY_BUYER');
    return {
      body: {
        hasNotification: toBuyer.length + toSeller.length > 0,
        offerNotifications: { hasCounterOffers: toBuyer.length > 0 },
        sellingNotifications: { hasOffers: toSeller.length > 0, hasCounterOffers },
      },
    };
  });
}

/**
 * Gives a key only if the page leaves something out: with 12 offers and a limit of 10 it is the id
 * of the tenth offer's last move.
 */
function lastKey(page: Offer[], all: Offer[]): string {
  const last = page.at(-1);
  return last && page.length < all.length ? lastMove(last).id : '';
}

/**
 * Turns a refusal into a 400 with its message and passes other errors on. The act must be
 * synchronous, since a promise that fails later would escape the catch.
 */
function attempt(reply: FastifyReply, act: () => object): FastifyReply {
  try {
    return reply.send(act());
  } catch (error) {
    if (!(error instanceof RefusedOffer)) throw error;
    return reply.code(400).send({ status: 'failure', message: error.message });
  }
}
