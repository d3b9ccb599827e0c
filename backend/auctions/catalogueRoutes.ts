/*
 * Answers requests for lots, auctions and banners from what the hall holds, without asking who is
 * calling. The two lot routes differ in where they read the search and how they wrap the answer;
 * both go through find. The auctions route filters and sorts by the end, with one reading of the
 * clock for the whole answer so that filter and status agree.
 */
import { fieldsOf } from '../core/fields';
import type { House } from '../core/house';
import type { Lot } from '../core/lot';
import { type Auction, statusOf } from './auction';
import type { AuctionHall } from './hall';
import { readSearchRequest, type SearchRequest } from './search/request';

const HOUR = 3_600_000;
const EXTENDED_BIDDING = 3 * HOUR;

/** Lots, auctions and banners for everybody, signed in or not. */
export function serveCatalogue({ http, clock }: House, hall: AuctionHall): void {
  http.post('/api/lots', (request) => {
    const { lots, total, facets } = find(hall, readSearchRequest(request.body));
    return { statusCode: 200, body: { lots, total, facets } };
  });

  // Here the search sits under its own key in the body, and the id of the request goes back as
  // queryId.
  http.post('/api/lots_v2', (request) => {
    const { search } = fieldsOf(request.body);
    const { lots, total, facets } = find(hall, readSearchRequest(search));
    return { statusCode: 200, searchalgolia: { lots, total, facets, queryId: request.id } };
  });

  http.post('/api/auctions', (request) => {
    const wanted = fieldsOf(request.body);
    const now = clock.now();
    // The filter makes a new array, so sorting and reversing it leave the hall's own list in its
    // order.
    const found = hall.auctions
      .filter((auction) => isWanted(auction, wanted, now))
      .sort((a, b) => Date.parse(a.end_timestamp) - Date.parse(b.end_timestamp));
    if (wanted.order === 'desc') found.reverse();
    // A size that is missing, 0 or not a number means all that were found.
    const size = Number(wanted.size) || found.length;
    return {
      auctions: found
        .slice(0, size)
        .map((auction) => ({ ...auction, status: statusOf(auction, now) })),
    };
  });

  http.get('/api/home/banners', () => [
    { id: 'consign', url: '/sell', title: 'Sell With Us' },
    { id: 'elite', url: '/buy/elite_auctions', title: 'The Elite Auction Is Open' },
    { id: 'marketplace', url: '/buy/marketplace', title: 'Fresh in the Marketplace' },
  ]);
}

/** Lots that are named by id or slug come as they are, everything else is a search. */
function find(hall: AuctionHall, request: SearchRequest) {
  // Slugs win: if a request has both, its ids are not looked at.
  const named = request.slugs.length
    ? request.slugs.map((slug) => hall.bySlug(slug))
    : request.ids.map((id) => hall.byId(id));
  if (request.slugs.length + request.ids.length === 0) return hall.search(request);
  // Unknown names are left out, and the total counts the lots that were found. Three slugs with
  // one unknown give a total of 2.
  const lots = named.filter((lot): lot is Lot => lot !== undefined);
  return { lots, total: lots.length, facets: [] };
}

/** "Active" is everything that a buyer can still do something with, or soon will. */
function isWanted(auction: Auction, wanted: Record<string, unknown>, now: number): boolean {
  // A slug and an id that are both given must both fit.
  if (wanted.auction_slug && wanted.auction_slug !== auction.auction_slug) return false;
  if (wanted.auction_id && wanted.auction_id !== auction.auction_id) return false;
  const status = statusOf(auction, now);
  if (wanted.status === 'Active') {
    // An auction that ended at 10:00 still counts as active until just before 13:00.
    return status !== 'Completed' || now < Date.parse(auction.end_timestamp) + EXTENDED_BIDDING;
  }
  return !wanted.status || wanted.status === 'All' || wanted.status === status;
}
