import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { OrvImage } from '../../../../ui/orv/OrvImage';
import { OrvText } from '../../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { formatPrice } from '../../../../utils/money/offerAmount';

interface LotOfferHeaderProps {
  imgUrl: string;
  lotTitle?: string;
  lotPrice?: number;
  isSeller: boolean;
  /** How many offers wait for the seller. */
  lotOffers?: number;
  /** How many more the buyer can make. */
  numberOfBuyerOffersRemaining?: number;
  /** The count is still to come: it gets its line at once. */
  isCountLoading?: boolean;
}

const NO_BREAK_SPACE = '\u00a0';

const { listedPrice } = translationKeys.counteroffer;
const { offer, offers, offerRemaining, numberOfOffers } = translationKeys.fixedPrice.checkout;

/** The listing that the offers below it are for. */
export function LotOfferHeader(props: LotOfferHeaderProps) {
  const { lotPrice, isCountLoading } = props;
  const count = describeCount(props) ?? (isCountLoading ? NO_BREAK_SPACE : undefined);
  return (
    <View style={styles.header}>
      <OrvImage src={props.imgUrl} alt={props.lotTitle} effect="blur" style={styles.image} />
      <View style={styles.texts}>
        <OrvText numberOfLines={3} style={[CommonTextStyles.body1StrongText, styles.title]}>
          {props.lotTitle}
        </OrvText>
        {lotPrice ? (
          <OrvText style={styles.text}>
            <OrvText style={styles.price}>{formatPrice(lotPrice)}</OrvText>
            {` ${appI18n.string(listedPrice)}`}
          </OrvText>
        ) : null}
        {count ? <OrvText style={styles.text}>{count}</OrvText> : null}
      </View>
    </View>
  );
}

/** Nothing while it isn't known. */
function describeCount(props: LotOfferHeaderProps): string | undefined {
  const { isSeller, lotOffers, numberOfBuyerOffersRemaining: offersRemaining } = props;
  if (isSeller) {
    return lotOffers === undefined
      ? undefined
      : lotOffers + appI18n.string(lotOffers === 1 ? offer : offers);
  }
  return offersRemaining === undefined
    ? undefined
    : `${appI18n.string(offerRemaining)}: ${appI18n.string(numberOfOffers, { offersRemaining })}`;
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 16, padding: 16 },
  image: { width: 96, height: 96 },
  texts: { flex: 1, gap: 4 },
  title: { color: color.lightForeground1 },
  text: { fontSize: fontSize.normal, color: color.lightForeground3 },
  price: { fontWeight: fontWeight.bold, color: color.lightForeground1 },
});
