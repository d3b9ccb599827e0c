/*
 * Keeps the listing of one screen: it reads the route, loads the auctions, then searches lots and
 * facets side by side and merges both into one listing. That listing lives twice, in a ref that
 * callbacks read and write at once, and in React state that causes the drawing; update keeps the
 * two in step. New route params go through readListing and begin, while a return to the front with
 * the same params only searches again.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { getAuctionDetails } from '../../../api/lots';
import { AWSItemNumbers } from '../../../config/sorts';
import { useIsInFront } from '../../../frame/useIsInFront';
import { createNewestOnly } from '../../../store/answerOrder';
import { shopOperations } from '../../../store/connectors/withShop';
import { useOperations } from '../../../store/hooks';
import type { ListingResult, ShownListing } from '../../../store/slices/shop';
import type { Auction } from '../../../types/auction';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';
import { useParams } from '../../../ui/useParams';
import { formatInsertedFacets } from '../../../utils/search/listing/chips';
import { getAuctionApiCallStatus } from '../../../utils/search/listing/routeFacets';
import { getSingleValueFromRoute } from '../../../utils/search/listing/routeValues';
import { getChoice, readListing } from '../listing/shownListing';
import type { Listing } from '../listing/useListing';
import { findLots, useFacetSearch } from './fallbackSearch';

/**
 * The default size is the fourth entry of AWSItemNumbers, so a change to the order of that list
 * changes it too.
 */
const DEFAULT_SIZE = Number(AWSItemNumbers[3]?.link);
const nothing: ShownListing = { numberOfLots: DEFAULT_SIZE };
/**
 * The empty array matters: isGridLoading waits for lots that aren't undefined, so this ends the
 * spinner.
 */
const unavailable = { lots: [], showError: true, errorMessage: 'Search is unavailable' };

/** A listing that its screen keeps to itself, and searches again whenever it comes to the front. */
export function useOwnListing(): Listing {
  const params = useParams('buy');
  const isInFront = useIsInFront();
  const findFacets = useFacetSearch();
  const { saveSearch, saveShopSearch } = useOperations(shopOperations);
  const [listing, setListing] = useState<ShownListing>();
  // For what runs before the next drawing, or after an answer.
  const newest = useRef({ listing: nothing, auctions: [] as Auction[] });
  const [searches] = useState(createNewestOnly);
  const readParams = useRef<BuyRouteParams>(undefined);
  const newestParams = useRef(params);
  // Effects run in the order they are declared. This one has to stay above the one that searches,
  // or a search would read the params of the previous route.
  useEffect(() => {
    newestParams.current = params;
  }, [params]);

  // The ref is written before the state, so a search that starts right after this call already
  // sees the changes. The merge is shallow: a given auctionData replaces the old one whole.
  const update = useCallback((changes: Partial<ShownListing>) => {
    newest.current.listing = { ...newest.current.listing, ...changes };
    setListing(newest.current.listing);
  }, []);
  const readAuctions = useCallback(() => newest.current.auctions, []);
  const readChoice = useCallback(() => getChoice(newestParams.current, newest.current.listing), []);

  const search = useCallback(async () => {
    // Taken before any request goes out. Once isNewest no longer holds for this search, its late
    // answers are dropped by show.
    const isNewest = searches.start();
    const { search: text, Local_Search: ownText } = newestParams.current;
    saveSearch(getSingleValueFromRoute(text));
    saveShopSearch(getSingleValueFromRoute(ownText));
    const show = (result: ListingResult | undefined) => {
      if (!result || !isNewest()) return;
      // Merging into the current auctionData lets lots and facets arrive in either order without
      // wiping each other out.
      update({ auctionData: { ...newest.current.listing.auctionData, ...result } });
    };
    // Not awaited, so both requests run at once and the search ends with the lots. Facets that are
    // undefined leave the old ones in place.
    findFacets(readChoice(), readAuctions()).then((facets) => show(facets && { facets }));
    const found = await findLots(readChoice(), readAuctions());
    // Lots that only couldn't be loaded again stay.
    const isShown = newest.current.listing.auctionData?.lots?.length;
    if (found) show({ lots: found.lots ?? [], total: found.total, showError: false });
    else if (!isShown) show(unavailable);
  }, [searches, findFacets, readChoice, readAuctions, update, saveSearch, saveShopSearch]);

  /** Searches for other lots than those that are shown. */
  const begin = useCallback(
    (changes: Partial<ShownListing>) => {
      // Keeping only the facets makes the lots undefined, so the grid shows as loading while the
      // filters stay usable. It also means that a failed search shows its error, as no old lots
      // are left.
      const { auctionData } = newest.current.listing;
      update({ ...changes, auctionData: { facets: auctionData?.facets } });
      return search();
    },
    [update, search],
  );

  useEffect(() => {
    if (!isInFront) return;
    // The same params object means that the route was already read, so the choices made on the
    // screen are kept.
    if (readParams.current === params) {
      search();
      return;
    }
    // Set when the params change or the screen leaves the front. Late auctions are then ignored,
    // and readParams stays as it was, so the route is read again next time.
    let hasLeft = false;
    const readRoute = async () => {
      const status = getAuctionApiCallStatus(params.show_only);
      const { auctions } = await getAuctionDetails(status, 'asc');
      if (hasLeft) return;
      readParams.current = params;
      // Has to come before begin, whose search reads the auctions from the ref.
      newest.current.auctions = auctions;
      const sizes = { usual: DEFAULT_SIZE, chosen: newest.current.listing.numberOfLots };
      begin(readListing(params, auctions, sizes));
    };
    readRoute();
    return () => {
      hasLeft = true;
    };
  }, [isInFront, params, begin, search]);

  const select = useCallback(
    (selectedFacets: SelectedFacets) => {
      const newSelectedFacets = formatInsertedFacets(selectedFacets, readAuctions());
      // Another selection finds other lots, so an old page number would no longer fit.
      return begin({ selectedFacets, newSelectedFacets, page: 1 });
    },
    [readAuctions, begin],
  );

  const isGridLoading = listing?.auctionData?.lots === undefined;
  return { params, listing, isGridLoading, search, select, readChoice, readAuctions };
}
