import type { ComponentType } from 'react';
import type { FilterOption } from '../../../config/options';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import type { AccountOffer } from '../../../types/offer';
import { Placeholder } from '../../Placeholder';

interface ListPageProps {
  title: string;
  /** The tabs; the first one is open at the start. */
  filters: FilterOption[];
}

export interface AccountOfferListProps extends ListPageProps {
  offers: AccountOffer[];
  getUserOfferList: AccountOperations['getOffers'];
  fetchUserPaymentCards: AccountOperations['fetchUserPaymentCards'];
  getUserShippingDetails: AccountOperations['getUserShippingDetails'];
  nodataHeading: string;
  /** The offer that a link opens. */
  offerIdParam?: string;
}

/** Pages that don't exist yet, by what they are given. */
export const AccountOfferList = Placeholder as ComponentType<AccountOfferListProps>;
