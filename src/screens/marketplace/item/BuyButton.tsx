/*
 * Draws the button that buys a listing, wholly from its props: it keeps no state and decides
 * nothing about whether the listing can be bought.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { SendingIcon } from './SendingIcon';

/**
 * Being disabled is passed on only as the button's pallet, and onPress is handed over in either
 * case. Waiting and buying are separate: buying shows the sending icon.
 */
interface BuyButtonProps {
  isDisabled: boolean;
  isWaiting: boolean;
  /** A purchase is on its way, or what buys the listing as well. */
  isBuying: boolean;
  onPress: () => void;
  testIdForBuyNowButton: string;
}

export function BuyButton(props: BuyButtonProps) {
  return (
    <OrvButton
      title={appI18n.string(translationKeys.fixedPrice.actions.buyNow)}
      pallet={props.isDisabled ? 'disable' : 'black'}
      isWaiting={props.isWaiting}
      showIcon={props.isBuying}
      customIcon={<SendingIcon />}
      onPress={props.onPress}
      testID={props.testIdForBuyNowButton}
      styles={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { maxWidth: '100%' } });
