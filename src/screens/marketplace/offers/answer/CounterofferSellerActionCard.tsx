/*
 * Fits the shared answer card to the seller: it adds the proceeds of the offer and warns when the
 * buyer has no offers left. Choosing and sending are left to `OfferActionCard`, which gets the
 * props unchanged.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { LotOffer } from '../../../../types/offer';
import { InfoRow } from '../../../../ui/orv/info/InfoRow';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { formatPrice } from '../../../../utils/money/offerAmount';
import { CounterofferStatusBar } from './CounterofferStatusBar';
import { type ActionCardProps, OfferActionCard } from './OfferActionCard';

const { userOffer } = translationKeys.Account;
const { buyerNoOffersRemaining, buyerCanOnlyAcceptOrDecline } = translationKeys.fixedPrice.actions;

/** Where the seller answers a buyer. */
export function CounterofferSellerActionCard(props: ActionCardProps<LotOffer>) {
  // Both can be missing from an offer, and then their parts of the card are left out.
  const { offerProceeds, numberOfBuyerOffersRemaining } = props.offer;
  // The notice only informs: unlike on the buyer's side, countering isn't disabled here, since the
  // buyer can still accept or decline. The proceeds are compared with `undefined`, so an amount of
  // 0 is still shown.
  return (
    <OfferActionCard
      {...props}
      notice={
        numberOfBuyerOffersRemaining === 0 ? (
          <CounterofferStatusBar
            statusMessage={appI18n.string(buyerNoOffersRemaining)}
            statusMessageBody={appI18n.string(buyerCanOnlyAcceptOrDecline)}
          />
        ) : null
      }
      facts={
        offerProceeds === undefined ? null : (
          <InfoRow title={appI18n.string(userOffer.yourProceeds)} titleStyles={styles.text}>
            <OrvText style={styles.amount}>{formatPrice(offerProceeds)}</OrvText>
          </InfoRow>
        )
      }
      notes={<OrvText style={styles.note}>{appI18n.string(userOffer.reviewDisclaimer)}</OrvText>}
    />
  );
}

/**
 * `text` styles the title of the proceeds row, and `amount` differs from it only by its bold
 * weight.
 */
const styles = StyleSheet.create({
  text: { fontSize: fontSize.normal, color: color.lightForeground1 },
  amount: { fontSize: fontSize.normal, fontWeight: fontWeight.bold, color: color.lightForeground1 },
  note: { fontSize: fontSize.small, lineHeight: 18, color: color.lightForeground3 },
});
