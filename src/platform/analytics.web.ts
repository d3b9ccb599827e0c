import type { EventProperties, MessagingAnalytics } from './analytics';

/** Both channels post what they would send to the event log of the local auction house. */
let userId: string | undefined;
let userProperties: Record<string, string> = {};

function post(sink: 'product' | 'messaging', name: string, properties?: EventProperties): void {
  if (!process.env.EXPO_PUBLIC_AUCTION_HOUSE) return;
  fetch('/events', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ sink, name, properties, userId, userProperties }),
    keepalive: true,
  }).catch(() => undefined);
}

export const productAnalytics = {
  init(_apiKey: string, _options: { appVersion: string }): void {},
  identify(properties: Record<string, string>): void {
    userProperties = { ...userProperties, ...properties };
    post('product', '$identify');
  },
  setUserId(id: string | undefined): void {
    userId = id;
  },
  track(name: string, properties?: EventProperties): void {
    post('product', name, properties);
  },
};

export function getMessagingAnalytics(): MessagingAnalytics {
  return { logEvent: (name, properties) => post('messaging', name, properties) };
}
