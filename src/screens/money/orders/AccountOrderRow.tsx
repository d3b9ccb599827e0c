/*
 * Lays an order out as one line of cells: number, description, amount, date, status and action.
 * The cells stand in the order of the titles that getOrdersHeaderValues returns, so a change to
 * one needs the same change to the other. The value of the active filter goes to getOrderTab to
 * pick the date, and to OrderAction to pick the button. The narrow card takes its props type and
 * OrderAction from here, so both layouts offer the same step.
 */
import { useWindowDimensions, View } from 'react-native';
import type { FilterOption } from '../../../config/options';
import type { AccountOrder } from '../../../types/account';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';
import { getLocalDate } from '../../../utils/time';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { AccountOrderTrackingButton } from '../tracking/AccountOrderTrackingButton';
import { AccountOrderStatus } from './AccountOrderStatus';
import { OrderNumber } from './OrderNumber';
import { getOrderTab } from './orderRules';
import { PayOrderButton } from './PayOrderButton';

export interface AccountOrderRowProps {
  order: AccountOrder;
  activeFilter: FilterOption;
}

/**
 * Combined once on loading; a render only picks by the current width.
 */
const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** An order as a row of the table in wide windows. */
export function AccountOrderRow({ order, activeFilter }: AccountOrderRowProps) {
  const styles = pickStyles(useWindowDimensions().width);
  // An amount of 0 is as falsy as a missing one, so both leave the cell blank.
  const { totalAmount, description } = order;
  return (
    <View style={styles.invoiceDataContainer}>
      <View style={styles.invoiceCell}>
        <OrderNumber order={order} />
      </View>
      <OrvText style={[styles.invoiceText, styles.flexTwo]}>{description}</OrvText>
      <OrvText style={styles.invoiceText}>
        {totalAmount ? convertNumberToCurrency(totalAmount, CENTS) : ''}
      </OrvText>
      <OrvText style={styles.invoiceText}>
        {getLocalDate(order[getOrderTab(activeFilter.value).date])}
      </OrvText>
      <AccountOrderStatus
        orderStatus={order.status}
        shippingStatus={order.shippingStatus}
        dueDate={order.dueDate}
        containerStyles={styles.invoiceCell}
      />
      <View style={styles.invoiceCell}>
        <OrderAction order={order} activeFilter={activeFilter} />
      </View>
    </View>
  );
}

/** The one thing to do with an order. */
export function OrderAction({ order, activeFilter }: AccountOrderRowProps) {
  // Any value but 'paid' leads to the pay button, just as getOrderTab falls back to the open tab.
  return activeFilter.value === 'paid' ? (
    <AccountOrderTrackingButton item={order} />
  ) : (
    <PayOrderButton order={order} />
  );
}
