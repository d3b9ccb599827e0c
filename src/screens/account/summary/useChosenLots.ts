import { useCallback } from 'react';
import type { FilterOption } from '../../../config/options';
import type { UserLotQuery } from '../../../types/bid';
import { useStoredList } from '../../ownLists/useStoredList';
import type { ListingKind } from '../lists/listingKind';
import { getListQuery } from '../lists/listQuery';

interface Choice {
  filter?: FilterOption;
  sort: string;
  /** What the services are asked for. */
  query: UserLotQuery;
}

interface ChosenLotsOptions {
  title: string;
  filters: readonly FilterOption[];
  isSelling: boolean;
  selectedLotTab: ListingKind;
  /** Loads the list into the store. */
  getUserLotList: (query: UserLotQuery) => Promise<{ success: boolean }>;
}

/** Which of the user's lots a list shows, and in which order. Every choice loads them anew. */
export function useChosenLots(options: ChosenLotsOptions) {
  const { title, filters, isSelling, selectedLotTab, getUserLotList } = options;
  const choose = (filter = filters[0], sort?: string): Choice => {
    const query = getListQuery({ title, isSelling, selectedLotTab, filter, sort });
    return { filter, sort: sort ?? query.sortType, query };
  };
  const list = useStoredList({
    first: choose(),
    // Whoever else loads the list wants the same lots.
    isStored: () => true,
    load: ({ query }) => getUserLotList(query),
  });
  const { query: choice, isLoading, hasFailed, show, refresh } = list;
  return {
    choice,
    isLoading,
    hasFailed,
    retry: () => show(choice),
    refresh: useCallback(() => refresh(), [refresh]),
    chooseFilter: (filter?: FilterOption) => show(choose(filter, choice.sort)),
    chooseSort: (sort: string) => {
      const { filter } = choice;
      const auctionType = isSelling ? selectedLotTab : undefined;
      const query = { ...choose(filter, sort).query, queryType: filter?.value, sortType: sort };
      show({ filter, sort, query: { ...query, auctionType } });
    },
  };
}
