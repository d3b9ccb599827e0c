import type { FastifyReply } from 'fastify';
import { fieldsOf, textOf } from '../../core/fields';
import { readForms } from '../../core/forms';
import type { House } from '../../core/house';
import { escapeHtml, listFields, sendPage } from '../../core/page';
import { inDollars } from '../money';

/** An order that the app has opened the checkout of, as the site's own checkout shows it. */
export interface Bill {
  total: number;
  /** False when it can't be paid any more. */
  pay(): boolean;
}

const APP = 'velmor-app:';

/** Only the app itself is a place to return to, also where another port serves its browser build. */
function isOfApp(address: string, origin: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return protocol === APP || (/^https?:$/.test(protocol) && hostname === new URL(origin).hostname);
}

/**
 * The checkout of the site, where banks are debited: the app opens it for an order and is returned to
 * at the address that it gave. It asks for the sum of the last calculation that the app has seen.
 */
export function serveWebCheckout(
  { http, origin }: House,
  billOf: (orderNumber: string) => Bill | undefined,
): void {
  readForms(http);
  const path = '/outside/checkout/:number';
  const nothingToPay = (reply: FastifyReply) =>
    sendPage(
      reply.code(404),
      'Nothing to pay',
      '<p>Open the order’s checkout in the app first.</p>',
    );

  http.get<{ Params: { number: string } }>(path, ({ params, url }, reply) => {
    const bill = billOf(params.number);
    if (!bill) return nothingToPay(reply);
    const costs = listFields([
      ['Order', params.number],
      ['Total', inDollars(bill.total)],
      ['From', 'Chase Bank 6789'],
    ]);
    const form = `<form method="post" action="${escapeHtml(url)}"><button>Pay from this account</button></form>`;
    return sendPage(reply, 'Pay by bank', costs + form);
  });

  http.post<{ Params: { number: string } }>(path, ({ params, query }, reply) => {
    if (!billOf(params.number)?.pay()) return nothingToPay(reply);
    const back = textOf(fieldsOf(query), 'return');
    return isOfApp(back, origin)
      ? reply.redirect(back, 303)
      : sendPage(
          reply,
          'Thank you',
          '<p>Your bank is asked for the money. You can close this page.</p>',
        );
  });
}
