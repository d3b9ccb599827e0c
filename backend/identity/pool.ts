import settings from '../../settings/localHouse.json';

const { region, userPoolId, clientId, identityPoolId } = settings.identity;

export const CLIENT_ID = clientId;
/** What stands in the pool's id behind its region. */
export const POOL_NAME = userPoolId.replace(/^.*_/, '');
export const IDENTITY_POOL_ID = identityPoolId;

/** The name under which the identity pool knows the user pool. */
export const POOL_PROVIDER = `cognito-idp.${region}.amazonaws.com/${userPoolId}`;
export const ISSUER = `https://${POOL_PROVIDER}`;

/** Always the same one for a person, and of the form that the service gives out. */
export function identityIdOf(userId: string): string {
  return `${region}:${userId}`;
}
