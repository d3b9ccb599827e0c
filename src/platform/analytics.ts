/*
 * Passes events on to two services: Amplitude for product analytics and Firebase for operational
 * events. Callers get no result from either and can't wait for an event to be sent. The Firebase
 * analytics module is loaded when an event is logged, not at the start.
 */
import * as amplitude from '@amplitude/analytics-react-native';
import { getApp } from '@react-native-firebase/app';

export type EventProperties = Record<string, unknown>;

/** Product analytics: what people do in the app. */
export const productAnalytics = {
  init(apiKey: string, options: { appVersion: string }): void {
    // The user is left undefined here and is given later through setUserId.
    amplitude.init(apiKey, undefined, options);
  },
  identify(userProperties: Record<string, string>): void {
    // The properties are gathered in one Identify object and sent by a single call.
    const identity = new amplitude.Identify();
    for (const [name, value] of Object.entries(userProperties)) identity.set(name, value);
    amplitude.identify(identity);
  },
  setUserId(userId: string | undefined): void {
    amplitude.setUserId(userId);
  },
  track(name: string, properties?: EventProperties): void {
    amplitude.track(name, properties);
  },
};

export interface MessagingAnalytics {
  logEvent(name: string, properties: EventProperties): void;
}

/** The analytics of the messaging project, for operational events. */
export function getMessagingAnalytics(): MessagingAnalytics {
  return {
    logEvent(name, properties) {
      // Its events take letters, digits and "_" only.
      const eventName = name.replace(/[^A-Za-z0-9_]/g, '_');
      // A failed import or a failed send ends in the console, under the name before its characters
      // were replaced, and never reaches the caller. "Bid placed" would be sent as "Bid_placed".
      import('@react-native-firebase/analytics')
        .then(({ getAnalytics, logEvent }) =>
          logEvent(getAnalytics(getApp()), eventName, properties),
        )
        .catch((error: unknown) => console.error('Analytics event not sent', name, error));
    },
  };
}
