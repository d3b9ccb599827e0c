import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { useEachSecond } from '../../../frame/useEachSecond';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { type LotType, type UserLotType, whenToShowBidButtons } from '../../../utils/lotStates';
import { isTimeZeroDuration } from '../../../utils/time';
import { AddToWatchListButton } from '../AddToWatchListButton';
import { CustomBidField } from './CustomBidField';
import { QuickBids } from './QuickBids';

export interface BidButtonProps {
  /** Without these two the controls always show. */
  lotType?: LotType;
  userLotType?: UserLotType;
  isWeeklyAuction?: boolean;
  /** The end of the lot. */
  timestamp?: string;
  /** The lot's time is up, and the house decides how it goes on. */
  isProcessing?: boolean;
  isUserLoggedIn?: boolean;
  /** Quick bids climb from here, by this step. */
  bidAmount?: number;
  incrementAmount?: number;
  /** The lot has seen a bid, so that the next one has to be higher. */
  isQuickBidUsed?: boolean;
  isThirdButtonShown?: boolean;
  customBidAmount?: string;
  setCustomBidAmount?: (amount: string) => void;
  errorMessage?: string;
  /** Gets the amount as plain digits. */
  selectQuickBid?: (amount: string) => void;
  selectCustomBid?: () => void;
  isBiddingLoading?: boolean;
  isBiddingDisabled?: boolean;
  isPlaceBidButtonHidden?: boolean;
  addToWatchList?: () => void;
  removeFromWatchlist?: () => void;
  watchlistAdded?: boolean;
  onShare?: () => void;
  /** Only for test ids. */
  lotTitle?: string;
  styles?: StyleProp<ViewStyle>;
}

const { bidKeys } = translationKeys.singleLot.bid;
const { placeBidButton } = OrvDataTextId.singleItemPage;
const { addToWatchListButton } = OrvDataTextId.marketPlaceItemPage.pdpPage;

/**
 * The controls for a bid: quick bids, a field for any other amount, and the button that places it.
 * What a chosen amount does is up to the page or modal around them.
 */
export const BidButton = memo(function BidButton(props: BidButtonProps) {
  const { lotType, userLotType, isUserLoggedIn, customBidAmount = '', lotTitle = '' } = props;
  const { enabled } = useDecision(FeatureFlagsEnum.openExtendedBidding).decision;
  const isOpenToAll = enabled || Boolean(props.isWeeklyAuction);
  const isShown = whenToShowBidButtons(lotType, userLotType, isOpenToAll);
  const isBusy = Boolean(props.isBiddingLoading || props.isBiddingDisabled);
  const { isOver } = useEachSecond(() => ({ isOver: isTimeZeroDuration(props.timestamp) }));
  const isOff = isBusy || Boolean(props.isProcessing) || isOver;

  return (
    <View style={[styles.container, props.styles]}>
      {isShown && isUserLoggedIn ? (
        <>
          <QuickBids {...props} isOff={isOff} />
          <CustomBidField
            {...props}
            isEditable={!isBusy}
            onSubmit={isOff ? undefined : props.selectCustomBid}
          />
        </>
      ) : null}
      {isShown && !props.isPlaceBidButtonHidden ? (
        <OrvButton
          pallet={isOff ? 'disable' : 'black'}
          title={appI18n.string(bidKeys.buttonText)}
          onPress={props.selectCustomBid}
          accessibilityLabel={`${appI18n.string(translationKeys.accessibility.placeBid)} $${customBidAmount}`}
          testID={`${placeBidButton}-${lotTitle}`}
          styles={styles.placeBid}
        />
      ) : null}
      {props.addToWatchList && props.removeFromWatchlist ? (
        <AddToWatchListButton
          addToWatchList={props.addToWatchList}
          removeFromWatchlist={props.removeFromWatchlist}
          watchlistAdded={props.watchlistAdded}
          addToWatchText={appI18n.string(
            props.watchlistAdded
              ? translationKeys.buttons.buttonKeys.removeWatchlist
              : bidKeys.watchText,
          )}
          testIDForWatchListButton={`${addToWatchListButton}-${lotTitle}`}
          showShareButton
          onShare={props.onShare}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { width: '100%' },
  placeBid: { maxWidth: '100%' },
});
