import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FeatureFlagsEnum } from '../../flags/featureFlag';
import useDecision from '../../flags/useDecision';
import { useShownSelector } from '../../frame/useShownSelector';
import { userSearchOperations } from '../../store/connectors/withShop';
import { useOperations } from '../../store/hooks';
import type { Lot } from '../../types/lot';
import { MobileSearchBar } from './bar/MobileSearchBar';
import { WideSearchBar } from './bar/WideSearchBar';
import { type TypeAheadSearches, useTypeAhead } from './useTypeAhead';

export interface SearchBarProps extends TypeAheadSearches {
  /** "MOBILE" is a button that leads to the Search tab, all others a field with its results. */
  pallet?: string;
  /** Submitted when nothing has been typed. */
  defaultValue?: string;
  /** The search of the current page: the field shows it, except while somebody types. */
  searchParam?: string;
  showOnly?: string;
  searchItems?: Lot[];
  marketplaceSearchItems?: Lot[];
  /** Why a search brought nothing, and how to repeat it. */
  searchFailure?: string;
  marketplaceSearchFailure?: string;
  repeatSearch?: () => unknown;
  searchTotal?: number;
  algoliaSearchTotal?: number;
  marketplaceSearchTotal?: number;
  algoliaMarketplaceSearchTotal?: number;
  /** The submit. `auctionIds` holds the marketplace's id when its tab was pressed last. */
  onClick: (query: string, isItemId: boolean, auctionIds?: string[]) => void;
  /** Told when the compact form opens and closes its field. */
  hideLogo?: (isWidened: boolean) => void;
  isSearchTab?: boolean;
  /** Without effect. */
  savedSearches?: unknown;
  /** Without effect. */
  isSavedSearchLoading?: boolean;
}

/** The search of the navigation bar: shows results while typing and opens the listing on submit. */
export function SearchBar(props: SearchBarProps) {
  const { searchParam, showOnly } = props;
  const { saveSearch, resetSearch } = useOperations(userSearchOperations);
  const userSearch = useShownSelector(({ shop }) => shop.userSearch) ?? '';
  const [text, setText] = useState<string | undefined>(searchParam ?? userSearch);
  const [isOpen, setIsOpen] = useState(false);
  const [auctionIds, setAuctionIds] = useState<string[]>();
  const { search, isSettled } = useTypeAhead(props, showOnly);
  const isHosted = useDecision(FeatureFlagsEnum.algoliaSearch).decision.enabled;
  const startsEmpty = useDecision(FeatureFlagsEnum.saveSearch).decision.enabled;

  const leave = useCallback(() => {
    setIsOpen(false);
    if (searchParam !== undefined) setText(searchParam);
  }, [searchParam]);
  // Whoever comes back to the page finds it uncovered, below the words of its results.
  useFocusEffect(
    useCallback(() => {
      leave();
      return leave;
    }, [leave]),
  );

  const clear = () => {
    setText(undefined);
    resetSearch();
  };
  const type = (typed: string) => {
    setText(typed);
    if (typed) saveSearch(typed);
    else resetSearch();
    search(typed);
    setIsOpen(true);
  };
  const submit = () => {
    props.onClick(text ?? props.defaultValue ?? '', false, auctionIds);
    clear();
  };

  const panel = {
    data: props.searchItems,
    marketplaceData: props.marketplaceSearchItems,
    failure: props.searchFailure,
    marketplaceFailure: props.marketplaceSearchFailure,
    onRetry: props.repeatSearch,
    numberOfAuctionResults: (isHosted && props.algoliaSearchTotal) || props.searchTotal,
    numberOfMarketplaceSearchResults:
      (isHosted && props.algoliaMarketplaceSearchTotal) || props.marketplaceSearchTotal,
    isSearchPromiseResolved: isSettled,
    searchValue: text,
    updateAuctionId: setAuctionIds,
    onClickHandler: submit,
  };

  // Nothing is asked for an empty query, so there would never be an answer to show.
  const hasResults = isOpen && Boolean(text?.trim());

  if (props.pallet === 'MOBILE') {
    return (
      <MobileSearchBar
        text={text}
        userSearch={userSearch}
        isOpen={hasResults}
        isSearchTab={props.isSearchTab}
        panel={panel}
        onType={type}
        onSubmit={submit}
        onLeave={leave}
        onWiden={(isWidened) => {
          if (!isWidened) clear();
          props.hideLogo?.(isWidened);
        }}
      />
    );
  }
  return (
    <WideSearchBar
      text={text}
      isOpen={hasResults}
      panel={panel}
      onType={type}
      onSubmit={submit}
      onClear={clear}
      onFocus={() => {
        if (!startsEmpty || hasResults) return;
        clear();
        setIsOpen(true);
      }}
      onLeave={leave}
    />
  );
}
