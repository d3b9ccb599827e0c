import { track } from '../../../analytics/productAnalytics';
import { GoToURL } from '../../../ui/urlOpener';

/** Opens the page of an entry of the wide bar. */
export function followWideLink(title: string, link: string, isNewWindow?: boolean): void {
  track('home-nav-menu-click', { title, link });
  GoToURL(link, isNewWindow ? '_blank' : undefined)();
}
