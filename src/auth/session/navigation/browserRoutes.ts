import { OrvPageLinks } from '../../../config/pageLinks';
import { GoToURL } from '../../../ui/urlOpener';
import {
  checkForDom,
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

/** How many pages the history remembers before it forgets the oldest. */
const LONGEST_HISTORY = 20;

/** Pages that only lead to others. */
const neverKept: string[] = [
  OrvPageLinks.loginRedirect,
  OrvPageLinks.signInTridSSO,
  OrvPageLinks.newLogout,
];

/** Forgets where a browser's user has been. The phone keeps no such history. */
export function initializeOrvRoute(): void {
  setOrvDataToLocalStorage(HISTORY_KEY, '[]');
}

function readHistory(): string[] {
  return JSON.parse(getOrvDataFromLocalStorage(HISTORY_KEY) ?? '[]') as string[];
}

/** Notes the page that a browser's user is on. */
export function updateOrvRoute(): void {
  if (!checkForDom()) return;
  const { pathname } = window.location;
  const path = pathname === OrvPageLinks.creditRequest ? OrvPageLinks.bidLimitRequest : pathname;
  const paths = readHistory();
  if (path === paths.at(-1) || neverKept.includes(path)) return;
  const kept = paths.length > LONGEST_HISTORY ? paths.slice(1) : paths;
  setOrvDataToLocalStorage(HISTORY_KEY, JSON.stringify([...kept, path]));
}

export function getPrevOrvRoute(): string {
  return (
    readHistory()
      .filter((path) => !passedOver.includes(path))
      .at(-1) ?? ''
  );
}

export function sendUserBackToPreviousPage(): void {
  GoToURL(getPrevOrvRoute() || '/')();
  initializeOrvRoute();
}
