import { AccountTabEnums } from '../../../config/routes';

/** The side of a seller's list, as the services name it. */
export type ListingKind = 'Auction' | 'Fixed_Price';

/** The side that the `tabName` of an account page names. */
export function getListingKind(tabName: string = AccountTabEnums.auction): ListingKind {
  return tabName === AccountTabEnums.auction ? 'Auction' : 'Fixed_Price';
}
