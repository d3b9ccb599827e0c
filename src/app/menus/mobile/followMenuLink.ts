import { AppTabScreenNames, OrvPageLinks } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { GoToURL } from '../../../ui/urlOpener';
import { parseLink } from '../../navigation/links';
import { openInTab, type TabOpener } from '../../navigation/openInTab';

/** Opens what a menu entry leads to. The calendar is a page of the site only. */
export function followMenuLink(link: string, navigation: TabOpener): void {
  if (link.startsWith(OrvPageLinks.signIn)) {
    openInTab(navigation, AppTabScreenNames.Account, PageNames.account);
  } else if (link.startsWith(OrvPageLinks.buy)) {
    openInTab(navigation, AppTabScreenNames.Buy, PageNames.buy, parseLink(link).query);
  } else if (link.startsWith(OrvPageLinks.calendar)) {
    GoToURL(OrvPageLinks.calendar, '_blank')();
  }
}
