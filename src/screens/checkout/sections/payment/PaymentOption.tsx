import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '../../../../ui/icons/OrvIcomoonIcon';
import { CheckoutSectionAccordian } from '../../../paying/CheckoutSectionAccordian';
import { paymentStyles } from '../../../paying/paymentStyles';

/** What every way to pay gets from the payment section. */
export interface PaymentOptionProps {
  /** This is how the order is paid. */
  isActive: boolean;
  onSelectSection: () => void;
  isLoading: boolean;
  /** The payment runs: nothing can be changed. */
  isLocked: boolean;
  /** The balance pays everything. */
  disableClick: boolean;
}

/** A way to pay that needs no card. */
export function PaymentOption(
  props: PaymentOptionProps & { title: string; icon: IconName; children: ReactNode },
) {
  const { isActive, isLoading, disableClick } = props;
  return (
    <CheckoutSectionAccordian
      title={props.title}
      icon={props.icon}
      state={isActive}
      onClick={props.onSelectSection}
      isLocked={props.isLocked}
      disableClick={isLoading || disableClick}
      greyOutWhenDisabled={disableClick}
    >
      <View style={paymentStyles.body}>{props.children}</View>
    </CheckoutSectionAccordian>
  );
}
