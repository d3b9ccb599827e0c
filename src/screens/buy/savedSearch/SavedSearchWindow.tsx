/*
 * Shows a short list of saved searches under a heading. It has three states, tested in this order:
 * no searches gives a hint on what saving is for, loading gives a spinner, and otherwise the first
 * few searches become rows. The link to the full list appears as soon as there is at least one
 * search, also while loading.
 */
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SavedSearch } from '../../../types/savedSearch';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { grays } from '../../../ui/theme/tokens';
import { SavedSearchWindowItem } from './SavedSearchWindowItem';

interface SavedSearchWindowProps {
  /**
   * May be missing, which counts as an empty list.
   */
  savedSearches?: readonly SavedSearch[];
  isSavedSearchLoading?: boolean;
}

/**
 * The list is cut from its start, so the order given by the owner decides which searches are seen:
 * of six, the first four are.
 */
const MOST_SHOWN = 4;

const { Account } = translationKeys;

/** The user's saved searches, each with the number of new results. */
export function SavedSearchWindow(props: SavedSearchWindowProps) {
  const { savedSearches = [], isSavedSearchLoading } = props;
  const { list } = pickStyles(useWindowDimensions().width);
  // Emptiness is tested before loading, so the hint wins over the spinner when there are no
  // searches.
  const isEmpty = savedSearches.length === 0;
  const viewAll = appI18n.string(Account.savedSearch.viewAll);
  // A row's number is the sum of auction and marketplace matches, with a missing count taken as 0:
  // 3 and 3 give 6, and 3 with none gives 3. The id serves as key, so it has to differ between
  // searches.
  return (
    <View style={list}>
      <View style={styles.header}>
        <OrvText role="heading" style={CommonTextStyles.body1StrongText}>
          {appI18n.string(Account.summary.userLots.savedSearch)}
        </OrvText>
        {!isEmpty && (
          <OrvAnchorButton href={OrvPageLinks.accountSavedSearch} accessibilityLabel={viewAll}>
            <OrvText style={[CommonTextStyles.body2Text, CommonTextStyles.underlineText]}>
              {viewAll}
            </OrvText>
          </OrvAnchorButton>
        )}
      </View>
      {isEmpty ? (
        <View style={styles.empty}>
          <OrvText style={CommonTextStyles.body1StrongText}>Find Listings Faster</OrvText>
          <OrvText style={CommonTextStyles.body2Text}>
            {appI18n.string(Account.savedSearch.getNotified)}
          </OrvText>
        </View>
      ) : isSavedSearchLoading ? (
        <ActivityIndicator color={grays.otherTextGray} />
      ) : (
        <ScrollView>
          {savedSearches.slice(0, MOST_SHOWN).map((saved) => (
            <SavedSearchWindowItem
              key={saved.savedSearchId}
              icon={saved.icon}
              title={saved.name}
              totalResults={(saved.matchCountAuction ?? 0) + (saved.matchCountMarketplace ?? 0)}
              url={saved.linkUrl}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The height limit holds at any width, and longer content scrolls inside it; mobile windows lift
 * just the limit on the width.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({ list: { maxHeight: 500, width: '100%', maxWidth: 485 } }),
  mobileStyle: StyleSheet.create({ list: { maxWidth: '100%' } }),
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  empty: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
});
