/*
 * Gathers signing up, signing in, password resets and signing out in one object, mostly by handing
 * calls on to the platform's account and session modules. Some flows take two steps: `signUp` and
 * then `confirmSignUp`, or `forgotPassword` and then `forgotPasswordSubmit`, each second step with
 * a code. The object keeps no state; tokens and the last address are stored by the modules it
 * calls.
 */
import { OrvPageLinks } from '../../config/pageLinks';
import * as account from '../../platform/identity/account';
import { startHostedSignIn } from '../../platform/identity/hostedSignIn';
import * as session from '../../platform/identity/session';
import { getAppAddress } from '../../platform/links';
import { getSignOutURL } from './hostedSignOut';
import { getLastEmail, saveLastEmail } from './lastEmail';
import { mapToCognitoSignUpParams } from './mappers';
import { setToken } from './tokenCache';
import type { Credentials, SignUpValues } from './types';
import { checkUserStatusByEmail, prepUserForMigration } from './userStatus';

/**
 * The one way to the identity service. Its failures pass through with the service's exception in
 * `code` and `name`.
 */
export const AuthRepository = {
  // The address serves as user name, as in `mapToCognitoSignUpParams`; the two must agree.
  signIn: ({ email, password }: Credentials) => session.signIn({ username: email, password }),
  signUp: (values: SignUpValues) => account.signUp(mapToCognitoSignUpParams(values)),
  confirmSignUp: ({ email, code }: { email: string; code: string }) =>
    account.confirmSignUp(email, code),
  resendConfirmationCode: ({ email }: { email: string }) => account.resendSignUpCode(email),
  forgotPassword: ({ email }: { email: string }) => account.requestPasswordReset(email),
  forgotPasswordSubmit: ({ email, code, password }: Credentials & { code: string }) =>
    account.resetPassword({ username: email, code, password }),
  changePassword: account.changePassword,
  // Passing an address overrides the configured `redirectSignOut`.
  signOut: () => session.signOut(getSignOutURL(getAppAddress(OrvPageLinks.newLogout))),
  checkUserStatusByEmail,
  prepUserForMigration,
  currentCredentials: session.getCredentials,
  /** Always asks the service. */
  currentAuthenticatedUser: session.getUser,
  /** Renews tokens that have run out. */
  currentSession: session.getTokens,
  // Any failure becomes undefined, so a session that has ended looks like a service that didn't
  // answer. `renewToken` keeps the two apart.
  getTokenFromCognitoSession: () =>
    session.getTokens().then(
      ({ idToken }) => idToken,
      () => undefined,
    ),
  getAccessTokenFromCognitoSession: () =>
    session.getTokens().then(
      ({ accessToken }) => accessToken,
      () => undefined,
    ),
  setToken,
  /** Leaves the app for the hosted pages; they return to `signInPexaRedirect`. */
  pexaSSOSignIn: () => startHostedSignIn('pexa', getAppAddress(OrvPageLinks.signInPexaRedirect)),
  saveLastEmail,
  getLastEmail,
};
