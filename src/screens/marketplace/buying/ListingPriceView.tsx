/*
 * Shows a listing's price in a titled row, with the buyer premium and a sentence about making an
 * offer beneath it. Two feature flags shape the result: one picks the row's title, the other
 * decides whether the notes keep to the right under the price. The styles handed in come last in
 * their lists, so they win over the ones defined here. OfferDeclined shows this view as well, with
 * nothing but the price.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { formatPrice } from '../../../utils/money/offerAmount';

interface ListingPriceViewProps {
  /** Nothing shows while it isn't known. */
  listingPrice?: number;
  /** In percent. */
  buyerPremium?: number;
  /**
   * For the price itself, not for the title beside it.
   */
  listingPriceStyles?: StyleProp<TextStyle>;
  /**
   * Reaches the premium line and the offer sentence alike.
   */
  helperTextStyles?: StyleProp<TextStyle>;
  titleTextStyles?: StyleProp<TextStyle>;
}

const { buyItNow, openingOffer } = translationKeys.counteroffer;

/** What a listing costs, and that less can be offered. */
export function ListingPriceView(props: ListingPriceViewProps) {
  const { listingPrice, buyerPremium } = props;
  // Changes the title alone: "buy it now" when on, "opening offer" when off.
  const isBuyItNowOn = useFeatureFlag(FeatureFlag.buyItNowOn);
  const isPrivateSale = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);

  // Has to stay below the two flag hooks, since hooks must run in the same order on each render. A
  // price of 0 is known and still shows.
  if (listingPrice === undefined) return null;

  // With the private sale flag on, the right alignment drops out here and the narrow right-hand
  // column drops out around the notes.
  const noteStyle = [styles.note, !isPrivateSale && styles.right, props.helperTextStyles];
  // A premium of 12 reads "Buyer Premium: 12%", and 0 still gets its line. Without a premium its
  // divider goes too.
  const notes = (
    <>
      {buyerPremium === undefined ? null : (
        <>
          <OrvText style={noteStyle}>{`Buyer Premium: ${buyerPremium}%`}</OrvText>
          <OrvDivider />
        </>
      )}
      <OrvText style={noteStyle}>
        {appI18n.string(translationKeys.fixedPrice.makeOfferLanguage)}
      </OrvText>
    </>
  );
  return (
    <>
      <InfoRow
        title={appI18n.string(isBuyItNowOn ? buyItNow : openingOffer)}
        titleStyles={[styles.title, props.titleTextStyles]}
        containerStyle={styles.row}
      >
        <OrvText style={[styles.price, props.listingPriceStyles]}>
          {formatPrice(listingPrice)}
        </OrvText>
      </InfoRow>
      <View style={!isPrivateSale && styles.valueColumn}>{notes}</View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 8 },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  price: {
    textAlign: 'right',
    fontSize: fontSize.xLarge,
    fontWeight: fontWeight.light,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
  valueColumn: { alignSelf: 'flex-end', maxWidth: 280 },
  right: { textAlign: 'right' },
  note: { fontSize: fontSize.small, lineHeight: 18, color: color.lightForeground3 },
});
