/*
 * Registers and confirms accounts, resets and changes passwords, and updates a user's attributes.
 * Requests that carry a password or a code go straight to the user pool through `callUserPool`;
 * the three that can pass client metadata go through the library, which `callIdentity` loads first
 * if need be.
 */
import { callIdentity } from '../identity';
import { getTokens } from './session';
import { callUserPool } from './userPool';

type Metadata = Record<string, string> | undefined;

/** Registers an account. The service e-mails a code to confirm it with. */
export async function signUp(request: {
  username: string;
  password: string;
  attributes: Record<string, string>;
}): Promise<void> {
  const { username, password, attributes } = request;
  // The service wants attributes as a list: `{ locale: 'de' }` goes out as `[{ Name: 'locale',
  // Value: 'de' }]`.
  await callUserPool('SignUp', {
    Username: username,
    Password: password,
    UserAttributes: Object.entries(attributes).map(([Name, Value]) => ({ Name, Value })),
  });
}

export async function confirmSignUp(username: string, code: string): Promise<void> {
  await callUserPool('ConfirmSignUp', { Username: username, ConfirmationCode: code });
}

export function resendSignUpCode(username: string, clientMetadata?: Metadata) {
  return callIdentity(({ auth }) =>
    auth.resendSignUpCode({ username, options: { clientMetadata } }),
  );
}

export function requestPasswordReset(username: string, clientMetadata?: Metadata) {
  return callIdentity(({ auth }) => auth.resetPassword({ username, options: { clientMetadata } }));
}

/**
 * The second half of a reset: it takes the code that `requestPasswordReset` made the service send,
 * and needs neither a session nor the old password.
 */
export async function resetPassword(request: {
  username: string;
  code: string;
  password: string;
}): Promise<void> {
  const { username, code, password } = request;
  await callUserPool('ConfirmForgotPassword', {
    Username: username,
    ConfirmationCode: code,
    Password: password,
  });
}

/**
 * Works only within a session: the access token tells the service whose password it is, so no
 * username is passed.
 */
export async function changePassword(oldPassword: string, newPassword: string): Promise<void> {
  const { accessToken } = await getTokens();
  await callUserPool('ChangePassword', {
    AccessToken: accessToken,
    PreviousPassword: oldPassword,
    ProposedPassword: newPassword,
  });
}

export async function updateAttributes(
  attributes: Record<string, string>,
  clientMetadata?: Metadata,
): Promise<void> {
  await callIdentity(({ auth }) =>
    auth.updateUserAttributes({ userAttributes: attributes, options: { clientMetadata } }),
  );
}
