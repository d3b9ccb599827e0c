/*
 * Draws the current route's name and its parameters as indented JSON, so that a test can read from
 * the rendered text which screen was opened and with what.
 */
import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { OrvText } from '../ui/orv/OrvText';
import { CommonTextStyles } from '../ui/theme/textStyles';
import { color } from '../ui/theme/tokens';

/** Stands for a screen that doesn't exist yet: its name and what it was opened with. */
export function Placeholder() {
  // A route opened without parameters has undefined here; the fallback below prints {} for it,
  // where JSON.stringify(undefined) would yield no text.
  const { name, params } = useRoute();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <OrvText style={CommonTextStyles.display5Text}>{name}</OrvText>
      <OrvText style={styles.params}>{JSON.stringify(params ?? {}, null, 2)}</OrvText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.lightBackground1 },
  content: { padding: 24, gap: 16 },
  params: { color: color.lightForeground3, fontFamily: 'monospace' },
});
