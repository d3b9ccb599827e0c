/*
 * Keeps one page per lot with its leader, history and highest maximums, and an index from each
 * person to the lots they bid on. Both maps fill on demand: pageOf derives a page from the lot's
 * own fields and stores it, and note goes through pageOf before it records a person. The
 * constructor replays earlier bids the same way, so a leading one replaces the invented rival.
 */
import type { Lot } from '../core/lot';
import { Random } from '../core/random';
import type { EarlierBid } from './catalogue/involvement';
import { rivalMaximumOf } from './catalogue/showpieces';
import { stepAbove } from './ladder';
import type { Standing } from './rules';

export interface HistoryEntry {
  current_bid: number;
  timestamp: string;
}

interface Page {
  leader?: Standing['leader'];
  /** The highest maximum of everybody who ever bid. */
  maximums: Map<string, number>;
  /** Oldest first. */
  history: HistoryEntry[];
}

/** Who has bid what. The past of a lot is made up when somebody first asks for it. */
export class BidBook {
  #pages = new Map<string, Page>();
  #lotsOf = new Map<string, Set<string>>();

  constructor(lots: Map<string, Lot>, earlier: EarlierBid[]) {
    for (const { lotId, personId, maximum, leads } of earlier) {
      const lot = lots.get(lotId);
      if (!lot) continue;
      if (leads) this.pageOf(lot).leader = { personId, maximum };
      this.note(lot, personId, maximum);
    }
  }

  pageOf(lot: Lot): Page {
    const known = this.#pages.get(lot.lot_id);
    if (known) return known;
    const page = inventPage(lot);
    this.#pages.set(lot.lot_id, page);
    return page;
  }

  /** From now on nobody has ever bid on the lot. */
  forget(lot: Lot): void {
    this.#pages.delete(lot.lot_id);
    for (const lots of this.#lotsOf.values()) lots.delete(lot.lot_id);
  }

  note(lot: Lot, personId: string, maximum: number): void {
    const { maximums } = this.pageOf(lot);
    // A lower bid later on leaves the maximum alone: 80 after 120 keeps 120.
    maximums.set(personId, Math.max(maximum, maximums.get(personId) ?? 0));
    const lots = this.#lotsOf.get(personId) ?? new Set();
    this.#lotsOf.set(personId, lots.add(lot.lot_id));
  }

  lotsOf(personId: string): Iterable<string> {
    return this.#lotsOf.get(personId) ?? [];
  }
}

function inventPage(lot: Lot): Page {
  const page: Page = { maximums: new Map(), history: inventHistory(lot) };
  const price = lot.current_price;
  if (price === undefined) return page;
  // Seeding with the lot's id makes the rival independent of the order in which pages are asked
  // for.
  const random = new Random(lot.lot_id);
  page.leader = {
    personId: lot.winner_id ?? `rival-${random.whole(1, 40)}`,
    maximum: rivalMaximumOf(lot) ?? price + random.whole(0, 3) * stepAbove(price),
  };
  return page;
}

/** Bids from the opening one to the current one, closer together near the end. */
function inventHistory(lot: Lot): HistoryEntry[] {
  const count = lot.number_of_bids ?? 0;
  const price = lot.current_price;
  if (count === 0 || price === undefined) return [];
  const first = lot.min_bid_price ?? price;
  const start = Date.parse(lot.start_timestamp ?? lot.created_at);
  const last = Date.parse(lot.last_bid_timestamp ?? lot.created_at);
  return Array.from({ length: count }, (_, index) => {
    // A single bid would divide 0 by 0, so it gets share 1 and with it the time of the last bid.
    const share = count === 1 ? 1 : index / (count - 1);
    // With 5 bids from 10 to 100 the third has share 0.5: 10 + 90 * 0.33 gives 40, at 71% of the
    // time span. The last bid takes the price unrounded, so the history ends exactly on it.
    const bid = index === count - 1 ? price : Math.round(first + (price - first) * share ** 1.6);
    const time = start + (last - start) * Math.sqrt(share);
    return { current_bid: bid, timestamp: new Date(time).toISOString() };
  });
}
