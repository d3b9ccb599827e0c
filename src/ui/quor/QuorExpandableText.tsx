/*
 * Shows a text cut to a number of lines, with a switch beside it that opens and closes it. The
 * component keeps for itself whether the text is open, and the caller only gives the start.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../orv/OrvText';
import { OrvTouchableOpacity } from '../orv/OrvTouchableOpacity';
import { color, fontFamily, fontSize, fontWeight } from '../theme/tokens';

/**
 * An open text has a limit, too: it is cut after this many lines.
 */
const MAX_LINES = 100;
/** Texts up to this length have no switch. */
const SHORT_TEXT = 50;

export interface QuorExpandableTextProps {
  text: string;
  numberOfLines: number;
  /** Whether the text is open at first. */
  isExpanded?: boolean;
}

export function QuorExpandableText({ text, numberOfLines, isExpanded }: QuorExpandableTextProps) {
  // `isExpanded` is read at the first render only. A later change of it doesn't open or close the
  // text.
  const [isOpen, setOpen] = useState(Boolean(isExpanded));
  return (
    <View style={styles.row}>
      <OrvText numberOfLines={isOpen ? MAX_LINES : numberOfLines} style={styles.text}>
        {text}
      </OrvText>
      {text?.length > SHORT_TEXT && (
        <OrvTouchableOpacity aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
          <OrvText style={styles.switch}>{isOpen ? 'Show Less' : 'Show More'}</OrvText>
        </OrvTouchableOpacity>
      )}
    </View>
  );
}

/**
 * `flexShrink` lets a long text give way, so that the switch keeps its room in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginVertical: 10 },
  text: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
  switch: {
    color: color.lightForeground2,
    fontFamily: fontFamily.AreaNormal,
    fontSize: fontSize.xSmall,
    fontWeight: fontWeight.extrabold,
    lineHeight: 16,
    marginTop: 5,
    textDecorationLine: 'underline',
  },
});
