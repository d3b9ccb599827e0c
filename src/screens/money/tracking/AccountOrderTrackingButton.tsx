/*
 * Renders the tracking button of an order and, once asked for, the modal with its parcels. Parcels
 * that can't be followed are sorted out first, and what is left decides what a press does. Outside
 * the vault, a single parcel opens its carrier's page at once, and several open
 * TrackShipmentModal2.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { AccountOrder } from '../../../types/account';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { GoToURL } from '../../../ui/urlOpener';
import { getTrackingURL2, isValidTrackingNumber2 } from '../../../utils/tracking';
import { checkForDesktopWidth } from '../../../utils/width';
import { useRowWidth } from '../../ownLists/useRowWidth';
import { TrackShipmentModal2 } from './TrackShipmentModal2';

const { trackOrder, visitNordaVault } = translationKeys.buttons.buttonKeys;

/** Follows the parcels of a paid order, as far as their carriers can. */
export function AccountOrderTrackingButton({ item }: { item: AccountOrder }) {
  const isWide = checkForDesktopWidth(useRowWidth());
  const [isModalVisible, setIsModalVisible] = useState(false);
  const isInVault = item.shippingStatus === 'vault';
  const shipments = (item.trackingNumbers ?? []).filter(isValidTrackingNumber2);
  // Two are enough to tell none, one and several apart. Of two parcels where one can't be
  // followed, `second` is undefined, and the press goes straight to the carrier.
  const [first, second] = shipments;
  // Undefined or false gives the button its 'disable' pallet.
  const canTrack = first && !isInVault;
  const showModal = () => setIsModalVisible(true);
  // The modal is mounted only while it is wanted, which is why its `state` is simply true.
  return (
    <>
      <OrvButton
        title={appI18n.string(isInVault ? visitNordaVault : trackOrder)}
        pallet={canTrack ? 'black' : 'disable'}
        styles={[styles.button, !isWide && styles.narrow]}
        onPress={canTrack && !second ? GoToURL(getTrackingURL2(first), '_blank') : showModal}
      />
      {isModalVisible ? (
        <TrackShipmentModal2
          state
          orderID={item.invoiceNumber}
          shipmentDescription={item.description}
          shippingInformation={shipments}
          onClose={() => setIsModalVisible(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: 10, paddingHorizontal: 12 },
  narrow: { width: 'auto', maxWidth: 150, alignSelf: 'flex-end' },
});
