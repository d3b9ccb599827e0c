import { registerDeviceTokenRequest } from '../api/account/devices';
import { env } from '../config/env';
import { getMessagingAnalytics } from '../platform/analytics';
import {
  askNotificationPermission,
  ensureMessagingApp,
  getDeviceToken,
  getNotificationPermission,
} from '../platform/messaging';

/** Creates the messaging project's app once for the process. */
export function getFirebaseApp(): void {
  ensureMessagingApp(env.firebaseConfig);
}

/** Asks only where the system would still show the question. */
export async function requestUserPermission(): Promise<boolean> {
  if ((await getNotificationPermission()) !== 'denied') return true;
  return (await askNotificationPermission()) === 'granted';
}

/** Lets the server send push messages to this device. Gives "" when they are not allowed. */
export async function registerDeviceToken(userId: string): Promise<string> {
  if (!(await requestUserPermission())) return '';
  const token = await getDeviceToken();
  const success = await registerDeviceTokenRequest(userId, token);
  getMessagingAnalytics().logEvent('deviceRegistration', { userId, success });
  return token;
}
