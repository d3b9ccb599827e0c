/*
 * Draws the text part of one offer's row and leaves out the lines whose values are missing. The
 * row's width picks the style sheet and decides whether the status is written here at all. The
 * status and the type of the offer together pick the titles from the tables in offerTitles, and
 * the status alone picks the colour.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { AccountOffer } from '../../../../types/offer';
import { LinkButton } from '../../../../ui/orv/LinkButton';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { humanReadableTime } from '../../../../utils/humanReadableTime';
import { formatPrice } from '../../../../utils/money/offerAmount';
import { checkForDesktopWidth } from '../../../../utils/width';
import { pickLotListStyles } from '../../../lot/card/LotListStyles';
import { lotLink } from '../../../lot/lotLink';
import { LotInfoLine } from '../../../ownLists/LotInfoLine';
import { useRowWidth } from '../../../ownLists/useRowWidth';
import { OfferTimeLeft } from '../OfferTimeLeft';
import { getMobileStatusText, getOfferPriceAndTimeTitle, mobileTextStyles } from './offerTitles';

const { soldPrice, listedPrice } = translationKeys.fixedPrice;

/** What an offer is for, how much it is, and how it stands. */
export function AccountOfferInfo({ accountOffer: offer }: { accountOffer: AccountOffer }) {
  // The prices are compared with undefined, so 0 is shown; the number of watchers is tested for
  // truth, so 0 hides its line.
  const { offerStatus, offerType, offerPrice, lotPrice, createdAt, endedAt } = offer;
  const width = useRowWidth();
  const sheet = pickLotListStyles(width);
  // Without a status there is no timeTitle, and the time line is left out even if endedAt is
  // known.
  const { offerPriceTitle, timeTitle } = getOfferPriceAndTimeTitle(offerStatus, offerType);
  // An empty string draws nothing. It also comes back for a status that the table lacks, such as
  // COUNTERED.
  const statusText = checkForDesktopWidth(width) ? '' : getMobileStatusText(offerStatus, offerType);
  // Undefined for a status without a colour of its own, such as DECLINED; the text then keeps the
  // plain bidText style.
  const colorName = offerStatus && mobileTextStyles[offerStatus];
  // The time left is worked out from createdAt, so a pending offer without it has no countdown.
  const hasCountdown = offerStatus === 'PENDING' && Boolean(createdAt);
  // An offer without a status counts as not sold.
  const priceTitle = appI18n.string(offerStatus === 'ACCEPTED' ? soldPrice : listedPrice);
  // The time line has up to two parts. A pending offer with createdAt and endedAt shows the
  // countdown, " | " and the end; without endedAt the separator goes too. A declined offer shows
  // only its end, and with neither part the whole line is dropped.
  return (
    <View style={sheet.itemTextContainerList}>
      {statusText ? (
        <OrvText style={[sheet.bidText, colorName && sheet[colorName]]}>{statusText}</OrvText>
      ) : null}
      <LinkButton {...lotLink(offer.lotMetaSlug, true)}>
        <OrvText style={sheet.newitemTitle}>{offer.lotTitle}</OrvText>
      </LinkButton>
      <OrvDivider dividerStyles={sheet.rowDivider} />
      {offerPrice === undefined ? null : (
        <LotInfoLine title={`${offerPriceTitle}:`}>{formatPrice(offerPrice)}</LotInfoLine>
      )}
      {lotPrice === undefined ? null : (
        <LotInfoLine title={`${priceTitle}:`}>{formatPrice(lotPrice)}</LotInfoLine>
      )}
      {timeTitle && (endedAt || hasCountdown) ? (
        <LotInfoLine title={`${timeTitle}:`}>
          <OrvText style={styles.time}>
            {hasCountdown ? (
              <>
                <OfferTimeLeft createdAt={createdAt} style={styles.timeLeft} />
                {endedAt ? ' | ' : null}
              </>
            ) : null}
            {humanReadableTime(endedAt)}
          </OrvText>
        </LotInfoLine>
      ) : null}
      {offer.numberOfWatchers ? (
        <LotInfoLine title="Watchers:">{offer.numberOfWatchers}</LotInfoLine>
      ) : null}
    </View>
  );
}

/**
 * Digits of equal width keep the countdown from shifting the text beside it as its numbers change.
 */
const styles = StyleSheet.create({
  time: {
    fontSize: fontSize.small,
    lineHeight: 16,
    textAlign: 'right',
    color: color.lightForeground3,
  },
  timeLeft: {
    fontWeight: fontWeight.bold,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
});
