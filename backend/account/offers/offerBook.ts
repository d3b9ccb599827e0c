/*
 * Holds the negotiations over listings and enforces their rules: whose turn it is, which prices
 * are allowed and how often a buyer may name one. Changes of status and new moves are followed by
 * a recount that writes the totals onto the lot. No timer ends an offer; reading through all marks
 * those that have run out. Whatever breaks a rule throws RefusedOffer, which the routes turn into
 * a reply.
 */
import { randomUUID } from 'node:crypto';
import type { House } from '../../core/house';
import { isListing, type Lot } from '../../core/lot';
import {
  endOf,
  lastMove,
  lastPriceOf,
  MAX_OFFERS,
  type Move,
  type Offer,
  type OfferType,
  type Side,
  turnOf,
} from './offer';

/** Offers this far below the price are turned down at once. */
const LOWEST_SHARE = 0.2;

export type Answer = 'ACCEPT' | 'DECLINE' | 'COUNTER';

/** Who offers for what, and how they will pay. */
export type NewOffer = Pick<Offer, 'lotId' | 'buyerId' | 'cardId' | 'fromBalance'>;

/** An offer or answer that can't be taken; the message is for whoever made it. */
export class RefusedOffer extends Error {}

export class OfferBook {
  #offers: Offer[] = [];

  constructor(private readonly house: House) {}

  reset(): void {
    this.#offers = [];
  }

  /** Newest first, with everything that has run out marked so. */
  all(matches: (offer: Offer) => boolean): Offer[] {
    // Expiry happens here, before the filter, so that matches sees the current status. The end is
    // set to the moment the offer ran out, not to now: one last moved on Monday at 10:00 and first
    // read on Thursday ended on Tuesday at 10:00.
    const now = this.house.clock.now();
    for (const offer of this.#offers) {
      if (offer.status === 'PENDING' && endOf(offer) <= now)
        this.#end(offer, 'EXPIRED', endOf(offer));
    }
    return this.#offers.filter(matches).sort((one, other) => lastMove(other).at - lastMove(one).at);
  }

  /** How many more times the buyer may name a price for the listing. */
  remaining(buyerId: string, lotId: string): number {
    // Counts across all the buyer's offers for the listing, declined and expired ones too. An
    // opening offer and two counters leave 5 - 3 = 2; the seller's counters cost nothing.
    const made = this.all((offer) => offer.buyerId === buyerId && offer.lotId === lotId)
      .flatMap(({ moves }) => moves)
      .filter(({ type }) => type !== 'COUNTER_BY_SELLER');
    return Math.max(0, MAX_OFFERS - made.length);
  }

  /**
   * Takes the offer as it is, without the checks that open makes.
   */
  add(offer: Offer): Offer {
    this.#offers.push(offer);
    this.#countOf(offer.lotId);
    return offer;
  }

  open({ lotId, buyerId, cardId, fromBalance }: NewOffer, price: number): Offer {
    const lot = this.#requireListing(lotId);
    const asked = lot.current_price ?? 0;
    if (!lot.allow_offers || lot.seller_id === buyerId)
      throw new RefusedOffer('No offers are taken');
    // Put as a negation so that NaN is refused as well. The asking price itself is no offer
    // either.
    if (!(price > 0 && price < asked)) {
      throw new RefusedOffer('The offer must be below the price');
    }
    if (this.remaining(buyerId, lotId) === 0) throw new RefusedOffer('No offers remaining');
    const isOpen = (offer: Offer) =>
      offer.lotId === lotId && offer.buyerId === buyerId && offer.status === 'PENDING';
    // Going through all expires an old offer first, so one that has run out doesn't stand in the
    // way.
    if (this.all(isOpen).length > 0) throw new RefusedOffer('An earlier offer is still open');

    const offer = this.add({
      lotId,
      buyerId,
      cardId,
      fromBalance,
      status: 'PENDING',
      moves: [this.#move('OPENING_OFFER', price)],
    });
    // At a price of 100, an offer of 19 is declined at once and one of 20 stays open. The declined
    // one is kept and uses up one of the buyer's tries.
    if (price < asked * LOWEST_SHARE) this.#end(offer, 'DECLINED');
    return offer;
  }

  /** Accepts, declines or counters an offer that waits for this side. */
  answer(offer: Offer, side: Side, answer: Answer, amount: number): Offer {
    // Relies on the stored status, so the offer should be fetched through all, which marks the
    // expired ones.
    if (offer.status !== 'PENDING' || turnOf(offer) !== side) {
      throw new RefusedOffer('The offer is not waiting for an answer');
    }
    const lot = this.#requireListing(offer.lotId);
    if (answer === 'DECLINE') this.#end(offer, 'DECLINED');
    else if (answer === 'ACCEPT') this.#accept(offer);
    else {
      if (!(amount > 0 && amount < (lot.current_price ?? 0))) {
        throw new RefusedOffer('The amount must be below the price');
      }
      if (side === 'buyer' && this.remaining(offer.buyerId, offer.lotId) === 0) {
        throw new RefusedOffer('No offers remaining');
      }
      // The new move passes the turn to the other side and starts the 24 hours afresh, as both are
      // read from the last move.
      offer.moves.push(
        this.#move(side === 'buyer' ? 'COUNTER_BY_BUYER' : 'COUNTER_BY_SELLER', amount),
      );
      this.#countOf(offer.lotId);
    }
    return offer;
  }

  acceptedOf(lotId: string, buyerId: string): Offer | undefined {
    return this.#offers.find(
      (offer) => offer.lotId === lotId && offer.buyerId === buyerId && offer.status === 'ACCEPTED',
    );
  }

  /** Once a listing is sold, nobody else can have it. */
  closeOthers(lotId: string): void {
    for (const offer of this.#offers) {
      if (offer.lotId === lotId && offer.status === 'PENDING') this.#end(offer, 'DECLINED');
    }
  }

  #accept(offer: Offer): void {
    // Marked before the sale, so that acceptedOf finds the offer and closeOthers, which declines
    // only pending ones, leaves it alone.
    this.#end(offer, 'ACCEPTED');
    this.house.lots.sellListing(offer.lotId, offer.buyerId, lastMove(offer).price);
  }

  #requireListing(lotId: string): Lot {
    const lot = this.house.lots.byId(lotId);
    if (lot && isListing(lot) && lot.status === 'Live') return lot;
    throw new RefusedOffer('The item is not for sale any more');
  }

  #move(type: OfferType, price: number): Move {
    return { id: randomUUID(), price, type, at: this.house.clock.now() };
  }

  #end(offer: Offer, status: Offer['status'], at = this.house.clock.now()): void {
    offer.status = status;
    offer.endedAt = at;
    this.#countOf(offer.lotId);
  }

  /** The lot itself says how many offers it has. */
  #countOf(lotId: string): void {
    // Counts negotiations, not moves. The highest price is the buyer's own last one, even if the
    // seller has countered since, and the leading 0 keeps Math.max from giving -Infinity when
    // nothing is pending.
    const offers = this.#offers.filter((offer) => offer.lotId === lotId);
    const pending = offers.filter(({ status }) => status === 'PENDING');
    this.house.lots.change(lotId, {
      number_of_offers: offers.length,
      number_of_pending_offers: pending.length,
      highest_offer_price: Math.max(0, ...pending.map((offer) => lastPriceOf(offer, 'buyer') ?? 0)),
    });
  }
}
