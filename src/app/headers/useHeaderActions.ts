/*
 * Provides the actions behind the search header: emptying the search, going back and submitting.
 * Each reads the store when it is called, not when the header renders, and then moves the
 * navigator according to the route in front and the root of its stack. The search has two parts in
 * the store, text and results, which are emptied together.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { PageNames } from '../../config/pageNames';
import { AuctionTypeEnum } from '../../config/routes';
import { searchOperations } from '../../store/connectors/withSearch';
import { useAppStore, useOperations } from '../../store/hooks';
import { checkForEmptyString } from '../../utils/validation';
import { readSearchWords } from './searchWords';
import { readOpenSearchBar } from './useOpenSearchBar';

interface Header extends Pick<NativeStackHeaderProps, 'navigation' | 'route'> {
  initialRouteName: string;
  field: RefObject<TextInput | null>;
}

/** Account pages from which the way back leads to the menu, whatever lies between. */
const isAccountPage = (name: string) =>
  name !== PageNames.checkout && name !== PageNames.item && name !== PageNames.fixedPriceItem;

/** Whether the lot in front was found by a search that still shows beneath. */
function leadsToResults(navigation: Header['navigation']): boolean {
  // At the bottom of the stack the index is 0 and `routes[-1]` is undefined, which both readers
  // accept, so the answer is false. A listing opened without words gives an empty text and doesn't
  // count either.
  const { routes, index } = navigation.getState();
  const beneath = routes[index - 1];
  return Boolean(readOpenSearchBar(beneath) || readSearchWords(beneath));
}

/** What the buttons and the field of the search header do. */
export function useHeaderActions({ navigation, route, initialRouteName, field }: Header) {
  const store = useAppStore();
  const operations = useOperations(searchOperations);
  const isAtRoot = initialRouteName === route.name;

  // The native field and the flag in the store are separate, so both are reset.
  const leaveField = () => {
    field.current?.blur();
    operations.setIsSearchInputFocused(false);
  };
  const clearSearch = () => {
    operations.resetSearch();
    operations.resetSearchData();
  };

  return {
    clear() {
      clearSearch();
      if (!isAtRoot) navigation.popToTop();
    },

    goBack() {
      const { search, shop } = store.getState();
      if (field.current && search.isSearchInputFocused) leaveField();
      // Has to come before the pop, while the current route is still in front and the one beneath
      // it can be found.
      if (shop.userSearch && !leadsToResults(navigation)) clearSearch();
      if (isAtRoot) return;
      // In the account's stack "confirmation" returns to the menu at once, while "checkout" goes
      // back one step.
      if (initialRouteName === PageNames.accountMenu && isAccountPage(route.name)) {
        navigation.popToTop();
      } else navigation.pop();
    },

    /** Opens the listing, of which the Search tab shows only one at a time. */
    submit() {
      const { search, shop } = store.getState();
      operations.setIsSearchInputFocused(false);
      const params: Record<string, string> = {};
      // An empty search leaves the parameter out, so the listing opens with `{}`.
      if (!checkForEmptyString(shop.userSearch)) params.search = shop.userSearch;
      // Only the presence of ids matters here. Emptying them makes the choice hold for a single
      // submit.
      if (search.auctionIds?.length) {
        params.auction_type = AuctionTypeEnum.fixedPrice;
        operations.setSearchAuctionIds();
      }
      // Replacing keeps the depth of the stack, so going back doesn't pass through earlier
      // searches.
      if (!isAtRoot && route.name === PageNames.buy) {
        navigation.replace(PageNames.buy, params);
        return;
      }
      if (!isAtRoot) navigation.popToTop();
      navigation.push(PageNames.buy, params);
    },
  };
}
