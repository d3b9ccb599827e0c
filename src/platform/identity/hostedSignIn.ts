import { loadIdentity } from '../identity';
import { openBrowser } from '../links';
import { secureStorage } from '../secureStorage';
import { announce } from './events';
import { IdentityFailure } from './failures';
import { beginSession, hasSession, isHostedSession, rememberHostedSession } from './session';
import { getIdentitySettings } from './settings';
import { storeTokens } from './userPool';

/** Kept on the device: the browser build leaves its page for the hosted ones. */
const PENDING_KEY = 'hostedSignIn';
const VERIFIER_LENGTH = 128;

interface PendingSignIn {
  state: string;
  verifier: string;
  returnAddress: string;
}

/** Opens the hosted pages, which send the user to the return address with a `code` and `state`. */
export async function startHostedSignIn(provider: string, returnAddress: string): Promise<void> {
  const { clientId, hostedPages } = getIdentitySettings();
  const { cognito } = await loadIdentity();
  const state = cognito.generateState();
  const verifier = cognito.generateCodeVerifier(VERIFIER_LENGTH);
  const pending: PendingSignIn = { state, verifier: verifier.value, returnAddress };
  await secureStorage.setItem(PENDING_KEY, JSON.stringify(pending));
  const query = new URLSearchParams({
    identity_provider: provider,
    redirect_uri: returnAddress,
    response_type: 'code',
    client_id: clientId,
    scope: hostedPages.scopes.join(' '),
    state,
    code_challenge: verifier.toCodeChallenge(),
    code_challenge_method: verifier.method,
  });
  await openBrowser(`${hostedPages.authorizationEndpoint}?${query}`, { newWindow: false });
}

/** Any page or app can open the return address: only the answer to our own question counts. */
async function takePending(state: string | undefined): Promise<PendingSignIn> {
  const text = await secureStorage.getItem(PENDING_KEY);
  const pending = text ? (JSON.parse(text) as PendingSignIn) : undefined;
  if (!pending || pending.state !== state) {
    throw new IdentityFailure('InvalidStateException', 'This app did not ask for the sign-in');
  }
  await secureStorage.removeItem(PENDING_KEY);
  return pending;
}

async function exchange(code: string, { verifier, returnAddress }: PendingSignIn) {
  const { clientId, hostedPages } = getIdentitySettings();
  const reply = await fetch(hostedPages.tokenEndpoint, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({
      grant_type: 'authorization_code',
      client_id: clientId,
      redirect_uri: returnAddress,
      code,
      code_verifier: verifier,
    }).toString(),
  });
  const body = (await reply.json()) as Record<string, string>;
  const { access_token, id_token, refresh_token, error } = body;
  if (!reply.ok || !access_token || !id_token || !refresh_token) {
    throw new IdentityFailure('HostedSignInException', error ?? 'No tokens for the code');
  }
  return { accessToken: access_token, idToken: id_token, refreshToken: refresh_token };
}

export interface HostedReturn {
  code: string;
  state?: string;
}

async function complete({ code, state }: HostedReturn): Promise<void> {
  // The page was loaded again after it had done its work.
  if ((await isHostedSession(state)) && (await hasSession())) return;
  const pending = await takePending(state);
  const tokens = await exchange(code, pending);
  await beginSession();
  await storeTokens(tokens);
  await rememberHostedSession(pending.state);
  announce('signIn');
}

let completing: { state?: string; done: Promise<void> } | undefined;

/** Turns what the hosted pages returned with into the session. Asking twice does it once. */
export function completeHostedSignIn(returned: HostedReturn): Promise<void> {
  if (!completing || completing.state !== returned.state) {
    const done = complete(returned).finally(() => {
      completing = undefined;
    });
    completing = { state: returned.state, done };
  }
  return completing.done;
}
