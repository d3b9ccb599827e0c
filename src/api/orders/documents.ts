import { env } from '../../config/env';
import { convertBase64toArrayBuffer, downloadArrayBufferAsFile } from '../../utils/files';
import { apiClient, tenantHeader } from '../http/client';
import { logFailure } from '../http/failures';
import { toPathSegment } from '../http/requests';

const PDF = 'application/pdf';
const CSV = 'text/csv';

/** Asks for a document of the given type. */
function getDocument(url: string, type: string, params?: Record<string, string>) {
  return apiClient.get<unknown>(url, {
    headers: { ...tenantHeader, 'Content-Type': type },
    params,
    // Requests without any data lose their content type.
    data: null,
  });
}

/**
 * Fetches a PDF, which the services send as Base64 text, and hands it to the device. Whether it
 * could be written, the user is told by the file helper.
 */
async function downloadPdf(
  name: string,
  url: () => string,
  fileName: string,
  params?: Record<string, string>,
): Promise<boolean> {
  try {
    const { data } = await getDocument(url(), PDF, params);
    if (typeof data !== 'string' || data === '') return false;
    void downloadArrayBufferAsFile(convertBase64toArrayBuffer(data), fileName, PDF);
    return true;
  } catch (error) {
    logFailure(name, error);
    return false;
  }
}

export function getInvoicePDF(orderId: string): Promise<boolean> {
  return downloadPdf(
    'getInvoicePDF',
    () => `${env.api.checkout.orders}/${toPathSegment(orderId)}/pdf`,
    `Invoice-${orderId}`,
  );
}

export function getBuyerInvoicePDF(invoiceId: string, auctionId: string): Promise<boolean> {
  return downloadPdf('getBuyerInvoicePDF', () => env.api.checkout.pdf, `Invoice-${auctionId}`, {
    invoiceId,
    auctionId,
  });
}

export function getSellerStatementPDF(
  seller_statement_id: string,
  auction_id: string,
): Promise<boolean> {
  return downloadPdf(
    'getSellerStatementPDF',
    () => env.api.balance.sellerPDF,
    `Invoice-${auction_id}`,
    { seller_statement_id, auction_id },
  );
}

/** All movements of the balance, as a table for a spreadsheet. */
export async function getBalanceTransactionsCSV(): Promise<boolean> {
  try {
    const { data } = await getDocument(env.api.balance.allTransactionsCSV, CSV, tenantHeader);
    if (typeof data !== 'string' || data === '') return false;
    const fileName = `Velmor Balance Transactions ${new Date().toLocaleDateString()}`;
    void downloadArrayBufferAsFile(data, fileName, CSV);
    return true;
  } catch (error) {
    logFailure('getBalanceTransactionsCSV', error);
    return false;
  }
}
