import { isRunning, type Lot } from '../core/lot';
import { rivals } from '../core/people';
import { isShowpiece } from './catalogue/showpieces';
import type { AuctionHall } from './hall';
import { stepAbove } from './ladder';

const PAUSE = 4_000;
/** After so many bids on one lot the others let it go, or prices would climb for ever. */
const MOST_BIDS_ON_A_LOT = 12;

/** Other people who bid now and then, mostly on the lots that somebody is looking at. */
export class Rivals {
  isActive = true;
  #hall: AuctionHall;
  #topics: () => string[];
  #timer: NodeJS.Timeout;
  #bids = new Map<string, number>();

  constructor(hall: AuctionHall, topics: () => string[]) {
    this.#hall = hall;
    this.#topics = topics;
    this.#timer = setInterval(() => this.isActive && this.#bidSomewhere(), PAUSE).unref();
  }

  /** Outbids whoever leads, or places the given maximum. Tells how that went. */
  bid(lot: Lot, maximum?: number) {
    const price = lot.current_price ?? lot.min_bid_price ?? 1;
    const lowest = lot.current_price === undefined ? price : price + stepAbove(price);
    const leader = this.#hall.leaderOf(lot);
    const others = rivals.filter((id) => id !== leader);
    const rival = others[Math.floor(Math.random() * others.length)] ?? '';
    if (maximum !== undefined) return this.#hall.placeBid(lot, rival, maximum);
    const highest = this.#hall.highestMaximumOf(lot);
    return this.#hall.placeBid(
      lot,
      rival,
      highest === undefined ? lowest : Math.max(lowest, highest + stepAbove(highest)),
    );
  }

  forget(): void {
    this.#bids.clear();
    this.isActive = true;
  }

  stop(): void {
    clearInterval(this.#timer);
  }

  #bidSomewhere(): void {
    const seen = this.#topics()
      .filter((topic) => topic.startsWith('Lots/'))
      .map((topic) => this.#hall.byId(topic.slice('Lots/'.length)));
    const isSomewhereElse = seen.length === 0 || Math.random() < 0.4;
    const lots = (isSomewhereElse ? this.#hall.all() : seen).filter((lot) => lot && isRunning(lot));
    const lot = lots[Math.floor(Math.random() * lots.length)];
    if (!lot || isShowpiece(lot)) return;
    // A lot that was put up again is a new one to them.
    const turn = `${lot.lot_id} ${lot.start_timestamp}`;
    const bids = this.#bids.get(turn) ?? 0;
    if (bids >= MOST_BIDS_ON_A_LOT) return;
    this.#bids.set(turn, bids + 1);
    const price = lot.current_price ?? lot.min_bid_price ?? 1;
    // One small step: whoever has allowed more stays ahead and sees the price go up.
    this.bid(lot, lot.current_price === undefined ? price : price + stepAbove(price));
  }
}
