/*
 * Builds the function that the navigation bar calls when a search is submitted. It stores the
 * text, records the event and leaves the choice of destination to `submitSearch`, which gets a
 * `push` of its own instead of the navigator. That is how a listing can be sent to another tab
 * without `submitSearch` knowing about tabs.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useCallback } from 'react';
import { track } from '../../analytics/productAnalytics';
import { AppTabScreenNames } from '../../config/pageLinks';
import { PageNames } from '../../config/pageNames';
import { shopOperations } from '../../store/connectors/withShop';
import { useOperations } from '../../store/hooks';
import { submitSearch } from '../../utils/search/submitSearch';
import type { SearchSubmit } from '../menus/NavBarSearch';
import { openInTab } from '../navigation/openInTab';

interface SearchHost {
  navigation: NativeStackHeaderProps['navigation'];
  showOnly?: string;
  isAccountTab: boolean;
}

/** Gives the submit of the navigation bar's search. */
export function useSearchSubmit({ navigation, showOnly, isAccountTab }: SearchHost): SearchSubmit {
  const { saveSearch } = useOperations(shopOperations);
  // Keeps its identity until one of the listed values changes, so memoized components that receive
  // it aren't redrawn for nothing.
  return useCallback(
    (text, isItemId, auctionIds) => {
      saveSearch(text);
      track('home-search', { query: text });
      // From the Account tab "buy" opens in the Buy tab, while any other page is pushed onto the
      // current stack.
      const push = (name: string, params?: Record<string, string>) => {
        // The account's stack has no listing.
        if (isAccountTab && name === PageNames.buy) {
          openInTab(navigation, AppTabScreenNames.Buy, name, params);
        } else navigation.push(name, params);
      };
      submitSearch({ push }, text, isItemId, showOnly, auctionIds, true);
    },
    [navigation, showOnly, isAccountTab, saveSearch],
  );
}
