import { logFailure } from '../../api/http/failures';
import {
  getStoredTokens,
  getTokens,
  getUser,
  isSessionOver,
} from '../../platform/identity/session';
import { followSession, sessionEntries } from '../../platform/identity/sessionEntries';

async function cacheTokens(read: typeof getTokens): Promise<string | undefined> {
  const isCurrent = followSession();
  const tokens = await read();
  if (!isCurrent()) return undefined;
  const { idToken, accessToken, claims } = tokens;
  try {
    await Promise.all([
      sessionEntries.setItem('token', JSON.stringify(idToken)),
      sessionEntries.setItem('tokenExpiryTime', JSON.stringify(claims.exp ?? 0)),
      sessionEntries.setItem('accessToken', JSON.stringify(accessToken)),
    ]);
    return idToken;
  } catch (error) {
    logFailure('error fetching token', error);
    return undefined;
  }
}

/**
 * Copies the session's tokens to where the HTTP client reads them, and gives the id token, or nothing
 * when the session has ended. It fails when that isn't known: the identity service didn't answer.
 */
export async function renewToken(): Promise<string | undefined> {
  try {
    return await cacheTokens(getTokens);
  } catch (error) {
    if (isSessionOver(error)) return undefined;
    throw error;
  }
}

/** The same for callers to whom it doesn't matter why there is no token. */
export const setToken = () => cacheTokens(getTokens).catch(() => undefined);

/** The same after a renewal. Asking for fresh tokens then could renew them again, without an end. */
export const setRenewedToken = () => cacheTokens(getStoredTokens).catch(() => undefined);

export async function clearToken(): Promise<void> {
  try {
    for (const key of ['token', 'accessToken']) {
      if (await sessionEntries.getItem(key)) await sessionEntries.removeItem(key);
    }
  } catch (error) {
    logFailure('error removing token', error);
  }
}

/** What the session's id token says. Fails when nobody is signed in. */
export async function getJwtToken(): Promise<Record<string, unknown>> {
  return (await getTokens()).claims;
}

/** The token of a session that a provider's own token opened. Other sessions have none. */
export async function getFederatedToken(): Promise<string | undefined> {
  return (await getUser()).token;
}

/** An id token for calls that set their own header, or nothing when nobody is signed in. */
export async function getAWSUserToken(isSessionOnly = false): Promise<string | undefined> {
  try {
    const federatedToken = isSessionOnly ? undefined : await getFederatedToken();
    return federatedToken ?? (await getTokens()).idToken;
  } catch {
    return undefined;
  }
}
