/*
 * Lays out an order's invoice as rows for the PDF: the items, then what came on top or off, then
 * the total. Extras and total come from the order's own helpers, so the rows add up to the sum
 * shown.
 */
import { bankTransfer } from '../../../settings/deployment.json';
import { pdfOf, type Row } from '../pdf';
import { extrasOf, type Order, totalOf } from './order';

export function invoicePdf(order: Order): string {
  // A line gives one row, or two when it has a premium above zero.
  const items = order.lines.flatMap(({ lot, price, premium }): Row[] => [
    [lot.title ?? lot.meta_title, price],
    ...(premium > 0 ? [["Buyer's premium", premium] as const] : []),
  ]);
  const total: Row = ['Total', totalOf(order)];
  // An order without a payment, or paid in another way, gets no transfer details.
  const isByTransfer = order.payment?.method === 'wire';
  return pdfOf(`Invoice ${order.number}`, [
    ...items,
    '',
    ...extrasOf(order),
    '',
    total,
    ...(isByTransfer ? ['', ...transferTo(order.number)] : []),
  ]);
}

/** Where the buyer sends the money. */
function transferTo(orderNumber: string): string[] {
  // The bank's own fields are taken out by name, and `to` keeps the rest, which describe the
  // account.
  const { bankName, bankAddress, bankAddress2, ...to } = bankTransfer;
  return [
    'Please send your ACH or wire transfer to:',
    `Beneficiary: ${to.beneficiaryName}, ${to.beneficiaryAddress}, ${to.beneficiaryAddress2}`,
    `Bank: ${bankName}, ${bankAddress}, ${bankAddress2}`,
    `Account or IBAN: ${to.accountIBAN}`,
    `Routing number for domestic ACH: ${to.routingForDomestic}`,
    `Fed ABA number for domestic wires: ${to.fedABA}`,
    `SWIFT code for international wires: ${to.swiftCode}`,
    `Reference: order ${orderNumber}`,
  ];
}
