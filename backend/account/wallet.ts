import { randomUUID } from 'node:crypto';
import type { House } from '../core/house';
import { fieldsOf, textOf } from '../identity/fields';
import type { Address, Holders } from './holders';

/** An address from a request, or nothing when something needed is missing. */
export function readAddress(value: unknown): Address | undefined {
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
  return line1 && city && state && country && postal_code ? address : undefined;
}

/** The cards and the shipping address that a person keeps with the house. */
export function serveWallet({ http, requirePerson }: House, holders: Holders): void {
  http.get('/api/get_all_cards', (request) => ({
    statusCode: 200,
    body: holders.of(requirePerson(request).id).cards,
  }));

  http.get('/api/get_setup_intent', (request) => {
    requirePerson(request);
    return {
      statusCode: 200,
      body: { client_secret: `seti_${randomUUID()}_secret_${randomUUID()}` },
    };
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
