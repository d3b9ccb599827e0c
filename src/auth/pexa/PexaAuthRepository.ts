/*
 * Answers how the signed-in user relates to a Velmor account, and carries out the creating,
 * linking and unlinking. The status comes from a lookup by e-mail, followed by a look at the
 * user's identities and session claims. Linking takes two calls: the first starts a challenge and
 * returns it, the second answers that same challenge with the user's code. Nothing is kept here in
 * between, so the caller has to hold on to the challenge.
 */
import { apiClient } from '../../api/http/client';
import { getFailureStatus } from '../../api/http/failures';
import { env } from '../../config/env';
import {
  answerChallenge,
  type SignInChallenge,
  startChallenge,
} from '../../platform/identity/challenge';
import { IdentityFailure } from '../../platform/identity/failures';
import type { RecaptchaResult } from '../captcha/recaptcha';
import { PexaVelmorUserStatusError } from '../errors';
import { AuthRepository } from '../identity/AuthRepository';
import { getSignOutURL } from '../identity/hostedSignOut';
import {
  hasPexaIdentity,
  isPexaUser,
  mapCognitoUserToPexaUserData,
  type PexaUserData,
} from './pexaUser';

/** How a Pexa user stands towards a Velmor account. */
export const PexaVelmorUserStatus = {
  USER_NOT_LINKED: 'USER_NOT_LINKED',
  USER_LINKED: 'USER_LINKED',
  USER_NOT_CREATED: 'USER_NOT_CREATED',
} as const;

/**
 * Built from the keys, which works as the type of the values because each key equals its value.
 */
export type PexaVelmorUserStatus = keyof typeof PexaVelmorUserStatus;

const federatedUsers = { baseURL: env.api.user.federatedIdentity };

async function verifyIfUserExists(email: string, recaptcha?: RecaptchaResult): Promise<boolean> {
  try {
    await AuthRepository.checkUserStatusByEmail(email, recaptcha);
    return true;
  } catch (error) {
    // Only a 404 means that there is no account. Other failures have to throw, or an outage would
    // look like a user who still needs an account.
    if (getFailureStatus(error) === 404) return false;
    throw new Error(PexaVelmorUserStatusError.unknownError);
  }
}

async function getVelmorUserStatus(recaptcha?: RecaptchaResult): Promise<PexaVelmorUserStatus> {
  const user = await AuthRepository.currentAuthenticatedUser();
  const { email } = user.attributes;
  if (!email) throw new Error('Email is required to check user status');
  // Comes before the look at the identities, since without an account there is nothing to be
  // linked to.
  if (!(await verifyIfUserExists(email, recaptcha))) return PexaVelmorUserStatus.USER_NOT_CREATED;
  const { claims } = await AuthRepository.currentSession();
  // Both conditions are needed. A user named `pexa_7` may list a `pexa` identity and still be the
  // separate Pexa user, so that one counts as not linked.
  const isLinked = !isPexaUser(user, claims) && hasPexaIdentity(user);
  return isLinked ? PexaVelmorUserStatus.USER_LINKED : PexaVelmorUserStatus.USER_NOT_LINKED;
}

async function verifyIfHasPexaIdentity(): Promise<boolean> {
  try {
    return hasPexaIdentity(await AuthRepository.currentAuthenticatedUser());
  } catch {
    // Nobody being signed in counts as having no Pexa identity, so callers need not handle a
    // rejection.
    return false;
  }
}

async function getPexaUserData(): Promise<PexaUserData> {
  return mapCognitoUserToPexaUserData(await AuthRepository.currentAuthenticatedUser());
}

function mapToClientMetaData(pexaUserId: string): Record<string, string> {
  // Sent when the code is requested and again when it is confirmed. For the username `pexa_7` the
  // `USER_ID` is "7".
  return { FLOW_TYPE: 'LINK_USER', USER_ID: pexaUserId, PROVIDER: 'pexa' };
}

/** Has a code e-mailed to the Velmor account. Only the newest challenge is good for confirming. */
async function initiateLinkPexaAccount(isResend = false): Promise<SignInChallenge> {
  const { email, pexaUserId } = await getPexaUserData();
  const metadata = mapToClientMetaData(pexaUserId);
  const challenge = await startChallenge(email);
  // This answer carries the metadata for linking; a resend differs from a first request just by
  // `RESEND_OTP`. The result is not looked at, but a rejection reaches the caller.
  await answerChallenge(challenge, '0', isResend ? { ...metadata, RESEND_OTP: 'true' } : metadata);
  return challenge;
}

/** Links the accounts and signs the user in to the Velmor one. */
async function confirmLinkPexaAccount(
  challenge: SignInChallenge,
  pexaUserId: string,
  code: string,
): Promise<void> {
  if (await answerChallenge(challenge, code, mapToClientMetaData(pexaUserId))) return;
  // The error mapping turns this name into `invalidVerificationCode`, so a wrong code is told
  // apart from an expired one.
  throw new IdentityFailure('InvalidCodeException', 'Pexa account linking failed');
}

async function createPexaVelmorAccount(phoneNumber?: string): Promise<void> {
  await apiClient.post('/', { providerName: 'pexa', phoneNumber }, federatedUsers);
}

async function disconnectAccount(): Promise<void> {
  await apiClient.post('/unlink', { provider_name: 'pexa' }, federatedUsers);
}

export const PexaAuthRepository = {
  getVelmorUserStatus,
  getPexaUserData,
  initiateLinkPexaAccount,
  confirmLinkPexaAccount,
  disconnectAccount,
  verifyIfHasPexaIdentity,
  createPexaVelmorAccount,
  // Being async, it hands over a promise, and a throw while the address is built becomes a
  // rejection.
  getSignOutURL: async (returnAddress?: string) => getSignOutURL(returnAddress),
};
