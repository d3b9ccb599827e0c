import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { RootScreens } from '../../config/routes';
import { searchOperations } from '../../store/connectors/withSearch';
import { useOperations } from '../../store/hooks';

interface FirstPage {
  navigation: NativeStackNavigationProp<ParamListBase>;
}

/**
 * Ends a search when its results are left for the first page of the tab. Back from a lot, which
 * opens out of the results over this page, it goes on. The navigator listens, which is there before
 * the page has been fetched.
 */
export function useEndOfSearch() {
  const { resetSearch, resetSearchData } = useOperations(searchOperations);
  const hasShownResults = useRef(false);
  return ({ navigation }: FirstPage) => ({
    focus() {
      if (!hasShownResults.current) return;
      resetSearch();
      resetSearchData();
    },
    blur() {
      hasShownResults.current = navigation.getState().routes[1]?.name === RootScreens.buy;
    },
  });
}
