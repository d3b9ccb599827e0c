import { env } from '../../config/env';
import { getHostedPage } from './configuration';

const { clientId, redirectSignOut } = env.cognito.OAUTH;

/** The hosted page that forgets the user there and then opens the return address. */
export function getSignOutURL(returnAddress: string = redirectSignOut): string {
  const query = `client_id=${clientId}&logout_uri=${encodeURIComponent(returnAddress)}`;
  return `${getHostedPage('/logout')}?${query}`;
}
