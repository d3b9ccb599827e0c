import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { OrderAdjustment } from '../../../../types/checkout';
import { TurningChevron } from '../../../../ui/orv/controls/TurningChevron';
import { OrvButton } from '../../../../ui/orv/OrvButton';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { CombineResponsiveStyles } from '../../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { checkForDesktopWidth } from '../../../../utils/width';
import { AmountRow } from './AmountRow';
import { BillingSummaryAdjustments } from './BillingSummaryAdjustments';
import { TariffDisclaimerOnBill } from './TariffDisclaimerOnBill';

interface BillingSummarySectionProps {
  subtotal: number;
  buyersPremium: number;
  shippingHandlingCost: number;
  insurance: number;
  tax: number;
  creditCardFees: number;
  total: number;
  adjustments?: OrderAdjustment[];
  adjustmentsTotal?: number;
  balancePurchaseType?: string;
  balanceTotal?: number;
  isLoading: boolean;
  disableCheckoutBtn: boolean;
  initiateConfirmPayment: () => void;
  removeCoupon?: (couponCode: string) => void;
}

const keys = translationKeys.checkout.billingSummary;

/** What an order costs and why, and the button that pays it. */
export function BillingSummarySection(props: BillingSummarySectionProps) {
  const { isLoading, total, disableCheckoutBtn, initiateConfirmPayment } = props;
  const { width } = useWindowDimensions();
  const [isExpanded, setIsExpanded] = useState(checkForDesktopWidth(width));
  const sheet = pickStyles(width);
  return (
    <View style={sheet.panel}>
      <OrvTouchableOpacity
        style={styles.header}
        onPress={() => setIsExpanded(!isExpanded)}
        ariaState={{ 'aria-expanded': isExpanded }}
      >
        <OrvText style={styles.heading}>{appI18n.string(keys.mainHeading)}</OrvText>
        <TurningChevron isDown={isExpanded} />
      </OrvTouchableOpacity>
      {isLoading ? null : (
        <>
          {isExpanded ? (
            <ScrollView style={sheet.rows}>
              <Amounts {...props} />
            </ScrollView>
          ) : null}
          <OrvDivider />
          <View testID="checkout-total">
            <AmountRow title={appI18n.string(keys.total)} amount={total} isStrong />
          </View>
          <TariffDisclaimerOnBill />
        </>
      )}
      <OrvButton
        title={appI18n.string(translationKeys.ActionItems.confirmOrder)}
        pallet="black"
        isLoading={isLoading || disableCheckoutBtn}
        onPress={initiateConfirmPayment}
        styles={styles.button}
        textStyles={CommonTextStyles.body1StrongText}
        testID="confirm-order"
      />
    </View>
  );
}

function Amounts(props: BillingSummarySectionProps) {
  const { adjustments, adjustmentsTotal, balanceTotal, balancePurchaseType } = props;
  const costs = [
    [keys.buyersPremium, props.buyersPremium],
    [keys.shipping, props.shippingHandlingCost],
    [keys.insurance, props.insurance],
    [keys.tax, props.tax],
    [keys.CCFees, props.creditCardFees],
  ] as const;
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

const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    panel: {
      padding: 16,
      backgroundColor: color.white,
      boxShadow: '0 0 16px rgba(0, 0, 0, 0.12)',
      zIndex: 1,
    },
    rows: {},
  }),
  // It lies over the steps, of which something must remain to be seen.
  mobileStyle: StyleSheet.create({ rows: { flexGrow: 0, flexShrink: 1, maxHeight: 260 } }),
  desktopStyle: StyleSheet.create({ panel: { width: 360, borderRadius: 12 } }),
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
  },
  heading: { fontSize: fontSize.xNormal, fontWeight: fontWeight.bold },
  credit: { color: color.lightError2 },
  button: { maxWidth: '100%', marginVertical: 0, marginTop: 12, minHeight: 58 },
});
