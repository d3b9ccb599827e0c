/*
 * Starts an auction house for one test and wraps its HTTP interface in helpers that build on one
 * another. A token from signIn goes into bid, which finds the lot through lotBySlug and posts
 * through call.
 */
import { startAuctionHouse } from './server';

/** A house of a test's own, quiet and without rivals, and how to talk to it. */
export async function openForTests(settings: { appDir?: string; appProxy?: string } = {}) {
  // Port 0 asks for any free port, so the helpers must read the address from house.origin.
  const house = await startAuctionHouse({ port: 0, quiet: true, rivals: false, ...settings });

  const call = async (method: string, path: string, body?: unknown, token?: string) => {
    const reply = await fetch(house.origin + path, {
      method,
      headers: {
        ...(body === undefined ? {} : { 'content-type': 'application/json' }),
        ...(token ? { authorization: token } : {}),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    // A body can be read only once, so it is taken as text and parsed afterwards if the content
    // type names JSON. An error status is returned, not thrown.
    const text = await reply.text();
    const isJson = reply.headers.get('content-type')?.includes('json');
    return { status: reply.status, headers: reply.headers, body: isJson ? JSON.parse(text) : text };
  };

  const signIn = async (email: string): Promise<string> => {
    // Goes around call, which would send another content type and has no way to set x-amz-target.
    const reply = await fetch(`${house.origin}/identity/user-pool`, {
      method: 'POST',
      headers: {
        'content-type': 'application/x-amz-json-1.1',
        'x-amz-target': 'AWSCognitoIdentityProviderService.InitiateAuth',
      },
      body: JSON.stringify({
        ClientId: 'localvelmorappclient000000',
        AuthFlow: 'USER_PASSWORD_AUTH',
        AuthParameters: { USERNAME: email, PASSWORD: 'Velmor-123' },
      }),
    });
    const { AuthenticationResult } = (await reply.json()) as {
      AuthenticationResult: { IdToken: string };
    };
    return AuthenticationResult.IdToken;
  };

  const lotBySlug = async (slug: string) => {
    const { body } = await call('POST', '/api/lots', { queryType: 'Search', slug: [slug] });
    // Without a match this is undefined, and bid then throws on lot_id.
    return body.body.lots[0];
  };

  const bid = async (token: string, slug: string, maximum: number): Promise<string> => {
    const lot = await lotBySlug(slug);
    const request = { lot_id: lot.lot_id, maximum_bid: maximum, bid_type: 'Maximum' };
    const { body } = await call('POST', '/api/place_bid', request, token);
    return body.body.responseType;
  };

  return { ...house, call, signIn, lotBySlug, bid };
}
