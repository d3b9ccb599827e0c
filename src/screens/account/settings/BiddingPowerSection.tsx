/*
 * Shows whether the user's profile is ready for bidding and, below that, the amounts. The user and
 * the load states come in as props, while cards, address and bidding power are read from the
 * account state in the store. The two halves are independent: the profile state waits for address
 * and cards, the amounts for the bidding power, and a failure of the latter replaces only the
 * amounts.
 */
import { StyleSheet, View } from 'react-native';
import { KeptRoom } from '../../../frame/KeptRoom';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { SessionUser } from '../../../types/user';
import { LoadFailed } from '../../../ui/LoadFailed';
import { color } from '../../../ui/theme/tokens';
import { AccountInfoHeader } from './AccountInfoHeader';
import { CreditLimit } from './CreditLimit';
import { IncompleteAccountProfile } from './IncompleteAccountProfile';

interface BiddingPowerSectionProps {
  user: SessionUser;
  /** The address has been loaded: if it is missing then, there is none. */
  isAddressKnown: boolean;
  /** Address or cards are still to come: their news gets the room that it will need. */
  isLoading: boolean;
}

const { biddingPower: title } = translationKeys.Account.userProfilePage.userProfilePageKeys;

/** Whether the user may bid, and up to what amount. */
export function BiddingPowerSection(props: BiddingPowerSectionProps) {
  const { user, isAddressKnown, isLoading } = props;
  const { getUserBiddingPower } = useOperations(accountOperations);
  // The account may hold no user data yet. The empty object then makes each field below undefined
  // instead of throwing.
  const userData = useAppSelector(({ account }) => account.userData) ?? {};
  const { biddingPower, userCardDetails, shippingDetails } = userData;
  // While this is undefined, CreditLimit shows its loading rows. The error is checked before that,
  // so a failed load offers the retry and not an endless wait.
  const power = biddingPower?.data;
  // The profile state is left out when the address isn't known, because it would then be listed as
  // missing although there may be one. An empty card list is truthy and passes the check, so
  // having no card does get reported.
  return (
    <>
      <AccountInfoHeader title={appI18n.string(title)} />
      <View style={styles.section}>
        <KeptRoom name="profile state" isLoading={isLoading} usualHeight={59}>
          {isLoading ? <View style={styles.room} /> : null}
          {!isLoading && isAddressKnown && userCardDetails ? (
            <IncompleteAccountProfile
              userInfoData={user}
              userCards={userCardDetails}
              shippingDetails={shippingDetails}
            />
          ) : null}
        </KeptRoom>
        {biddingPower?.showError ? (
          <LoadFailed onRetry={getUserBiddingPower} />
        ) : (
          <CreditLimit
            isLoading={!power}
            creditLimit={power?.credit_limit}
            biddingPower={power?.bidding_power}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  room: { flex: 1, borderRadius: 12, backgroundColor: color.lightBackground2 },
});
