import { memo } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import type { LotType } from '../../../utils/lotStates';
import { formatTestId } from '../../../utils/testIds';
import { checkForDesktopWidth, getRowLayoutWidth } from '../../../utils/width';
import { useLiveLot } from '../live/useLiveLot';
import { useWatchStar, type WatchRequest } from '../watch/useWatchStar';
import { WatchButton } from '../watch/WatchButton';
import { LotCardImage } from './LotCardImage';
import { LotCardPrice } from './LotCardPrice';
import { LotCardTitle } from './LotCardTitle';
import { LotItemCardTimer } from './LotItemCardTimer';
import { pickLotListStyles } from './LotListStyles';
import { RemoveBidButton, type RemoveBidButtonProps } from './RemoveBidButton';

export interface LotItemCardProps {
  id: string;
  /** Names the lot's page. Without it the card leads nowhere. */
  slug?: string;
  title?: string;
  lotNumber?: number | string;
  /** The address of the picture. */
  imageKey?: string;
  price?: number;
  /** In percent. */
  buyersPremium?: number;
  /** Decides which rule for the buyer's premium holds. */
  lotEndTimeStamp?: string;
  reserve?: number;
  status?: LotType;
  /** What the time line tells: the start of a preview lot, the end or the sale of others. */
  timeStamp?: string;
  numberOfBids?: number;
  isFixedPrice?: boolean;
  isOffersAllowed?: boolean;
  isSimpleAuction?: boolean;
  isTrending?: boolean;

  /** The picture beside the text instead of above it. */
  listView?: boolean;
  /** Of the filters beside the list: little room leaves a card in list view its form for phones. */
  columnWidth?: number;
  /** A grid card as wide as its place. */
  setFullWidthGrid?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  dataTextIdPrefix?: string;
  addToWatchList?: WatchRequest;

  /** The card stands in the list of bids that are about to be placed together. */
  isBulkBid?: boolean;
  bulkBidAmount?: number;
  removeBidFromQueue?: RemoveBidButtonProps['removeBidFromQueue'];
  isErrorShown?: boolean;
}

/**
 * One lot in a list, as `<LotItemCard {...getLotCardProps(lot)} />`. It finds out by itself whether
 * the lot is watched and what it costs by now. Keep styles and callbacks stable, so that it redraws
 * for its own lot only.
 */
export const LotItemCard = memo(function LotItemCard(props: LotItemCardProps) {
  const { id, listView, isFixedPrice, numberOfBids = 0, isBulkBid, bulkBidAmount } = props;
  const width = getRowLayoutWidth(useWindowDimensions().width, props.columnWidth);
  const styles = pickLotListStyles(width);
  const isWide = checkForDesktopWidth(width);
  const { ref, status, timeStamp } = useLiveLot(props);
  const star = useWatchStar(id, props.title, props.addToWatchList);
  const testID = getCardTestId(props);

  const image = <LotCardImage {...props} testID={testID} />;
  const heading = <LotCardTitle {...props} {...{ status, timeStamp, testID }} />;
  const watchButton = props.addToWatchList && (
    <WatchButton {...star} listView={listView} testID={`${testID}-watch-list-icon`} />
  );
  const removeBidButton = bulkBidAmount && props.removeBidFromQueue && (
    <RemoveBidButton
      lotId={id}
      bidAmount={bulkBidAmount}
      removeBidFromQueue={props.removeBidFromQueue}
      isWide={isWide}
      testID={testID}
    />
  );

  if (!listView) {
    return (
      <View
        ref={ref}
        testID={testID}
        style={[
          styles.itemContainer,
          styles.itemContainerGrid,
          props.setFullWidthGrid && styles.fullWidthGrid,
          props.containerStyles,
        ]}
      >
        <View style={styles.gridList}>
          {image}
          <View style={styles.itemTextContainerGrid}>
            {heading}
            <View style={styles.itemPriceContainer}>
              <LotCardPrice {...props} status={status} />
              {!isFixedPrice && timeStamp ? (
                <View style={styles.itemFooter}>
                  <LotItemCardTimer {...{ status, timeStamp, numberOfBids }} />
                </View>
              ) : null}
            </View>
          </View>
        </View>
        {watchButton}
      </View>
    );
  }
  return (
    <View
      ref={ref}
      testID={testID}
      style={[styles.itemContainer, styles.itemContainerList, props.containerStyles]}
    >
      <View style={styles.gridView}>
        {image}
        <View style={styles.itemTextContainerList}>
          {heading}
          <LotCardPrice {...props} status={status} />
        </View>
        {isWide && (
          <View style={styles.itemButtonContainer}>
            {isBulkBid && bulkBidAmount ? removeBidButton : watchButton}
          </View>
        )}
        {!isWide && isBulkBid && removeBidButton}
      </View>
    </View>
  );
});

function getCardTestId({ id, isFixedPrice, dataTextIdPrefix }: LotItemCardProps): string {
  const { fixedPriceItem, auctionItem } = OrvDataTextId.lotItemCards;
  const base = `${isFixedPrice ? fixedPriceItem : auctionItem}-${id}`;
  return dataTextIdPrefix ? formatTestId(`${base}-${dataTextIdPrefix}`) : base;
}
