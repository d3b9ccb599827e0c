/*
 * In a browser both kinds of analytics go to the one event log, told apart by the labels "product"
 * and "messaging".
 */
import type { EventProperties, MessagingAnalytics } from './analytics';
import { addUserProperties, logEvent, setEventUser } from './eventLog';

export const productAnalytics = {
  init(_apiKey: string, _options: { appVersion: string }): void {},
  identify(properties: Record<string, string>): void {
    // The properties are added first, so that they are in place when the event is logged.
    addUserProperties(properties);
    logEvent('product', '$identify');
  },
  setUserId: setEventUser,
  track(name: string, properties?: EventProperties): void {
    logEvent('product', name, properties);
  },
};

export function getMessagingAnalytics(): MessagingAnalytics {
  return { logEvent: (name, properties) => logEvent('messaging', name, properties) };
}
