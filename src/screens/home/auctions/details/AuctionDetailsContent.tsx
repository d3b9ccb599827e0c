/*
 * Lays out an auction's description and bidding rules beside its facts, with a button below that
 * leads to its lots. The rules depend on the auction's type, a flag and whether its end is known,
 * while the facts come ready-made from `getAuctionFacts`. The window's width picks the styles,
 * which also decide whether the facts stand beside the text or above it.
 */
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../../flags/featureFlag';
import useDecision from '../../../../flags/useDecision';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Auction } from '../../../../types/auction';
import { OrvButton } from '../../../../ui/orv/OrvButton';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { color } from '../../../../ui/theme/tokens';
import { GoToURL } from '../../../../ui/urlOpener';
import { humanReadableTime } from '../../../../utils/humanReadableTime';
import { makeAuctionBuyPageURL } from '../../../../utils/search/extendedBidding';
import { LotDescription } from '../../../lot/details/LotDescription';
import { AuctionInfo } from '../AuctionInfo';
import { getAuctionFacts } from './auctionFacts';

const texts = translationKeys.Auctions.details.auctionDetails;

/** An auction's facts and rules, and the way to its lots. */
export function AuctionDetailsContent({ auction }: { auction: Auction }) {
  // `duration` and `endTime` reach the texts by these names through the shorthand objects below,
  // so renaming either variable also changes what the texts are given.
  const { auctionId, title, status, description, extendedBiddingDuration: duration } = auction;
  const styles = pickStyles(useWindowDimensions().width);
  // When on, auctions of each type get the rules that otherwise belong to weekly ones.
  const isOpenToAll = useDecision(FeatureFlagsEnum.openExtendedBidding).decision.enabled;
  const endTime = humanReadableTime(auction.endTimestamp, false);
  // The weekly text is chosen without a look at the end time. The other one needs it: if `endTime`
  // is empty, `rules` is empty as well and the paragraph is left out, though its heading and the
  // notes stay.
  const rules =
    auction.auctionType === 'Weekly' || isOpenToAll
      ? texts.extendedBiddingWeeklyInfo
      : endTime && texts.extendedBiddingInfo;
  return (
    <View style={styles.content}>
      <View style={styles.columns}>
        <View style={styles.about}>
          <OrvText role="heading" style={CommonTextStyles.display5Text}>
            {title}
          </OrvText>
          <OrvDivider />
          {/* The phone app leaves the description to the web site. */}
          {Platform.OS === 'web' && description ? (
            <>
              <OrvText role="heading" style={CommonTextStyles.subtitle2Text}>
                {appI18n.string(texts.aboutAuction)}
              </OrvText>
              <LotDescription description={description} />
            </>
          ) : null}
          <OrvText role="heading" style={CommonTextStyles.subtitle2Text}>
            {appI18n.string(texts.extendedBiddingFAQ)}
          </OrvText>
          {rules ? (
            <OrvText style={CommonTextStyles.body4Text}>
              {appI18n.string(rules, { duration, endTime })}
            </OrvText>
          ) : null}
          <OrvText style={CommonTextStyles.caption4Text}>
            {appI18n.string(texts.extendedBiddingNotes, { duration })}
          </OrvText>
        </View>
        <AuctionInfo auctionInfo={getAuctionFacts(auction)} containerStyles={styles.facts} />
      </View>
      <OrvButton
        title={appI18n.string(translationKeys.buttons.buttonKeys.visitAuction)}
        onPress={GoToURL(makeAuctionBuyPageURL(auctionId, status === 'Completed'))}
        styles={styles.button}
      />
    </View>
  );
}

/**
 * The default set names each style that the component reads, if only as an empty object, and the
 * other two list just what differs. On a phone `column-reverse` puts the facts above the text,
 * although they come second in the tree. Their margin of -16 undoes the content's padding of 16,
 * so that the background reaches the edges. On a desktop both columns take equal shares of the
 * width.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    content: { gap: 24, padding: 16, paddingVertical: 32 },
    columns: { flexDirection: 'row', gap: 32 },
    about: { gap: 12 },
    facts: {},
    button: { width: 200, marginVertical: 0, borderRadius: 8 },
  }),
  mobileStyle: StyleSheet.create({
    content: { paddingTop: 0 },
    columns: { flexDirection: 'column-reverse', gap: 24 },
    facts: {
      padding: 16,
      marginHorizontal: -16,
      backgroundColor: color.lightBackground3,
    },
    button: { width: '100%', maxWidth: '100%' },
  }),
  desktopStyle: StyleSheet.create({ about: { flex: 1 }, facts: { flex: 1 } }),
});
