/*
 * Shows the same order data as the table row, stacked in two lines because there is no header to
 * name the columns. The upper line holds description, number and action; the lower one holds
 * amount, date and status, each under its own label. Those labels for date and status come from
 * getOrderTab, which keeps them in step with the table's titles.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';
import { getLocalDate } from '../../../utils/time';
import { LabelledValue } from '../LabelledValue';
import { type AccountOrderRowProps, OrderAction } from './AccountOrderRow';
import { AccountOrderStatus } from './AccountOrderStatus';
import { OrderNumber } from './OrderNumber';
import { getOrderTab } from './orderRules';

interface AccountOrderRowMobileProps extends AccountOrderRowProps {
  /**
   * The divider is drawn above the card, so a list that passes false for its first order gets
   * lines just between the cards.
   */
  showDivider: boolean;
}

/**
 * These are keys, not texts: they are translated on each render, whereas dateTitle and statusTitle
 * were translated when orderRules loaded.
 */
const { id, totalPaid } = translationKeys.Account.userOrder;

/** An order as a card in narrow windows. */
export function AccountOrderRowMobile(props: AccountOrderRowMobileProps) {
  const { order, activeFilter } = props;
  // Here date is the name of a field, not a date. For 'paid' it is 'paymentDate', so order[date]
  // below reads order.paymentDate; otherwise it reads order.dueDate.
  const { date, dateTitle, statusTitle } = getOrderTab(activeFilter.value);
  return (
    <>
      {props.showDivider ? <OrvDivider dividerStyles={styles.divider} /> : null}
      <View style={styles.card}>
        <View style={styles.line}>
          <View style={styles.name}>
            <OrvText style={styles.description}>{order.description}</OrvText>
            <View style={styles.number}>
              <OrvText style={styles.label}>{appI18n.string(id)}</OrvText>
              <OrderNumber order={order} />
            </View>
          </View>
          <OrderAction order={order} activeFilter={activeFilter} />
        </View>
        <View style={styles.line}>
          <LabelledValue label={appI18n.string(totalPaid)}>
            {order.totalAmount ? convertNumberToCurrency(order.totalAmount, CENTS) : ''}
          </LabelledValue>
          <LabelledValue label={dateTitle}>{getLocalDate(order[date])}</LabelledValue>
          <LabelledValue label={statusTitle}>
            {order.status ? (
              <AccountOrderStatus
                orderStatus={order.status}
                shippingStatus={order.shippingStatus}
                dueDate={order.dueDate}
              />
            ) : null}
          </LabelledValue>
        </View>
      </View>
    </>
  );
}

/**
 * The name takes at most 60% of the line and may shrink, which leaves room for the button beside a
 * long description.
 */
const styles = StyleSheet.create({
  divider: { marginVertical: 0 },
  card: { gap: 12, paddingVertical: 16 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, maxWidth: '60%', gap: 4 },
  description: {
    fontSize: fontSize.normal,
    fontWeight: fontWeight.bold,
    color: color.lightForeground1,
  },
  number: { flexDirection: 'row', gap: 4 },
  label: { fontSize: fontSize.medium, color: color.lightForeground3 },
});
