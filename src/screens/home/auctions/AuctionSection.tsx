/*
 * Shows the auctions on Home with a heading and a link to the page for buying. It has three
 * states: a skeleton while auctions is undefined, nothing at all when the list has no auction with
 * a fitting status, and otherwise the tiles. Which auctions become tiles is decided by
 * chooseAuctionTiles, not here.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { RootScreens } from '../../../config/routes';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Auction } from '../../../types/auction';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { pushTo } from '../../../ui/orv/useInAppLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { AuctionTileList } from './AuctionTileList';
import { AuctionTileSkeleton } from './AuctionTileSkeleton';
import { chooseAuctionTiles } from './chooseAuctionTiles';

const { multipleAuctionTitle, tile } = translationKeys.Auctions;
const { auctionsContainer, viewAll } = OrvDataTextId.homePage;

interface AuctionSectionProps {
  /** Missing while they load for the first time. */
  auctions?: Auction[];
}

/**
 * Compared exactly, including upper case. One match is enough to keep the section, and the list
 * does not filter the tiles.
 */
const shownStatuses = ['Active', 'Preview', 'Completed'];

/** The auctions that run, open soon or are in extended bidding. */
export const AuctionSection = memo(function AuctionSection({ auctions }: AuctionSectionProps) {
  // The flag changes only the wording of the link, not its target.
  const showsAll = useDecision(FeatureFlagsEnum.viewAllItemsABTest).decision.enabled;
  const linkTitle = appI18n.string(showsAll ? tile.viewAllVariation : tile.viewAll);
  // Stands before the early return because hooks must run in the same order at each render. It
  // also keeps the same array for the tile list until auctions itself changes.
  const tiles = useMemo(() => chooseAuctionTiles(auctions ?? []), [auctions]);
  // An empty array ends here, since some() finds nothing in it; undefined goes on to the skeleton.
  // A missing status is read as '' and doesn't match.
  if (auctions && !auctions.some(({ status = '' }) => shownStatuses.includes(status))) return null;

  return (
    <View testID={auctionsContainer} style={styles.section}>
      <View style={styles.header}>
        <OrvText
          role="heading"
          style={[CommonTextStyles.subtitle1Text, CommonTextStyles.lightForeground1Text]}
        >
          {appI18n.string(multipleAuctionTitle)}
        </OrvText>
        <OrvAnchorButton
          href={OrvPageLinks.buy}
          app={pushTo(RootScreens.buy)}
          accessibilityLabel={linkTitle}
          testID={viewAll}
        >
          <OrvText style={[CommonTextStyles.body2StrongText, styles.link]}>{linkTitle}</OrvText>
        </OrvAnchorButton>
      </View>
      {auctions ? <AuctionTileList auctions={tiles} /> : <AuctionTileSkeleton />}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingVertical: 14 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  link: { color: color.primary500 },
});
