/*
 * Renders a search result as a link with thumbnail, title and price, and for auction lots a header
 * with number and time above the title. The lot comes in as a prop and is only read; a press also
 * resets the search focus in the store. The row is memoized, so it skips rendering with its parent
 * while the lot object, place, tab kind and callback stay the same.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { searchOperations } from '../../../store/connectors/withSearch';
import { useOperations } from '../../../store/hooks';
import type { Lot } from '../../../types/lot';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, grays } from '../../../ui/theme/tokens';
import { createThumbnailImageURL } from '../../../utils/images';
import { mapLotStatusToTypes } from '../../../utils/lotStates';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { formatTestId } from '../../../utils/testIds';
import { getLotTimestamp, getSingleLotTimeText, getTimeFormatting } from '../../../utils/time';
import { lotLink } from '../../lot/lotLink';

interface SearchTabPanelItemProps {
  itemData: Lot;
  /**
   * Leaves out the auction header and is passed on to the lot's link. SearchTabPanel sets it for
   * rows of the marketplace tab.
   */
  isFixedPrice: boolean;
  /** The row's place, from 1 on. */
  index: number;
  /** Called before the lot opens. */
  onOpen?: () => void;
}

/** One result: a press shows the lot. */
export const SearchTabPanelItem = memo(function SearchTabPanelItem({
  itemData: lot,
  isFixedPrice,
  index,
  onOpen,
}: SearchTabPanelItemProps) {
  const { setIsSearchInputFocused } = useOperations(searchOperations);
  // Follows the window's width, so a resize renders the row again even though its props are
  // unchanged.
  const sheet = pickStyles(useWindowDimensions().width);

  return (
    <OrvAnchorButton
      app={lotLink(lot.meta_slug, isFixedPrice)}
      callBack={() => {
        // The store learns that the search input has lost its focus before the caller's own
        // callback runs.
        setIsSearchInputFocused(false);
        onOpen?.();
      }}
      accessibilityLabel={lot.title}
      testID={formatTestId(`${OrvDataTextId.searchBar.searchItems}-${lot.lot_id}-${index}`)}
      style={styles.row}
    >
      <View style={styles.thumbnail}>
        <OrvImage src={createThumbnailImageURL(lot)} style={styles.picture} />
      </View>
      <View style={styles.information}>
        {!isFixedPrice && <LotHeader lot={lot} />}
        <OrvText style={styles.title} numberOfLines={2} ellipsizeMode="tail">
          {lot.title}
        </OrvText>
      </View>
      <OrvText style={sheet.price}>{writePrice(lot)}</OrvText>
    </OrvAnchorButton>
  );
});

/** "Lot #12", and when it ends. */
function LotHeader({ lot }: { lot: Lot }) {
  // The default covers a lot that carries no number of bids.
  const { status, start_timestamp, end_timestamp, number_of_bids = 0 } = lot;
  // A falsy status skips the mapping and is kept as it is, which is why the calls below pass
  // lotType || undefined.
  const lotType = status && mapLotStatusToTypes(status);
  // Worked out again only when the type, the end or the number of bids changes. Without a type
  // there is no time left, and the formatted timestamp below takes its place.
  const timeLeft = useMemo(
    () => lotType && getSingleLotTimeText(lotType, end_timestamp, number_of_bids, false).timeLeft,
    [lotType, end_timestamp, number_of_bids],
  );
  const time = getLotTimestamp(lotType || undefined, end_timestamp, start_timestamp);
  // Loose equality catches both null and undefined, so a lot number of 0 would still show. The
  // trailing space parts the number from the clock.
  const lotNumber =
    lot.lot_number == null
      ? ''
      : `${appI18n.string(translationKeys.singleLot.lotNumber, { lotNumber: lot.lot_number })} `;
  return (
    <OrvText style={styles.header} numberOfLines={2}>
      {lotNumber}
      <OrvIcomoonIcon name="Clock" size={12} />
      {` ${timeLeft || getTimeFormatting(lotType || undefined, time)}`}
    </OrvText>
  );
}

/**
 * Serves both kinds of row: the current price comes first, then the minimum bid.
 */
function writePrice({ current_price, min_bid_price }: Lot): string {
  // With || a current price of 0 also falls through: 0 and a minimum bid of 50 give 50.
  const price = current_price || min_bid_price;
  // Only whole numbers are converted. A missing price or a fraction such as 25.5 shows as "--".
  return Number.isInteger(price) ? convertNumberToCurrency(price) : '--';
}

/**
 * The information column takes the width left between the thumbnail and the price, so long titles
 * wrap there and are cut after two lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  thumbnail: {
    width: 64,
    height: 64,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: grays.previewGray,
  },
  picture: { width: '100%', height: '100%' },
  information: { flex: 1, gap: 2 },
  header: { ...CommonTextStyles.caption4Text },
  title: { ...CommonTextStyles.body2Text },
});

/**
 * Built once when the module loads; each row then calls it with the window's width. The minimum
 * width of 72 keeps short prices in one column.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: {
    price: { ...CommonTextStyles.body1StrongText, minWidth: 72, textAlign: 'center' },
  },
  mobileStyle: { price: { textAlign: 'right' } },
});
