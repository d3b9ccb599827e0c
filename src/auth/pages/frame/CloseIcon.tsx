/*
 * Draws the "close" icon with a margin on its left; handling a press is left to its parent.
 */
import { StyleSheet } from 'react-native';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { grays } from '../../../ui/theme/tokens';

export function CloseIcon() {
  return <OrvIcomoonIcon name="close" size={24} color={grays.logoGray} style={styles.icon} />;
}

const styles = StyleSheet.create({ icon: { marginLeft: 20 } });
