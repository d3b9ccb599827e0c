import { randomUUID } from 'node:crypto';
import { type Fields, fieldsOf, textOf } from '../core/fields';
import type { House } from '../core/house';
import type { Address, Card, Holders } from './holders';

/** An address from a request, or nothing when something needed is missing; billing needs no state. */
export function readAddress(value: unknown, use = 'shipping'): Address | undefined {
  const fields = fieldsOf(value);
  const address: Address = {
    line1: textOf(fields, 'line1'),
    line2: textOf(fields, 'line2'),
    city: textOf(fields, 'city'),
    state: textOf(fields, 'state'),
    country: textOf(fields, 'country'),
    postal_code: textOf(fields, 'postal_code'),
  };
  const { line1, city, state, country, postal_code } = address;
  const hasState = state !== '' || use === 'billing';
  return line1 && city && hasState && country && postal_code ? address : undefined;
}

const BRANDS: [RegExp, string][] = [
  [/^4/, 'visa'],
  [/^(5[1-5]|2[2-7])/, 'mastercard'],
  [/^3[47]/, 'amex'],
  [/^6/, 'discover'],
];

/** A card as the payment partner keeps it: of its number only the end. */
function readCard(fields: Fields): Card | undefined {
  const number = textOf(fields, 'number').replace(/\s/g, '');
  const address = readAddress(fields.address, 'billing');
  const brand = BRANDS.find(([start]) => start.test(number))?.[1];
  if (!brand || !address || !/^\d{13,19}$/.test(number)) return undefined;
  const last4 = number.slice(-4);
  return {
    id: `pm_${randomUUID()}`,
    card: {
      brand,
      last4,
      exp_month: Number(fields.exp_month),
      exp_year: Number(fields.exp_year),
    },
    billing_details: { name: textOf(fields, 'name'), address },
  };
}

/** The cards and the shipping address that a person keeps with the house. */
export function serveWallet({ http, requirePerson }: House, holders: Holders): void {
  /** Who may add one card, by the secret that the app hands to the payment partner. */
  const setupIntents = new Map<string, string>();

  http.get('/api/get_all_cards', (request) => ({
    statusCode: 200,
    body: holders.of(requirePerson(request).id).cards,
  }));

  http.get('/api/get_setup_intent', (request) => {
    const client_secret = `seti_${randomUUID()}_secret_${randomUUID()}`;
    setupIntents.set(client_secret, requirePerson(request).id);
    return { statusCode: 200, body: { client_secret } };
  });

  // Stands for the payment partner, whom the app gives new cards to directly.
  http.post('/payment-partner/cards', (request, reply) => {
    const fields = fieldsOf(request.body);
    const secret = textOf(fields, 'client_secret');
    const personId = setupIntents.get(secret);
    const card = readCard(fields);
    if (!personId || !card) {
      return reply.code(400).send({ error: { message: 'Your card could not be added.' } });
    }
    setupIntents.delete(secret);
    holders.of(personId).cards.push(card);
    return reply.send({ id: card.id });
  });

  http.get('/api/shipping_address', (request) => {
    const { address } = holders.of(requirePerson(request).id);
    return { statusCode: 200, body: { address } };
  });

  http.post('/api/shipping_address', (request, reply) => {
    const holder = holders.of(requirePerson(request).id);
    const address = readAddress(fieldsOf(request.body).address);
    if (!address) return reply.code(400).send({ statusCode: 400, message: 'Incomplete address' });
    holder.address = address;
    return reply.send({ statusCode: 200, body: { address } });
  });
}
