/*
 * Puts together the bidding panel of a lot: the figures on top, the controls while the lot's state
 * allows them, and the notes below. `useBidEntry` turns the current bid, the user's maximum and
 * the count into what `BidButton` needs, while most other values are passed through from the page
 * or read from `lotItem`. The panel keeps no state of its own.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Lot } from '../../../types/lot';
import { whenToShowBidding } from '../../../utils/lotStates';
import { checkForDesktopWidth } from '../../../utils/width';
import { BidButton } from '../bid/BidButton';
import { useBidEntry } from '../bid/useBidEntry';
import { LotSalesHistoryInfo } from '../notes/LotSalesHistoryInfo';
import { LotShipInfo, SINGLE_CARDS } from '../notes/LotShipInfo';
import { TariffDisclaimer } from '../notes/TariffDisclaimer';
import { LotBidInfo, type LotBidInfoProps } from './LotBidInfo';

/**
 * Figures that can change while the page is open come as props of their own, apart from `lotItem`.
 * Their types are those of `LotBidInfo`, which gets them unchanged.
 */
interface LotBiddingDetailsProps
  extends Pick<
    LotBidInfoProps,
    | 'numberOfBids'
    | 'isCountKnown'
    | 'currentBid'
    | 'isOpeningPrice'
    | 'lotType'
    | 'userLotType'
    | 'reserveText'
    | 'toggleBidHistory'
  > {
  lotItem: Lot;
  /**
   * Missing counts as 0, and `LotBidInfo` then leaves out the row for the user's maximum.
   */
  userMaxBid?: number;
  /**
   * `BidButton` gets it as it is, but `LotBidInfo` gets an empty text for a withdrawn lot and so
   * draws no time row.
   */
  timestamp: string;
  isBiddingLoading: boolean;
  isBiddingDisabled: boolean;
  isProcessing: boolean;
  isWatchlistItem: boolean;
  isUserLoggedIn: boolean;
  /**
   * The amount is optional because the custom bid of a guest calls this without one.
   */
  selectBid: (amount?: string) => void;
  addToWatchList: () => void;
  handleRemoveWatchList: () => void;
  onShare: () => void;
}

/** The bidding beside a lot's pictures, or below them on a phone. */
export const LotBiddingDetails = memo(function LotBiddingDetails(props: LotBiddingDetailsProps) {
  const { lotItem, currentBid, userMaxBid = 0, numberOfBids, lotType, selectBid } = props;
  // The hook follows the window, so turning a device or resizing a browser switches the layout.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // Called on each render, even when no controls are drawn: hooks must not depend on the lot's
  // state.
  const entry = useBidEntry({ currentBid, userMaxBid, numberOfBids, selectBid });

  // In `BidButton` the spread of `entry` has to stay first, since the `selectCustomBid` after it
  // replaces the one from `entry` for guests. Single cards alone get the sales history; the
  // shipping and tariff notes are always placed here and hide themselves by their flags.
  return (
    <View style={[styles.panel, isWide && styles.widePanel]}>
      <LotBidInfo
        currentBid={currentBid}
        isOpeningPrice={props.isOpeningPrice}
        numberOfBids={numberOfBids}
        isCountKnown={props.isCountKnown}
        secretMaxBid={userMaxBid}
        // Nobody knows whether a withdrawn lot will ever start.
        timeStamp={lotItem.status === 'Withdrawn' ? '' : props.timestamp}
        lotType={lotType}
        userLotType={props.userLotType}
        buyersPremium={lotItem.buyer_premium}
        reserveText={props.reserveText}
        lotTitle={lotItem.title}
        extendedBiddingDuration={lotItem.extended_bidding_duration}
        lotEndTimeStamp={lotItem.end_timestamp}
        isSimpleAuction={lotItem.simple_auction_info !== undefined}
        numberOfViews={lotItem.views_last_day}
        isTrending={lotItem.is_trending}
        toggleBidHistory={props.toggleBidHistory}
      />
      {whenToShowBidding(lotType) ? (
        <BidButton
          {...entry}
          // Guests are asked to sign in.
          selectCustomBid={props.isUserLoggedIn ? entry.selectCustomBid : () => selectBid()}
          addToWatchList={props.addToWatchList}
          removeFromWatchlist={props.handleRemoveWatchList}
          watchlistAdded={props.isWatchlistItem}
          isUserLoggedIn={props.isUserLoggedIn}
          lotType={lotType}
          userLotType={props.userLotType}
          timestamp={props.timestamp}
          lotTitle={lotItem.title}
          isProcessing={props.isProcessing}
          isWeeklyAuction={lotItem.auction_type === 'Weekly'}
          isBiddingLoading={props.isBiddingLoading}
          isBiddingDisabled={props.isBiddingDisabled}
          onShare={props.onShare}
          styles={styles.controls}
        />
      ) : null}
      {lotItem.item_type === SINGLE_CARDS ? <LotSalesHistoryInfo lot={lotItem} /> : null}
      <LotShipInfo
        lotItemType={lotItem.item_type}
        isCustomShipping={lotItem.enable_custom_shipping}
      />
      <TariffDisclaimer />
    </View>
  );
});

/**
 * `widePanel` comes second in the style list, so its padding of 10 replaces the 20 of `panel`. At
 * half the width it leaves the other half of the row free.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: 20 },
  widePanel: { width: '50%', marginTop: 10, paddingHorizontal: 10 },
  controls: { paddingBottom: 15 },
});
