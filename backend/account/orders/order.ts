import type { Lot } from '../../core/lot';
import type { Address } from '../holders';
import { premiumOf, sum } from '../money';

export type InvoiceStatus =
  | 'Draft'
  | 'Awaiting_Payment'
  | 'Payment_Failed'
  | 'Payment_Processing'
  | 'User_Submitted'
  | 'Paid'
  /** One that the app doesn't know. */
  | 'On_Hold';

export type ShippingStatus = 'shipped' | 'unshipped' | 'vault';

export interface OrderLine {
  lot: Lot;
  price: number;
  premium: number;
  vaultable?: boolean;
}

export interface Adjustment {
  category: string;
  amount: number;
  metadata?: { couponCode: string };
}

/** A line of an invoice: what it is for, and how much. */
export type Cost = [name: string, amount: number];

/** How an order was paid, or is being paid. */
export interface Payment {
  method: string;
  /** Brand or bank, a blank and the last four digits. */
  last4?: string;
  /** What came on top of the items, or off them. */
  extras: Cost[];
  /** The part that the buyer's balance pays. */
  fromBalance: number;
  addressType: 'home' | 'vault';
  address?: Address;
}

export interface Order {
  /** Orders and their invoices share one number. */
  number: string;
  buyerId: string;
  status: InvoiceStatus;
  soldAt: number;
  dueAt?: number;
  paidAt?: number;
  lines: OrderLine[];
  adjustments: Adjustment[];
  payment?: Payment;
  shipping?: ShippingStatus;
  trackingNumbers?: { trackingId: string; vendor: string }[];
  /** Orders from before the app's own checkout are paid on an outside page. */
  outsideCheckout?: string;
  pdfUrl?: string;
}

/** Everything but the number that the house gives it. */
export type NewOrder = Omit<Order, 'number'>;

export function lineOf(lot: Lot, price: number): OrderLine {
  return { lot, price, premium: premiumOf(lot, price) };
}

/** A line as the checkout and the order's details show it. */
export function checkoutLine({ lot, price, premium, vaultable }: OrderLine) {
  return {
    lotId: lot.lot_id,
    title: lot.title ?? lot.meta_title,
    price,
    buyerPremium: premium,
    primaryImageName: lot.primary_image_name,
    vaultable,
  };
}

/** What an adjustment is for. */
export function costOf({ category, amount, metadata }: Adjustment): Cost {
  const name = category === 'coupon' ? `Coupon ${metadata?.couponCode}` : category;
  return [name.charAt(0).toUpperCase() + name.slice(1), amount];
}

/** What came on top of the items so far, or off them. */
export function extrasOf({ payment, adjustments }: NewOrder): Cost[] {
  return payment?.extras ?? adjustments.map(costOf);
}

/** What the order costs, or has cost once it is paid. */
export function totalOf(order: NewOrder): number {
  return sum([
    ...order.lines.flatMap(({ price, premium }) => [price, premium]),
    ...extrasOf(order).map(([, amount]) => amount),
  ]);
}

export function isDue({ status }: Order): boolean {
  return status === 'Awaiting_Payment' || status === 'Payment_Failed';
}

/** Who wishes can pay before the invoice is final. */
export function isPayable(order: Order): boolean {
  return isDue(order) || order.status === 'Draft';
}

export function auctionIdOf(order: Order): string {
  return order.lines[0]?.lot.auction_id ?? '';
}

export function descriptionOf({ lines: [first, ...others] }: Order): string {
  const { auction_title, title, meta_title } = first?.lot ?? {};
  const name = auction_title ?? title ?? meta_title ?? '';
  return others.length > 0 ? `${name} (${others.length + 1} items)` : name;
}
