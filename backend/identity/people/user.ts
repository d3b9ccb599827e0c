import { randomUUID } from 'node:crypto';

/** An account at an outside identity provider that leads to this user. */
export interface LinkedIdentity {
  providerName: string;
  userId: string;
}

export interface User {
  id: string;
  /** The e-mail address, or "pexa_" and the Pexa id for a Pexa account that isn't linked yet. */
  username: string;
  email: string;
  emailVerified: boolean;
  givenName: string;
  familyName: string;
  phoneNumber?: string;
  birthdate?: string;
  smsConsent: boolean;
  tarrowId: string;
  commission?: number;
  consignmentDirector?: string;
  verifiedTin: boolean;
  /** Missing for accounts from before the identity migration. */
  velmorVersion?: string;
  /** The current password's hash first, then the earlier ones. Empty when none was ever set. */
  passwords: string[];
  forceChangePassword: boolean;
  /** An older account may reset its password only after the app has asked for its migration. */
  readyToMigrate: boolean;
  identities: LinkedIdentity[];
  groups: string[];
}

export const CURRENT_VERSION = '2';

export function createUser(values: Partial<User> & Pick<User, 'email'>): User {
  const id = values.id ?? randomUUID();
  return {
    id,
    username: values.email,
    emailVerified: false,
    givenName: '',
    familyName: '',
    smsConsent: false,
    tarrowId: `T-${id.slice(0, 8)}`,
    verifiedTin: false,
    velmorVersion: CURRENT_VERSION,
    passwords: [],
    forceChangePassword: false,
    readyToMigrate: false,
    identities: [],
    groups: [],
    ...values,
  };
}

/** The user's attributes under the names of the identity service; unset ones are left out. */
export function attributesOf(user: User): Record<string, string> {
  return {
    sub: user.id,
    email: user.email,
    email_verified: String(user.emailVerified),
    ...(user.givenName && { given_name: user.givenName }),
    ...(user.familyName && { family_name: user.familyName }),
    ...(user.phoneNumber && { phone_number: user.phoneNumber }),
    ...(user.birthdate && { birthdate: user.birthdate }),
    ...(user.identities.length > 0 && { identities: JSON.stringify(user.identities) }),
  };
}
