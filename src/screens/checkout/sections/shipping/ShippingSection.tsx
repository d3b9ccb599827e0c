/*
 * Shows the two places an order can go, an address and the vault, and lets the user edit that
 * address. The choice, the terms and the open editor come in as props and go back through setters,
 * and since one value names the active section, both can't be active at once. An edited address
 * takes a longer path: it is mapped to a record, the order is calculated for it, and only then is
 * the record saved.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { mapUserDataToShippingData } from '../../../../api/normalizers/cards';
import { ToasterType } from '../../../../config/enums';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { ShippingAddress } from '../../../../types/account';
import type { CheckoutAddress, CheckoutResult } from '../../../../types/checkout';
import { useAction } from '../../../../ui/useAction';
import type { AddressFormValues } from '../../../paying/addressFields';
import { EditShipping } from '../../../paying/EditShipping';
import { useAddressSave } from '../../../paying/useAddressSave';
import { CheckoutHeader } from '../CheckoutHeader';
import { CheckoutSectionStyles } from '../CheckoutSectionStyles';
import { AddressSection } from './AddressSection';
import { VaultSection } from './VaultSection';

/**
 * useCalculation branches on these values too: it passes 'vault' on under the same name, but asks
 * for 'address' as 'home'.
 */
export type ShippingSectionType = 'address' | 'vault';

interface ShippingSectionProps {
  sectionNumber: number;
  /** Where the order goes. The page holds it, and calculates anew for each choice. */
  activeShippingSection: ShippingSectionType;
  setActiveShippingSection: (section: ShippingSectionType) => void;
  areTermsAccepted: boolean;
  setTermsAccepted: (areAccepted: boolean) => void;
  /**
   * useCalculation derives a flag of this name from the lots: one lot with `vaultable: false` is
   * enough to set it, while lots where `vaultable` is undefined don't count.
   */
  isShipToVaultDisabled: boolean;
  prepopulatedAddress?: CheckoutAddress;
  prepopulatedName?: string;
  isEditingAddress: boolean;
  setIsEditingAddress: (isEditing: boolean) => void;
  /** Calculates the order for another address, and chooses to send it there. */
  calculateFor: (address: ShippingAddress) => Promise<CheckoutResult | undefined>;
  setError: (type: ToasterType, text: string) => void;
  isLoading: boolean;
  isLocked: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

const { shippingAddressError } = translationKeys.Account.messages.messagesKeys;

/** The step of the checkout that tells where the order goes. */
export function ShippingSection(props: ShippingSectionProps) {
  const { activeShippingSection, setActiveShippingSection, isLoading, isLocked } = props;
  const { prepopulatedAddress: address, isEditingAddress, setIsEditingAddress } = props;
  const saveAddress = useAddressSave();

  // What the services can't send to must not become the address of the account.
  const { run: updateShippingInfo, isRunning } = useAction(async (values: AddressFormValues) => {
    const record = mapUserDataToShippingData(values);
    // Values that give no record end here, before anything is calculated or saved.
    if (!record) return false;
    const answer = await props.calculateFor(record.address);
    // No answer at all counts as a refusal: undefined fails this test just as a status of 400
    // does, and the save below isn't reached. Neither this exit nor the one above calls setError.
    if (answer?.statusCode !== 200) return false;
    // The order has already been calculated for the new address by now, and a failed save doesn't
    // undo that: it is reported, and the action ends with false.
    const isSaved = await saveAddress(record);
    if (!isSaved) props.setError(ToasterType.error, appI18n.string(shippingAddressError.update));
    return isSaved;
  });

  // The editor is mounted only while isEditingAddress is true, so each opening starts from the
  // address in the props, not from what was typed and left before.
  return (
    <View style={[CheckoutSectionStyles.sectionContainer, props.containerStyles]}>
      <CheckoutHeader
        sectionNumber={props.sectionNumber}
        title={appI18n.string(translationKeys.checkout.shipping.mainHeading)}
        containerStyles={CheckoutSectionStyles.sectionHeaderStyles}
      />
      <AddressSection
        isActive={activeShippingSection === 'address'}
        onSelectSection={() => setActiveShippingSection('address')}
        prepopulatedAddress={address}
        prepopulatedName={props.prepopulatedName}
        onEdit={() => setIsEditingAddress(true)}
        isLoading={isLoading}
        isLocked={isLocked}
      />
      <VaultSection
        isActive={activeShippingSection === 'vault'}
        onSelectSection={() => setActiveShippingSection('vault')}
        areTermsAccepted={props.areTermsAccepted}
        setTermsAccepted={props.setTermsAccepted}
        isShipToVaultDisabled={props.isShipToVaultDisabled}
        isLoading={isLoading}
        isLocked={isLocked}
      />
      {isEditingAddress ? (
        <EditShipping
          isVisible
          closeModal={() => setIsEditingAddress(false)}
          onSubmit={updateShippingInfo}
          isLoading={isRunning}
          addressLine1={address?.line1}
          addressLine2={address?.line2}
          city={address?.city}
          state={address?.state}
          zipCode={address?.postalCode}
          country={address?.country}
        />
      ) : null}
    </View>
  );
}
