/*
 * Connects the filter bar to the listing it belongs to and to the shop's store. Typing asks the
 * store for suggestions within the current filters, and submitting clears them and hands the text
 * to the listing's actions. Sort and page size go straight to those actions, while the suggestions
 * found come back through the store and are turned into rows here.
 */
import { OrvPageLinks } from '../../config/pageLinks';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { shopOperations } from '../../store/connectors/withShop';
import { useAppSelector, useOperations } from '../../store/hooks';
import type { Lot } from '../../types/lot';
import { createThumbnailImageURL } from '../../utils/images';
import { getChosenSort, getListingQuery } from '../../utils/search/listing/listingSearch';
import { getShopMode } from '../../utils/search/listing/routeKind';
import type { SearchSuggestion } from '../search/bar/SuggestionList';
import { LotGridFilter, type LotGridFilterProps } from './grid/LotGridFilter';
import { getChoice } from './listing/shownListing';
import type { Listing } from './listing/useListing';
import { useListingActions } from './listing/useListingActions';

interface ListingFilterBarProps
  extends Pick<LotGridFilterProps, 'view' | 'showFacets' | 'onClickSwitch'> {
  /**
   * Has to be the listing on screen, as the bar both reads its choice and changes it.
   */
  shown: Listing;
}

/**
 * Unrelated to the page size of the listing, which the user can change.
 */
const NUMBER_OF_SUGGESTIONS = 20;

/**
 * Turns a lot into a row of the suggestion list. A missing title becomes an empty one, and a lot
 * without a number gets no subtitle, where number 7 would read "Lot #7".
 */
function toSuggestion(lot: Lot): SearchSuggestion {
  const { lot_id: id, lot_number: lotNumber, title = '', meta_slug } = lot;
  const { lotNumber: key } = translationKeys.singleLot;
  return {
    id,
    title,
    subtitle: lotNumber ? appI18n.string(key, { lotNumber }) : undefined,
    imgSrc: createThumbnailImageURL(lot),
    url: `${OrvPageLinks.item}/${meta_slug}`,
  };
}

/** The bar that searches within a listing, sorts it and chooses the size of its pages. */
export function ListingFilterBar({ shown, ...bar }: ListingFilterBarProps) {
  const { params, listing, readChoice, readAuctions } = shown;
  const actions = useListingActions(shown);
  const { setGridView, getShopSearchData, resetShopSearchData } = useOperations(shopOperations);
  const auctions = useAppSelector(({ auction }) => auction.auctionsList) ?? [];
  const gridView = useAppSelector(({ shop }) => shop.lotView);
  // Undefined until suggestions are loaded, and the bar then gets no items rather than an empty
  // list.
  const found = useAppSelector(({ shop }) => shop.shopUserSearchData?.lots);

  return (
    <LotGridFilter
      {...bar}
      isFixedPrice={getShopMode(params) === 'Marketplace'}
      selectedFacets={listing?.selectedFacets}
      activeSort={listing ? getChosenSort(getChoice(params, listing), auctions) : ''}
      onActiveSortChange={actions.onSort}
      activeLotNumber={String(listing?.numberOfLots)}
      onNumberOfLotsChange={actions.changeNumberOfLots}
      gridView={gridView}
      setGridView={setGridView}
      getSearchDataForShopSearch={(keyword) => {
        // The choice and the auctions are read when the keyword arrives, not when the bar was
        // drawn.
        const query = getListingQuery(readChoice(), readAuctions());
        // Only the parts that narrow the lots are taken over. Size and start are set apart, so the
        // suggestions begin at 0 even when the listing is on page 3.
        const { queryType, facets, showOnly, priceRange, yearRange } = query;
        getShopSearchData({
          query: queryType,
          keyword,
          facets,
          showOnly,
          priceRange,
          yearRange,
          size: NUMBER_OF_SUGGESTIONS,
          from: 0,
        });
      }}
      searchWithLocalUserSearch={(text) => {
        // Clears the suggestions first, so that those for the typed text don't stay over the new
        // results.
        resetShopSearchData();
        actions.searchWithLocalUserSearch(text);
      }}
      resetSearchData={resetShopSearchData}
      userSearchItems={found?.map(toSuggestion)}
    />
  );
}
