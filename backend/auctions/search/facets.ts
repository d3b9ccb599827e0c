import { FIXED_PRICE_AUCTION, isListing, type Lot } from '../../core/lot';
import { type FacetField, facetTitles, type SearchRequest } from './request';

export interface Facet {
  title: string;
  buckets: { key: string | number; doc_count: number }[];
}

/** One facet, its values numbered so that lots are compared and counted without texts. */
interface Column {
  title: string;
  keys: (string | number)[];
  numbers: Map<string | number, number>;
  /** The numbers of each lot's values, by the lot's place in the catalogue. */
  values: number[][];
  wanted(request: SearchRequest): readonly (string | number)[] | undefined;
}

const MOST_BUCKETS = 100;

/**
 * Counts lots by facet. The values chosen within a facet are alternatives, so each facet counts
 * what the other choices leave: that is how many lots one more tick would bring.
 */
export class FacetTable {
  #columns: Column[];

  constructor(lots: readonly Lot[]) {
    const fields = Object.keys(facetTitles) as FacetField[];
    const auctionsOfKind = new Map<string, Set<string>>();
    for (const { auction_type = '', auction_id } of lots) {
      const auctions = auctionsOfKind.get(auction_type) ?? new Set();
      auctionsOfKind.set(auction_type, auctions.add(auction_id));
    }
    this.#columns = [
      makeColumn(
        'Auctions',
        lots,
        (lot) => lot.auction_id,
        // A kind of auction is a choice of all its auctions.
        ({ auctionType, auctionIds }) => {
          if (auctionType) return [...(auctionsOfKind.get(auctionType) ?? [])];
          return auctionIds.length > 0 ? auctionIds : undefined;
        },
      ),
      makeColumn(
        'Allow_Offers',
        lots,
        (lot) => (isListing(lot) ? Number(lot.allow_offers) : undefined),
        ({ allowOffers }) => (allowOffers === undefined ? undefined : [Number(allowOffers)]),
      ),
      ...fields.map((field) =>
        makeColumn(
          facetTitles[field],
          lots,
          (lot) => lot[field],
          (request) => request.facets.get(field),
        ),
      ),
    ];
  }

  /** The places of those candidates that fit all chosen values, and the counts of every facet. */
  choose(candidates: Iterable<number>, request: SearchRequest) {
    const columns = this.#columns.map((column) => {
      const wanted = column.wanted(request);
      return {
        ...column,
        counts: new Uint32Array(column.keys.length),
        chosen: wanted && new Set(wanted.map((key) => column.numbers.get(key) ?? -1)),
      };
    });
    const choosing = columns.filter(({ chosen }) => chosen);
    const places: number[] = [];

    for (const place of candidates) {
      let missed: (typeof columns)[number] | undefined;
      let misses = 0;
      for (const column of choosing) {
        if (column.values[place]?.some((value) => column.chosen?.has(value))) continue;
        missed = column;
        if (++misses > 1) break;
      }
      if (misses > 1) continue;
      if (misses === 0) places.push(place);
      for (const column of missed ? [missed] : columns) {
        for (const value of column.values[place] ?? [])
          column.counts[value] = (column.counts[value] ?? 0) + 1;
      }
    }

    const facets: Facet[] = columns.map(({ title, keys, counts }) => ({
      title,
      buckets: keys
        .map((key, index) => ({ key, doc_count: counts[index] ?? 0 }))
        .filter(({ key, doc_count }) => doc_count > 0 && key !== FIXED_PRICE_AUCTION)
        .sort((a, b) => b.doc_count - a.doc_count)
        .slice(0, MOST_BUCKETS),
    }));
    return { places, facets: facets.filter(({ buckets }) => buckets.length > 0) };
  }
}

function makeColumn(
  title: string,
  lots: readonly Lot[],
  read: (lot: Lot) => string | number | string[] | undefined,
  wanted: Column['wanted'],
): Column {
  const numbers = new Map<string | number, number>();
  const numberOf = (key: string | number) => {
    const known = numbers.get(key);
    if (known !== undefined) return known;
    numbers.set(key, numbers.size);
    return numbers.size - 1;
  };
  const values = lots.map((lot) => {
    const value = read(lot);
    if (value === undefined) return [];
    return (Array.isArray(value) ? value : [value]).map(numberOf);
  });
  return { title, keys: [...numbers.keys()], numbers, values, wanted };
}
