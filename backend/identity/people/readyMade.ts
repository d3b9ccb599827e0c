/*
 * Defines the invented people that a house starts with, both the Velmor accounts and those who can
 * sign in through Pexa. The two lists share the constants below, so an account and its Pexa
 * counterpart agree on address and name. Tests rely on these ids and addresses.
 */
import { people } from '../../core/people';
import { PEXA, type PexaPerson } from './directory';
import { createUser, type User } from './user';

/** Everybody's password. It opens nothing but the invented accounts below. */
export const READY_MADE_PASSWORD = 'Velmor-123';

/**
 * The account with this address carries the Pexa identity 1001, so the sign-in arrives at the
 * Velmor account.
 */
const linked = {
  id: '1001',
  email: 'pexa-linked@velmor.test',
  givenName: 'Lina',
  familyName: 'Kessler',
};
/**
 * An account with this address exists but carries no identity, so 1002 arrives as `pexa_1002`
 * until it is linked.
 */
const unlinked = {
  id: '1002',
  email: 'pexa-unlinked@velmor.test',
  givenName: 'Umar',
  familyName: 'Novak',
};
/**
 * No account below has this address, which leaves room for creating one.
 */
const newcomer = {
  id: '1003',
  email: 'pexa-new@velmor.test',
  givenName: 'Nell',
  familyName: 'Ortega',
};

/** Who can be picked on the page that stands for Pexa's own sign-in. */
export const pexaPeople: PexaPerson[] = [linked, unlinked, newcomer];

/** One account for each way that a sign-in can go; see the README beside this file. */
export function readyMadeUsers(passwordHash: string): User[] {
  const accounts: Parameters<typeof createUser>[0][] = [
    {
      ...people.buyer,
      givenName: 'Dana',
      familyName: 'Reed',
      phoneNumber: '+12175550101',
      birthdate: '1984-05-17',
      smsConsent: true,
      verifiedTin: true,
    },
    {
      ...people.seller,
      givenName: 'Sam',
      familyName: 'Ellery',
      phoneNumber: '+12175550102',
      birthdate: '1971-11-02',
      commission: 10,
      consignmentDirector: 'Robin Marsh',
      verifiedTin: true,
    },
    { ...people.new, givenName: 'Noa', familyName: 'Winter' },
    {
      ...people.disabled,
      givenName: 'Drew',
      familyName: 'Banks',
      phoneNumber: '+12175550104',
    },
    {
      ...people.winner,
      givenName: 'Faye',
      familyName: 'Nolan',
      phoneNumber: '+12175550105',
    },
    named('unverified@velmor.test', 'Uma', 'Vale', { emailVerified: false }),
    named('expired@velmor.test', 'Eli', 'Stone', { forceChangePassword: true }),
    named('unverified-expired@velmor.test', 'Ida', 'Frost', {
      emailVerified: false,
      forceChangePassword: true,
    }),
    named('older@velmor.test', 'Otto', 'Lang', { velmorVersion: undefined }),
    named(linked.email, linked.givenName, linked.familyName, {
      identities: [{ providerName: PEXA, userId: linked.id }],
    }),
    named(unlinked.email, unlinked.givenName, unlinked.familyName),
  ];
  // The order of the spread matters: `emailVerified` is a default that an account may override,
  // while the password always applies. Everybody shares the hash but gets an array of their own,
  // so a new password for one person doesn't enter another's history.
  return accounts.map((values) =>
    createUser({ emailVerified: true, ...values, passwords: [passwordHash] }),
  );
}

/**
 * A key in `standing` counts even when its value is undefined: `velmorVersion: undefined`
 * overrides the current version that `createUser` would fill in, which makes the account an older
 * one.
 */
function named(
  email: string,
  givenName: string,
  familyName: string,
  standing: Partial<User> = {},
): Parameters<typeof createUser>[0] {
  return { email, givenName, familyName, ...standing };
}
