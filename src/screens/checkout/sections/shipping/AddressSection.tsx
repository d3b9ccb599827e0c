/*
 * Offers delivery to the buyer's address as one section of the checkout. The address is only
 * displayed: the edit button and the press on the section both report to the parent, which holds
 * the data and the choice. Loading and locking each keep the buyer from editing.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { CheckoutAddress } from '../../../../types/checkout';
import { AddressInfo } from '../../../../ui/orv/info/AddressInfo';
import { OrvStatusBadge } from '../../../../ui/orv/info/OrvStatusBadge';
import { OrvContentLoader } from '../../../../ui/orv/loaders/OrvContentLoader';
import { CheckoutSectionAccordian } from '../../../paying/CheckoutSectionAccordian';
import { EditButton } from '../../../paying/EditButton';

interface AddressSectionProps {
  isActive: boolean;
  onSelectSection: () => void;
  /**
   * An address at hand stays in view during a reload; the loader is for the time before the first
   * one.
   */
  prepopulatedAddress?: CheckoutAddress;
  prepopulatedName?: string;
  onEdit: () => void;
  isLoading: boolean;
  /** The payment runs: nothing can be changed. */
  isLocked: boolean;
}

/** What most addresses take. */
const ADDRESS_HEIGHT = 70;

/** Sends the order home: to the address that its costs were calculated for. */
export function AddressSection(props: AddressSectionProps) {
  // Missing parts of the address and a missing name become empty strings when passed on, except
  // the second line, which is handed over as it is.
  const { prepopulatedAddress: address, prepopulatedName: name, isLoading, isLocked } = props;
  // Loading without an address shows the loader, and loading with one shows the address without
  // the edit button. When loading has ended with no address, the badge asks for one and the edit
  // button is there to enter it, unless the payment runs.
  return (
    <CheckoutSectionAccordian
      title={appI18n.string(translationKeys.checkout.shipping.sendToAddress)}
      icon="shipping-address"
      state={props.isActive}
      onClick={props.onSelectSection}
      isLocked={isLocked}
      disableClick={isLoading}
    >
      {isLoading && !address ? (
        <OrvContentLoader pallet="TEXT" height={ADDRESS_HEIGHT} />
      ) : (
        <View style={styles.row}>
          {address ? (
            <AddressInfo
              name={name ?? ''}
              addressLine1={address.line1 ?? ''}
              addressLine2={address.line2}
              city={address.city ?? ''}
              state={address.state ?? ''}
              zipcode={address.postalCode ?? ''}
              country={address.country ?? ''}
            />
          ) : (
            <OrvStatusBadge
              mainText="Please enter a valid shipping address."
              status=""
              delimiter=" "
              icon="Error-Circle-1"
            />
          )}
          {isLocked || isLoading ? null : <EditButton onPress={props.onEdit} />}
        </View>
      )}
    </CheckoutSectionAccordian>
  );
}

/**
 * Address and edit button sit at opposite ends, level at the bottom. If the address leaves too
 * little width, the button wraps to a line below.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 12,
  },
});
