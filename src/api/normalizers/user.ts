/*
 * Translates user data in both directions: profile forms into updates for two services, and
 * replies about the user into results with a status or a success flag. Both updates run through
 * `rename`, and only their tables of names differ. The replies are checked for their outer shape,
 * not field by field.
 */
import type { UserAccountBadges } from '../../types/user';
import { isRecord, type Reply } from './reply';

/** The profile as its forms hold it. */
export interface ProfileValues {
  address?: string;
  birthdate?: string;
  email?: string;
  family_name?: string;
  given_name?: string;
  phone_number?: string;
}

export type ProfileUpdate = Record<string, string>;

const IDENTITY_ATTRIBUTES: [keyof ProfileValues, string][] = [
  ['address', 'address'],
  ['birthdate', 'birthdate'],
  ['email', 'email'],
  ['family_name', 'family_name'],
  ['given_name', 'given_name'],
  ['phone_number', 'phone_number'],
];

/**
 * `as const` keeps the field names as literal types, from which ServedProfileValues is derived. An
 * entry added here therefore widens that type too. `address` and `email` have none and are never
 * sent this way.
 */
const SERVER_ATTRIBUTES = [
  ['birthdate', 'birthdate'],
  ['given_name', 'firstname'],
  ['family_name', 'lastname'],
  ['phone_number', 'phoneNumber'],
] as const;

/** What the auction house's own services take of a profile. */
export type ServedProfileValues = Pick<ProfileValues, (typeof SERVER_ATTRIBUTES)[number][0]>;

/** The values that there are, under their new names. */
function rename(
  values: ProfileValues,
  names: readonly (readonly [keyof ProfileValues, string])[],
): ProfileUpdate {
  const update: ProfileUpdate = {};
  for (const [field, name] of names) {
    const value = values[field];
    // Empty texts are skipped like missing ones, so an update can't clear a field.
    if (value) update[name] = value;
  }
  return update;
}

/** A profile update for the identity service. */
export function NormalizeUpdateAWSUserData(
  values?: ProfileValues | null,
): ProfileUpdate | undefined {
  return values ? rename(values, IDENTITY_ATTRIBUTES) : undefined;
}

/** A profile update for the auction house's own services. */
export function NormalizeNewUpdateAWSUserData(
  values?: ProfileValues | null,
): ProfileUpdate | undefined {
  return values ? rename(values, SERVER_ATTRIBUTES) : undefined;
}

export function NormalizeUserAttributes(user?: unknown): {
  success: boolean;
  user?: { attributes: Reply };
} {
  if (!isRecord(user)) return { success: false };
  // Nested attributes are taken whole and come first. Only a user without them is read from its
  // own `sub` and `email`, and both must be filled.
  if (isRecord(user.attributes)) return { success: true, user: { attributes: user.attributes } };
  const { sub, email } = user;
  return sub && email
    ? { success: true, user: { attributes: { sub, email } } }
    : { success: false };
}

export function NormalizeUserAccountBadgesResponse(badges?: unknown): UserAccountBadges {
  // The copy is shallow, and anything but a record gives no badges.
  return isRecord(badges) ? { ...badges } : {};
}

export function NormalizeUserDetailsResponse(userData?: unknown): {
  statusCode: number;
  userData?: unknown;
} {
  return userData ? { statusCode: 200, userData } : { statusCode: 400 };
}

export function NormalizeExchangeCodeForToken(data?: unknown): {
  statusCode: number;
  data?: unknown;
} {
  return data ? { statusCode: 200, data } : { statusCode: 400 };
}
