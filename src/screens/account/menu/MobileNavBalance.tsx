/*
 * Shows a label with the user's balance below it, and a loading bar until the first load has
 * ended. Both the amount and the loading state come from the shared hook, which also sees to later
 * reloads.
 */
import { StyleSheet } from 'react-native';
import { OrvContentLoader } from '../../../ui/orv/loaders/OrvContentLoader';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize } from '../../../ui/theme/tokens';
import { useCurrentBalance } from './useCurrentBalance';

/** The row of the mobile menu that tells the balance. */
export function MobileNavBalance({ title }: { title: string }) {
  // If the first load fails, isLoading is false while balance is still undefined, so the label
  // stands above an empty text and not above a made-up zero.
  const { balance, isLoading } = useCurrentBalance();
  return (
    <>
      <OrvText style={styles.label}>{title}</OrvText>
      {isLoading ? (
        <OrvContentLoader pallet="SINGLE_LOADING_BAR" />
      ) : (
        <OrvText style={CommonTextStyles.display5Text}>{balance}</OrvText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  label: { paddingTop: 12, fontSize: fontSize.small, color: color.lightForeground3 },
});
