/*
 * Serves the lists of lots a person watches, consigns or bids on, and lets them change the watch
 * list. The POST lists end in `list`, which filters by tab and kind, sorts, and then cuts a page;
 * GET /api/bidding/lots returns a bare array and shares only the tabs and sorts. Reading falls
 * back to an empty id for a guest, while changing the watch list calls for a person.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import { fieldsOf } from '../core/fields';
import type { House, OwnBid } from '../core/house';
import { isAwaitingPayment, isCompleted, isListing, isRunning, type Lot } from '../core/lot';
import type { AuctionHall } from './hall';
import { sorts } from './search/sorts';

type Test = (lot: Lot) => boolean;

/** What the tabs of the account lists mean. An unknown or missing one lets every lot through. */
const tabs: Record<string, Test> = {
  Active: isRunning,
  Current: isRunning,
  Preview: (lot) => lot.status === 'Preview',
  Completed: isCompleted,
  Awaiting_Payment: isAwaitingPayment,
  Paid: (lot) => lot.status === 'Completed_Sold' && lot.invoice_status === 'Paid',
  Unsold: (lot) => lot.status === 'Completed_Unsold',
};

interface ListQuery {
  queryType?: string;
  sortType?: string;
  responseType?: string;
  auctionType?: string;
  from?: number;
  size?: number;
}

/**
 * Lists of a person's own lots. Screens ask for them before anybody has signed in, so a guest has
 * empty lists: a 401 would sign the app out.
 */
export function serveOwnLots(house: House, hall: AuctionHall): void {
  const { http } = house;

  http.post('/api/watchlist', (request) => {
    const watched = [...(hall.watched.get(personId(house, request)) ?? [])];
    // Ids that the hall can't find are dropped before paging, so `total` counts only lots that can
    // be shown.
    const lots = watched.map((id) => hall.byId(id)).filter((lot) => lot !== undefined);
    // Auction lots and listings stand in one list, whichever kind is asked for.
    const query = { ...queryOf(request), auctionType: undefined };
    return { statusCode: 200, body: list(lots, query) };
  });

  const watch = (isWatched: boolean) => (request: FastifyRequest, reply: FastifyReply) => {
    const person = house.requirePerson(request);
    const lotId = String(fieldsOf(request.body).id);
    return hall.watch(person.id, lotId, isWatched)
      ? reply.send({ statusCode: 200 })
      : reply.code(404).send({ message: 'No such lot' });
  };
  http.put('/api/watchlist', watch(true));
  http.delete('/api/watchlist', watch(false));

  http.post('/api/consigned_lots', (request) => {
    const seller = personId(house, request);
    // Without the check on `seller`, a guest's empty id would be compared with every `seller_id`.
    const lots = seller ? hall.all().filter((lot) => lot.seller_id === seller) : [];
    return { statusCode: 200, body: list(lots, queryOf(request)) };
  });

  http.post('/api/bidding_lots', (request) => {
    const query = queryOf(request);
    const bids = hall.bidsOf(personId(house, request)).filter(({ lot }) => isRunning(lot));
    // Both groups take the same query but are paged separately: with size 10 a reply can hold ten
    // lots of each, and each group has its own `total`.
    const group = (wins: boolean) =>
      list(
        bids.filter(({ winning }) => winning === wins).map(({ lot }) => lot),
        query,
      );
    return { statusCode: 200, body: { winning_lots: group(true), outbid_lots: group(false) } };
  });

  http.get<{ Querystring: { type?: string; sort?: string; slug?: string } }>(
    '/api/bidding/lots',
    (request) => {
      const { type = '', sort = '', slug } = request.query;
      // A slug takes precedence over the tab, so a bid on a lot that has ended is still found by
      // its slug.
      return hall
        .bidsOf(personId(house, request))
        .filter((bid) => (slug ? bid.lot.meta_slug === slug : isInTab(bid, type)))
        .map(({ lot, maximum, winning }) => ({
          ...lot,
          max_bid: maximum,
          bidding_status: winning ? 'winning' : 'outbid',
        }))
        .sort(sorts[sort] ?? (() => 0));
    },
  );
}

/**
 * Winning and Losing depend on the bid as well as the lot, so they can't stand in `tabs`. A lot
 * that has ended is in neither, even if its bidder led.
 */
function isInTab({ lot, winning }: OwnBid, tab: string): boolean {
  if (tab === 'Winning') return winning && isRunning(lot);
  if (tab === 'Losing') return !winning && isRunning(lot);
  return tabs[tab]?.(lot) ?? true;
}

function list(lots: Lot[], query: ListQuery) {
  const { queryType = '', sortType = '', responseType, auctionType, from = 0, size } = query;
  const kind = auctionType?.toLowerCase();
  // Filtering makes a new array, so the sort doesn't reorder the caller's. An unknown sort
  // compares everything as equal, which keeps the order given.
  const found = lots
    .filter((lot) => tabs[queryType]?.(lot) ?? true)
    .filter((lot) => {
      if (kind === 'fixed_price') return isListing(lot);
      return kind === 'auction' ? !isListing(lot) : true;
    })
    .sort(sorts[sortType] ?? (() => 0));
  // A size of 0 or none means everything after `from`; from 24 with size 24 gives the places 24 to
  // 47. `total` is taken from `found`, before this cut.
  const page = found.slice(from, size ? from + size : undefined);
  return {
    lots: responseType === 'Id' ? page.map((lot) => lot.lot_id) : page,
    total: found.length,
  };
}

function personId(house: House, request: FastifyRequest): string {
  return house.personOf(request)?.id ?? '';
}

function queryOf(request: FastifyRequest): ListQuery {
  return fieldsOf(request.body);
}
