/*
 * Shows the stored shipping address and lets the user add or change it in a modal form. Loading
 * comes from the parent as a function and a state, while the address itself is read from the
 * store. A submit goes through mapping, saving and reporting, and after a success the address and
 * the bidding power are loaded again. An address in the store outweighs the load state, so a
 * failed reload doesn't hide it.
 */
import { StyleSheet, View } from 'react-native';
import { type AddressValues, mapUserDataToShippingData } from '../../../api/normalizers/cards';
import { ToasterType } from '../../../config/enums';
import { KeptRoom } from '../../../frame/KeptRoom';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import { LoadFailed } from '../../../ui/LoadFailed';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { useAction } from '../../../ui/useAction';
import { EditShipping } from '../../paying/EditShipping';
import { useAddressSave } from '../../paying/useAddressSave';
import type { SetError } from '../useReports';
import { AccountInfoHeader } from './AccountInfoHeader';
import { useModal } from './useModal';

const { userProfilePageKeys: keys } = translationKeys.Account.userProfilePage;
const { shippingAddressError } = translationKeys.Account.messages.messagesKeys;
const { editShippingAddress, addShippingAddress } = translationKeys.buttons.buttonKeys;

interface ShippingSectionProps {
  load: () => Promise<unknown>;
  /** The first load hasn't ended yet, or it has failed. */
  loadState?: 'loading' | 'failed';
  /**
   * Carries successes as well as errors; the first argument tells which.
   */
  setError: SetError;
}

/** Where orders are sent. */
export function ShippingSection({ load, loadState, setError }: ShippingSectionProps) {
  const { getUserBiddingPower } = useOperations(accountOperations);
  const saveAddress = useAddressSave();
  const address = useAppSelector(({ account }) => account.userData?.shippingDetails);
  // The form is mounted only while this is open, so each opening starts afresh from the address
  // then in the store.
  const { isOpen, open, close } = useModal();

  // The boolean tells the form whether the address was saved. Nothing here closes the modal; the
  // form has closeModal for that.
  const { run: updateShippingInfo, isRunning } = useAction(async (values: AddressValues) => {
    const request = mapUserDataToShippingData(values);
    // When the values can't be mapped to a request, nothing is sent, and the message differs from
    // the one for a save that failed.
    if (!request) {
      setError(ToasterType.error, appI18n.string(shippingAddressError.error));
      return false;
    }
    if (!(await saveAddress(request))) {
      setError(ToasterType.error, appI18n.string(shippingAddressError.update));
      return false;
    }
    setError(ToasterType.success, appI18n.string(keys.successMessage));
    // Neither reload is awaited. The address is saved by now, so the form gets its answer at once
    // and the fresh figures follow later.
    load();
    getUserBiddingPower();
    return true;
  });

  // Until it is known, nobody is offered to add what they may have.
  const buttonKey = address ? editShippingAddress : !loadState && addShippingAddress;
  // With an address the button says edit, whatever loadState is. Without one, 'loading' and
  // 'failed' both make buttonKey false, so the header gets no button title; only an undefined
  // loadState gives the add text. The body differs between those two: 'failed' shows the retry,
  // while 'loading' shows the empty text in its loading form.
  return (
    <>
      <AccountInfoHeader
        title={appI18n.string(keys.shipping)}
        buttonTitle={buttonKey ? appI18n.string(buttonKey) : undefined}
        onEdit={open}
        isIconHidden
      />
      <KeptRoom name="address" isLoading={!address && loadState === 'loading'} usualHeight={66}>
        {address ? (
          <View>
            <OrvText style={styles.line}>
              {[address.line1, address.line2].filter(Boolean).join(' ')}
            </OrvText>
            <OrvText style={styles.line}>
              {`${address.city}, ${address.state} ${address.postal_code}`}
            </OrvText>
            <OrvText style={styles.line}>{address.country}</OrvText>
          </View>
        ) : null}
        {!address && loadState === 'failed' ? <LoadFailed onRetry={load} /> : null}
        {!address && loadState !== 'failed' ? (
          <EmptyStateText
            title={appI18n.string(keys.emptyShippingAddress)}
            headingStyles={styles.empty}
            isLoading={loadState === 'loading'}
          />
        ) : null}
      </KeptRoom>
      {isOpen ? (
        <EditShipping
          isVisible
          closeModal={close}
          onSubmit={updateShippingInfo}
          isLoading={isRunning}
          addressLine1={address?.line1}
          addressLine2={address?.line2}
          city={address?.city}
          state={address?.state}
          zipCode={address?.postal_code}
          country={address?.country}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: fontSize.normal, lineHeight: 22, color: color.lightForeground2 },
  empty: { color: color.redNotification },
});
