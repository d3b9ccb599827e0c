/*
 * Holds the decisions that the table, the card and the pay button share, so that they agree. The
 * value of a filter selects an OrderTab, which says which date field to read and how to title it
 * and the status. The status of an order is judged separately, by getOrderStatus for display and
 * by isPayButtonEnabled for paying.
 */
import { toPathSegment } from '../../../api/http/requests';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { AccountOrder } from '../../../types/account';
import { type Gradient, gradients } from '../../../ui/theme/tokens';
import { isPastDue } from '../isPastDue';

const { userOrder } = translationKeys.Account;
/**
 * The tabs below call this while the module loads, so appI18n has to be able to answer by then.
 */
const text = (key: string) => appI18n.string(key);

interface OrderTab {
  dateTitle: string;
  date: 'dueDate' | 'paymentDate';
  statusTitle: string;
}

/** What the orders of a tab tell, by the tab's value. */
const tabs: { [status: string]: OrderTab } = {
  paid: {
    dateTitle: text(userOrder.datePaid),
    date: 'paymentDate',
    statusTitle: text(userOrder.status),
  },
};
const openTab: OrderTab = {
  dateTitle: text(userOrder.dueDate),
  date: 'dueDate',
  statusTitle: text(userOrder.paymentStatus),
};

export const getOrderTab = (status: string): OrderTab => tabs[status] ?? openTab;

/** The titles of the table's columns. */
export function getOrdersHeaderValues(status: string): string[] {
  const { dateTitle, statusTitle } = getOrderTab(status);
  const { id, description, totalPaid, action } = userOrder;
  // The order must match that of the cells in AccountOrderRow.
  return [text(id), text(description), text(totalPaid), dateTitle, statusTitle, text(action)];
}

export function getCheckoutURL(orderId: string | number): string {
  return `${OrvPageLinks.checkout}/${toPathSegment(orderId)}`;
}

/** Nobody should pay again while a payment is under way. */
export function isPayButtonEnabled(invoiceStatus?: string): boolean {
  // A missing status passes, and so does 'Paid'; that paid orders get no pay button is
  // OrderAction's doing.
  return invoiceStatus !== 'Payment_Processing' && invoiceStatus !== 'User_Submitted';
}

interface OrderStatus {
  text: string;
  gradient: Gradient;
}

const { red, green, yellow } = gradients;
const unpaid: OrderStatus = { text: 'Unpaid', gradient: yellow };
const processing: OrderStatus = { text: 'Processing', gradient: green };
const shippingStatuses = new Map<string | undefined, OrderStatus>([
  ['shipped', { text: 'Shipped', gradient: green }],
  ['vault', { text: 'Shipped to Norda Vault', gradient: green }],
]);

/**
 * How an order stands: its payment, and once that is there its parcel. Nothing where that isn't
 * known.
 */
export function getOrderStatus(
  order: Pick<AccountOrder, 'status' | 'shippingStatus' | 'dueDate'>,
): OrderStatus | undefined {
  // Without this, an order lacking a status would reach the default and be called unpaid.
  if (!order.status) return undefined;
  switch (order.status) {
    case 'Paid':
      // A parcel status outside the map, such as 'unshipped' or undefined, gives 'Processing'.
      return shippingStatuses.get(order.shippingStatus) ?? processing;
    case 'Awaiting_Payment':
      return isPastDue(order.dueDate) ? { text: 'Past Due', gradient: red } : unpaid;
    case 'Payment_Processing':
      return processing;
    case 'User_Submitted':
      return { text: 'Pending', gradient: yellow };
    default:
      // Takes in 'Draft' and 'Payment_Failed', but also any status not named above.
      return unpaid;
  }
}
