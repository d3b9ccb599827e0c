/*
 * Turns the state of a fixed-price listing into a strip for its picture and a line for narrow
 * rows. The endings are checked first, so a sold listing shows as sold even if offers are still
 * counted as pending.
 */
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Lot } from '../../../../types/lot';
import { color, gradients } from '../../../../ui/theme/tokens';
import type { StatusStrip } from '../../../ownLists/statusStrips';

interface ListingStatus extends StatusStrip {
  /** Narrow windows tell the number of offers, too. */
  narrowTitle: string;
  textColor: string;
}

const { userOffer, sellerStatus } = translationKeys.Account;

/** What has become of a listing, or what waits for its seller. */
export function getListingStatus(lot: Lot, isWatchListItem: boolean): ListingStatus | undefined {
  if (lot.status === 'Completed_Unsold') {
    const title = appI18n.string(userOffer.listingRemoved);
    return {
      title,
      narrowTitle: title,
      gradient: gradients.gray,
      textColor: color.lightForeground3,
    };
  }
  if (lot.status === 'Completed_Sold') {
    const title = appI18n.string(sellerStatus.sold);
    return {
      title,
      narrowTitle: title,
      gradient: gradients.green,
      textColor: color.lightSuccess900,
    };
  }
  // An unknown count is treated as no pending offers.
  const count = lot.number_of_pending_offers ?? 0;
  // Pending offers concern the seller alone. Somebody who watches gets a status only once the
  // listing is over.
  if (count === 0 || isWatchListItem) return undefined;
  // A count of 1 keeps the text as it is, and 3 adds an 's'. The narrow title then puts the 3 in
  // front.
  const title = `${appI18n.string(userOffer.pendingOffer)}${count === 1 ? '' : 's'}`;
  return {
    title,
    narrowTitle: `${count} ${title}`,
    gradient: gradients.blue,
    textColor: color.primary500,
  };
}
