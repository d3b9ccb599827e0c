/*
 * Shows the costs of an order under a heading that folds them away, with the tariff notice below
 * in either case. The section itself holds only whether it is expanded; the amounts come in as
 * props and pass through to the rows, which leave out what isn't known. The costs are drawn when
 * the section is expanded, the calculation hasn't failed and loading is over. While loading, an
 * empty placeholder stands in their place.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeptRoom } from '../../../../frame/KeptRoom';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OrderAdjustment } from '../../../../types/checkout';
import { TurningChevron } from '../../../../ui/orv/controls/TurningChevron';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { checkForDesktopWidth } from '../../../../utils/width';
import { AmountRow } from './AmountRow';
import { BillingSummaryAdjustments } from './BillingSummaryAdjustments';
import { TariffDisclaimerOnBill } from './TariffDisclaimerOnBill';

interface BillingSummarySectionProps {
  subtotal?: number;
  buyersPremium?: number;
  shippingHandlingCost?: number;
  insurance?: number;
  tax?: number;
  creditCardFees?: number;
  adjustments?: OrderAdjustment[];
  adjustmentsTotal?: number;
  balancePurchaseType?: string;
  balanceTotal?: number;
  isLoading: boolean;
  /** The order could not be calculated. */
  isUnknown: boolean;
  /**
   * Passed down unchanged to the coupon chips among the adjustments.
   */
  removeCoupon?: (couponCode: string) => void;
}

const keys = translationKeys.checkout.billingSummary;

/** What an order costs and why. */
export function BillingSummarySection(props: BillingSummarySectionProps) {
  const { width } = useWindowDimensions();
  // The width decides only how the section starts: open on desktop widths, folded on narrower
  // ones. Resizing the window later doesn't override what the user chose.
  const [isExpanded, setIsExpanded] = useState(checkForDesktopWidth(width));
  return (
    <View>
      <OrvTouchableOpacity
        style={styles.header}
        onPress={() => setIsExpanded(!isExpanded)}
        ariaState={{ 'aria-expanded': isExpanded }}
      >
        <OrvText style={styles.heading}>{appI18n.string(keys.mainHeading)}</OrvText>
        <TurningChevron isDown={isExpanded} />
      </OrvTouchableOpacity>
      {isExpanded && !props.isUnknown ? (
        <KeptRoom name="order costs" isLoading={props.isLoading} usualHeight={156}>
          {props.isLoading ? null : <Amounts {...props} />}
        </KeptRoom>
      ) : null}
      <TariffDisclaimerOnBill />
    </View>
  );
}

/**
 * Mounted only while the costs are visible. Folding the section or loading anew unmounts it, and
 * with it the open state of the adjustments, which start closed again afterwards.
 */
function Amounts(props: BillingSummarySectionProps) {
  const { adjustments, adjustmentsTotal, balanceTotal, balancePurchaseType } = props;
  // The order here is the order on the bill. Each translation key also serves as the React key of
  // its row, so a key may stand here only once.
  const costs = [
    [keys.buyersPremium, props.buyersPremium],
    [keys.shipping, props.shippingHandlingCost],
    [keys.insurance, props.insurance],
    [keys.tax, props.tax],
    [keys.CCFees, props.creditCardFees],
  ] as const;
  // The balance is taken off only for `full_balance` and shown negated: a `balanceTotal` of 25
  // reads as minus 25. A balance of 0 or a missing one gives no row, and the adjustments likewise
  // need both a list and a total other than 0.
  return (
    <>
      <AmountRow title={appI18n.string(keys.subtotal)} amount={props.subtotal} isStrong />
      {costs.map(([key, amount]) => (
        <AmountRow key={key} title={appI18n.string(key)} amount={amount} />
      ))}
      {balanceTotal && balancePurchaseType === 'full_balance' ? (
        <AmountRow
          title={appI18n.string(keys.balanceAdjustment)}
          amount={-balanceTotal}
          style={styles.credit}
        />
      ) : null}
      {adjustments && adjustmentsTotal ? (
        <BillingSummaryAdjustments
          adjustments={adjustments}
          adjustmentsTotal={adjustmentsTotal}
          shouldExpand
          removeCoupon={props.removeCoupon}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
  },
  heading: { fontSize: fontSize.xNormal, fontWeight: fontWeight.bold },
  credit: { color: color.lightError2 },
});
