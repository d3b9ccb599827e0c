import { OrvAccountPageScreenCheck } from '../../config/account/pages';
import { OrvPageLinks } from '../../config/pageLinks';
import { AccountScreensEnums } from '../../config/routes';
import { appI18n, translationKeys } from '../../i18n/i18n';

const { userLots } = translationKeys.Account.summary;

const SCREEN_BY_SELLING_TITLE = new Map<string, string>([
  [appI18n.string(userLots.activeList), AccountScreensEnums.active],
  [appI18n.string(userLots.previewList), AccountScreensEnums.preview],
  [appI18n.string(userLots.awaitingPaymentList), AccountScreensEnums.awaitingPayment],
  [appI18n.string(userLots.paymentReceivedList), AccountScreensEnums.paymentReceived],
  [appI18n.string(userLots.unsoldList), AccountScreensEnums.unsold],
]);

/** The account path to open: the one asked for, if the user may open it. */
export function checkIfScreenExists(isSignedIn: boolean, path?: string): string {
  const isOpen = OrvAccountPageScreenCheck.some(
    ({ title, login }) => title === path && login === isSignedIn,
  );
  if (path && isOpen) return path;
  return isSignedIn ? OrvPageLinks.accountSummary : OrvPageLinks.signIn;
}

/** Whether a title is that of one of the seller's sub-lists. */
export function checkIfMyAccountRefreshScreen(title: string): boolean {
  return SCREEN_BY_SELLING_TITLE.has(title);
}

/** Whether a title is that of the seller's list or of one of its sub-lists. */
export function checkIfSellingScreen(title: string): boolean {
  return title === appI18n.string(userLots.sellerList) || checkIfMyAccountRefreshScreen(title);
}

/** The account page that the title of a seller's list opens. */
export function mapSellingTitleToScreen(title: string): string {
  return SCREEN_BY_SELLING_TITLE.get(title) ?? AccountScreensEnums.seller;
}
