import { memo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { getBuyerInvoicePDF } from '../../../api/orders/documents';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { PurchasedItem } from '../../../types/account';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { useDownload } from '../../../ui/useDownload';
import { pickLotListStyles } from '../../lot/card/LotListStyles';
import { TrackShipmentModal2 } from '../tracking/TrackShipmentModal2';
import { PurchaseImage } from './PurchaseImage';
import { PurchaseInfo } from './PurchaseInfo';
import { getButtonData } from './purchaseStatus';
import { usePurchaseActions } from './usePurchaseActions';

/** One purchase: what it was, where it is by now, and the next step. */
export const AccountPurchaseItem = memo(function AccountPurchaseItem({
  item,
}: {
  item: PurchasedItem;
}) {
  const styles = pickLotListStyles(useWindowDimensions().width);
  const [isTracking, setIsTracking] = useState(false);
  const button = getButtonData(item);
  const actions = usePurchaseActions(item, () => setIsTracking(true));
  const { invoiceId, auctionId = '', invoiceStatus } = item;
  const { download, isDownloading } = useDownload(() =>
    getBuyerInvoicePDF(String(invoiceId), String(auctionId)),
  );
  return (
    <View style={styles.accountLotStyle} testID={`purchase-${item.lotId}`}>
      <View style={styles.lotGridView}>
        <View style={styles.cardGrid}>
          <PurchaseImage item={item} />
          <PurchaseInfo item={item} />
        </View>
        <View style={styles.quorButtonContainer}>
          <View style={styles.newButtonRow}>
            <OrvButton
              title={button.text}
              pallet={button.isDisabled ? 'disable' : 'black'}
              styles={styles.newButtonStyles}
              onPress={actions[button.action]}
            />
            {invoiceId ? (
              <OrvButton
                title={appI18n.string(translationKeys.Purchases.downloadInvoice)}
                pallet={invoiceStatus === 'Draft' ? 'disable' : 'white'}
                isLoading={isDownloading}
                styles={styles.newButtonStyles}
                onPress={download}
              />
            ) : null}
          </View>
        </View>
      </View>
      {isTracking ? (
        <TrackShipmentModal2
          state
          orderID={item.orderNumber}
          shippingInformation={item.trackingNumbers}
          onClose={() => setIsTracking(false)}
        />
      ) : null}
    </View>
  );
});
