/*
 * Three separate effects dispatch navigation actions for an account page. A guest is popped to the
 * account menu, and the other two effects then do nothing, so they can't compete with it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { PageNames } from '../../config/pageNames';
import { AccountScreensEnums } from '../../config/routes';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import type { AccountRouteParams } from '../../types/routes';
import { getStandIn } from './accountPages';

/** Leads on from pages that others have taken the place of, and guests to the menu. */
export function useRedirects({ pageName, tabName }: AccountRouteParams, isLoggedIn: boolean): void {
  const navigation = useNavigation();
  const hasMarketplace = useFeatureFlag(FeatureFlag.legacyMarketplace);

  useEffect(() => {
    // Whatever tab is in front stays there.
    if (!isLoggedIn) navigation.dispatch(StackActions.popTo(PageNames.accountMenu));
  }, [navigation, isLoggedIn]);

  useEffect(() => {
    if (!isLoggedIn || pageName !== AccountScreensEnums.balance) return;
    const payouts = { pageName: AccountScreensEnums.payouts };
    // A push leaves the balance page underneath, so going back returns to it.
    navigation.dispatch(StackActions.push(PageNames.account, payouts));
  }, [navigation, isLoggedIn, pageName]);

  useEffect(() => {
    // A guest gives false here and dispatches nothing. Unlike the push above, the replace takes
    // the old page out of the stack, so going back doesn't meet it again.
    const standIn = isLoggedIn && getStandIn({ pageName, tabName }, hasMarketplace);
    if (standIn) navigation.dispatch(StackActions.replace(PageNames.account, standIn));
  }, [navigation, isLoggedIn, pageName, tabName, hasMarketplace]);
}
