/*
 * Draws one applied coupon as a row, with its chip on the left and the amount it takes off on the
 * right, and a divider below.
 */
import { StyleSheet, View } from 'react-native';
import type { AppliedCoupon } from '../../store/slices/checkout';
import { OrvDivider } from '../../ui/orv/OrvDivider';
import { OrvText } from '../../ui/orv/OrvText';
import { CENTS, convertNumberToCurrency } from '../../utils/money/currency';
import { CouponChip } from '../paying/CouponChip';

interface BuyNowCouponRowProps {
  coupon: AppliedCoupon;
  removeCoupon?: (code: string) => void;
}

/** What a coupon takes off the price. */
export default function BuyNowCouponRow({ coupon, removeCoupon }: BuyNowCouponRowProps) {
  const { code, value } = coupon;
  // The value is negated for display, so 500 is passed on as -500. With a value of 0 or none, the
  // chip stands alone.
  return (
    <>
      <View style={styles.row}>
        <CouponChip couponCode={code} onRemovePress={removeCoupon} />
        {value ? <OrvText>{convertNumberToCurrency(-value, CENTS)}</OrvText> : null}
      </View>
      <OrvDivider />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
