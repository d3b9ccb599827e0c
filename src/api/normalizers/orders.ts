/*
 * Turns replies about orders, purchases and invoices into typed results. Lists pass through
 * toRecords, which drops entries that aren't records, and then through pickFields, which copies
 * only listed fields. Input of the wrong shape gives an empty value through asFailed or a
 * `statusCode` of 400.
 */
import type {
  AccountOrder,
  PurchasedItem,
  PurchasedItems,
  PurchasesSummary,
} from '../../types/account';
import type { CheckoutOrderData } from '../../types/checkout';
import { asFailed } from '../http/failures';
import { readTotalCount } from './paging';
import { isRecord, pickFields, toRecords } from './reply';

/**
 * A field reaches the caller only when it is listed here. `usesCheckout` is added apart, since it
 * must be a boolean even when the order lacks it.
 */
const ORDER_FIELDS = [
  'auctionId',
  'invoiceNumber',
  'totalAmount',
  'status',
  'shippingStatus',
  'dueDate',
  'paymentDate',
  'description',
  'trackingNumbers',
  'stripeCheckout',
  'pdfUrl',
];

const PURCHASE_FIELDS = [
  'auctionType',
  'auctionId',
  'dueDate',
  'externalPrimaryImageName',
  'primaryImageName',
  'invoiceId',
  'invoiceStatus',
  'lotId',
  'lotNumber',
  'metaSlug',
  'orderNumber',
  'price',
  'shippingStatus',
  'title',
  'trackingNumbers',
];

export function NormalizeAccountOrdersResponse(data?: unknown): AccountOrder[] {
  const orders = toRecords(data)?.map((order) => ({
    ...pickFields(order, ORDER_FIELDS),
    usesCheckout: Boolean(order.usesCheckout),
  }));
  // An empty list is a valid answer and is returned as it is; only a reply that is no list counts
  // as failed.
  return orders ?? asFailed([]);
}

export function NormalizeAccountPurchasesResponse(
  data?: unknown,
  headers?: Record<string, unknown>,
): PurchasedItems {
  const purchases = toRecords(data);
  if (!purchases) return asFailed({ purchases: [], pageData: {} });
  return {
    purchases: purchases.map((purchase): PurchasedItem => {
      const item: PurchasedItem = pickFields(purchase, PURCHASE_FIELDS);
      // `soldAt` isn't a listed field, so a purchase with any other status, 'Awaiting_Payment' for
      // instance, shows no date.
      if (item.invoiceStatus !== 'Paid') return item;
      return { ...item, purchaseDate: purchase.soldAt as string | undefined };
    }),
    pageData: { totalCount: readTotalCount(headers) },
  };
}

export function NormalizePurchasesSummaryResponse(data?: unknown): PurchasesSummary {
  return isRecord(data) ? data : asFailed({});
}

export function NormalizeInvoiceAPIResponse(data?: unknown): {
  statusCode: number;
  body: { invoices: unknown[] };
} {
  if (!isRecord(data)) return { statusCode: 400, body: { invoices: [] } };
  return {
    statusCode: data.statusCode as number,
    body: { invoices: Array.isArray(data.body) ? data.body : [] },
  };
}

export function NormalizeOrderDetailsResponse(data?: unknown): {
  statusCode: number;
  data?: CheckoutOrderData;
} {
  return isRecord(data) ? { statusCode: 200, data } : { statusCode: 400 };
}
