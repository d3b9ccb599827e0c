/*
 * Lays out the settings of the signed-in user as one scrolling column of sections. The user comes
 * from the auth session, and one call of useSettingsLoads supplies the load states and loaders, so
 * the bidding power section and the shipping and payment sections go by the same state. Saves run
 * through the account operations of the store. Sections that report an outcome get setError from
 * the page above.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useOperations } from '../../../store/hooks';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import type { AccountPageProps } from '../pages/AccountPageProps';
import { AccountDeletion } from './AccountDeletion';
import { AccountInfoHeader } from './AccountInfoHeader';
import { BiddingPowerSection } from './BiddingPowerSection';
import { CommunicationPreferences } from './CommunicationPreferences';
import { EditLoginSecurity } from './EditLoginSecurity';
import { PaymentSection } from './PaymentSection';
import { PayoutSection } from './PayoutSection';
import { ShippingSection } from './ShippingSection';
import { UserInfoDetails } from './UserInfoDetails';
import { useSettingsLoads } from './useSettingsLoads';

const keys = translationKeys.Account.userProfilePage.userProfilePageKeys;

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** Everything about the user that can be looked up and changed. */
export function AccountInfo({ setError }: AccountPageProps) {
  const styles = pickStyles(useWindowDimensions().width);
  const { user } = useAuthProvider();
  const operations = useOperations(accountOperations);
  // Picks the operation that saves the profile form. The e-mail submit further down doesn't depend
  // on it.
  const isStepUpRequired = useFeatureFlag(FeatureFlag.stepUpRequirement);
  // A falsy addressState means that the address is known, 'loading' that it is on its way. With
  // another value the address stays unknown, yet nothing waits for it.
  const { addressState, loadAddress, areCardsLoading, loadCards, isPayoutLoading } =
    useSettingsLoads();
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, and
  // a user that became null would otherwise cut the list short.
  if (!user) return null;

  // With 'handled', a button takes a tap while the keyboard is open, where otherwise the first tap
  // would only close the keyboard. Deletion is left out for a user without an e-mail address, as
  // it works with that address.
  return (
    <ScrollView
      contentContainerStyle={styles.listContainer}
      keyboardShouldPersistTaps="handled"
      testID="account-settings"
    >
      <OrvText role="heading" style={[styles.titleContainer, styles.titleText]}>
        {appI18n.string(keys.accountHeading)}
      </OrvText>
      <BiddingPowerSection
        user={user}
        isAddressKnown={!addressState}
        isLoading={addressState === 'loading' || areCardsLoading}
      />
      <UserInfoDetails
        userInfoData={user}
        setError={setError}
        onEditUserProfile={
          isStepUpRequired
            ? operations.updateAWSUserProfileAttributes
            : operations.updateAWSUserAttributesv2
        }
      />
      <AccountInfoHeader title={appI18n.string(keys.loginSecurity)} />
      <EditLoginSecurity
        email={user.email}
        // The services don't take another address yet.
        editEmail={false}
        submitEmail={(email) => operations.updateAWSUserAttributesv2({ email })}
      />
      <ShippingSection load={loadAddress} loadState={addressState} setError={setError} />
      <PaymentSection
        user={user}
        areCardsLoading={areCardsLoading}
        fetchUserPaymentCards={loadCards}
        setError={setError}
      />
      <PayoutSection isLoading={isPayoutLoading} />
      <CommunicationPreferences user={user} setError={setError} />
      {user.email ? <AccountDeletion email={user.email} /> : null}
    </ScrollView>
  );
}
