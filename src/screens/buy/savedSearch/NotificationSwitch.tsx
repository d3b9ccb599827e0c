/*
 * Draws a titled row with a switch and keeps no state: the owner passes the value in and must pass
 * the changed one back.
 */
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { QuorToggleSwitch } from '../../../ui/quor/QuorToggleSwitch';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

interface NotificationSwitchProps {
  title: string;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  /**
   * Draws a line below the row, to part it from the one that follows.
   */
  hasRule?: boolean;
}

export function NotificationSwitch(props: NotificationSwitchProps) {
  const { title, isChecked, onChange, hasRule } = props;
  // The title also names the switch for screen readers, and the tests find it by that name.
  return (
    <View style={[styles.row, hasRule && styles.rule]}>
      <OrvText style={[CommonTextStyles.body1Text, styles.title]}>{title}</OrvText>
      <QuorToggleSwitch isChecked={isChecked} onChange={onChange} accessibilityLabel={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14 },
  rule: { borderBottomWidth: 1, borderBottomColor: color.lightStroke2 },
  title: { flex: 1 },
});
