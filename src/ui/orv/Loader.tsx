import { ActivityIndicator, StyleSheet } from 'react-native';
import { grays } from '../theme/tokens';

/** The small spinner that stands in a button for its title, no higher than the title. */
export function Loader({ title }: { title?: string }) {
  return (
    <ActivityIndicator
      accessibilityLabel={title}
      size="small"
      color={grays.normal}
      style={styles.loader}
    />
  );
}

const styles = StyleSheet.create({ loader: { height: 16 } });
