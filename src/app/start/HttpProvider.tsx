import { type ReactNode, useLayoutEffect } from 'react';
import { apiClient } from '../../api/http/client';
import { useSSODeprecationAppUpdateFF } from '../../flags/ssoDeprecation';
import { getVersion, PLATFORM } from '../../platform/device';

export const DEFAULT_HEADERS = {
  'x-velmor-client-type': 'mobile',
  'x-velmor-client-platform': PLATFORM,
};

export const HTTP_HEADERS = { ...DEFAULT_HEADERS, 'x-velmor-app-version': getVersion() };

const STAMPED_PATHS = new Set(['/api/watchlist', '/api/place_bid']);

function pathOf(url: string): string {
  return url.replace(/[?#].*$/, '').replace(/^[a-z][a-z\d+.-]*:\/\/[^/]*/i, '');
}

/** Gives an installer that stamps the headers on watch-list and bid requests until it is undone. */
export function makeConfigureHttpHeaders(headers: Record<string, string>): () => () => void {
  return () => {
    const { request } = apiClient.interceptors;
    const id = request.use((config) => {
      if (config.url && STAMPED_PATHS.has(pathOf(config.url))) config.headers.set(headers);
      return config;
    });
    return () => request.eject(id);
  };
}

export const configureHttpHeaders = makeConfigureHttpHeaders(HTTP_HEADERS);

/** Tells the services which app a bid or a watch came from, as long as they want to know. */
export function HttpProvider({ children }: { children: ReactNode }) {
  const isEnabled = useSSODeprecationAppUpdateFF();
  // Before the effects of the screens below, which may send requests at once.
  useLayoutEffect(() => (isEnabled ? configureHttpHeaders() : undefined), [isEnabled]);
  return children;
}
