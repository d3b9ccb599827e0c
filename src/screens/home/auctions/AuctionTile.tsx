/*
 * Draws one auction as a link: a blurred picture fills the tile, a dark layer with the name lies
 * over it, and the status bubble comes last, on top of both. The status and the two timestamps go
 * through getNextMoment, which picks the moment to count down to, if there is one. That moment
 * feeds both Countdown, for the ticking figures, and humanReadableTime, for the line below them.
 * Pressing the tile also reports the auction's id and name to the analytics.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { RootScreens } from '../../../config/routes';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { pushTo } from '../../../ui/orv/useInAppLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { humanReadableTime } from '../../../utils/humanReadableTime';
import { getAuctionImageUrl } from '../../../utils/images';
import { makeAuctionBuyPageURL } from '../../../utils/search/extendedBidding';
import { formatTestId } from '../../../utils/testIds';
import { AuctionStatusBubble } from './AuctionStatusBubble';
import { Countdown } from './Countdown';
import { tileSize } from './tileSizes';

interface AuctionTileProps {
  /**
   * 'Active' and 'Preview' bring a countdown. With another value, or none, the tile has no label,
   * figures or time.
   */
  status?: string;
  auctionId: string;
  auctionName?: string;
  /**
   * Read only for 'Preview', as endTimestamp is only for 'Active'.
   */
  startTimestamp?: string;
  endTimestamp?: string;
  /** The file name of the picture. */
  imageSource?: string;
  /** Counted from 1. */
  index: number;
  /**
   * Comes after the tile's own style, so it wins where both set a value. A new object on each
   * render would defeat the memo, so pass a style that keeps its identity.
   */
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  countdownDigitsStyles?: StyleProp<TextStyle>;
}

/** An auction with its state and the time until it opens or goes into extended bidding. */
export const AuctionTile = memo(function AuctionTile(props: AuctionTileProps) {
  const { status, auctionId, auctionName, imageSource, index } = props;
  // Undefined in a state without a countdown, and without a time when the timestamp is missing.
  // The block below asks for the raw time and its readable form, so either gap hides label,
  // figures and time together.
  const next = getNextMoment(props);
  const nextTime = humanReadableTime(next?.time);
  const { auctionTiles, auctionTitle } = OrvDataTextId.homePage;

  return (
    <OrvAnchorButton
      href={makeAuctionBuyPageURL(auctionId)}
      app={pushTo(RootScreens.buy, { Auctions: auctionId })}
      callBack={() => track('home-auction-tile', { auctionId, auctionName })}
      accessibilityLabel={auctionName}
      testID={formatTestId(`${auctionTiles}-${auctionName}-${index}`)}
      style={[styles.tile, props.containerStyles]}
    >
      <OrvImage
        src={getAuctionImageUrl({ auctionId, imageName: imageSource })}
        isBackdrop
        effect="blur"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.shade}>
        <OrvText
          numberOfLines={2}
          testID={auctionTitle}
          style={[CommonTextStyles.subtitle1Text, styles.title, props.titleStyles]}
        >
          {auctionName}
        </OrvText>
        {next?.time && nextTime ? (
          <View style={styles.next}>
            <OrvText style={[CommonTextStyles.body2Text, styles.text]}>
              {appI18n.string(next.labelKey)}
            </OrvText>
            <Countdown
              endTime={next.time}
              timeStyles={[styles.digits, props.countdownDigitsStyles]}
              timeTitleStyles={styles.unit}
            />
            <OrvText style={[CommonTextStyles.caption4Text, styles.text]}>{nextTime}</OrvText>
          </View>
        ) : null}
      </View>
      <AuctionStatusBubble auctionStatus={status} />
    </OrvAnchorButton>
  );
});

/**
 * Pairs a label with the timestamp that belongs to it. An 'Active' auction that ends at 18:00
 * counts down to 18:00 under the label for extended bidding, while a 'Preview' one that starts at
 * 09:00 counts down to 09:00.
 */
function getNextMoment({ status, startTimestamp, endTimestamp }: AuctionTileProps) {
  const { extendedBiddingStarts, auctionStarts } = translationKeys.Auctions.tile;
  if (status === 'Active') return { labelKey: extendedBiddingStarts, time: endTimestamp };
  return status === 'Preview' ? { labelKey: auctionStarts, time: startTimestamp } : undefined;
}

/** Keeps white text apart from a light picture. */
const shadow = {
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
};

/**
 * The hidden overflow cuts the picture, which is laid out absolutely, to the rounded corners. The
 * shade has to grow to the full tile, or its dark layer would end below the text.
 */
const styles = StyleSheet.create({
  tile: {
    ...tileSize,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: color.lightForeground2,
  },
  shade: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    alignItems: 'center',
    // The state has the top right corner.
    paddingTop: 36,
    paddingBottom: 4,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  title: { color: color.white, textAlign: 'center', ...shadow },
  next: { alignItems: 'center', gap: 4 },
  text: { color: color.white, ...shadow },
  digits: { fontSize: 28, lineHeight: 32, ...shadow },
  unit: { fontSize: 11, lineHeight: 13, ...shadow },
});
