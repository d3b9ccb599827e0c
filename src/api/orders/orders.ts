/*
 * Reads the user's orders, purchases and invoices. Each function gives `load` its own name, a
 * callback that sends the request and one that turns the reply into the app's types. Whatever a
 * callback does, such as `toPathSegment` on an order's id, happens only once `load` runs it.
 */
import { env } from '../../config/env';
import type { AccountOrder, PurchasedItems, PurchasesSummary } from '../../types/account';
import { apiClient, withTenant } from '../http/client';
import { load, toPathSegment } from '../http/requests';
import {
  NormalizeAccountOrdersResponse,
  NormalizeAccountPurchasesResponse,
  NormalizeInvoiceAPIResponse,
  NormalizeOrderDetailsResponse,
  NormalizePurchasesSummaryResponse,
} from '../normalizers/orders';

/** Purchases from before this date aren't listed. */
const FIRST_PURCHASE_DATE = '2021-01-01T12:00:00Z';

export function getUserOrders(status?: string): Promise<AccountOrder[]> {
  return load(
    'getUserOrders',
    () => apiClient.get(env.api.checkout.orders, { ...withTenant, params: { status } }),
    (data) => NormalizeAccountOrdersResponse(data),
  );
}

export function getOrderDetails(orderId: string) {
  return load(
    'getOrderDetails',
    () => apiClient.get(`${env.api.checkout.orders}/${toPathSegment(orderId)}`, withTenant),
    (data) => NormalizeOrderDetailsResponse(data),
  );
}

export function getUserPurchases(
  from?: number,
  size?: number,
  sortDirection?: string,
  sortType?: string,
): Promise<PurchasedItems> {
  // `||` also replaces an empty text: `getUserPurchases(0, 20, '')` asks for 'desc' and 'end'.
  // `from` and `size` go through untouched, so that a `from` of 0 stays 0, and axios leaves out
  // the ones that are `undefined`.
  const params = {
    dateFilter: FIRST_PURCHASE_DATE,
    sortDirection: sortDirection || 'desc',
    sortType: sortType || 'end',
    size,
    from,
  };
  return load(
    'getUserPurchases',
    () => apiClient.get(env.api.userData.purchasedItems, { ...withTenant, params }),
    (data, headers) => NormalizeAccountPurchasesResponse(data, headers),
  );
}

export function getUserPurchasesSummary(): Promise<PurchasesSummary> {
  return load(
    'getUserPurchasesSummary',
    () => apiClient.get(env.api.userData.purchasedSummary, withTenant),
    (data) => NormalizePurchasesSummaryResponse(data),
  );
}

/**
 * A POST, though it only reads. Without a status the field drops out of the JSON and the body is
 * `{}`.
 */
export function getUserInvoiceDetails(Invoice_Status?: string) {
  return load(
    'getUserInvoiceDetails',
    () => apiClient.post(env.api.userData.invoice, { Invoice_Status }, withTenant),
    (data) => NormalizeInvoiceAPIResponse(data),
  );
}
