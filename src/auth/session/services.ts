/*
 * Hands on functions of `AuthRepository` in four small objects, grouped by signing in, signing up,
 * signing out and preparing a user for migration. Only `checkAuthentication` adds steps of its
 * own.
 */
import { AuthRepository } from '../identity/AuthRepository';

/** Whether a signed-in user stands behind the device's credentials. */
async function checkAuthentication(): Promise<boolean> {
  const { authenticated } = await AuthRepository.currentCredentials();
  // Also finds out whether the service still accepts the session.
  if (authenticated) await AuthRepository.currentAuthenticatedUser();
  // `true` gets here only if the second call didn't reject. Its rejection goes on to the caller
  // and doesn't turn into `false`.
  return authenticated;
}

/**
 * The functions are read off `AuthRepository` once, when this module loads, so replacing one there
 * later doesn't change these objects.
 */
export const signInService = {
  signIn: AuthRepository.signIn,
  getToken: AuthRepository.getTokenFromCognitoSession,
  setToken: AuthRepository.setToken,
  checkAuthentication,
  getAccessToken: AuthRepository.getAccessTokenFromCognitoSession,
};

export const signUpService = {
  signUp: AuthRepository.signUp,
  confirmSignUp: AuthRepository.confirmSignUp,
  resendConfirmationCode: AuthRepository.resendConfirmationCode,
  checkUserStatusByEmail: AuthRepository.checkUserStatusByEmail,
};

export const signOutService = { signOut: AuthRepository.signOut };

export const prepUserForMigrationService = {
  prepUserForMigration: AuthRepository.prepUserForMigration,
};
