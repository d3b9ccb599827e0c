import { userAccountFilters } from '../../../config/account/filters';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { AccountOffer } from '../../../types/offer';
import type { AccountPageProps } from './AccountPageProps';
import { AccountOfferList } from './comingPages';
import { retitle } from './retitle';

const { userLots } = translationKeys.Account.summary;
const filters = retitle(userAccountFilters.counteroffers.all, 'Closed', "Didn't Win");
const none: AccountOffer[] = [];

/** What the user has offered for listings. */
export function OffersPage({ params }: AccountPageProps) {
  const operations = useOperations(accountOperations);
  const offers = useAppSelector(({ account }) => account.userData?.offerData?.offers);
  return (
    <AccountOfferList
      title={appI18n.string(userLots.offerList)}
      filters={filters}
      offers={offers ?? none}
      getUserOfferList={operations.getOffers}
      fetchUserPaymentCards={operations.fetchUserPaymentCards}
      getUserShippingDetails={operations.getUserShippingDetails}
      nodataHeading={appI18n.string(userLots.emptyOfferListHeading)}
      offerIdParam={params.offerid}
    />
  );
}
