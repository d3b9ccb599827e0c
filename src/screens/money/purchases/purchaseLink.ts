import type { PurchasedItem } from '../../../types/account';
import { lotLink } from '../../lot/lotLink';

export const isFixedPrice = ({ auctionType }: PurchasedItem) => auctionType === 'Fixed_Price';

/** Leads to the page of what was bought. */
export const purchaseLink = (item: PurchasedItem) =>
  lotLink(item.metaSlug ?? '', isFixedPrice(item));
