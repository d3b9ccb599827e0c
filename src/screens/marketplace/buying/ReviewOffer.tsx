/*
 * Sums up a purchase or an offer before the user agrees: the price, what the balance and coupons
 * take off it, what is left for the card, the card fee and the terms. The amounts are worked out
 * in order, coupons first, then the balance, then the fee on what remains. Rows whose part plays
 * no role are left out. The tick for the terms belongs to the caller.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { AppliedCoupon } from '../../../store/slices/checkout';
import type { SavedCard } from '../../../types/account';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import {
  CENTS,
  convertNumberToCurrency,
  convertNumberToDebitOrCredit,
} from '../../../utils/money/currency';
import { formatPrice } from '../../../utils/money/offerAmount';
import BuyNowCouponRow from '../BuyNowCouponRow';
import { CreditCardPreview } from '../CreditCardPreview';
import { type BalanceUse, getPaymentFeeAmount } from './balanceUse';
import { PurchaseTerms } from './PurchaseTerms';

/**
 * Takes the balance's share as already decided by getBalanceUse; nothing here checks it against
 * the price.
 */
interface ReviewOfferProps extends BalanceUse {
  /** The offer, or the listed price. */
  offerPrice: number;
  /**
   * Changes the title of the price row and whether the disclaimer for offers shows. The sums are
   * the same for both.
   */
  reviewFlow: 'MAKE_OFFER' | 'BUY_NOW';
  /** Pays what balance and coupons leave. */
  cardToBeUsed?: SavedCard;
  applicableCoupons?: AppliedCoupon[];
  isTermsChecked: boolean;
  toggleIsTermsChecked: () => void;
}

const { checkout, listedPrice } = translationKeys.fixedPrice;
/**
 * Lets a missing list take the same path as an empty one. It is shared between renders, so it must
 * not be changed.
 */
const noCoupons: AppliedCoupon[] = [];

/** What will be paid and how, before the user agrees to it. */
export function ReviewOffer(props: ReviewOfferProps) {
  const { offerPrice, cardToBeUsed: card, applicableCoupons = noCoupons } = props;
  const { payWithBalance, payWithBalanceAmount } = props;
  const isOffer = props.reviewFlow === 'MAKE_OFFER';
  // The price under review doesn't change while somebody reads it.
  const [discounted] = useState(() =>
    applicableCoupons.reduce((rest, { value = 0 }) => rest - value, offerPrice),
  );
  // Continuing with 18,500, a balance of 5,000 leaves 13,500 for the card.
  const remaining = discounted - payWithBalanceAmount;
  // Starts from the discounted price, since the function takes off the balance itself; passing
  // remaining would subtract it twice. For 13,500 the fee is 405. It has its own row and isn't
  // added to the remaining amount.
  const cardFee = getPaymentFeeAmount(discounted, { payWithBalance, payWithBalanceAmount });
  // This and the next condition are never true together, so the card shows either in a row of its
  // own or as a note under the remaining amount. When the balance pays everything and there are no
  // coupons, both are false and no card shows.
  const isPaidByCardAlone = payWithBalance === 'NONE' && applicableCoupons.length === 0;
  // The row for the rest also needs an amount above 0, so coupons that cover the whole price hide
  // it.
  const isCardForRest = payWithBalance === 'PARTIAL' || applicableCoupons.length > 0;

  return (
    <>
      <Row title={isOffer ? checkout.yourOffer : listedPrice}>
        <OrvText style={[styles.amount, styles.bold]}>{formatPrice(offerPrice)}</OrvText>
        <OrvText style={styles.small}>
          {appI18n.string(translationKeys.singleLot.noBuyPremium)}
        </OrvText>
      </Row>
      {payWithBalance === 'NONE' ? null : (
        <Row title={checkout.velmorBalanceText}>
          <OrvText style={styles.amount}>
            {convertNumberToDebitOrCredit(-payWithBalanceAmount, CENTS)}
          </OrvText>
        </Row>
      )}
      {applicableCoupons.map((coupon) => (
        <BuyNowCouponRow key={coupon.code} coupon={coupon} />
      ))}
      {isCardForRest && remaining > 0 ? (
        <Row title={checkout.remainingAmountText} below={card && <CardForRest card={card} />}>
          <OrvText style={styles.amount}>{convertNumberToCurrency(remaining, CENTS)}</OrvText>
        </Row>
      ) : null}
      {card && isPaidByCardAlone ? (
        <Row title={checkout.paymentMethodText} style={styles.centered}>
          <CreditCardPreview card={card} />
        </Row>
      ) : null}
      {cardFee > 0 ? (
        <Row title={checkout.creditCardFee}>
          <OrvText style={styles.amount}>{convertNumberToDebitOrCredit(cardFee, CENTS)}</OrvText>
        </Row>
      ) : null}
      {isOffer ? (
        <OrvText style={[styles.small, styles.note]}>
          {appI18n.string(checkout.offerDisclaimerText)}
        </OrvText>
      ) : null}
      <OrvText style={styles.bold}>{appI18n.string(checkout.instantVaultTransfer)}</OrvText>
      <OrvText style={styles.small}>{appI18n.string(checkout.tarrowVaultHelperText)}</OrvText>
      <OrvDivider dividerStyles={styles.divider} />
      <PurchaseTerms isChecked={props.isTermsChecked} toggle={props.toggleIsTermsChecked} />
    </>
  );
}

/** The card that pays what is left, as a note to it. */
function CardForRest({ card }: { card: SavedCard }) {
  // Repeats the row layout by hand, because Row would add a divider between the remaining amount
  // and its card.
  return (
    <InfoRow
      title={appI18n.string(checkout.paymentMethodText)}
      titleStyles={styles.small}
      containerStyle={[styles.row, styles.cardForRest]}
    >
      <CreditCardPreview
        card={card}
        iconStyles={styles.small}
        brandStyles={styles.smallCard}
        expStyles={styles.smallCard}
      />
    </InfoRow>
  );
}

interface RowProps {
  /**
   * A translation key, which Row looks up, not the finished text.
   */
  title: string;
  children: ReactNode;
  /**
   * Sits under the row but above the divider, so it reads as part of the same entry.
   */
  below?: ReactNode;
  style?: ViewStyle;
}

function Row({ title, children, below, style }: RowProps) {
  // Each row brings its own divider, so leaving out a row leaves no double line.
  return (
    <>
      <InfoRow
        title={appI18n.string(title)}
        titleStyles={styles.title}
        containerStyle={[styles.row, style]}
      >
        <View style={styles.value}>{children}</View>
      </InfoRow>
      {below}
      <OrvDivider dividerStyles={styles.divider} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 0, columnGap: 16 },
  centered: { alignItems: 'center' },
  divider: { marginVertical: 16 },
  value: { alignItems: 'flex-end' },
  title: { fontSize: fontSize.normal },
  amount: { fontSize: fontSize.normal, fontVariant: ['tabular-nums'] },
  bold: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
  small: { fontSize: 11, lineHeight: 16, color: color.lightForeground3 },
  smallCard: { fontSize: 11, fontWeight: fontWeight.light, color: color.lightForeground3 },
  cardForRest: { marginTop: 8 },
  note: { marginBottom: 16 },
});
