import { loadIdentity } from '../identity';
import { IdentityFailure, noAnswer } from './failures';
import { getIdentitySettings } from './settings';

/** The user pool's reply to a completed sign-in. */
export interface NewTokens {
  accessToken: string;
  idToken: string;
  refreshToken: string;
}

async function post(operation: string, request: Record<string, unknown>) {
  const { region, clientId, userPoolEndpoint } = getIdentitySettings();
  const reply = await fetch(userPoolEndpoint ?? `https://cognito-idp.${region}.amazonaws.com/`, {
    method: 'POST',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': `AWSCognitoIdentityProviderService.${operation}`,
    },
    // A user's token names the client by itself.
    body: JSON.stringify('AccessToken' in request ? request : { ClientId: clientId, ...request }),
  });
  const text = await reply.text();
  if (reply.status >= 500) throw new Error(text);
  return { isRefused: !reply.ok, body: (text ? JSON.parse(text) : {}) as Record<string, unknown> };
}

/**
 * Sends a request that the identity library has no operation for, or that mustn't go out twice: when
 * an answer is lost, the library sends its requests again. Here that fails with `noAnswer`, and
 * nobody knows whether the service has carried the request out.
 */
export async function callUserPool(
  operation: string,
  request: Record<string, unknown>,
): Promise<Record<string, unknown>> {
  const { isRefused, body } = await post(operation, request).catch(() => {
    throw noAnswer();
  });
  if (!isRefused) return body;
  const exception = String(body.__type ?? 'ServiceException').replace(/^.*#/, '');
  throw new IdentityFailure(exception, String(body.message ?? 'The identity service refused'));
}

/** Makes the tokens those of the library's session, as if it had signed the user in itself. */
export async function storeTokens(tokens: NewTokens): Promise<void> {
  const { auth, cognito, tokenOrchestrator } = await loadIdentity();
  // The identity pool refuses these tokens for the identity of whoever was signed in before.
  await cognito.cognitoCredentialsProvider.clearCredentialsAndIdentityId();
  const accessToken = auth.decodeJWT(tokens.accessToken);
  const { iat = 0, username } = accessToken.payload;
  await tokenOrchestrator.setTokens({
    tokens: {
      accessToken,
      idToken: auth.decodeJWT(tokens.idToken),
      refreshToken: tokens.refreshToken,
      clockDrift: iat * 1000 - Date.now(),
      username: String(username),
    },
  });
}
