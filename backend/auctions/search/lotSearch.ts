import MiniSearch from 'minisearch';
import { FIXED_PRICE_AUCTION, isCompleted, isListing, type Lot } from '../../core/lot';
import { type Facet, FacetTable } from './facets';
import type { Range, SearchRequest } from './request';
import { priceOf, sorts } from './sorts';

export interface SearchResult {
  lots: Lot[];
  total: number;
  facets: Facet[];
}

const AFFORDABLE = 1000;

/** Finds lots by text, facets, ranges and state. Prices and states may change at any time. */
export class LotSearch {
  #lots: readonly Lot[];
  #places: Map<string, number>;
  #texts: MiniSearch<Lot>;
  #facets: FacetTable;

  constructor(lots: readonly Lot[]) {
    this.#lots = lots;
    this.#places = new Map(lots.map((lot, place) => [lot.lot_id, place]));
    this.#facets = new FacetTable(lots);
    this.#texts = new MiniSearch<Lot>({
      idField: 'lot_id',
      // Names of players, heroes and makers are part of every title.
      fields: ['title', 'about'],
      extractField: (lot, field) =>
        field === 'about'
          ? `${lot.team ?? ''} ${lot.sub_category} ${lot.item_type} ${lot.tags.join(' ')}`
          : lot[field as keyof Lot],
      searchOptions: {
        boost: { title: 2 },
        prefix: true,
        fuzzy: (term) => (term.length > 4 ? 0.2 : false),
        combineWith: 'AND',
      },
    });
    this.#texts.addAll([...lots]);
  }

  /** Takes up lots that are the same things in the same order, but stand as at the start again. */
  reopen(lots: readonly Lot[]): void {
    this.#lots = lots;
  }

  search(request: SearchRequest): SearchResult {
    const scores = request.keyword ? this.#match(request) : undefined;
    const candidates: number[] = [];
    const fits = this.#test(request);
    for (const place of scores?.keys() ?? this.#lots.keys()) {
      const lot = this.#lots[place];
      if (lot && fits(lot)) candidates.push(place);
    }
    const { places, facets } = this.#facets.choose(candidates, request);
    if (request.queryType === 'Facet') return { lots: [], total: places.length, facets };

    const sort = sorts[request.queryType];
    // Text matches come best first already, everything else in the order of the catalogue.
    const found = places.map((place) => this.#lots[place]).filter((lot) => lot !== undefined);
    if (sort) found.sort(sort);
    return {
      lots: found.slice(request.from, request.from + request.size),
      total: found.length,
      facets,
    };
  }

  /** Places of the lots that the text fits, best first. */
  #match({ keyword, queryType }: SearchRequest): Map<number, number> {
    // The keyword of similar lots is everything known about one lot, much of it several times. What
    // half of the catalogue shares, such as its category, tells nothing and costs most.
    const words = new Set(keyword.toLowerCase().split(/\s+/));
    const results =
      queryType === 'Similar'
        ? this.#texts.search([...words].filter((word) => word.length > 2).join(' '), {
            fields: ['title'],
            combineWith: 'OR',
            prefix: false,
            fuzzy: false,
          })
        : this.#texts.search(keyword);
    return new Map(results.map(({ id, score }) => [this.#places.get(String(id)) ?? -1, score]));
  }

  #test(request: SearchRequest): (lot: Lot) => boolean {
    const { auctionType, auctionIds, soldOnly, price, year } = request;
    const isAffordable = request.queryType === 'Affordable_Fixed_Price';
    const wantsListings =
      auctionType === 'Fixed_Price' || isAffordable || auctionIds.includes(FIXED_PRICE_AUCTION);
    const wantsAuctions = !auctionType || auctionType !== 'Fixed_Price';
    const isOver = soldOnly ? false : this.#areAllOver(auctionIds);

    return (lot) => {
      if (isListing(lot) ? !wantsListings : !wantsAuctions || isAffordable) return false;
      if (soldOnly ? lot.status !== 'Completed_Sold' : !isOver && isCompleted(lot)) return false;
      if (isAffordable && priceOf(lot) >= AFFORDABLE) return false;
      return isWithin(priceOf(lot), price) && isWithin(lot.year, year);
    };
  }

  /**
   * Completed lots show only when asked for, except on the page of an auction that is over: it
   * asks for the auction alone and would be empty.
   */
  #areAllOver(auctionIds: string[]): boolean {
    if (auctionIds.length === 0) return false;
    const wanted = new Set(auctionIds);
    return !this.#lots.some((lot) => wanted.has(lot.auction_id) && !isCompleted(lot));
  }
}

function isWithin(value: number | undefined, { min, max }: Range): boolean {
  if (min === -Infinity && max === Infinity) return true;
  return value !== undefined && value >= min && value <= max;
}
