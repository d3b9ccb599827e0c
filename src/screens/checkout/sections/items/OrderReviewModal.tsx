/*
 * Lists the lots of an order in a modal, each in its full form with title and amounts. The parent
 * decides when it is open and must set `state` to false on `onClose`, as nothing here closes it.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OrderLine } from '../../../../types/checkout';
import { OrvAppModal } from '../../../../ui/orv/modals/OrvAppModal';
import { createLotImageURL } from '../../../../utils/images';
import { CheckoutOrderItem } from './CheckoutOrderItem';

interface OrderReviewModalProps {
  /** Whether it shows. */
  state: boolean;
  onClose: () => void;
  lots: OrderLine[];
}

/** Everything that an order holds. */
export function OrderReviewModal({ state, onClose, lots }: OrderReviewModalProps) {
  // The rows are keyed by `lotId`, so an id may occur only once in the list. They are handed to
  // the modal whatever `state` is.
  return (
    <OrvAppModal
      isVisible={state}
      onClose={onClose}
      title={appI18n.string(translationKeys.checkout.item.reviewAllItems)}
    >
      <View style={styles.list}>
        {lots.map((lot) => (
          <CheckoutOrderItem
            key={lot.lotId}
            lot={lot}
            imgUrl={createLotImageURL(lot.lotId, lot.primaryImageName)}
          />
        ))}
      </View>
    </OrvAppModal>
  );
}

const styles = StyleSheet.create({ list: { gap: 20, padding: 16 } });
