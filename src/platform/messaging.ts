/*
 * Sets up the Firebase app, asks Android for the notification permission and fetches the push
 * token. The token comes from the default app, so ensureMessagingApp has to be called before
 * getDeviceToken. The two permission functions depend on neither.
 */
import { getApp, getApps, initializeApp } from '@react-native-firebase/app';
import { PermissionsAndroid, Platform } from 'react-native';

export interface MessagingSettings {
  apiKey: string;
  authDomain: string;
  projectId: string;
  storageBucket: string;
  messagingSenderId: string;
  appId: string;
  measurementId: string;
}

/** Creates the messaging project's app once; a second call leaves it as it is. */
export function ensureMessagingApp(settings: MessagingSettings): void {
  if (getApps().length > 0) return;
  initializeApp({ ...settings, databaseURL: '' }).catch((error: unknown) =>
    console.error('Messaging project not available', error),
  );
}

export type NotificationPermission = 'denied' | 'granted' | 'limited' | 'blocked' | 'unavailable';

const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';
/** Android asks for this permission from version 13 on. */
const FIRST_VERSION_THAT_ASKS = 33;

export async function getNotificationPermission(): Promise<NotificationPermission> {
  // On Android, Version is the API level: 32 gives 'unavailable' without a check, 33 goes on to
  // it.
  if (Number(Platform.Version) < FIRST_VERSION_THAT_ASKS) return 'unavailable';
  // A check can't tell why the permission is missing: 'denied' here also covers what a request
  // would report as 'blocked'.
  return (await PermissionsAndroid.check(POST_NOTIFICATIONS)) ? 'granted' : 'denied';
}

export async function askNotificationPermission(): Promise<NotificationPermission> {
  const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
  if (answer === PermissionsAndroid.RESULTS.GRANTED) return 'granted';
  // After NEVER_ASK_AGAIN Android shows no dialog any more, so 'blocked' is kept apart from a
  // plain refusal.
  return answer === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'denied';
}

/** The address of this installation for push messages. */
export async function getDeviceToken(): Promise<string> {
  const { getMessaging, getToken } = await import('@react-native-firebase/messaging');
  return getToken(getMessaging(getApp()));
}
