import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailed } from '../../ui/LoadFailed';
import { grays } from '../../ui/theme/tokens';

/** Stands in place of a whole page until its code and its data are there. */
export function LoadingPage({ onRetry }: { onRetry?: () => Promise<void> }) {
  if (onRetry) return <LoadFailed onRetry={onRetry} />;
  return (
    <View style={styles.page}>
      <ActivityIndicator size="large" color={grays.otherTextGray} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
