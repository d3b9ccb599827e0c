import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { env } from '../../config/env';
import { findDestination } from './destinations';
import { APP_SCHEME, parseLink, type QueryParams } from './links';

/** The root screens that the container opens from a link by itself; the router does the rest. */
const containerScreens = new Set(['signIn', 'signInPexaRedirect']);

export const AppLinkingConfig: LinkingOptions<ParamListBase> = {
  prefixes: [env.envURL, `${env.envURL.replace(/^https?:\/\//, '')}://`, APP_SCHEME],
  getStateFromPath(path) {
    const screen = findRootScreen(path);
    return screen && { routes: [screen] };
  },
};

/** The screen over the tabs that a path names, if it names one. */
export function findRootScreen(path: string): { name: string; params: QueryParams } | undefined {
  const { segments, query } = parseLink(path);
  const [name = ''] = segments;
  return containerScreens.has(name) ? { name, params: query } : undefined;
}

/** Links of the app's own scheme would only come back if the system were asked to open them. */
export function leadsBackToApp(url: string): boolean {
  return url.startsWith(APP_SCHEME);
}

/** Whether the container has already opened the link that started the app. */
export function isOpenedByContainer(url: string): boolean {
  return findDestination(url).kind === 'root';
}
