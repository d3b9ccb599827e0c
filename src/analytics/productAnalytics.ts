import { useEffect, useMemo, useRef } from 'react';
import { useSelector } from 'react-redux';
import { env } from '../config/env';
import { type EventProperties, productAnalytics } from '../platform/analytics';
import { getVersion, PLATFORM } from '../platform/device';
import type { RootState } from '../store/store';

/** Starts product analytics. Called once, before the first screen. */
export function initAmplitude(): void {
  productAnalytics.init(env.amplitude.apiKey, { appVersion: getVersion() });
  productAnalytics.identify({ platform: PLATFORM, 'client-type': 'mobile' });
}

/** Reports what somebody did in the app. */
export function track(name: string, properties?: EventProperties): void {
  productAnalytics.track(name, properties);
}

/** Keeps the events' user in step with who is signed in. */
export function useIdentifyAmplitudeUser(): void {
  const userId = useSelector((state: RootState) => state.session.user?.id);
  useEffect(() => productAnalytics.setUserId(userId), [userId]);
}

export function trackScreenView(screen: string): void {
  track('screen-view', { screen });
}

export function useTrackScreenViewOnMount(screen: string): void {
  useEffect(() => trackScreenView(screen), [screen]);
}

interface NavigationHandle {
  getCurrentRoute(): { name: string } | undefined;
}

/**
 * Reports a screen each time another route gets the focus. From one lot to the next the route's
 * name stays, so nothing is reported.
 */
export function useAmplitudeNavigationIntegration(navigation: NavigationHandle) {
  const reported = useRef<string | undefined>(undefined);
  return useMemo(() => {
    const check = () => {
      const name = navigation.getCurrentRoute()?.name;
      if (!name || name === reported.current) return;
      reported.current = name;
      trackScreenView(name);
    };
    return { onReady: check, onStateChange: check };
  }, [navigation]);
}
