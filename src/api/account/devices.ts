/*
 * Posts the device token under the user's own path and turns the outcome into a boolean; a failure
 * is logged and comes back as false.
 */
import { env } from '../../config/env';
import { apiClient } from '../http/client';
import { logFailure } from '../http/failures';
import { toPathSegment } from '../http/requests';

/** Lets the services push messages to this installation. */
export async function registerDeviceTokenRequest(
  userId: string,
  deviceToken: string,
): Promise<boolean> {
  try {
    // The user id goes through toPathSegment because it becomes part of the URL's path.
    const url = `${env.api.userData.devices}/${toPathSegment(userId)}`;
    await apiClient.post(url, { userId, deviceToken });
    return true;
  } catch (error) {
    logFailure('Error registering device token', error);
    return false;
  }
}
