import { userAccountFilters } from '../../../config/account/filters';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { getOffersTotal } from '../../../store/accountSelectors';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { AccountOffer } from '../../../types/offer';
import { lazyPart } from '../../../ui/lazyPart';
import { LoadingPage } from '../../ownLists/LoadingPage';
import type { AccountPageProps } from './AccountPageProps';
import { retitle } from './retitle';

/**
 * Created once at module level. Made inside the page, it would be a new component type on each
 * render, and the list would lose its state.
 */
const AccountOfferList = lazyPart(
  () =>
    import('../../marketplace/offers/list/AccountOfferList').then((room) => room.AccountOfferList),
  LoadingPage,
);

const { userLots } = translationKeys.Account.summary;
const filters = retitle(userAccountFilters.counteroffers.all, 'Closed', "Didn't Win");
/**
 * One lasting empty list, for as long as no offers are loaded. The count is passed on as undefined
 * in that case, not as 0.
 */
const none: AccountOffer[] = [];

/** What the user has offered for listings. */
export function OffersPage({ params }: AccountPageProps) {
  const { getOffers } = useOperations(accountOperations);
  const offerData = useAppSelector(({ account }) => account.userData?.offerData);
  const storedStatus = useAppSelector(({ account }) => account.userData?.offersOf);
  const offersTotal = useAppSelector(getOffersTotal);
  return (
    <AccountOfferList
      title={appI18n.string(userLots.offerList)}
      filters={filters}
      offers={offerData?.offers ?? none}
      storedStatus={storedStatus}
      offerCount={offerData?.total}
      offersTotal={offersTotal}
      getUserOfferList={getOffers}
      nodataHeading={appI18n.string(userLots.emptyOfferListHeading)}
      offerIdParam={params.offerid}
    />
  );
}
