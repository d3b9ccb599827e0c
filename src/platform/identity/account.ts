import { callIdentity } from '../identity';

type Metadata = Record<string, string> | undefined;

/** Registers an account. The service e-mails a code to confirm it with. */
export function signUp(request: {
  username: string;
  password: string;
  attributes: Record<string, string>;
}) {
  const { username, password, attributes } = request;
  return callIdentity(({ auth }) =>
    auth.signUp({ username, password, options: { userAttributes: attributes } }),
  );
}

export function confirmSignUp(username: string, code: string, clientMetadata?: Metadata) {
  return callIdentity(({ auth }) =>
    auth.confirmSignUp({ username, confirmationCode: code, options: { clientMetadata } }),
  );
}

export function resendSignUpCode(username: string, clientMetadata?: Metadata) {
  return callIdentity(({ auth }) =>
    auth.resendSignUpCode({ username, options: { clientMetadata } }),
  );
}

export function requestPasswordReset(username: string, clientMetadata?: Metadata) {
  return callIdentity(({ auth }) => auth.resetPassword({ username, options: { clientMetadata } }));
}

export function resetPassword(request: {
  username: string;
  code: string;
  password: string;
  clientMetadata?: Metadata;
}) {
  const { username, code, password, clientMetadata } = request;
  return callIdentity(({ auth }) =>
    auth.confirmResetPassword({
      username,
      confirmationCode: code,
      newPassword: password,
      options: { clientMetadata },
    }),
  );
}

export function changePassword(oldPassword: string, newPassword: string): Promise<void> {
  return callIdentity(({ auth }) => auth.updatePassword({ oldPassword, newPassword }));
}

export async function updateAttributes(
  attributes: Record<string, string>,
  clientMetadata?: Metadata,
): Promise<void> {
  await callIdentity(({ auth }) =>
    auth.updateUserAttributes({ userAttributes: attributes, options: { clientMetadata } }),
  );
}
