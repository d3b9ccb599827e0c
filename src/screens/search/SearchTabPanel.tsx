import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlag, FeatureFlagsEnum } from '../../flags/featureFlag';
import useDecision from '../../flags/useDecision';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { appI18n, translationKeys } from '../../i18n/i18n';
import type { Lot } from '../../types/lot';
import { LoadFailed } from '../../ui/LoadFailed';
import { OwnPlace } from '../../ui/OwnPlace';
import { OrvText } from '../../ui/orv/OrvText';
import { mainColumn } from '../../ui/theme/commonStyles';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { color, grays } from '../../ui/theme/tokens';
import { MARKETPLACE_AUCTION_ID } from '../../utils/search/lotLists';
import { SearchTab } from './panel/SearchTab';
import { SearchTabPanelItem } from './panel/SearchTabPanelItem';

export interface SearchTabPanelProps {
  /** Lots of auctions; absent while no search has been answered. */
  data?: Lot[];
  /** Marketplace listings; absent while no search has been answered. */
  marketplaceData?: Lot[];
  /** Why the search for lots, or for listings, brought nothing. */
  failure?: string;
  marketplaceFailure?: string;
  /** Searches again after a failure. */
  onRetry?: () => unknown;
  /** How many matches there are, also beyond those shown. */
  numberOfAuctionResults?: number;
  numberOfMarketplaceSearchResults?: number;
  /** False while the last search is under way. */
  isSearchPromiseResolved?: boolean;
  /** Fills the screen of a phone. */
  isMobile?: boolean;
  searchValue?: string;
  /** Told the marker of every tab pressed: none for auctions, else the marketplace's id. */
  updateAuctionId?: (auctionIds?: string[]) => void;
  /** Submits the search, on a press of the tab that is already open. */
  onClickHandler?: () => void;
  /** Called before a lot opens. Keep it stable. */
  onOpenLot?: () => void;
  /** Without effect. */
  savedSearches?: unknown;
  /** Without effect. */
  isSavedSearchLoading?: boolean;
}

const MOST_ROWS = 10;

/** What a search finds while its text is being typed. */
export function SearchTabPanel(props: SearchTabPanelProps) {
  const { data, marketplaceData, isSearchPromiseResolved, isMobile, searchValue } = props;
  const [isMarketplace, setIsMarketplace] = useState(false);
  const hasTabs = useFeatureFlag(FeatureFlag.legacyMarketplace);
  const isPrivateSales = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const { enabled: hasCounts } = useDecision(FeatureFlagsEnum.searchPageTotalResults).decision;

  const isLoading = !isSearchPromiseResolved || !data || !marketplaceData;
  const [wasAnswered, setWasAnswered] = useState(false);
  useEffect(() => {
    if (!isLoading) setWasAnswered(true);
  }, [isLoading]);

  const countOf = (total?: number) => (hasCounts && !isLoading ? total : undefined);

  const openTab = (toMarketplace: boolean) => {
    setIsMarketplace(toMarketplace);
    props.updateAuctionId?.(toMarketplace ? [MARKETPLACE_AUCTION_ID] : undefined);
    if (toMarketplace === isMarketplace) props.onClickHandler?.();
  };

  const lots = isMarketplace ? marketplaceData : data;
  const failure = isMarketplace ? props.marketplaceFailure : props.failure;
  const body = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other results are read from their top
  useEffect(() => body.current?.scrollTo({ y: 0, animated: false }), [lots]);

  return (
    <View style={[styles.panel, !isMobile && !searchValue && styles.unsearched]}>
      {hasTabs && (wasAnswered || !isLoading) && (
        <View style={styles.tabs} role="tablist">
          <SearchTab
            title="Auction"
            count={countOf(props.numberOfAuctionResults)}
            isSelected={!isMarketplace}
            onPress={() => openTab(false)}
          />
          <SearchTab
            title={isPrivateSales ? 'Private Sales' : 'Marketplace'}
            count={countOf(props.numberOfMarketplaceSearchResults)}
            isSelected={isMarketplace}
            onPress={() => openTab(true)}
          />
        </View>
      )}
      <ScrollView
        ref={body}
        style={styles.body}
        contentContainerStyle={mainColumn}
        // As "on-drag", which in a browser also takes the focus when rows change under the typing.
        onScrollBeginDrag={Keyboard.dismiss}
        keyboardShouldPersistTaps="handled"
      >
        {isLoading || !lots ? (
          <ActivityIndicator size="large" color={grays.otherTextGray} style={styles.message} />
        ) : failure ? (
          <LoadFailed text={failure} onRetry={() => props.onRetry?.()} />
        ) : lots.length === 0 ? (
          <OrvText style={[CommonTextStyles.body1Text, styles.message]}>
            {appI18n.string(translationKeys.search.noDataHeading)}
          </OrvText>
        ) : (
          lots
            .filter(({ title }) => title)
            .slice(0, MOST_ROWS)
            .map((lot, position) => (
              <OwnPlace key={lot.lot_id}>
                {() => (
                  <SearchTabPanelItem
                    itemData={lot}
                    index={position + 1}
                    isFixedPrice={isMarketplace}
                    onOpen={props.onOpenLot}
                  />
                )}
              </OwnPlace>
            ))
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, width: '100%', backgroundColor: color.lightBackground1 },
  unsearched: { width: 495 },
  tabs: {
    flexDirection: 'row',
    gap: 24,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  body: { flex: 1 },
  // Near the top, where no keyboard covers it.
  message: { marginVertical: 64, alignSelf: 'center', color: color.lightForeground3 },
});
