/*
 * Shows the adjustments of an order as a total that can be pressed to show or hide the single
 * rows. The adjustments are filtered and split into coupons and others on each render, and both
 * groups are drawn with the same row component. The only state is whether the rows are open; the
 * total comes from the caller and isn't summed up from the rows here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderAdjustmentCategories } from '../../../../api/enums';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OrderAdjustment } from '../../../../types/checkout';
import { OrvSEOAccordionStyles } from '../../../../ui/OrvSEOAccordionStyles';
import { TurningChevron } from '../../../../ui/orv/controls/TurningChevron';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { color, fontSize } from '../../../../ui/theme/tokens';
import { CouponChip } from '../../../paying/CouponChip';
import { AmountRow } from './AmountRow';
import { mapAdjustmentsToRowItemFormat } from './adjustments';

interface BillingSummaryAdjustmentsProps {
  adjustments: OrderAdjustment[];
  adjustmentsTotal: number;
  /** The rows stay hidden until the user wants to see them. */
  shouldExpand: boolean;
  /**
   * Handed to each coupon's chip; this component doesn't change the list itself, so a coupon goes
   * only when the caller passes other adjustments.
   */
  removeCoupon?: (couponCode: string) => void;
  isLoading?: boolean;
}

/** What was taken off an order, or came on top: coupons last. */
export function BillingSummaryAdjustments(props: BillingSummaryAdjustmentsProps) {
  const { adjustments, adjustmentsTotal, shouldExpand, removeCoupon, isLoading } = props;
  // Read on the first render only: `shouldExpand` true starts closed, false starts open. Changing
  // the prop later moves nothing.
  const [isOpen, setIsOpen] = useState(!shouldExpand);
  // While loading, the rows go but the total above them stays. Otherwise an adjustment of 0 is
  // kept, and one without a numeric amount is left out.
  const shown = isLoading ? [] : adjustments.filter(({ amount }) => typeof amount === 'number');
  const isCoupon = ({ category }: OrderAdjustment) => category === OrderAdjustmentCategories.Coupon;
  const coupons = mapAdjustmentsToRowItemFormat(shown.filter(isCoupon));
  const others = mapAdjustmentsToRowItemFormat(shown.filter((one) => !isCoupon(one)));

  // A total of 0 draws no heading, and so nothing to press: the rows then stay as they started.
  return (
    <View>
      {adjustmentsTotal ? (
        <OrvTouchableOpacity
          activeOpacity={1}
          onPress={() => setIsOpen(!isOpen)}
          ariaState={{ 'aria-expanded': isOpen }}
        >
          <AmountRow
            title={
              <View style={styles.heading}>
                <OrvText style={styles.text}>
                  {appI18n.string(translationKeys.checkout.billingSummary.adjustments)}
                </OrvText>
                <TurningChevron isDown={isOpen} down={160} back={320} />
              </View>
            }
            amount={adjustmentsTotal}
          />
        </OrvTouchableOpacity>
      ) : null}
      {isOpen ? (
        <View style={[OrvSEOAccordionStyles.animatedContainer, styles.rows]}>
          {others.map(({ title, amount }, index) => (
            <AmountRow key={index} title={title} amount={amount} />
          ))}
          {coupons.map(({ title, amount }, index) => (
            <AmountRow
              key={index}
              title={<CouponChip couponCode={title} onRemovePress={removeCoupon} />}
              amount={amount}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: fontSize.normal, color: color.lightForeground1 },
  rows: { paddingLeft: 16 },
});
