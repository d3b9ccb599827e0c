import { StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvButton } from '../../../ui/orv/OrvButton';

interface BuyButtonProps {
  isDisabled: boolean;
  isWaiting: boolean;
  onPress: () => void;
  testIdForBuyNowButton: string;
}

export function BuyButton(props: BuyButtonProps) {
  return (
    <OrvButton
      title={appI18n.string(translationKeys.fixedPrice.actions.buyNow)}
      pallet={props.isDisabled ? 'disable' : 'black'}
      isWaiting={props.isWaiting}
      onPress={props.onPress}
      testID={props.testIdForBuyNowButton}
      styles={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { maxWidth: '100%' } });
