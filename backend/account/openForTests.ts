/*
 * Opens a house for tests and signs in its usual people, so that a test can make requests as any
 * of them. Each visitor keeps its own token and passes it with every call, while the guest has
 * none.
 */
import { openForTests as openHouse } from '../openForTests';

export interface Reply {
  status: number;
  headers: Record<string, string>;
  body: unknown;
}

export interface Visitor {
  get(path: string): Promise<Reply>;
  send(method: 'POST' | 'PUT' | 'DELETE', path: string, body?: object): Promise<Reply>;
}

/** A running house, and people who are signed in to it. */
export async function openForTests() {
  const house = await openHouse();
  const visitor = (token?: string): Visitor => {
    const call = async (method: string, path: string, body?: object): Promise<Reply> => {
      const reply = await house.call(method, path, body, token);
      // Header pairs become a plain object, so a name that came twice would keep its last value.
      return { ...reply, headers: Object.fromEntries(reply.headers) };
    };
    return { get: (path) => call('GET', path), send: call };
  };
  // Signing in needs the running house, so it happens after the house has opened.
  const signedIn = async (email: string) => visitor(await house.signIn(email));
  return {
    house,
    buyer: await signedIn('buyer@velmor.test'),
    seller: await signedIn('seller@velmor.test'),
    newcomer: await signedIn('new@velmor.test'),
    winner: await signedIn('first-win@velmor.test'),
    guest: visitor(),
  };
}
