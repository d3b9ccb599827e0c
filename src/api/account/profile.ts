/*
 * Talks to the user-data endpoints about the signed-in user, profile changes, badges, bidding
 * power, totals and lots. Failures take different routes: getAllAWSUserAttributes rejects with one
 * fixed error, reads through load resolve to a normalized default, and writes resolve to a success
 * flag. The writes through saveProfile make an exception for refusals that ask for proof of
 * identity, which they throw on for the caller to test with asksForProof.
 */
import { env } from '../../config/env';
import type { SessionUser, UserAccountBadges } from '../../types/user';
import { apiClient, withTenant } from '../http/client';
import { getFailureBody, getFailureStatus, logFailure } from '../http/failures';
import { load, save } from '../http/requests';
import { mapToUser } from '../mappers/user';
import { isRecord } from '../normalizers/reply';
import {
  NormalizeUserBuyingTotalResponse,
  NormalizeUserSellingTotalResponse,
} from '../normalizers/totals';
import { NormalizeUserAccountBadgesResponse } from '../normalizers/user';
import {
  NormalizeUserBiddingPowerAPIResponse,
  NormalizeUserLotsIds,
} from '../normalizers/userLots';

const { userData } = env.api;

/** The signed-in user. Every failure, a reply that names no user included, fails alike. */
export async function getAllAWSUserAttributes(): Promise<SessionUser> {
  try {
    const { data } = await apiClient.get<unknown>(userData.attributes, withTenant);
    // A reply without sub doesn't return here. It drops out of the try block to the same throw
    // that a failed request reaches, though without a log entry.
    if (isRecord(data) && data.sub) return mapToUser(data);
  } catch (error) {
    logFailure('getAllAWSUserAttributes', error);
  }
  throw new Error('Error fetching user data');
}

/** Whether the service refused because the user has to prove who they are first. */
export function asksForProof(error: unknown): boolean {
  // A 403 counts whatever its body says; a 400 counts only with INVALID_VERIFICATION_CODE in the
  // body's error field. So a 400 with another error gives false, and saveProfile treats it as an
  // ordinary failure.
  const status = getFailureStatus(error);
  const body = getFailureBody(error);
  const isCodeMissing = isRecord(body) && body.error === 'INVALID_VERIFICATION_CODE';
  return status === 403 || (status === 400 && isCodeMissing);
}

/** Such a refusal goes on to the caller. */
async function saveProfile(name: string, url: string, attributes: object) {
  try {
    await apiClient.post(url, attributes, withTenant);
    return { success: true };
  } catch (error) {
    // This check has to come before the result is built: swallowing the refusal would leave the
    // caller with a bare success: false and no hint that proof is wanted.
    if (asksForProof(error)) throw error;
    logFailure(name, error);
    return { success: false };
  }
}

export function updateAWSUserAttributesv2(attributes: object): Promise<{ success: boolean }> {
  return saveProfile('updateAWSUserAttributesv2', userData.attributes, attributes);
}

export function updateAWSUserProfileAttributes(attributes: object): Promise<{ success: boolean }> {
  return saveProfile('updateAWSUserProfileAttributes', userData.profileAttributes, attributes);
}

export function updateAWSUserCommPrefs(preferences: object): Promise<{ success: boolean }> {
  // This goes to the same URL as updateAWSUserAttributesv2, but through save and so without
  // saveProfile's check for proof.
  return save('updateAWSUserCommPrefs', () =>
    apiClient.post(userData.attributes, preferences, withTenant),
  );
}

export function updateAWSUserNotificationPrefs(preferences: object): Promise<{ success: boolean }> {
  return save('updateAWSUserNotificationPrefs', () =>
    apiClient.post(userData.notificationPreferences, preferences, withTenant),
  );
}

export function getUserAccountBadges(): Promise<UserAccountBadges> {
  // The badges stand in the reply's body field. A reply that is no record, such as plain text,
  // reaches the normalizer as undefined and ends as {}.
  return load(
    'getUserAccountBadges',
    () => apiClient.get(env.api.userAccountBadgesAPI, withTenant),
    (data) => NormalizeUserAccountBadgesResponse(isRecord(data) ? data.body : undefined),
  );
}

export function getUsersBiddingPower() {
  return load(
    'getUsersBiddingPower',
    () => apiClient.get(userData.biddingPower, withTenant),
    (data) => NormalizeUserBiddingPowerAPIResponse(data),
  );
}

export function getUserBuyingTotal() {
  return load(
    'getUserBuyingTotal',
    () => apiClient.get(userData.buyTotal, withTenant),
    (data) => NormalizeUserBuyingTotalResponse(data),
  );
}

export function getUserSellingTotal() {
  return load(
    'getUserSellingTotal',
    () => apiClient.get(userData.sellTotal, withTenant),
    (data) => NormalizeUserSellingTotalResponse(data),
  );
}

export function getUserLotData() {
  return load(
    'getUserLotData',
    () => apiClient.get(userData.url, withTenant),
    (data) => NormalizeUserLotsIds(data),
  );
}
