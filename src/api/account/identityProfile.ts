/*
 * Passes profile and password changes to an identity service that is handed in from outside and
 * kept in one module-level variable. configureIdentityProfile has to run before the other calls;
 * until then they end in their failure results. Changes run through update, which turns a
 * rejection into a result with a message, while the read falls back to what the normalizer gives
 * without input.
 */
import { appI18n, translationKeys } from '../../i18n/i18n';
import { getFailureMessage, logFailure } from '../http/failures';
import { NormalizeUserAttributes, type ProfileUpdate } from '../normalizers/user';

/** What these calls need of the identity service, for the user who is signed in. */
export interface IdentityProfileService {
  currentAuthenticatedUser(): Promise<unknown>;
  updateUserAttributes(attributes: ProfileUpdate): Promise<unknown>;
  changePassword(oldPassword: string, newPassword: string): Promise<unknown>;
}

export interface IdentityUpdateResult {
  success: boolean;
  errorMessage?: string;
}

let identity: IdentityProfileService | undefined;

/** Called once at start-up: the identity service stands above the calls. */
export function configureIdentityProfile(given: IdentityProfileService): void {
  identity = given;
}

function getIdentity(): IdentityProfileService {
  // Callers run this inside a try block, so the error comes out as a failure result, not as an
  // exception.
  if (!identity) throw new Error('The identity service is not ready');
  return identity;
}

async function update(name: string, send: () => Promise<unknown>): Promise<IdentityUpdateResult> {
  try {
    // send is a function, not a promise already started, so that a getIdentity that throws is
    // caught here as well.
    await send();
    return { success: true };
  } catch (error) {
    logFailure(name, error);
    const { commonAWSError } = translationKeys.Account.messages.messagesKeys;
    // The failure's own message comes first. Only null or undefined gives way to the translated
    // text.
    const errorMessage = getFailureMessage(error) ?? appI18n.string(commonAWSError);
    return { success: false, errorMessage };
  }
}

export async function getAWSUserAttributes() {
  try {
    return NormalizeUserAttributes(await getIdentity().currentAuthenticatedUser());
  } catch (error) {
    logFailure('getAWSUserAttributes', error);
    return NormalizeUserAttributes();
  }
}

export function updateAWSUSerAttributes(attributes: ProfileUpdate): Promise<IdentityUpdateResult> {
  return update('updateAWSUSerAttributes', () => getIdentity().updateUserAttributes(attributes));
}

export function changePasswordForAwsUser(
  oldPassword: string,
  newPassword: string,
): Promise<IdentityUpdateResult> {
  return update('changePasswordForAwsUser', () =>
    getIdentity().changePassword(oldPassword, newPassword),
  );
}
