import { AccountTabEnums } from '../../../config/routes';
import type { UserLotKind } from './row/lotRows';

/** The side of a seller's list, as the services name it. */
export type ListingKind = 'Auction' | 'Fixed_Price';

/** The side that the `tabName` of an account page names. Only what the user sells has two. */
export function getListingKind(
  kind: UserLotKind,
  tabName: string = AccountTabEnums.auction,
): ListingKind {
  return kind === 'selling' && tabName !== AccountTabEnums.auction ? 'Fixed_Price' : 'Auction';
}
