import { type Fields, fieldsOf, textOf } from '../../core/fields';
import type { Desk } from '../desk';
import type { User } from '../people/user';
import { CLIENT_ID } from '../pool';
import { Refusal } from '../refusal';

/** One operation of the user-pool API: the request's JSON in, the reply's JSON out. */
export type Operation = (request: Fields, desk: Desk) => Fields | Promise<Fields>;

export function requireClient(request: Fields): void {
  const clientId = textOf(request, 'ClientId');
  if (clientId === CLIENT_ID) return;
  throw new Refusal('ResourceNotFoundException', `User pool client ${clientId} does not exist.`);
}

/** The account that a request without a token is about. */
export function requireAccount(request: Fields, desk: Desk): User {
  requireClient(request);
  const user = desk.directory.account(textOf(request, 'Username'));
  if (user) return user;
  throw new Refusal('UserNotFoundException', 'Username/client id combination not found.');
}

export function requireSignedIn(request: Fields, desk: Desk): User {
  return desk.sessions.requireAccess(textOf(request, 'AccessToken'));
}

/** Attribute lists travel as pairs of `Name` and `Value`. */
export function readAttributes(value: unknown): Record<string, string> {
  const pairs = Array.isArray(value) ? value.map(fieldsOf) : [];
  return Object.fromEntries(pairs.map((pair) => [textOf(pair, 'Name'), textOf(pair, 'Value')]));
}

/** How the service says where a code went, without giving the address away. */
export function deliveryTo(email: string): Fields {
  const [name = '', host = ''] = email.split('@');
  return {
    AttributeName: 'email',
    DeliveryMedium: 'EMAIL',
    Destination: `${name.slice(0, 1)}***@${host.slice(0, 1)}***`,
  };
}

export function requireRightCode(check: ReturnType<Desk['codes']['check']>): void {
  if (check === 'right') return;
  if (check === 'expired') {
    throw new Refusal(
      'ExpiredCodeException',
      'Invalid code provided, please request a code again.',
    );
  }
  if (check === 'too-many-attempts') throw tooOften();
  throw new Refusal(
    'CodeMismatchException',
    'Invalid verification code provided, please try again.',
  );
}

export function requireSent(sent: boolean): void {
  if (!sent) throw tooOften();
}

function tooOften(): Refusal {
  return new Refusal(
    'LimitExceededException',
    'Attempt limit exceeded, please try after some time.',
  );
}
