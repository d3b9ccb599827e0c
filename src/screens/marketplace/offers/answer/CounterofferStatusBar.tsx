import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../../ui/orv/OrvText';
import { fontSize, fontWeight } from '../../../../ui/theme/tokens';

interface CounterofferStatusBarProps {
  statusMessage: string;
  statusMessageBody: string;
}

/** Tells that nobody can name another price. */
export function CounterofferStatusBar(props: CounterofferStatusBarProps) {
  return (
    <View style={styles.box}>
      <OrvText style={[styles.text, styles.heading]}>{props.statusMessage}</OrvText>
      <OrvText style={styles.text}>{props.statusMessageBody}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#FEF0C7',
    backgroundColor: '#FFFAEB',
  },
  text: { fontSize: fontSize.small, lineHeight: 18, color: '#B54708' },
  heading: { fontWeight: fontWeight.bold },
});
