/*
 * Shows the declined amount together with the offers that are left. While more offers are possible
 * it says so and stops there. Once none is left, the text changes and the listing's price is
 * added, in line with the modal's button, which then offers to buy at once.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize, fontWeight } from '../../../ui/theme/tokens';
import { formatPrice } from '../../../utils/money/offerAmount';
import { ListingPriceView } from './ListingPriceView';
import { NumberOfOffersView } from './MakeOffer';
import { ResultText } from './ResultText';

interface OfferDeclinedProps {
  offerPrice: number;
  listingPrice?: number;
  offersRemaining?: number;
}

const { declinedOffer, offerDeclinedHelper, noOfferLeftHelper } =
  translationKeys.fixedPrice.checkout;

/** An offer that was declined at once, and what can be done now. */
export function OfferDeclined({ offerPrice, listingPrice, offersRemaining }: OfferDeclinedProps) {
  // An unknown count is taken as "can offer again"; just an exact 0 ends it.
  const canOfferAgain = offersRemaining !== 0;
  // The row of remaining offers still shows at 0, because it hides for an unknown count alone.
  // ListingPriceView gets no premium here and so leaves that line out.
  return (
    <>
      <ResultText>
        {appI18n.string(canOfferAgain ? offerDeclinedHelper : noOfferLeftHelper)}
      </ResultText>
      <InfoRow title={appI18n.string(declinedOffer)} titleStyles={styles.text}>
        <OrvText style={styles.value}>{formatPrice(offerPrice)}</OrvText>
      </InfoRow>
      <OrvDivider />
      <NumberOfOffersView offersRemaining={offersRemaining} />
      {canOfferAgain ? null : (
        <>
          <ListingPriceView listingPrice={listingPrice} />
          <OrvDivider />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.normal },
  value: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
});
