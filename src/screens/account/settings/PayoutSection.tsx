/*
 * Shows a seller's payout account as the store has it: a header whose button opens the payout URL
 * in a new tab, and a summary of the status. The two depend on different fields, so either can
 * appear without the other.
 */
import { KeptRoom } from '../../../frame/KeptRoom';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { useAppSelector } from '../../../store/hooks';
import { GoToURL } from '../../../ui/urlOpener';
import { AccountInfoHeader } from './AccountInfoHeader';
import { SellerPayoutSummary } from './SellerPayoutSummary';

const { sellerPayoutHeader, setupPayout, viewSellerDashboard } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;

/** Where a seller is paid to, for whoever has an account for it. */
export function PayoutSection({ isLoading }: { isLoading: boolean }) {
  // Undefined until payout details have arrived. The loading flag matters only until then, so a
  // later reload keeps the known details visible.
  const payout = useAppSelector(({ account }) => account.userData?.payoutData);
  return (
    // Nearly everybody has one.
    <KeptRoom name="payout" isLoading={!payout && isLoading} usualHeight={205}>
      {payout?.url ? (
        <AccountInfoHeader
          title={appI18n.string(sellerPayoutHeader)}
          buttonTitle={appI18n.string(
            payout.status === 'complete' ? viewSellerDashboard : setupPayout,
          )}
          onEdit={GoToURL(payout.url, '_blank')}
          isIconHidden
        />
      ) : null}
      {payout?.status ? <SellerPayoutSummary status={payout.status} /> : null}
    </KeptRoom>
  );
}
