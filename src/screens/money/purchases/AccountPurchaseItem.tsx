/*
 * Joins a purchase's picture and details with up to two buttons. getButtonData derives the next
 * step from the item and names an action, whose handler is looked up in what usePurchaseActions
 * returns. That hook is also given the callback that opens the tracking modal. The invoice button
 * doesn't depend on the next step: it appears whenever there is an invoiceId.
 */
import { memo, useState } from 'react';
import { getBuyerInvoicePDF } from '../../../api/orders/documents';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { PurchasedItem } from '../../../types/account';
import { useDownload } from '../../../ui/useDownload';
import { OwnLotRow, RowButton } from '../../ownLists/OwnLotRow';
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
  // The modal is mounted just while this is true, so it starts afresh at each opening, and its own
  // state prop can stay constantly on.
  const [isTracking, setIsTracking] = useState(false);
  const button = getButtonData(item);
  const actions = usePurchaseActions(item, () => setIsTracking(true));
  const { invoiceId, auctionId = '', invoiceStatus } = item;
  // The button that starts this is drawn only with an invoiceId, so String doesn't meet a missing
  // one there; auctionId has a default for that case.
  const { download, isDownloading } = useDownload(() =>
    getBuyerInvoicePDF(String(invoiceId), String(auctionId)),
  );
  return (
    <>
      <OwnLotRow
        testID={`purchase-${item.lotId}`}
        buttons={
          <>
            {button ? (
              <RowButton
                title={button.text}
                pallet={button.isDisabled ? 'disable' : 'black'}
                onPress={actions[button.action]}
              />
            ) : null}
            {invoiceId ? (
              <RowButton
                title={appI18n.string(translationKeys.Purchases.downloadInvoice)}
                pallet={invoiceStatus === 'Draft' ? 'disable' : 'white'}
                isLoading={isDownloading}
                onPress={download}
              />
            ) : null}
          </>
        }
      >
        <PurchaseImage item={item} />
        <PurchaseInfo item={item} />
      </OwnLotRow>
      {isTracking ? (
        <TrackShipmentModal2
          state
          orderID={item.orderNumber}
          shippingInformation={item.trackingNumbers}
          onClose={() => setIsTracking(false)}
        />
      ) : null}
    </>
  );
});
