/** Whom the events of the browser are about. */
let userId: string | undefined;
let userProperties: Record<string, string> = {};

export const setEventUser = (id: string | undefined): void => {
  userId = id;
};

export function addUserProperties(properties: Record<string, string>): void {
  userProperties = { ...userProperties, ...properties };
}

/** In a browser, what outside services would be told goes to the log of the local auction house. */
export function logEvent(
  sink: 'product' | 'messaging' | 'crashes',
  name: string,
  properties?: Record<string, unknown>,
): void {
  if (!process.env.EXPO_PUBLIC_AUCTION_HOUSE) return;
  fetch('/events', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ sink, name, properties, userId, userProperties }),
    keepalive: true,
  }).catch(() => undefined);
}
