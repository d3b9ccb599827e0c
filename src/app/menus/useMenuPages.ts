/*
 * Builds the entries of the navigation menus from the login state, two feature flags, one decision
 * and the auctions in the search store. getNavBarData is handed to useHeaderRequest, and the
 * selectors read the auctions from the store.
 */
import { useMemo } from 'react';
import type { NavPageItem } from '../../config/navMenus';
import { FeatureFlag, FeatureFlagsEnum } from '../../flags/featureFlag';
import useDecision from '../../flags/useDecision';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { searchOperations } from '../../store/connectors/withSearch';
import { useAppSelector, useOperations } from '../../store/hooks';
import type { Auction } from '../../types/auction';
import { deepEqual } from '../../utils/objects';
import { getMenuPages } from './getMenuPages';
import { useHeaderRequest } from './useHeaderRequest';

/** The same auctions, asked for again, are no news: an open menu would go back to its beginning. */
const areSame = (first?: Auction[], second?: Auction[]) =>
  first === second || Boolean(first && second && deepEqual(first, second));

/** The entries of the navigation menus, which stay the same list until something changes. */
export function useMenuPages(isLoggedIn: boolean): NavPageItem[] {
  const { getNavBarData } = useOperations(searchOperations);
  useHeaderRequest({ name: 'auctions', send: getNavBarData });

  const hasMarketplace = useFeatureFlag(FeatureFlag.legacyMarketplace);
  const isPrivateSales = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // areSame replaces the default identity check, so an equal copy keeps the old reference and the
  // memo below holds. Two undefined lists count as the same, but undefined against an empty list
  // is a change.
  const allAuctions = useAppSelector(({ search }) => search.allAuctions, areSame);
  const thematicAuctions = useAppSelector(
    ({ search }) => search.navData?.thematicAuctions,
    areSame,
  );

  // Each value given to getMenuPages has to be in the dependency list too; one left out would
  // leave the menu stale after it changes.
  return useMemo(
    () =>
      getMenuPages({
        isLoggedIn,
        hasMarketplace,
        isPrivateSales,
        showsPayouts,
        allAuctions,
        thematicAuctions,
      }),
    [isLoggedIn, hasMarketplace, isPrivateSales, showsPayouts, allAuctions, thematicAuctions],
  );
}
