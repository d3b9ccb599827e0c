/*
 * Defers the import of the results panel to a dynamic `import()`, and supplies the view that takes
 * its place until the module has arrived.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailed } from '../../ui/LoadFailed';
import { lazyPart } from '../../ui/lazyPart';
import { color, grays } from '../../ui/theme/tokens';

/**
 * Whether `onRetry` is given decides the view: with it the failure notice and its retry, without
 * it the spinner.
 */
function WaitingPanel({ onRetry }: { onRetry?: () => Promise<void> }) {
  return (
    <View style={styles.panel}>
      {onRetry ? (
        <LoadFailed onRetry={onRetry} />
      ) : (
        <ActivityIndicator size="large" color={grays.otherTextGray} style={styles.spinner} />
      )}
    </View>
  );
}

/** What a search finds. It is fetched while the first answer is under way. */
export const SearchPanel = lazyPart(
  () => import('./SearchTabPanel').then((part) => part.SearchTabPanel),
  WaitingPanel,
);

const styles = StyleSheet.create({
  panel: { flex: 1, width: '100%', backgroundColor: color.lightBackground1 },
  spinner: { marginVertical: 64 },
});
