import type { IdentityUser } from '../../platform/identity/session';
import { isJSON } from '../../utils/validation';

/** The Pexa user as the pages for linking show them. */
export interface PexaUserData {
  email: string;
  name: string;
  phoneNumber?: string;
  pexaUserId: string;
}

const PEXA_USER_PREFIX = 'pexa_';

export function mapCognitoUserToPexaUserData({ username, attributes }: IdentityUser): PexaUserData {
  const { email = '', given_name, family_name, phone_number } = attributes;
  return {
    email,
    name: [given_name, family_name].filter(Boolean).join(' '),
    phoneNumber: phone_number,
    pexaUserId: username.replace(PEXA_USER_PREFIX, ''),
  };
}

/** Whether Pexa is among the providers that the user may sign in with. */
export function hasPexaIdentity({ attributes }: IdentityUser): boolean {
  const text = attributes.identities ?? '';
  const identities: unknown = isJSON(text) ? JSON.parse(text) : undefined;
  return Array.isArray(identities) && identities.some((one) => one?.providerName === 'pexa');
}

/**
 * A Pexa sign-in whose identity isn't linked yet arrives as a user of its own; a linked one arrives
 * as the Velmor user.
 */
export function isPexaUser({ username }: IdentityUser, claims: Record<string, unknown>): boolean {
  const groups = claims['cognito:groups'];
  return (
    username.startsWith(PEXA_USER_PREFIX) ||
    (Array.isArray(groups) && groups.some((group) => String(group).includes('pexa')))
  );
}
