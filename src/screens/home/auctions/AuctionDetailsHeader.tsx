/*
 * Draws the head of an auction: picture, shade, title, a counter column and a status bubble. The
 * status from the props is first corrected for extended bidding, and this corrected value feeds
 * both the facts and the bubble, so that the two agree. The counter column then shows either facts
 * or a countdown, or stays empty. The props are all strings, so memo spares a render unless one of
 * them really changes.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { color, fixedWidth, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { humanReadableTime } from '../../../utils/humanReadableTime';
import { getAuctionImageUrl } from '../../../utils/images';
import { checkIfClosedAuctionIsInExtendedBidding } from '../../../utils/search/extendedBidding';
import { checkForDesktopWidth } from '../../../utils/width';
import { AuctionInfo } from './AuctionInfo';
import { AuctionStatusBubble } from './AuctionStatusBubble';
import { getAuctionInfoData, whenToShowAuctionInfo } from './auctionInfoData';
import { Countdown } from './Countdown';

interface AuctionDetailsHeaderProps {
  auctionId?: string;
  /** The file name of the picture. */
  imageSource?: string;
  auctionStatus?: string;
  auctionTitle?: string;
  auctionStartTime?: string;
  auctionEndTime?: string;
  buyersPremium?: string;
}

/**
 * Only the keys are taken here, at import; the words are looked up at each render.
 */
const { auctionStarts, extendedBiddingStarts } = translationKeys.Auctions.details.auctionDetails;

/** An auction's name over its picture, with the time until its next stage or how it went. */
export const AuctionDetailsHeader = memo(function AuctionDetailsHeader(
  props: AuctionDetailsHeaderProps,
) {
  // Missing values become empty strings, so the helpers below receive strings in every case.
  const { auctionId = '', imageSource, auctionStatus = '' } = props;
  const { auctionStartTime = '', auctionEndTime = '', buyersPremium = '' } = props;
  const { width } = useWindowDimensions();
  // Chosen anew at each render, because the width changes when the window is resized or turned.
  const styles = pickStyles(width);

  const isExtended = checkIfClosedAuctionIsInExtendedBidding(auctionStatus, auctionEndTime);
  // An auction that is closed by its status but still in extended bidding is shown as
  // 'Extended_Bidding'. Otherwise the status passes through unchanged, even when it is empty.
  const shownStatus = isExtended ? 'Extended_Bidding' : auctionStatus;
  const info = getAuctionInfoData(shownStatus, auctionStartTime, auctionEndTime, buyersPremium);
  // Reads the status that getAuctionInfoData returns, not the prop, as do the choices in the
  // counter column.
  const isPreview = info.status === 'Preview';
  // In a preview the next stage is the start, otherwise the end. An auction in preview that starts
  // on Monday and ends on Friday counts down to Monday under the label auctionStarts; once it is
  // no longer in preview, a countdown runs to Friday under extendedBiddingStarts.
  const nextTime = isPreview ? auctionStartTime : auctionEndTime;

  // Facts go before the countdown. Where they apply but the window is narrower than a desktop, the
  // column stays empty and no countdown takes their place. The countdown also needs a time that
  // humanReadableTime can turn into something, so a missing one leaves out the label too. The
  // bubble comes last and so lies over the shade.
  return (
    <View style={styles.header}>
      {imageSource ? (
        <OrvImage
          src={getAuctionImageUrl({ auctionId, imageName: imageSource })}
          isBackdrop
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View style={styles.shade}>
        <OrvText role="heading" numberOfLines={3} style={styles.title}>
          {props.auctionTitle}
        </OrvText>
        <View style={styles.counter}>
          {whenToShowAuctionInfo(info.status) ? (
            checkForDesktopWidth(width) && (
              <AuctionInfo headerTitle={info.title} auctionInfo={info.auctionInfo} allWhite />
            )
          ) : humanReadableTime(nextTime) ? (
            <>
              <OrvText style={styles.label}>
                {appI18n.string(isPreview ? auctionStarts : extendedBiddingStarts)}
              </OrvText>
              <Countdown
                endTime={nextTime}
                timeStyles={styles.digits}
                timeTitleStyles={styles.unit}
              />
            </>
          ) : null}
        </View>
      </View>
      <AuctionStatusBubble auctionStatus={shownStatus} />
    </View>
  );
});

/**
 * The mobile sheet lists only what differs. The empty entries digits and unit give the wide layout
 * the same keys, although Countdown gets sizes only on mobile. This constant may stand below the
 * component because it is first read at render.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    header: {
      width: '100%',
      maxWidth: fixedWidth.mainMaxWidth,
      height: 300,
      alignSelf: 'center',
      overflow: 'hidden',
      backgroundColor: color.lightForeground2,
    },
    shade: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      padding: 32,
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
    },
    title: {
      flex: 2,
      maxWidth: 650,
      color: color.white,
      fontSize: 46,
      fontWeight: fontWeight.bolder,
    },
    counter: { flex: 1, marginLeft: 'auto' },
    label: {
      color: color.white,
      textAlign: 'center',
      textTransform: 'capitalize',
      fontSize: fontSize.xNormal,
      fontWeight: fontWeight.bold,
    },
    digits: {},
    unit: {},
  }),
  mobileStyle: StyleSheet.create({
    // A long title makes it higher.
    header: { height: 'auto', minHeight: 220 },
    shade: {
      flexDirection: 'column',
      justifyContent: 'space-evenly',
      gap: 8,
      paddingVertical: 40,
    },
    title: { flex: 0, flexBasis: 'auto', fontSize: fontSize.xxxLarge, textAlign: 'center' },
    counter: { flex: 0, flexBasis: 'auto', marginLeft: 0 },
    label: { fontSize: fontSize.small },
    digits: { fontSize: 32 },
    unit: { fontSize: fontSize.small },
  }),
});
