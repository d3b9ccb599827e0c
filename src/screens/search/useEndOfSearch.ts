import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useRef } from 'react';
import { RootScreens } from '../../config/routes';
import { searchOperations } from '../../store/connectors/withSearch';
import { useOperations } from '../../store/hooks';

/**
 * Ends a search when its results are left for the first page of the tab. Back from a lot, which
 * opens out of the results over this page, it goes on.
 */
export function useEndOfSearch(): void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { resetSearch, resetSearchData } = useOperations(searchOperations);
  const hasShownResults = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasShownResults.current) {
        resetSearch();
        resetSearchData();
      }
      return () => {
        hasShownResults.current = navigation.getState().routes[1]?.name === RootScreens.buy;
      };
    }, [navigation, resetSearch, resetSearchData]),
  );
}
