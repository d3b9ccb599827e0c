/*
 * Lets signed-in people read and change their own attributes, and sign out everywhere.
 * PROFILE_FIELDS decides both which attributes may change and which user field each one fills.
 */
import { attributesOf, type User } from '../people/user';
import { invalidParameter } from '../refusal';
import { type Operation, readAttributes, requireSignedIn } from './operation';

/** What people may change about themselves, by the identity service's names. */
const PROFILE_FIELDS = {
  given_name: 'givenName',
  family_name: 'familyName',
  phone_number: 'phoneNumber',
  birthdate: 'birthdate',
} as const satisfies Record<string, keyof User>;

/**
 * Allows 7 to 15 digits after the plus, the first not 0: +1234567 passes, +123456 and +0123456
 * don't.
 */
const PHONE_NUMBER = /^\+[1-9]\d{6,14}$/;

export function checkAttributes(attributes: Record<string, string>): void {
  // An empty number skips the pattern, so a number can be cleared.
  if (attributes.phone_number && !PHONE_NUMBER.test(attributes.phone_number)) {
    throw invalidParameter('Invalid phone number format.');
  }
}

export function profileFrom(attributes: Record<string, string>): Partial<User> {
  const profile: Partial<User> = {};
  for (const [attribute, field] of Object.entries(PROFILE_FIELDS)) {
    const value = attributes[attribute];
    // An attribute that wasn't sent stays out of the result, so assigning the profile keeps the
    // old value.
    if (value !== undefined) profile[field] = value;
  }
  return profile;
}

export const GetUser: Operation = (request, desk) => {
  const user = requireSignedIn(request, desk);
  const attributes = Object.entries(attributesOf(user));
  return {
    Username: user.username,
    UserAttributes: attributes.map(([Name, Value]) => ({ Name, Value })),
  };
};

export const UpdateUserAttributes: Operation = (request, desk) => {
  const user = requireSignedIn(request, desk);
  const attributes = readAttributes(request.UserAttributes);
  const fixed = Object.keys(attributes).find((name) => !(name in PROFILE_FIELDS));
  if (fixed) throw invalidParameter(`Attribute ${fixed} can't be changed.`);
  checkAttributes(attributes);
  Object.assign(user, profileFrom(attributes));
  return { CodeDeliveryDetailsList: [] };
};

export const GlobalSignOut: Operation = (request, desk) => {
  // Access tokens then fail requireAccess at once, while userOf goes on accepting them until they
  // run out.
  desk.sessions.signOutEverywhere(requireSignedIn(request, desk).id);
  return {};
};
