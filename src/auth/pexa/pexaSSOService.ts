import type { SignInChallenge } from '../../platform/identity/challenge';
import { completeHostedSignIn } from '../../platform/identity/hostedSignIn';
import { endLocalSession } from '../../platform/identity/session';
import { AuthRepository } from '../identity/AuthRepository';
import { PexaAuthRepository } from './PexaAuthRepository';
import { mapCreationError, mapVerifyPexaLinkToError } from './pexaErrors';

/** A failure's message is one of the `VerificationCodeError` codes. */
async function withLinkCodes<T>(operation: Promise<T>): Promise<T> {
  try {
    return await operation;
  } catch (error) {
    throw new Error(mapVerifyPexaLinkToError(error));
  }
}

/** Signing in with a Pexa account, and linking it to a Velmor one. */
export const pexaSSOService = {
  signIn: AuthRepository.pexaSSOSignIn,
  /**
   * Takes the `code` and `state` that the hosted sign-in returned to the app with, and signs the
   * user in. It fails unless this app asked for them.
   */
  completeSignIn: completeHostedSignIn,
  /** Ends a session whose accounts were never linked. */
  abandonSignIn: endLocalSession,
  getSignOutURL: PexaAuthRepository.getSignOutURL,
  verifyIfHasPexaIdentity: PexaAuthRepository.verifyIfHasPexaIdentity,
  getVelmorUserStatus: PexaAuthRepository.getVelmorUserStatus,
  getPexaUserData: PexaAuthRepository.getPexaUserData,
  async createPexaVelmorAccount(phoneNumber?: string): Promise<void> {
    try {
      await PexaAuthRepository.createPexaVelmorAccount(phoneNumber);
    } catch (error) {
      throw mapCreationError(error);
    }
  },
  disconnectAccount: PexaAuthRepository.disconnectAccount,
  initiateLinkPexaAccount: () => withLinkCodes(PexaAuthRepository.initiateLinkPexaAccount()),
  resendLinkPexaAccountCode: () => withLinkCodes(PexaAuthRepository.initiateLinkPexaAccount(true)),
  confirmLinkPexaAccount: (challenge: SignInChallenge, pexaUserId: string, code: string) =>
    withLinkCodes(PexaAuthRepository.confirmLinkPexaAccount(challenge, pexaUserId, code)),
};
