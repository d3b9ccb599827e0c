import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { env } from '../../config/env';
import { findDestination, findSignInScreen } from './destinations';
import { APP_SCHEME } from './links';

/** One is formed from the site's domain. */
const ownSchemes = [`${env.envURL.replace(/^https?:\/\//, '')}://`, APP_SCHEME];

/** The container opens the sign-in screens from a link by itself; the router does the rest. */
export const AppLinkingConfig: LinkingOptions<ParamListBase> = {
  prefixes: [env.envURL, ...ownSchemes],
  getStateFromPath(path) {
    const screen = findSignInScreen(path);
    return screen && { routes: [screen] };
  },
};

/** The phone has no other screens over the tabs. */
export const findRootScreen = findSignInScreen;

/** Links of the app's own schemes would only come back if the system were asked to open them. */
export function leadsBackToApp(url: string): boolean {
  return ownSchemes.some((scheme) => url.startsWith(scheme));
}

/** Whether the container has already opened the link that started the app. */
export function isOpenedByContainer(url: string): boolean {
  return findDestination(url).kind === 'root';
}
