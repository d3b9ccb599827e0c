/*
 * Shows the tabs above a selling list that switch between auction lots and fixed-price listings.
 * The title decides whether there are tabs and which ones, and a press opens the account page for
 * the same list with the other tab name. Titles are compared as translated texts, so they must
 * come from the same translation keys as those used here.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useWindowDimensions, View } from 'react-native';
import { PageNames } from '../../../config/pageNames';
import { AccountTabEnums } from '../../../config/routes';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import {
  checkIfSellingScreen,
  mapSellingTitleToScreen,
} from '../../../utils/account/accountScreens';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { Tabs } from '../../ownLists/Tabs';
import type { ListingKind } from './listingKind';

interface AccountLotTypeTabBarProps {
  /** The title of the list. */
  title: string;
  selectedLotTab: ListingKind;
}

const { userLots } = translationKeys.Account.summary;
const auction = {
  title: appI18n.string(translationKeys.Auctions.title),
  kind: 'Auction',
  tabName: AccountTabEnums.auction,
};
const fixedPrice = {
  title: appI18n.string(translationKeys.fixedPrice.title),
  kind: 'Fixed_Price',
  tabName: AccountTabEnums.fixedPrice,
};
/**
 * These lists get the auction tab alone.
 */
const auctionsOnly = [userLots.previewList, userLots.awaitingPaymentList, userLots.unsoldList].map(
  (key) => appI18n.string(key),
);

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** Leads from the lots that the user sells at auction to the listings at a fixed price, and back. */
export function AccountLotTypeTabBar({ title, selectedLotTab }: AccountLotTypeTabBarProps) {
  const navigation = useNavigation();
  const styles = pickStyles(useWindowDimensions().width);
  const hasMarketplace = useFeatureFlag(FeatureFlag.legacyMarketplace);
  // The list of received payments has its tabs even while the marketplace flag is off.
  const hasTabs = hasMarketplace || title === appI18n.string(userLots.paymentReceivedList);
  // Stands below the hooks, which must run on each render.
  if (!hasTabs || !checkIfSellingScreen(title)) return null;

  // With the auction tab alone, a selected kind of "Fixed_Price" finds no match and no tab is
  // marked.
  const tabs = auctionsOnly.includes(title) ? [auction] : [auction, fixedPrice];
  return (
    <View style={styles.tabBar} role="tablist">
      <Tabs
        options={tabs}
        selected={tabs.find(({ kind }) => kind === selectedLotTab)?.title}
        onSelect={({ tabName }) => {
          // The choice is pushed as a new page and not kept as state, so going back returns to the
          // former tab.
          const params = { pageName: mapSellingTitleToScreen(title), tabName };
          navigation.dispatch(StackActions.push(PageNames.account, params));
        }}
      />
    </View>
  );
}
