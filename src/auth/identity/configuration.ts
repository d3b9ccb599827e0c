import { configureIdentityProfile } from '../../api/account/identityProfile';
import { env } from '../../config/env';
import { localHouse } from '../../config/localHouse';
import { changePassword, updateAttributes } from '../../platform/identity/account';
import { getUser } from '../../platform/identity/session';
import { configureIdentity } from '../../platform/identity/settings';
import { limitIdentityRequests } from '../../platform/identity/timeLimit';
import { configureLiveUpdates } from '../../platform/liveUpdates';

const { cognito, aws } = env;

/** Sent with changes of a user's attributes. */
export const COGNITO_CLIENT_METADATA = { velmorAuthVersion: '2' };

/** An address among the identity service's own pages, where people sign in with other accounts. */
export function getHostedPage(path: string): string {
  return (localHouse?.origin ?? `https://${cognito.OAUTH.domain}`) + path;
}

/** The addresses that a client of the hosted pages works with. */
export function getCognitoDiscoveryDocument() {
  return {
    discoveryDocument: () => ({
      authorizationEndpoint: getHostedPage('/oauth2/authorize'),
      tokenEndpoint: getHostedPage('/oauth2/token'),
      revocationEndpoint: getHostedPage('/oauth2/revoke'),
    }),
    clientId: cognito.APP_CLIENT_ID,
  };
}

/** Says how the identity service and the live updates are reached. Nothing is loaded yet. */
export function AWSConfigure(): void {
  const { authorizationEndpoint, tokenEndpoint } =
    getCognitoDiscoveryDocument().discoveryDocument();
  configureIdentity({
    region: cognito.REGION,
    userPoolId: cognito.USER_POOL_ID,
    identityPoolId: cognito.IDENTITY_POOL_ID,
    clientId: cognito.APP_CLIENT_ID,
    bucket: cognito.BUCKET,
    hostedPages: { authorizationEndpoint, tokenEndpoint, scopes: cognito.OAUTH.scope },
    userPoolEndpoint: localHouse && `${localHouse.origin}/identity/user-pool`,
    identityPoolEndpoint: localHouse && `${localHouse.origin}/identity/identity-pool`,
  });
  limitIdentityRequests();
  configureLiveUpdates({ region: aws.pubsub_region, endpoint: aws.pubsub_endpoint });
  configureIdentityProfile({
    currentAuthenticatedUser: getUser,
    changePassword,
    updateUserAttributes: (attributes) => updateAttributes(attributes, COGNITO_CLIENT_METADATA),
  });
}

/** Of a table of redirect addresses, the one of this environment. */
export const getRedirectUrlForApp = <Address>({ prod }: { prod: Address }) => prod;
