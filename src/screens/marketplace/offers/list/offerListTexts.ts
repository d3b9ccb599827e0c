/*
 * Picks the translated heading for an empty offer list by the value of its filter.
 */
import { appI18n, translationKeys } from '../../../../i18n/i18n';

const { userLots } = translationKeys.Account.summary;

/**
 * Keys are matched exactly, in small letters. A value without an entry, such as "closed", gets the
 * caller's own heading, which is returned untranslated.
 */
const headings: { [filter: string]: string | undefined } = {
  pending: userLots.emptyOfferPendingListHeading,
  active: userLots.emptyOfferPendingListHeading,
  expired: userLots.emptyOfferExpiredListHeading,
  accepted: userLots.emptyOfferAcceptedListHeading,
  declined: userLots.emptyOfferDeclinedListHeading,
};

/** What the list says when a filter leaves nothing. */
export function getFilterNoDataHeadings(filter: string, nodataHeading: string): string {
  const heading = headings[filter];
  return heading ? appI18n.string(heading) : nodataHeading;
}
