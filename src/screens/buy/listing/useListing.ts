import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { AWSItemNumbers } from '../../../config/sorts';
import { useAfterGap } from '../../../frame/useAfterGap';
import { useIsInFront } from '../../../frame/useIsInFront';
import { createNewestOnly } from '../../../store/answerOrder';
import { auctionOperations } from '../../../store/connectors/withAuction';
import { shopOperations } from '../../../store/connectors/withShop';
import { useAppSelector, useAppStore, useOperations } from '../../../store/hooks';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';
import { useParams } from '../../../ui/useParams';
import { formatInsertedFacets } from '../../../utils/search/listing/chips';
import { getListingQuery } from '../../../utils/search/listing/listingSearch';
import { getAuctionApiCallStatus } from '../../../utils/search/listing/routeFacets';
import { createListingSelector, getChoice, isShownAlready, readListing } from './shownListing';
import { useLotUpdate } from './useLotUpdate';

const DEFAULT_SIZE = Number(AWSItemNumbers[0]?.link);

/**
 * What this Buy screen shows. All Buy screens share one slice: only the screen in front reads its
 * route, writes the slice and searches. Back in front, it puts there what it showed last.
 */
export function useListing() {
  const { key } = useRoute();
  const params = useParams('buy');
  const isInFront = useIsInFront();
  const store = useAppStore();
  const { showListing, getAlgoliaAuctionData } = useOperations(shopOperations);
  const { getAuctionDetails } = useOperations(auctionOperations);
  const selectListing = useMemo(() => createListingSelector(key), [key]);
  const listing = useAppSelector(selectListing);
  const [isGridLoading, setIsGridLoading] = useState(true);
  // A route is read before it is searched: what is ticked in between changes what was read.
  const readParams = useRef<BuyRouteParams>(undefined);
  const searchedParams = useRef<BuyRouteParams>(undefined);
  // With the route they would change all that the filters are given, a thousand values at a time.
  const newestParams = useRef(params);
  useEffect(() => {
    newestParams.current = params;
  }, [params]);
  const [searches] = useState(createNewestOnly);
  const updateLots = useLotUpdate();

  const readChoice = useCallback(
    () => getChoice(newestParams.current, store.getState().shop),
    [store],
  );
  const readAuctions = useCallback(() => store.getState().auction.auctionsList ?? [], [store]);

  const search = useCallback(async () => {
    const isNewest = searches.start();
    const query = getListingQuery(readChoice(), readAuctions());
    // Lots that are only brought up to date stay where they are.
    setIsGridLoading(!isShownAlready(store.getState().shop, query));
    await getAlgoliaAuctionData(query);
    if (isNewest()) setIsGridLoading(false);
  }, [searches, store, readChoice, readAuctions, getAlgoliaAuctionData]);

  const readRoute = useCallback(() => {
    const isRead = readParams.current === params;
    const own = isRead ? selectListing(store.getState()) : undefined;
    readParams.current = params;
    const sizes = { usual: DEFAULT_SIZE, chosen: store.getState().shop.numberOfLots };
    showListing(key, own ?? readListing(params, readAuctions(), sizes));
  }, [params, key, store, selectListing, readAuctions, showListing]);

  useEffect(() => {
    if (!isInFront || searchedParams.current === params) return;
    let hasLeft = false;
    const show = async () => {
      const areKnown = readAuctions().length > 0;
      if (areKnown) readRoute();
      if (!areKnown || getAuctionApiCallStatus(params.show_only) === 'All') {
        setIsGridLoading(true);
        // The pages of all auctions show the same list, in this order.
        await getAuctionDetails({ status: 'All', order: 'desc' });
      }
      if (hasLeft) return;
      if (!areKnown) readRoute();
      searchedParams.current = params;
      search();
    };
    show();
    return () => {
      hasLeft = true;
    };
  }, [isInFront, params, readAuctions, readRoute, getAuctionDetails, search]);

  useAfterGap(() => {
    // A new route is searched anyway.
    if (!listing || searchedParams.current !== params) return;
    const { shop } = store.getState();
    const isOwn = shop.shownBy === key;
    if (!isOwn) showListing(key, listing);
    if (isOwn && !shop.auctionData?.showError) updateLots();
    else search();
  });

  /** Shows the first page of another selection. */
  const select = useCallback(
    (selectedFacets: SelectedFacets) => {
      const newSelectedFacets = formatInsertedFacets(selectedFacets, readAuctions());
      showListing(key, { selectedFacets, newSelectedFacets, page: 1 });
      return search();
    },
    [key, readAuctions, showListing, search],
  );

  return { params, listing, isGridLoading, search, select, readChoice, readAuctions };
}

export type Listing = ReturnType<typeof useListing>;
