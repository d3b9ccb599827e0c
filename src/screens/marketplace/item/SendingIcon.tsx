import { ActivityIndicator, StyleSheet } from 'react-native';
import { grays } from '../../../ui/theme/tokens';

/** Stands in a button beside its title while what it has sent is on its way. */
export function SendingIcon() {
  return <ActivityIndicator size="small" color={grays.iconGray} style={styles.icon} />;
}

const styles = StyleSheet.create({ icon: { height: 16, marginRight: 8 } });
