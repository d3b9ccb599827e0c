import { createUser, type User } from './user';

export const PEXA = 'pexa';
const PEXA_USERNAME = `${PEXA}_`;

/** Somebody as Pexa knows them. */
export interface PexaPerson {
  id: string;
  email: string;
  givenName: string;
  familyName: string;
}

/** Everybody who has an account. Addresses are found whatever their case. */
export class Directory {
  #users = new Map<string, User>();

  reset(users: User[]): void {
    this.#users = new Map(users.map((user) => [user.id, user]));
  }

  add(user: User): User {
    this.#users.set(user.id, user);
    return user;
  }

  byId(id: string): User | undefined {
    return this.#users.get(id);
  }

  /** The Velmor account of an address. A Pexa user who isn't linked has none, only an e-mail. */
  account(email: string): User | undefined {
    const wanted = email.trim().toLowerCase();
    return this.#find((user) => user.username.toLowerCase() === wanted);
  }

  hasPhoneNumber(phoneNumber: string): boolean {
    return (
      this.#find((user) => !isUnlinkedPexaUser(user) && user.phoneNumber === phoneNumber) !==
      undefined
    );
  }

  /** Who a Pexa sign-in arrives as: the linked Velmor account, else the Pexa user's own. */
  byPexaId(pexaId: string): User | undefined {
    const carries = (user: User) =>
      user.identities.some(
        ({ providerName, userId }) => providerName === PEXA && userId === pexaId,
      );
    return (
      this.#find((user) => !isUnlinkedPexaUser(user) && carries(user)) ??
      this.#find((user) => user.username === PEXA_USERNAME + pexaId)
    );
  }

  /** The user of a Pexa sign-in that leads to no account yet, made at the first one. */
  addPexaUser({ id, email, givenName, familyName }: PexaPerson): User {
    return this.add(
      createUser({
        email,
        givenName,
        familyName,
        username: PEXA_USERNAME + id,
        emailVerified: true,
        identities: [{ providerName: PEXA, userId: id }],
        groups: [PEXA],
      }),
    );
  }

  #find(matches: (user: User) => boolean): User | undefined {
    for (const user of this.#users.values()) if (matches(user)) return user;
    return undefined;
  }
}

export function isUnlinkedPexaUser(user: User): boolean {
  return user.username.startsWith(PEXA_USERNAME);
}
