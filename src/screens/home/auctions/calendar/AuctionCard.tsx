/*
 * Draws an auction as a card with picture, status, title, dates and a button to its lots. What
 * depends on the auction's state comes ready from getAuctionCardDetails: the dates, and the
 * button's text, look and route. The card itself only decides how much of the title to show and
 * which parts to leave out when data is missing.
 */
import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Auction } from '../../../../types/auction';
import { OrvButton } from '../../../../ui/orv/OrvButton';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvImage } from '../../../../ui/orv/OrvImage';
import { OrvText } from '../../../../ui/orv/OrvText';
import { pushTo } from '../../../../ui/orv/useInAppLink';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { color } from '../../../../ui/theme/tokens';
import { getAuctionImageUrl } from '../../../../utils/images';
import { makeAuctionBuyPageURL } from '../../../../utils/search/extendedBidding';
import { checkForDesktopWidth } from '../../../../utils/width';
import { getAuctionCardDetails } from './auctionCardDetails';

/** An auction with its dates and the way to its lots. */
export const AuctionCard = memo(function AuctionCard({ auction }: { auction: Auction }) {
  const { auctionId, title, status, primaryImage } = auction;
  // The route serves twice: as the parameters for the app's screen, and for the web address, where
  // the mere presence of show_only counts and not its value. The labels of the dates are also
  // their keys, so they must differ within one card.
  const { dates, buttonTitle, pallet, route } = getAuctionCardDetails(auction);
  // Only wide windows cut the title, to three lines. Narrow ones show it whole, as there may be no
  // pointer to rest on it.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // A long title shows whole while the pointer rests on it.
  const [isHovered, setIsHovered] = useState(false);
  const hover = {
    onMouseEnter: () => setIsHovered(true),
    onMouseLeave: () => setIsHovered(false),
  };
  // Without an id there is nothing to link to, so the button is left out. Its accessibility label
  // adds the title, because many cards can carry the same button text.
  return (
    <View style={styles.card}>
      {primaryImage ? (
        <OrvImage
          src={getAuctionImageUrl({ auctionId, imageName: primaryImage })}
          isCropped
          style={styles.picture}
        />
      ) : null}
      <View style={styles.texts}>
        <OrvText style={CommonTextStyles.caption1Text}>{status}</OrvText>
        <OrvText
          {...hover}
          role="heading"
          numberOfLines={isWide && !isHovered ? 3 : undefined}
          style={CommonTextStyles.subtitle2Text}
        >
          {title}
        </OrvText>
        <OrvDivider />
        {dates.map(({ label, date }) => (
          <View key={label} style={styles.date}>
            <OrvText style={CommonTextStyles.body3Text}>{label}</OrvText>
            <OrvText style={CommonTextStyles.body2Text}>{date}</OrvText>
          </View>
        ))}
        {auctionId ? (
          <OrvButton
            isLink
            link={makeAuctionBuyPageURL(auctionId, 'show_only' in route)}
            app={pushTo('buy', route)}
            title={buttonTitle}
            accessibilityLabel={`${buttonTitle}: ${title}`}
            pallet={pallet}
            styles={styles.button}
          />
        ) : null}
      </View>
    </View>
  );
});

/**
 * The texts grow to fill the card and the button's automatic top margin takes up the spare height,
 * so it sits at the bottom even when the title is short.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.lightStroke2,
    backgroundColor: color.white,
  },
  picture: { width: '100%', aspectRatio: 2, backgroundColor: color.lightForeground2 },
  texts: { flexGrow: 1, gap: 4, padding: 16 },
  date: { marginBottom: 8 },
  button: { maxWidth: '100%', marginTop: 'auto', marginBottom: 0, borderRadius: 8 },
});
