/*
 * Holds the lots and moves them through their states: bids come in through placeBid, and tick
 * opens, extends and closes lots by the clock. The list, the maps, the search and the round are
 * built from the same lots, which are changed in place. The bid book keeps leaders, maximums and
 * history, which decide who wins and how much credit is tied up. Changes go out through the parts
 * handed in: messages by topic, and sales by announceSale. reset builds all of this afresh, and
 * the constructor calls it first.
 */
import type { Clock } from '../core/clock';
import type { Credit, LotBook, OwnBid, Sale } from '../core/house';
import { isCompleted, isListing, isRunning, type Lot } from '../core/lot';
import { isRival } from '../core/people';
import type { Auction } from './auction';
import { BidBook, type HistoryEntry } from './bidBook';
import { makeCatalogue } from './catalogue/catalogue';
import { isOpenToEarlierBiddersOnly } from './catalogue/showpieces';
import { EndlessRound } from './endlessRound';
import { type BidOutcome, judgeBid } from './rules';
import { LotSearch, type SearchResult } from './search/lotSearch';
import type { SearchRequest } from './search/request';

export interface HallParts {
  clock: Clock;
  origin: string;
  publish(topic: string, payload: Record<string, unknown>): void;
  announceSale(sale: Sale): void;
  creditOf(personId: string): Credit;
}

/**
 * The outcomes of a judged bid, and the reasons for which a bid is turned down before it is
 * judged.
 */
export type BidAnswer =
  | BidOutcome
  | 'CREDIT_LIMIT'
  | 'AUCTION_ENDED'
  | 'CONSIGNER_CANNOT_BID'
  | 'EXTENDED_BIDDING'
  | 'USER_DISABLED';

const MINUTE = 60_000;

/** Where lots are shown, bid on and sold: all state of the auctions, moved on by the clock. */
export class AuctionHall implements LotBook {
  auctions: Auction[] = [];
  /**
   * Lot ids by person.
   */
  watched = new Map<string, Set<string>>();
  #parts: HallParts;
  #lots = new Map<string, Lot>();
  #slugs = new Map<string, Lot>();
  #list: Lot[] = [];
  /**
   * An empty start that spares the type an undefined; reset replaces it, and the round below,
   * before the constructor is done.
   */
  #book: BidBook = new BidBook(this.#lots, []);
  #round = new EndlessRound([], [], this.#book);
  #search?: LotSearch;
  /** Lots whose state the clock can still change. */
  #open = new Set<Lot>();

  constructor(parts: HallParts) {
    this.#parts = parts;
    this.reset();
  }

  reset(): void {
    const { clock, origin } = this.#parts;
    const { auctions, lots, involvement } = makeCatalogue(clock.now(), origin);
    this.auctions = auctions;
    this.#list = lots;
    this.#lots = new Map(lots.map((lot) => [lot.lot_id, lot]));
    this.#slugs = new Map(lots.map((lot) => [lot.meta_slug, lot]));
    // Has to come after the new map of lots, which the book is given.
    this.#book = new BidBook(this.#lots, involvement.bids);
    this.#round = new EndlessRound(lots, auctions, this.#book);
    // An existing search is kept and given the new lots.
    if (this.#search) this.#search.reopen(lots);
    else this.#search = new LotSearch(lots);
    // Listings are left out because they end by a sale and not by the clock.
    this.#open = new Set(lots.filter((lot) => !isListing(lot) && !isCompleted(lot)));
    this.watched = new Map(
      Object.entries(involvement.watched).map(([personId, ids]) => [personId, new Set(ids)]),
    );
  }

  search(request: SearchRequest): SearchResult {
    return this.#search?.search(request) ?? { lots: [], total: 0, facets: [] };
  }

  all(): readonly Lot[] {
    return this.#list;
  }

  byId(lotId: string): Lot | undefined {
    return this.#lots.get(lotId);
  }

  bySlug(slug: string): Lot | undefined {
    return this.#slugs.get(slug);
  }

  change(lotId: string, changes: Partial<Lot>): void {
    const lot = this.byId(lotId);
    if (lot) Object.assign(lot, changes);
  }

  /**
   * Works once per listing: the status changes before the sale is announced, so a second try finds
   * it no longer live and gets false.
   */
  sellListing(lotId: string, buyerId: string, price: number): boolean {
    const lot = this.byId(lotId);
    if (!lot || !isListing(lot) || lot.status !== 'Live') return false;
    lot.status = 'Completed_Sold';
    lot.sold_at = this.#now();
    lot.final_price = price;
    lot.winner_id = buyerId;
    this.#parts.announceSale({ lot, buyerId, price });
    return true;
  }

  bidsOf(personId: string): OwnBid[] {
    const bids: OwnBid[] = [];
    for (const lotId of this.#book.lotsOf(personId)) {
      const lot = this.byId(lotId);
      if (!lot) continue;
      const { maximums, leader } = this.#book.pageOf(lot);
      const winning = leader?.personId === personId;
      bids.push({ lot, maximum: maximums.get(personId) ?? 0, winning });
    }
    return bids;
  }

  /**
   * Adds up maximums and not current prices, since a leader may have to pay up to the maximum.
   * Lots where the person is outbid, or that are completed, tie up nothing.
   */
  committedBy(personId: string): number {
    return this.bidsOf(personId)
      .filter(({ lot, winning }) => winning && !isCompleted(lot))
      .reduce((sum, { maximum }) => sum + maximum, 0);
  }

  /** Newest first. */
  historyOf(lot: Lot): HistoryEntry[] {
    // Copied first because reverse works in place and would turn round the book's own history.
    return [...this.#book.pageOf(lot).history].reverse();
  }

  leaderOf(lot: Lot): string | undefined {
    return this.#book.pageOf(lot).leader?.personId;
  }

  highestMaximumOf(lot: Lot): number | undefined {
    return this.#book.pageOf(lot).leader?.maximum;
  }

  /** False if there is no such lot. */
  watch(personId: string, lotId: string, isWatched: boolean): boolean {
    const lot = this.byId(lotId);
    if (!lot) return false;
    const watched = this.watched.get(personId) ?? new Set();
    // The count moves only on a real change, so watching the same lot twice adds one watcher.
    if (watched.has(lotId) !== isWatched) lot.number_of_watchers += isWatched ? 1 : -1;
    if (isWatched) watched.add(lotId);
    else watched.delete(lotId);
    this.watched.set(personId, watched);
    return true;
  }

  /**
   * Checks come first, then the verdict, and nothing is written until both have let the bid
   * through. After that the book and the lot are updated before the news goes out.
   */
  placeBid(lot: Lot | undefined, personId: string, maximum: number): BidAnswer {
    if (!lot || isListing(lot)) return 'INVALID';
    const refusal = this.#refuse(lot, personId, maximum);
    if (refusal) return refusal;

    const page = this.#book.pageOf(lot);
    // Taken before the page gets its new leader, so that the person who is overtaken can be told
    // at the end.
    const { leader } = page;
    const verdict = judgeBid(
      {
        minimum: lot.min_bid_price ?? 1,
        price: lot.current_price,
        reserve: lot.reserve_amount,
        leader,
      },
      personId,
      maximum,
    );
    if (verdict.outcome === 'INVALID' || verdict.price === undefined) return 'INVALID';

    page.leader = verdict.leader;
    this.#book.note(lot, personId, maximum);
    const timestamp = this.#now();
    // Whoever is outbid at once has bid all the same, just before the house answered for the leader.
    const wasAnswered = verdict.outcome === 'OUTBID' && maximum < verdict.price;
    // If a bid of 80 is answered with a price of 85, the history gets 80 and then 85, and the lot
    // counts two bids.
    if (wasAnswered) page.history.push({ current_bid: maximum, timestamp });
    page.history.push({ current_bid: verdict.price, timestamp });
    lot.number_of_bids = (lot.number_of_bids ?? 0) + (wasAnswered ? 2 : 1);
    lot.current_price = verdict.price;
    lot.last_bid_timestamp = timestamp;

    this.#tell(lot, 'BID_UPDATE', { bid: verdict.price });
    // A bid in extended bidding starts the full duration again from now.
    if (lot.status === 'Extended_Bidding') this.#extend(lot, this.#parts.clock.now(), 'BID_UPDATE');
    // Leaders who raise their own maximum are not told that they were outbid.
    if (leader && leader.personId !== verdict.leader?.personId) {
      this.#tellPerson(leader.personId, lot, 'OUTBID', verdict.price);
    }
    return verdict.outcome;
  }

  /**
   * Gives the first reason that applies, or undefined if the bid may go on to be judged.
   */
  #refuse(lot: Lot, personId: string, maximum: number): BidAnswer | undefined {
    const { clock, creditOf } = this.#parts;
    const credit = creditOf(personId);
    if (credit.disabled) return 'USER_DISABLED';
    if (lot.seller_id === personId) return 'CONSIGNER_CANNOT_BID';
    // The clock is asked as well as the status, because a lot whose time has passed keeps its old
    // status until the next tick.
    if (isCompleted(lot) || clock.now() >= endOf(lot)) return 'AUCTION_ENDED';
    if (!isRunning(lot)) return 'INVALID';
    const { maximums, leader } = this.#book.pageOf(lot);
    if (
      lot.status === 'Extended_Bidding' &&
      isOpenToEarlierBiddersOnly(lot) &&
      !maximums.has(personId) &&
      !isRival(personId)
    ) {
      return 'EXTENDED_BIDDING';
    }
    // A new maximum replaces the person's leading one here, so the old one is taken off first.
    // With a limit of 1000, 500 tied up elsewhere and 300 here, a raise to 450 makes 950 and
    // passes; counting the 300 too would make 1250.
    const committedHere = leader?.personId === personId ? leader.maximum : 0;
    const committed = this.committedBy(personId) - committedHere;
    return committed + maximum > credit.limit ? 'CREDIT_LIMIT' : undefined;
  }

  /** Opens, extends and closes whatever is due. */
  tick(): void {
    const now = this.#parts.clock.now();
    // Closing a lot removes it from this set during the loop, which a Set allows.
    for (const lot of this.#open) this.#moveOn(lot, now);
    // Lots that come up again join after the loop, so they are first looked at on the next tick.
    for (const lot of this.#round.putUpAgain(now)) this.#open.add(lot);
  }

  /** Ends the time of a lot now, whatever it was. */
  end(lot: Lot): void {
    // A live lot with more than one bid goes into extended bidding here and does not close yet.
    lot.end_timestamp = this.#now();
    this.tick();
  }

  /**
   * The steps stand in the order of a lot's life, so one call can take several after a jump of the
   * clock: a preview whose start and end have both passed opens and goes on to its end at once.
   */
  #moveOn(lot: Lot, now: number): void {
    if (lot.status === 'Preview' && now >= Date.parse(lot.start_timestamp ?? '')) {
      lot.status = 'Live';
    }
    if (lot.status === 'Live' && now >= endOf(lot) && (lot.number_of_bids ?? 0) > 1) {
      lot.status = 'Extended_Bidding';
      // Counts from the planned end and not from now. A lot due at 20:00 with 30 minutes runs to
      // 20:30, and if the tick comes at 20:45 the next check closes it.
      this.#extend(lot, endOf(lot), 'EXTENDED_BIDDING');
    }
    if (isRunning(lot) && now >= endOf(lot)) this.#close(lot);
  }

  /**
   * Can only lengthen the time: an end that is no later than the present one changes nothing and
   * sends no message.
   */
  #extend(lot: Lot, from: number, type: 'BID_UPDATE' | 'EXTENDED_BIDDING'): void {
    const end = from + Number(lot.extended_bidding_duration ?? 30) * MINUTE;
    if (end <= endOf(lot)) return;
    lot.end_timestamp = new Date(end).toISOString();
    lot.has_end_timestamp_changed = true;
    this.#tell(lot, type, { new_end_timestamp: lot.end_timestamp });
  }

  /**
   * Sells to the leader if the price has reached the reserve; equal is enough. With a reserve of
   * 500 and a price of 450 the lot is unsold, yet 450 is still kept as its final price. The winner
   * is written before the sale is announced, so whoever hears of it sees the finished lot.
   */
  #close(lot: Lot): void {
    this.#open.delete(lot);
    const price = lot.current_price;
    const winner = this.#book.pageOf(lot).leader?.personId;
    const isSold = winner && price !== undefined && price >= (lot.reserve_amount ?? 0);
    lot.status = isSold ? 'Completed_Sold' : 'Completed_Unsold';
    if (price !== undefined) lot.final_price = price;
    if (isSold) {
      lot.winner_id = winner;
      this.#parts.announceSale({ lot, buyerId: winner, price });
      this.#tellPerson(winner, lot, 'WINNER', price);
    }
    this.#tell(lot, 'AUCTION_ENDED', { new_end_timestamp: lot.end_timestamp });
  }

  /**
   * Goes to the topic of the lot, for whoever follows it; tellPerson uses a topic for one person
   * and one lot.
   */
  #tell(lot: Lot, type: string, news: { bid?: number; new_end_timestamp?: string }): void {
    this.#parts.publish(`Lots/${lot.lot_id}`, { type, lot_id: lot.lot_id, ...news });
  }

  #tellPerson(personId: string, lot: Lot, type: string, bid: number): void {
    const topic = `Users/${personId}/${lot.lot_id}`;
    this.#parts.publish(topic, { type, lot_id: lot.lot_id, bid });
  }

  #now(): string {
    return new Date(this.#parts.clock.now()).toISOString();
  }
}

/**
 * Without an end this is NaN, and comparisons with NaN are false, so such a lot does not come due.
 */
function endOf(lot: Lot): number {
  return Date.parse(lot.end_timestamp ?? '');
}
