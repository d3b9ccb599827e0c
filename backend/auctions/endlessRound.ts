import { isCompleted, type Lot } from '../core/lot';
import type { Auction } from './auction';
import type { BidBook } from './bidBook';
import { auctionPlans } from './catalogue/plans';

/** For so long a lot shows how it ended before it comes up again. */
const SHOWN_ENDED = 5 * 3_600_000;

interface Turn {
  lot: Lot;
  auction: Auction;
  end: number;
  /** From one turn of a lot to its next. */
  length: number;
  /** How the lot stood when the house opened. */
  price?: number;
  bids?: number;
}

/**
 * Keeps the auctions going whose lots end one after the other: however long the house has been
 * open, some lots have just ended and others are about to. What people had a part in stays as it
 * ended; everything else gets another turn, a whole round later.
 */
export class EndlessRound {
  #turns: Turn[];
  #book: BidBook;

  constructor(lots: readonly Lot[], auctions: readonly Auction[], book: BidBook) {
    this.#book = book;
    this.#turns = auctionPlans.flatMap(({ id, apart, lots: count }) => {
      const auction = auctions.find((one) => one.auction_id === id);
      if (!auction || !apart) return [];
      return lots
        .filter((lot) => lot.auction_id === id)
        .map((lot) => ({
          lot,
          auction,
          end: Date.parse(lot.end_timestamp ?? ''),
          length: apart * count,
          price: lot.current_price,
          bids: lot.number_of_bids,
        }));
    });
  }

  /** Puts up again what ended long enough ago, and tells which lots these are. */
  putUpAgain(now: number): Lot[] {
    const due = this.#turns.filter(
      ({ lot, end }) => now >= end + SHOWN_ENDED && isCompleted(lot) && this.#isFree(lot),
    );
    for (const turn of due) this.#restart(turn, now);
    return due.map(({ lot }) => lot);
  }

  #isFree(lot: Lot): boolean {
    const bidders = [...this.#book.pageOf(lot).maximums.keys()];
    return (
      lot.seller_id.startsWith('consignor-') &&
      bidders.every((bidder) => bidder.startsWith('rival'))
    );
  }

  #restart(turn: Turn, now: number): void {
    const { lot, auction, length, price, bids } = turn;
    const shift = Math.ceil((now - turn.end) / length) * length;
    turn.end += shift;
    Object.assign(lot, {
      status: 'Live',
      start_timestamp: at(Date.parse(lot.start_timestamp ?? '') + shift),
      end_timestamp: at(turn.end),
      has_end_timestamp_changed: false,
      last_bid_timestamp: bids ? at(now) : undefined,
      current_price: price,
      number_of_bids: bids,
      final_price: undefined,
      winner_id: undefined,
    } satisfies Partial<Lot>);
    this.#book.forget(lot);
    auction.end_timestamp = at(Math.max(turn.end, Date.parse(auction.end_timestamp)));
  }
}

function at(time: number): string {
  return new Date(time).toISOString();
}
