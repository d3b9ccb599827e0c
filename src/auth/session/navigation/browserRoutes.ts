import { OrvPageLinks } from '../../../config/pageLinks';
import { GoToURL } from '../../../ui/urlOpener';
import {
  getOrvDataFromLocalStorage,
  setOrvDataToLocalStorage,
} from '../../../utils/browser/browser';

const HISTORY_KEY = 'route-history';

/** Pages that nobody wants to come back to after signing in. */
const passedOver: string[] = [
  OrvPageLinks.signIn,
  OrvPageLinks.privacy,
  OrvPageLinks.userAgreement,
  OrvPageLinks.signInPexaRedirect,
  OrvPageLinks.loginRedirectPexa,
];

/** Forgets where a browser's user has been. The phone keeps no such history. */
export function initializeOrvRoute(): void {
  setOrvDataToLocalStorage(HISTORY_KEY, '[]');
}

export function getPrevOrvRoute(): string {
  const paths = JSON.parse(getOrvDataFromLocalStorage(HISTORY_KEY) ?? '[]') as string[];
  return paths.filter((path) => !passedOver.includes(path)).at(-1) ?? '';
}

export function sendUserBackToPreviousPage(): void {
  GoToURL(getPrevOrvRoute() || '/')();
  initializeOrvRoute();
}
