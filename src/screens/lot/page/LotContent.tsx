/*
 * Lays out a loaded lot: breadcrumbs, title, pictures, bidding details and description. The lot,
 * the bidding and the watching come in as props from LotPage, and presses go back out through the
 * callbacks they carry. The one state kept here is whether the bid history is open. The window
 * width picks between two arrangements of the same parts, with pictures and bidding side by side
 * on a wide window and below each other on a narrow one.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { mainColumn } from '../../../ui/theme/commonStyles';
import { fontSize, grays } from '../../../ui/theme/tokens';
import { returnLotImagesForSlider } from '../../../utils/images';
import { getBreadcrumbsForLot } from '../../../utils/search/breadcrumbs';
import { checkForDesktopWidth } from '../../../utils/width';
import { BidHistoryModal } from '../bid/BidHistoryModal';
import { isCountKnown } from '../bidding/biddingState';
import { Breadcrumbs } from '../details/Breadcrumbs';
import { Jumbotron } from '../details/Jumbotron';
import { LotDetails } from '../details/LotDetails';
import { ImageSlider } from '../pictures/ImageSlider';
import { LotBiddingDetails } from './LotBiddingDetails';
import { shareLot } from './shareLot';
import type { LotBidding } from './useLotBidding';
import type { LotWatch } from './useLotWatch';

interface LotContentProps {
  lot: Lot;
  bidding: LotBidding;
  watching: LotWatch;
}

/**
 * This is a key; the text is looked up during render, together with the number that goes into it.
 */
const { lotNumber: lotNumberKey } = translationKeys.singleLot;

/** The lot from its pictures to its description. */
export function LotContent({ lot, bidding, watching }: LotContentProps) {
  // Price and end are read from the bidding state, which messages and answers move on between two
  // loads of the lot.
  const { lotType, timeStamp, currentBid, isOpeningPrice, record, history } = bidding.state;
  const { userLotType, isProcessing, selectBid } = bidding;
  // The hook redraws when the window changes, so turning a device or resizing can switch the
  // layout while the page is open.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  const { isLoggedIn } = useIsSessionActive();
  // The flag alone shows nothing. The toggle is handed down once a history is there, and the modal
  // is rendered when both the flag and the history are set.
  const [isHistoryShown, setIsHistoryShown] = useState(false);
  // The updater form reads the latest value, so the callback needs no dependencies and keeps its
  // identity. It opens the history from LotBiddingDetails and closes it from the modal.
  const toggleBidHistory = useCallback(() => setIsHistoryShown((isShown) => !isShown), []);
  const onShare = useCallback(() => shareLot(lot), [lot]);
  // Kept until the lot object changes, so a redraw for another reason, such as opening the
  // history, hands the slider the same list.
  const pictures = useMemo(() => returnLotImagesForSlider(lot), [lot]);
  const isWeeklyAuction = lot.auction_type === 'Weekly';

  // Placed in one of two spots below: above the main column when wide, between pictures and
  // bidding details when narrow. An empty or absent lot number becomes undefined instead of a
  // label with nothing after it.
  const header = (
    <Jumbotron
      title={lot.title}
      lotNumber={
        lot.lot_number ? appI18n.string(lotNumberKey, { lotNumber: lot.lot_number }) : undefined
      }
      prevSlug={lot.prev_slug}
      nextSlug={lot.next_slug}
      prevLotNumber={lot.prev_lot_number}
      nextLotNumber={lot.next_lot_number}
      containerStyles={isWide ? styles.wideHeader : styles.header}
      lotTitleStyles={isWide ? undefined : styles.title}
    />
  );
  // The slider and the bidding details keep their place in the tree in both layouts, with null
  // standing in for the header, so they stay mounted when the width crosses the limit. The header
  // changes its parent and is mounted anew. Giving each layout a tree of its own would reset the
  // slider as well.
  return (
    <>
      {isWide ? (
        <>
          <View style={styles.strip}>
            <Breadcrumbs pages={getBreadcrumbsForLot(lot)} lotTitle={lot.title} />
          </View>
          {header}
        </>
      ) : null}
      <View style={mainColumn}>
        <View style={isWide && styles.row}>
          <View style={isWide && styles.widePictures}>
            <ImageSlider imageList={pictures} />
          </View>
          {isWide ? null : header}
          <LotBiddingDetails
            lotItem={lot}
            numberOfBids={bidding.state.numberOfBids}
            isCountKnown={isCountKnown(bidding.state)}
            userMaxBid={record?.max_bid}
            currentBid={currentBid}
            isOpeningPrice={isOpeningPrice}
            timestamp={timeStamp}
            lotType={lotType}
            userLotType={userLotType}
            reserveText={bidding.reserveText}
            isBiddingDisabled={bidding.isBiddingDisabled}
            isBiddingLoading={bidding.isBiddingLoading}
            isProcessing={isProcessing}
            isWatchlistItem={watching.isWatched}
            isUserLoggedIn={isLoggedIn}
            toggleBidHistory={history && toggleBidHistory}
            selectBid={selectBid}
            addToWatchList={watching.watch}
            handleRemoveWatchList={watching.unwatch}
            onShare={onShare}
          />
        </View>
        <LotDetails
          description={lot.description}
          lotStatus={lot.status}
          lotTimestamp={timeStamp}
          auctionName={lot.auction_name}
          isWeeklyAuction={isWeeklyAuction}
          containerStyles={isWide ? styles.row : styles.details}
          lotInfoSubContainerStyles={isWide ? undefined : styles.fullWidth}
        />
      </View>
      {isHistoryShown && history ? (
        <BidHistoryModal isVisible history={history} onClose={toggleBidHistory} />
      ) : null}
    </>
  );
}

/**
 * strip and wideHeader share a background, so breadcrumbs and title read as one band. row serves
 * twice, for pictures beside bidding and for the details on a wide window.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', backgroundColor: grays.lightest },
  wideHeader: { backgroundColor: grays.lightest },
  header: { alignItems: 'flex-start', paddingHorizontal: 20 },
  title: { marginTop: 8, marginBottom: 12, textAlign: 'left', fontSize: fontSize.large },
  row: { flexDirection: 'row' },
  widePictures: { width: '50%', marginTop: 10, paddingHorizontal: 10 },
  details: { paddingHorizontal: 20 },
  fullWidth: { width: '100%', paddingHorizontal: 0 },
});
