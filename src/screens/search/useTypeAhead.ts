/*
 * Waits for a pause in the typing, then searches lots and listings through the store operations it
 * is given. It returns no results, only `search`, to be called with each new text, and
 * `isSettled`, which says whether the newest text has had both its answers. Refs hold the timer,
 * the number of the newest text and the current inputs, so they outlast a render without causing
 * one.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { track } from '../../analytics/productAnalytics';
import { AWSQueryParams } from '../../config/sorts';
import { FeatureFlagsEnum } from '../../flags/featureFlag';
import useDecision from '../../flags/useDecision';
import type { SearchOperations } from '../../store/connectors/withSearch';
import { MARKETPLACE_AUCTION_ID } from '../../utils/search/lotLists';
import { checkForEmptyString } from '../../utils/validation';

const QUIET_TIME = 500;
const SIZE = 10;

export type TypeAheadSearches = Pick<
  SearchOperations,
  | 'getAlgoliaSearchData'
  | 'getAlgoliaMarketplaceSearchData'
  | 'getSearchData'
  | 'getMarketplaceSearchData'
>;

/** Searches lots and listings side by side when the typing pauses. */
export function useTypeAhead(searches: TypeAheadSearches, showOnly = '') {
  const [isSettled, setIsSettled] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newestText = useRef(0);
  const isHosted = useDecision(FeatureFlagsEnum.algoliaSearch).decision.enabled;

  // `search` stays the same function between renders, so it would keep the first operations and
  // flag; the timer reads the current ones here when it fires.
  const latest = useRef({ searches, showOnly, isHosted });
  useEffect(() => {
    latest.current = { searches, showOnly, isHosted };
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  const search = useCallback((keyword: string) => {
    clearTimeout(timer.current);
    setIsSettled(false);
    // Blank texts count too, so an answer still on its way for "car" settles nothing once the
    // field is emptied.
    newestText.current += 1;
    const own = newestText.current;
    timer.current = setTimeout(async () => {
      if (checkForEmptyString(keyword)) return;
      track('home-search', { query: keyword });
      await searchBoth(keyword, latest.current);
      // The answer to an earlier text must not pass for that of the text now in the field.
      if (own === newestText.current) setIsSettled(true);
    }, QUIET_TIME);
  }, []);

  return { search, isSettled };
}

interface Way {
  searches: TypeAheadSearches;
  showOnly: string;
  isHosted: boolean;
}

function searchBoth(keyword: string, { searches, showOnly, isHosted }: Way) {
  const kind = AWSQueryParams.search;
  const common = { keyword, size: SIZE, showOnly };
  const marketplace = [
    kind,
    keyword,
    undefined,
    SIZE,
    undefined,
    showOnly,
    [MARKETPLACE_AUCTION_ID],
  ] satisfies Parameters<TypeAheadSearches['getMarketplaceSearchData']>;

  console.log(isHosted ? 'ALGOLIA STUDY PARTICIPANT' : 'NOT ALGOLIA STUDY PARTICIPANT');
  // `allSettled` never rejects, so a failed search counts as answered and does not hold back the
  // other one.
  return Promise.allSettled(
    isHosted
      ? [
          searches.getAlgoliaSearchData({ query: kind, ...common }),
          searches.getAlgoliaMarketplaceSearchData(...marketplace),
        ]
      : [
          searches.getSearchData({ queryType: kind, ...common }),
          searches.getMarketplaceSearchData(...marketplace),
        ],
  );
}
