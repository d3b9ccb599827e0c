import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { SessionUser } from '../../../types/user';
import { LoadFailed } from '../../../ui/LoadFailed';
import { OrvContentLoader } from '../../../ui/orv/loaders/OrvContentLoader';
import { AccountInfoHeader } from './AccountInfoHeader';
import { CreditLimit } from './CreditLimit';
import { IncompleteAccountProfile } from './IncompleteAccountProfile';

interface BiddingPowerSectionProps {
  user: SessionUser;
  /** The address has been loaded: if it is missing then, there is none. */
  isAddressKnown: boolean;
}

const { biddingPower: title } = translationKeys.Account.userProfilePage.userProfilePageKeys;

/** Whether the user may bid, and up to what amount. */
export function BiddingPowerSection({ user, isAddressKnown }: BiddingPowerSectionProps) {
  const { getUserBiddingPower } = useOperations(accountOperations);
  const userData = useAppSelector(({ account }) => account.userData) ?? {};
  const { biddingPower, userCardDetails, shippingDetails } = userData;
  return (
    <>
      <AccountInfoHeader title={appI18n.string(title)} />
      <View style={styles.section}>
        {isAddressKnown && userCardDetails ? (
          <IncompleteAccountProfile
            userInfoData={user}
            userCards={userCardDetails}
            shippingDetails={shippingDetails}
          />
        ) : null}
        {biddingPower?.data ? (
          <CreditLimit
            creditLimit={Number(biddingPower.data.credit_limit) || 0}
            biddingPower={Number(biddingPower.data.bidding_power) || 0}
          />
        ) : null}
        {!biddingPower ? <OrvContentLoader pallet="SINGLE_LOADING_BAR" /> : null}
        {biddingPower?.showError ? <LoadFailed onRetry={getUserBiddingPower} /> : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
