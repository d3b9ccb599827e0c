import { memo } from 'react';
import { getSavedSearchList } from '../../api/account/savedSearches';
import { useShownSelector } from '../../frame/useShownSelector';
import { SearchBar } from '../../screens/search/SearchBar';
import { searchOperations } from '../../store/connectors/withSearch';
import { useAppSelector, useOperations } from '../../store/hooks';
import { useHeaderRequest } from './useHeaderRequest';

/** Submits a text, or the id of a lot, with the marker of the marketplace if that was chosen. */
export type SearchSubmit = (text: string, isItemId: boolean, auctionIds?: string[]) => void;

interface NavBarSearchProps {
  /** "MOBILE" for the narrow bar. */
  pallet: 'MOBILE' | 'DEFAULT';
  onClick: SearchSubmit;
  /** The search of the current page. */
  searchParam?: string;
  showOnly?: string;
  isSearchTab?: boolean;
  hideLogo?: (isExpanded: boolean) => void;
}

/** The search of the navigation bar with what it finds, which redraws nothing else of the bar. */
export const NavBarSearch = memo(function NavBarSearch(props: NavBarSearchProps) {
  const operations = useOperations(searchOperations);
  const userSearch = useShownSelector(({ shop }) => shop.userSearch);
  const lots = useShownSelector(({ search }) => search.searchData);
  const userId = useAppSelector(({ session }) => session.user?.id);
  const savedSearches = useHeaderRequest({
    name: 'saved searches',
    userId,
    isEnabled: Boolean(userId),
    send: async () => (await getSavedSearchList(userId ?? '')).data,
  });
  const listings = useShownSelector(({ search }) => search.marketplaceSearchData);
  return (
    <SearchBar
      {...props}
      // The next user starts with an empty field.
      key={userId}
      // The narrow field takes an empty text for none at all.
      defaultValue={userSearch || (props.pallet === 'MOBILE' ? ' ' : '')}
      searchItems={lots?.lots}
      marketplaceSearchItems={listings?.lots}
      searchFailure={lots?.errorMessage}
      marketplaceSearchFailure={listings?.errorMessage}
      repeatSearch={operations.repeatSearch}
      searchTotal={lots?.total}
      algoliaSearchTotal={lots?.total}
      marketplaceSearchTotal={listings?.total}
      algoliaMarketplaceSearchTotal={listings?.total}
      savedSearches={savedSearches}
      isSavedSearchLoading={!savedSearches}
      getSearchData={operations.getSearchData}
      getAlgoliaSearchData={operations.getAlgoliaSearchData}
      getMarketplaceSearchData={operations.getMarketplaceSearchData}
      getAlgoliaMarketplaceSearchData={operations.getAlgoliaMarketplaceSearchData}
    />
  );
});
