import type { AuthTokens } from 'aws-amplify/auth';
import { callIdentity, getLoadedIdentity } from '../identity';
import { openBrowser } from '../links';
import { announce } from './events';
import { IdentityFailure } from './failures';
import { closeSession, openSession, sessionEntries } from './sessionEntries';
import { getIdentitySettings } from './settings';
import { callUserPool } from './userPool';

const LIBRARY_KEYS = 'CognitoIdentityServiceProvider.';
/** While the hosted pages know the user as well: the `state` of the sign-in there. */
const HOSTED_SESSION_KEY = 'hostedSession';

export interface IdentityTokens {
  idToken: string;
  accessToken: string;
  /** What the id token says. */
  claims: Record<string, unknown>;
}

export interface IdentityUser {
  username: string;
  attributes: Record<string, string | undefined>;
  /** Only a session that a provider's own token opened has one; the user pool's have none. */
  token?: string;
}

/** Whether the device holds a session, without loading the library for the answer. */
export async function hasSession(): Promise<boolean> {
  const { clientId } = getIdentitySettings();
  return Boolean(await sessionEntries.getItem(`${LIBRARY_KEYS}${clientId}.LastAuthUser`));
}

async function requireSession(): Promise<void> {
  if (await hasSession()) return;
  throw new IdentityFailure('UserUnAuthenticatedException', 'Nobody is signed in');
}

/** What the library answers in place of a failure when a sign-in needs something else first. */
const refusedSteps: Record<string, string> = {
  CONFIRM_SIGN_UP: 'UserNotConfirmedException',
  RESET_PASSWORD: 'PasswordResetRequiredException',
};

/** What a renewal fails with when there is nothing more to renew. */
const sessionEndings = [
  'UserUnAuthenticatedException',
  'NotAuthorizedException',
  'TokenRevokedException',
  'RefreshTokenReuseException',
  'UserNotFoundException',
  'UserNotConfirmedException',
  'PasswordResetRequiredException',
];

interface Credentials {
  username: string;
  password: string;
  clientMetadata?: Record<string, string>;
}

/**
 * Ends the session that there may be: of somebody else, or one whose user never got here. The library
 * signs in nobody while it holds one.
 */
export async function beginSession(): Promise<void> {
  if (await hasSession()) await endLocalSession();
  openSession();
}

export async function signIn({ username, password, clientMetadata }: Credentials): Promise<void> {
  await beginSession();
  const { nextStep } = await callIdentity(({ auth }) =>
    auth.signIn({ username, password, options: { clientMetadata } }),
  );
  const { signInStep } = nextStep;
  if (signInStep !== 'DONE') {
    const exception = refusedSteps[signInStep] ?? 'UnsupportedSignInStepException';
    throw new IdentityFailure(exception, `The sign-in asks for ${signInStep}`);
  }
  announce('signIn');
}

/** Forgets the session here. Gives what lets the service forget it too. */
async function removeTokens(): Promise<string | null> {
  const keys = (await sessionEntries.getAllKeys()).filter((key) => key.startsWith(LIBRARY_KEYS));
  const refreshKey = keys.find((key) => key.endsWith('.refreshToken'));
  const refreshToken = refreshKey ? await sessionEntries.getItem(refreshKey) : null;
  await Promise.all(keys.map((key) => sessionEntries.removeItem(key)));
  const identity = await getLoadedIdentity()?.catch(() => undefined);
  await identity?.cognito.cognitoCredentialsProvider.clearCredentialsAndIdentityId();
  return refreshToken;
}

/** Ends the session on this device, and settles when everything that hung on it is cleaned up. */
export async function endLocalSession(): Promise<void> {
  closeSession();
  let refreshToken: string | null;
  try {
    refreshToken = await removeTokens();
  } catch (error) {
    openSession();
    throw error;
  }
  if (refreshToken) {
    // Without a network the token stays good until it runs out, but nobody here has it any more.
    callUserPool('RevokeToken', { Token: refreshToken }).catch(() => undefined);
  }
  await announce('signOut');
}

export async function rememberHostedSession(state: string): Promise<void> {
  await sessionEntries.setItem(HOSTED_SESSION_KEY, state);
}

/** Whether the session came from the hosted sign-in with this `state`. */
export async function isHostedSession(state: string | undefined): Promise<boolean> {
  return state !== undefined && (await sessionEntries.getItem(HOSTED_SESSION_KEY)) === state;
}

/** The device is signed out before the hosted pages open: they may be closed halfway. */
export async function signOut(hostedSignOutAddress: string): Promise<void> {
  const isKnownToHostedPages = await sessionEntries.getItem(HOSTED_SESSION_KEY);
  await endLocalSession();
  if (!isKnownToHostedPages) return;
  await sessionEntries.removeItem(HOSTED_SESSION_KEY);
  await openBrowser(hostedSignOutAddress, { newWindow: false });
}

/** Whether the service has refused the session for good. Other failures pass. */
export function isSessionOver(error: unknown): boolean {
  const { name } = error as Error;
  return sessionEndings.some((ending) => name.startsWith(ending));
}

function readTokens(tokens: AuthTokens | null): IdentityTokens {
  if (!tokens?.idToken) {
    throw new IdentityFailure('UserUnAuthenticatedException', 'The session has ended');
  }
  const { idToken, accessToken } = tokens;
  return {
    idToken: idToken.toString(),
    accessToken: accessToken.toString(),
    claims: idToken.payload,
  };
}

/** The session's tokens, renewed if they have run out. */
export async function getTokens(): Promise<IdentityTokens> {
  await requireSession();
  return callIdentity(async ({ cognito }) =>
    readTokens(await cognito.cognitoUserPoolsTokenProvider.getTokens()),
  );
}

/** The session's tokens as they are. */
export async function getStoredTokens(): Promise<IdentityTokens> {
  await requireSession();
  return callIdentity(async ({ tokenOrchestrator }) =>
    readTokens(await tokenOrchestrator.getTokenStore().loadTokens()),
  );
}

/** The user as the service knows them now. */
export async function getUser(): Promise<IdentityUser> {
  await requireSession();
  return callIdentity(async ({ auth }) => {
    const [{ username }, attributes] = await Promise.all([
      auth.getCurrentUser(),
      auth.fetchUserAttributes(),
    ]);
    return { username, attributes };
  });
}

/** Who the identity pool knows this device as. Guests have an identity too. */
export async function getCredentials(): Promise<{ authenticated: boolean; identityId?: string }> {
  const authenticated = await getTokens().then(
    () => true,
    () => false,
  );
  const session = await callIdentity(({ auth }) => auth.fetchAuthSession()).catch(() => undefined);
  return { authenticated, identityId: session?.identityId };
}
