/*
 * Shows the id of an order, its description if there is one, and a row for each parcel that can be
 * followed, with the vendor beside a link on the tracking id. It keeps no state: the caller says
 * through `state` whether it shows, and has to act on onClose for it to go away.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { TrackingNumber } from '../../../types/account';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../../ui/orv/OrvText';
import { TextLink } from '../../../ui/orv/sentences/TextLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { getTrackingURL2, isValidTrackingNumber2 } from '../../../utils/tracking';

interface TrackShipmentModalProps {
  orderID?: string | number;
  shipmentDescription?: string;
  /** Those that can't be followed are left out. */
  shippingInformation?: TrackingNumber[];
  /** Whether it shows. */
  state: boolean;
  onClose: () => void;
}

const { shipmentTrackingTitle, id } = translationKeys.Account.userOrder;

/** The parcels of an order, each with a link to its carrier's page. */
export function TrackShipmentModal2(props: TrackShipmentModalProps) {
  // Without an id the first line is just its label, not the word 'undefined', and without parcels
  // there is still an array to filter. The defaults stand in for undefined, not for null.
  const { orderID = '', shipmentDescription, shippingInformation = [] } = props;
  // The parcels are filtered here as well, so that the list keeps its rule whoever passes them.
  // Vendor and id make up the key together, so one id from two vendors gives two distinct rows.
  return (
    <OrvAppModal
      isVisible={props.state}
      title={appI18n.string(shipmentTrackingTitle)}
      onClose={props.onClose}
    >
      <View style={styles.body}>
        <OrvText style={styles.order}>{`${appI18n.string(id)} ${orderID}`}</OrvText>
        {shipmentDescription ? <OrvText style={styles.text}>{shipmentDescription}</OrvText> : null}
        {shippingInformation.filter(isValidTrackingNumber2).map((shipment) => (
          <View key={`${shipment.vendor}-${shipment.trackingId}`} style={styles.row}>
            <OrvText style={styles.text}>{shipment.vendor}</OrvText>
            <TextLink
              href={getTrackingURL2(shipment)}
              target="_blank"
              style={[CommonTextStyles.underlineText, styles.number]}
            >
              {shipment.trackingId}
            </TextLink>
          </View>
        ))}
      </View>
    </OrvAppModal>
  );
}

/**
 * Rows of at least 44 and links with 12 of padding above and below are easy to hit with a finger.
 * A long id may shrink, so that it doesn't push the vendor out of the row.
 */
const styles = StyleSheet.create({
  body: { gap: 8, padding: 16 },
  order: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
  text: { fontSize: fontSize.normal, color: color.lightForeground2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 44,
    borderTopWidth: 1,
    borderTopColor: color.lightStroke2,
  },
  number: {
    flexShrink: 1,
    paddingVertical: 12,
    fontSize: fontSize.normal,
    fontWeight: fontWeight.bold,
  },
});
