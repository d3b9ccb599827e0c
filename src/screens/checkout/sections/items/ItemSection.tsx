/*
 * Puts a numbered heading above the lots of the order and picks between a loader and the list. It
 * keeps no state: the lots and the loading flag come from the parent.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OrderLine } from '../../../../types/checkout';
import { OrvContentLoader } from '../../../../ui/orv/loaders/OrvContentLoader';
import { CheckoutHeader } from '../CheckoutHeader';
import { CheckoutSectionStyles } from '../CheckoutSectionStyles';
import { CheckoutOrderReview } from './CheckoutOrderReview';

interface ItemSectionProps {
  sectionNumber: number;
  lots: OrderLine[];
  /**
   * Counts only while there are no lots. A reload with lots at hand leaves them in view, so the
   * list does not flicker.
   */
  isLoading: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The step of the checkout that shows what is paid for. */
export function ItemSection(props: ItemSectionProps) {
  // Once loading has ended, an empty order renders the list without rows, not the loader.
  return (
    <View style={[CheckoutSectionStyles.sectionContainer, props.containerStyles]}>
      <CheckoutHeader
        sectionNumber={props.sectionNumber}
        title={appI18n.string(translationKeys.checkout.item.mainHeading)}
        containerStyles={CheckoutSectionStyles.sectionHeaderStyles}
      />
      {props.isLoading && !props.lots.length ? (
        <OrvContentLoader pallet="FADING_LIST" />
      ) : (
        <CheckoutOrderReview lots={props.lots} />
      )}
    </View>
  );
}
