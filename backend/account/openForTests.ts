import { READY_MADE_PASSWORD } from '../identity/readyMade';
import { type AuctionHouse, startAuctionHouse } from '../server';

export interface Reply {
  status: number;
  headers: Record<string, string>;
  body: unknown;
}

export interface Visitor {
  get(path: string): Promise<Reply>;
  send(method: 'POST' | 'PUT' | 'DELETE', path: string, body?: object): Promise<Reply>;
}

/** A running house without rivals, and people who are signed in to it. */
export async function openForTests() {
  const house = await startAuctionHouse({ port: 0, quiet: true, rivals: false });
  const visitor = (token: string) => visitorOf(house, token);
  return {
    house,
    buyer: visitor(await signIn(house, 'buyer@velmor.test')),
    seller: visitor(await signIn(house, 'seller@velmor.test')),
    newcomer: visitor(await signIn(house, 'new@velmor.test')),
    guest: visitor(''),
  };
}

function visitorOf({ origin }: AuctionHouse, authorization: string): Visitor {
  const call = async (method: string, path: string, body?: object): Promise<Reply> => {
    const reply = await fetch(origin + path, {
      method,
      headers: {
        ...(authorization && { authorization }),
        ...(body && { 'content-type': 'application/json' }),
      },
      body: body && JSON.stringify(body),
    });
    const text = await reply.text();
    const isJson = reply.headers.get('content-type')?.includes('json');
    return {
      status: reply.status,
      headers: Object.fromEntries(reply.headers),
      body: isJson ? JSON.parse(text) : text,
    };
  };
  return { get: (path) => call('GET', path), send: call };
}

async function signIn({ origin }: AuctionHouse, email: string): Promise<string> {
  const reply = await fetch(`${origin}/identity/user-pool`, {
    method: 'POST',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': 'AWSCognitoIdentityProviderService.InitiateAuth',
    },
    body: JSON.stringify({
      ClientId: 'localvelmorappclient000000',
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: email, PASSWORD: READY_MADE_PASSWORD },
    }),
  });
  const { AuthenticationResult: tokens } = (await reply.json()) as {
    AuthenticationResult: { IdToken: string };
  };
  return tokens.IdToken;
}
