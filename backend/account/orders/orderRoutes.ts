/*
 * Answers a signed-in person's requests for their orders, purchases and invoices. Most routes
 * first ask the house who is calling and pass that person's id to the order book, so an order
 * number alone gives nothing away. The order book returns orders, and small functions turn each
 * into the shape that one screen reads. The route for documents is the exception: it finds its
 * order by the key in the address.
 */
import type { FastifyReply } from 'fastify';
import type { House } from '../../core/house';
import { isListing } from '../../core/lot';
import { cents } from '../money';
import { isoTime } from '../replies';
import { invoicePdf } from './invoice';
import {
  auctionIdOf,
  checkoutLine,
  descriptionOf,
  isDue,
  type Order,
  type OrderLine,
  totalOf,
} from './order';
import type { OrderBook } from './orderBook';

/** An order of the list, as the orders service sends it. */
function summaryOf(order: Order) {
  return {
    auctionId: auctionIdOf(order),
    invoiceNumber: order.number,
    totalAmount: totalOf(order),
    status: order.status,
    shippingStatus: order.shipping,
    dueDate: isoTime(order.dueAt),
    paymentDate: isoTime(order.paidAt),
    description: descriptionOf(order),
    usesCheckout: order.outsideCheckout === undefined,
    stripeCheckout: order.outsideCheckout,
    pdfUrl: order.pdfUrl,
    trackingNumbers: order.trackingNumbers,
  };
}

function detailsOf(order: Order, name: string) {
  const { payment } = order;
  // A payment can hold an address even when the lots went to the vault, as the seeded ones do, so
  // the address is passed on for home delivery alone.
  const address = payment?.addressType === 'home' ? payment.address : undefined;
  return {
    invoiceStatus: order.status,
    invoiceNumber: order.number,
    paymentMethod: payment?.method,
    last4: payment?.last4,
    name,
    totalAmount: totalOf(order),
    costMetadata: {
      addressType: payment?.addressType,
      address: address && { ...address, postalCode: address.postal_code },
      lots: order.lines.map(checkoutLine),
    },
  };
}

/** One lot of an order, as the list of purchases shows it. */
function purchaseOf(order: Order, { lot, price, premium }: OrderLine) {
  // An order of three lots becomes three purchases, which repeat its dates, status and tracking
  // numbers and differ in the lot and its price.
  return {
    auctionType: lot.auction_type,
    auctionId: lot.auction_id,
    dueDate: isoTime(order.dueAt),
    soldAt: isoTime(order.soldAt),
    externalPrimaryImageName: lot.external_images?.[0]?.large,
    primaryImageName: lot.primary_image_name,
    // A listing's order has a receipt, but no invoice of an auction.
    invoiceId: isListing(lot) ? undefined : order.number,
    invoiceStatus: order.status,
    lotId: lot.lot_id,
    lotNumber: lot.lot_number,
    metaSlug: lot.meta_slug,
    // An invoice that isn't final has no order to pay yet.
    orderNumber: order.status === 'Draft' ? undefined : order.number,
    price: cents(price + premium),
    shippingStatus: order.shipping,
    title: lot.title ?? lot.meta_title,
    trackingNumbers: order.trackingNumbers,
  };
}

interface PurchaseQuery {
  dateFilter?: string;
  sortDirection?: string;
  size?: string;
  from?: string;
}

export function serveOrders(house: House, orders: OrderBook): void {
  const { http } = house;
  // The invoice goes out as Base64 text here, hence the plain text type; the route for documents
  // decodes the same text into bytes.
  const sendPdf = (reply: FastifyReply, order: Order | undefined) =>
    order
      ? reply.type('text/plain').send(invoicePdf(order))
      : reply.code(404).send({ message: 'No such invoice' });

  http.get<{ Querystring: { status?: string } }>('/api/checkout/orders', (request) => {
    // Anything but 'paid', a missing status too, asks for the unpaid orders, and those include
    // drafts and orders on hold.
    const wantsPaid = request.query.status === 'paid';
    return orders
      .of(house.requirePerson(request).id)
      .filter(({ status }) => (status === 'Paid') === wantsPaid)
      .map(summaryOf);
  });

  http.get<{ Params: { number: string } }>('/api/checkout/orders/:number', (request, reply) => {
    const { id, name } = house.requirePerson(request);
    const order = orders.find(id, request.params.number);
    return order
      ? reply.send(detailsOf(order, name))
      : reply.code(404).send({ message: 'No such order' });
  });

  http.get<{ Params: { number: string } }>('/api/checkout/orders/:number/pdf', (request, reply) =>
    sendPdf(reply, orders.find(house.requirePerson(request).id, request.params.number)),
  );

  http.get<{ Querystring: { invoiceId?: string } }>('/api/checkout/pdf', (request, reply) =>
    sendPdf(reply, orders.find(house.requirePerson(request).id, request.query.invoiceId ?? '')),
  );

  http.get<{ Params: { key: string } }>('/documents/:key', (request, reply) => {
    // No person is required, so that a browser can open the address in an order's pdfUrl without
    // signing in.
    const order = orders.withDocument(request.params.key);
    if (!order) return reply.code(404).send({ message: 'No such document' });
    return reply.type('application/pdf').send(Buffer.from(invoicePdf(order), 'base64'));
  });

  http.get<{ Querystring: PurchaseQuery }>('/api/purchased', (request, reply) => {
    const { dateFilter = '', sortDirection, from, size } = request.query;
    // A missing or unreadable date parses to NaN and becomes 0, the start of 1970, which lets all
    // later sales through.
    const since = Date.parse(dateFilter) || 0;
    const purchases = orders
      .of(house.requirePerson(request).id)
      .filter(({ soldAt }) => soldAt >= since)
      .flatMap((order) => order.lines.map((line) => purchaseOf(order, line)));
    // This turns round the list of lots, so lots within one order change places too. flatMap has
    // made a new array, which leaves the order book as it was.
    if (sortDirection === 'asc') purchases.reverse();
    // Counted after the date filter but before the cut, because the app needs the length of the
    // whole list.
    reply.header('x-pager-total-items', String(purchases.length));
    // Text that is no number falls back to 0 here and to 10 for the size. With from=20 and
    // size=10, a list of 23 gives its last 3.
    const start = Number.parseInt(from ?? '', 10) || 0;
    return purchases.slice(start, start + (Number.parseInt(size ?? '', 10) || 10));
  });

  http.get('/api/purchasedSummary', (request) => {
    const { id } = house.requirePerson(request);
    const unpaid = orders.of(id).filter(isDue);
    return {
      totalAmountDue: cents(orders.amountDue(id)),
      numberUnpaidItems: unpaid.reduce((items, { lines }) => items + lines.length, 0),
      numberUnpaidOrders: unpaid.length,
    };
  });
}
