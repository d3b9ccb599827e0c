import { noAnswer } from './failures';
import { getIdentitySettings } from './settings';

const TIME_LIMIT = 10_000;

/**
 * Sends a request and ends it when its whole answer isn't there in time. Just not waiting any longer
 * wouldn't do: the library lets all later renewals of the session wait for one that hangs.
 */
export async function fetchInTime(
  send: typeof fetch,
  address: string,
  init?: RequestInit,
): Promise<Response> {
  const control = new AbortController();
  const timer = setTimeout(() => control.abort(), TIME_LIMIT);
  try {
    const reply = await send(address, { ...init, signal: control.signal });
    const { status, headers } = reply;
    return new Response((await reply.text()) || null, { status, headers });
  } catch (error) {
    // Another name than that of a lost connection, after which the library would try again.
    if (control.signal.aborted) throw noAnswer();
    // The library knows a lost connection by this, but the phone's `fetch` fails with its own errors.
    throw error instanceof TypeError ? error : new TypeError(String(error));
  } finally {
    clearTimeout(timer);
  }
}

/** From now on requests to the identity service end in time, those of its library too. */
export function limitIdentityRequests(): void {
  const { region, userPoolEndpoint, identityPoolEndpoint, hostedPages } = getIdentitySettings();
  const endpoints = [
    userPoolEndpoint ?? `https://cognito-idp.${region}.amazonaws.com/`,
    identityPoolEndpoint ?? `https://cognito-identity.${region}.amazonaws.com/`,
    hostedPages.tokenEndpoint,
  ];
  const send = globalThis.fetch;
  globalThis.fetch = (request, init) => {
    const address = String(request);
    const isForIdentity = endpoints.some((endpoint) => address.startsWith(endpoint));
    return isForIdentity ? fetchInTime(send, address, init) : send(request, init);
  };
}
