/*
 * Gives browsers the same functions with fixed answers: the permission is 'unavailable' whether
 * read or asked for, and the token is one constant.
 */
import type { MessagingSettings, NotificationPermission } from './messaging';

/** Push messages reach phones only. */
export function ensureMessagingApp(_settings: MessagingSettings): void {}

export async function getNotificationPermission(): Promise<NotificationPermission> {
  return 'unavailable';
}

export async function askNotificationPermission(): Promise<NotificationPermission> {
  return 'unavailable';
}

export async function getDeviceToken(): Promise<string> {
  return 'browser-device-token';
}
