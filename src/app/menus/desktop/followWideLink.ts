import { Platform } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { GoToURL } from '../../../ui/urlOpener';

/** Opens the page of an entry of the wide bar. A tablet has no windows, so the page replaces this one. */
export function followWideLink(title: string, link: string, isNewWindow?: boolean): void {
  track('home-nav-menu-click', { title, link });
  GoToURL(link, isNewWindow && Platform.OS === 'web' ? '_blank' : undefined)();
}
