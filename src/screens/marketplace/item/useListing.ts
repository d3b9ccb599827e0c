/*
 * Loads a single lot by its slug and lets it through if it belongs to the marketplace. The hook
 * keeps the answer in the query cache, while loadListing can also be called directly for a fresh
 * one.
 */
import { useQuery } from '@tanstack/react-query';
import { getLots } from '../../../api/lots';
import { NormalizeSingleItem } from '../../../api/normalizers/lots';
import { cachedCall, orThrow } from '../../../api/queries';
import { MARKETPLACE_AUCTION_ID } from '../../../utils/search/lotLists';

/** Lots of auctions have a page of their own. */
export async function loadListing(slug: string) {
  const found = NormalizeSingleItem(orThrow(await getLots([slug])));
  // Wrapped in an object, so that "no such listing" is an answer like any other: a query may not
  // return undefined, and callers can tell it from a failed call.
  return { lot: found?.auction_id === MARKETPLACE_AUCTION_ID ? found : undefined };
}

/** A listing of the marketplace. */
export function useListing(slug: string) {
  const query = useQuery({
    ...cachedCall(['lot', 'marketplace', slug], () => loadListing(slug)),
    enabled: slug !== '',
  });
  return { query, lot: query.data?.lot };
}
