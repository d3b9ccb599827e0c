/*
 * Draws a bordered box in warning colours, in one of two forms. With isSeller set it is a single
 * row of an icon and a fixed sentence that it translates itself. Otherwise it stacks a bold line
 * over a plain one, and both must come from the caller already translated.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { OrvIcomoonIcon } from '../../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';

interface CounterofferStatusBarProps {
  /** Tells the seller that nobody has made an offer, in place of the message. */
  isSeller?: boolean;
  /**
   * Neither message is checked before it is drawn: leaving one out still leaves its text element
   * and the gap of 4 in the box.
   */
  statusMessage?: string;
  statusMessageBody?: string;
}

const { thisListingDoesNotHaveAnyOffers } = translationKeys.counteroffer;

/** A notice on the offers of a listing. */
export function CounterofferStatusBar(props: CounterofferStatusBarProps) {
  // This case is decided first, so messages that come along with isSeller are ignored.
  if (props.isSeller) {
    return (
      <View style={[styles.box, styles.line]}>
        <OrvIcomoonIcon name="Error-Circle-1" size={20} color={color.lightWarning1} />
        <OrvText style={[styles.text, styles.lineText]}>
          {appI18n.string(thisListingDoesNotHaveAnyOffers)}
        </OrvText>
      </View>
    );
  }
  return (
    <View style={styles.box}>
      <OrvText style={[styles.text, styles.heading]}>{props.statusMessage}</OrvText>
      <OrvText style={styles.text}>{props.statusMessageBody}</OrvText>
    </View>
  );
}

/**
 * Where `box` and `line` are used together, `line` comes last and its gap of 8 replaces the 4.
 * `lineText` may shrink, so that a long sentence wraps beside the icon and doesn't run out of the
 * row.
 */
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
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lineText: { flexShrink: 1 },
  heading: { fontWeight: fontWeight.bold },
});
