export interface MessagingSettings {
  apiKey: string;
  authDomain: string;
  projectId: string;
  storageBucket: string;
  messagingSenderId: string;
  appId: string;
  measurementId: string;
}

/** Push messages reach phones only. */
export function ensureMessagingApp(_settings: MessagingSettings): void {}

export type NotificationPermission = 'denied' | 'granted' | 'limited' | 'blocked' | 'unavailable';

export async function getNotificationPermission(): Promise<NotificationPermission> {
  return 'unavailable';
}

export async function askNotificationPermission(): Promise<NotificationPermission> {
  return 'unavailable';
}

export async function getDeviceToken(): Promise<string> {
  return 'browser-device-token';
}
