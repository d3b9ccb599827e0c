import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { searchOperations } from '../../store/connectors/withSearch';
import { useAppSelector, useOperations } from '../../store/hooks';
import { checkForEmptyString } from '../../utils/validation';
import { SearchPanel } from './SearchPanel';

/**
 * Covers the page with the results while the user types into the header's search. It stays mounted
 * with the page, which keeps what was filled in beneath.
 */
export function SearchOverlay() {
  const { setSearchAuctionIds, repeatSearch } = useOperations(searchOperations);
  const userSearch = useAppSelector((state) => state.shop.userSearch);
  const isFocused = useAppSelector((state) => state.search.isSearchInputFocused);
  const found = useAppSelector((state) => state.search.searchData);
  const foundInMarketplace = useAppSelector((state) => state.search.marketplaceSearchData);

  // What was there before the first letter is no answer to the text: "nothing found" would be wrong.
  const [foundBefore, setFoundBefore] = useState(userSearch ? undefined : found);
  if (!userSearch && found !== foundBefore) setFoundBefore(found);

  // Back from a lot, the results show again.
  const navigation = useContext(NavigationContext);
  const returnToResults = useCallback(
    () => navigation?.setParams({ openSearchBar: true }),
    [navigation],
  );

  if (!isFocused || checkForEmptyString(userSearch)) return null;
  return (
    <View style={styles.cover}>
      <SearchPanel
        data={found?.lots}
        marketplaceData={foundInMarketplace?.lots}
        failure={found?.errorMessage}
        marketplaceFailure={foundInMarketplace?.errorMessage}
        onRetry={repeatSearch}
        numberOfAuctionResults={found?.total}
        numberOfMarketplaceSearchResults={foundInMarketplace?.total}
        isSearchPromiseResolved={found !== foundBefore}
        searchValue={userSearch}
        updateAuctionId={setSearchAuctionIds}
        onOpenLot={returnToResults}
        isMobile
      />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
