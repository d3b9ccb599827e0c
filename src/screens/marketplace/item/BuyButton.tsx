import { ActivityIndicator, StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { color } from '../../../ui/theme/tokens';

interface BuyButtonProps {
  isDisabled: boolean;
  isWaiting: boolean;
  /** A purchase is on its way. */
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
      customIcon={<ActivityIndicator size="small" color={color.white} style={styles.icon} />}
      onPress={props.onPress}
      testID={props.testIdForBuyNowButton}
      styles={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { maxWidth: '100%' },
  icon: { height: 16, marginRight: 8 },
});
