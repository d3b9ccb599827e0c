/*
 * Signs the user out, while the flag is on, if the session's claims lack the marker or a federated
 * token is found. The effect asks `isOutdatedSession` and calls `logout` on a yes.
 */
import { useEffect } from 'react';
import { useSSODeprecationFF } from '../../../flags/ssoDeprecation';
import { getFederatedToken, getJwtToken } from '../../identity/tokenCache';
import { useLogout } from './useLogout';

/** Accounts carry the marker once they have moved to the current identity service. */
export function isMigrated(claims: Record<string, unknown>): boolean {
  if (claims.velmorVersion) return true;
  try {
    // A missing claim becomes the text `undefined`, which doesn't parse and ends in the `catch` as
    // `false`.
    return Boolean(JSON.parse(String(claims['custom:internal']))?.velmorVersion);
  } catch {
    return false;
  }
}

async function isOutdatedSession(): Promise<boolean> {
  // A token that can't be read proves nothing about migration: the federated token then decides
  // alone.
  const claims = await getJwtToken().catch(() => undefined);
  if (claims && !isMigrated(claims)) return true;
  return Boolean(await getFederatedToken().catch(() => undefined));
}

/** Ends sessions from before the identity migration. */
export function useOktaMigrationLogout(): void {
  const isEnabled = useSSODeprecationFF();
  const logout = useLogout();
  useEffect(() => {
    if (!isEnabled) return;
    isOutdatedSession().then((isOutdated) => {
      if (isOutdated) logout();
    });
  }, [isEnabled, logout]);
}
