/*
 * Lays out the first step of an offer: the amount field, then the listed price and the number of
 * offers left where these are known. It holds no state. The typed text goes up through changeText
 * and comes back as offerAmount, and the keyboard's submit key calls onSubmit. The row for the
 * offers left is exported because the view of a declined offer shows it too.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { AmountField } from '../../../ui/forms/AmountField';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize, fontWeight } from '../../../ui/theme/tokens';
import { formatPrice } from '../../../utils/money/offerAmount';

/**
 * The amount stays a string so that half-typed input such as "12." can stand in the field.
 */
interface MakeOfferProps {
  listingPrice?: number;
  offersRemaining?: number;
  /** Digits and points. */
  offerAmount: string;
  offerError: string;
  /**
   * The caller must store the text and pass it back as offerAmount, or the field won't follow the
   * typing.
   */
  changeText: (offerAmount: string) => void;
  onSubmit: () => void;
}

const { fixedPrice, counteroffer } = translationKeys;
const { checkout } = fixedPrice;

/** Where the amount of an offer is typed. */
export function MakeOffer(props: MakeOfferProps) {
  const { listingPrice } = props;
  // The listed price and its divider come and go together, so a missing price leaves no stray
  // line.
  return (
    <>
      <AmountField
        label={appI18n.string(checkout.enterOffer)}
        placeholder={appI18n.string(counteroffer.openingOffer)}
        amount={props.offerAmount}
        onChangeAmount={props.changeText}
        errorMessage={props.offerError}
        inputMode="decimal"
        onSubmitEditing={props.onSubmit}
      />
      {listingPrice === undefined ? null : (
        <>
          <InfoRow title={appI18n.string(fixedPrice.listedPrice)} titleStyles={styles.text}>
            <OrvText style={styles.value}>{formatPrice(listingPrice)}</OrvText>
          </InfoRow>
          <OrvDivider />
        </>
      )}
      <NumberOfOffersView offersRemaining={props.offersRemaining} />
    </>
  );
}

/** How many more offers the user can make on the listing, if that is known. */
export function NumberOfOffersView({ offersRemaining }: { offersRemaining?: number }) {
  // Compares with undefined, since 0 is an answer too and must show once the last offer is used
  // up.
  if (offersRemaining === undefined) return null;
  return (
    <>
      <InfoRow title={appI18n.string(checkout.offerRemaining)} titleStyles={styles.text}>
        <OrvText style={styles.value}>
          {appI18n.string(checkout.numberOfOffers, { offersRemaining })}
        </OrvText>
      </InfoRow>
      <OrvDivider />
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.normal },
  value: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
});
