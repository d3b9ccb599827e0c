import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { pexaSSOService } from '../../auth/pexa/pexaSSOService';
import { canOpenUrl, openBrowser } from '../../platform/links';
import { type Destination, findDestination } from './destinations';
import { findRootScreen, leadsBackToApp } from './linking';
import { maskLink } from './links';
import { openInTab } from './openInTab';

export type ContainerHandle = NavigationContainerRefWithCurrent<ParamListBase>;

/** Opens a destination inside the app. Gives false when it has no page there. */
function openDestination(container: ContainerHandle, destination: Destination): boolean {
  if (destination.kind === 'tab') {
    openInTab(container, destination.tab, destination.screen, destination.params);
  } else if (destination.kind === 'root') {
    container.navigate(destination.screen, destination.params, { pop: true });
  } else return false;
  return true;
}

/** Follows a link that opened the app, or that reached it while it runs. */
export async function handleDeepLinkForApp(url: string, container: ContainerHandle): Promise<void> {
  const destination = findDestination(url);
  if (!container.isReady()) return;
  try {
    if (destination.kind === 'tab' && destination.prefersBrowser && !leadsBackToApp(url)) {
      if (await canOpenUrl(url)) {
        await openBrowser(url);
        return;
      }
    }
    if (openDestination(container, destination)) return;
    if (destination.kind === 'pexaSignIn') await pexaSSOService.signIn();
    else if (destination.kind === 'unknown') console.error(`Unknown url ${maskLink(url)}`);
  } catch (error) {
    console.error('Link not opened', maskLink(url), error instanceof Error ? error.message : '');
  }
}

/** Opens a path of the site inside the app. Gives false when the app has no page for it. */
export function openPath(container: ContainerHandle, path: string): boolean {
  if (!container.isReady()) return false;
  const screen = findRootScreen(path);
  if (screen) {
    container.navigate(screen.name, screen.params, { pop: true });
    return true;
  }
  const destination = findDestination(path);
  if (destination.kind !== 'pexaSignIn') return openDestination(container, destination);
  handleDeepLinkForApp(path, container);
  return true;
}
