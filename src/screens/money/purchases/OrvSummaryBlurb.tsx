/*
 * Draws a small block of up to four texts, one under another: a caption, a large figure and two
 * lines of help. A text shows only if it is a non-empty string, so a caller can pass just those it
 * has. The window's width picks the size of the block; the texts look the same at every width.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { color, fontSize } from '../../../ui/theme/tokens';

interface OrvSummaryBlurbProps {
  title?: string;
  boldNumber?: string;
  helperText?: string;
  helperText2?: string;
}

/** One figure of a summary with what it means. */
export function OrvSummaryBlurb(props: OrvSummaryBlurbProps) {
  // A figure of '0' is a non-empty string too, so it does show.
  const sheet = pickStyles(useWindowDimensions().width);
  const { title, boldNumber, helperText, helperText2 } = props;
  return (
    <View style={sheet.blurb}>
      {title ? <OrvText style={styles.title}>{title}</OrvText> : null}
      {boldNumber ? <OrvText style={styles.number}>{boldNumber}</OrvText> : null}
      {helperText ? <OrvText style={styles.help}>{helperText}</OrvText> : null}
      {helperText2 ? <OrvText style={[styles.help, styles.dark]}>{helperText2}</OrvText> : null}
    </View>
  );
}

/**
 * With the row's 16, blurbs stand 14 + 16 = 30 apart by default and 2 + 16 = 18 on mobile.
 */
const pickStyles = CombineResponsiveStyles({
  // The row that they stand in leaves 16 more between them.
  defaultStyle: StyleSheet.create({ blurb: { maxWidth: 172, marginRight: 14 } }),
  mobileStyle: StyleSheet.create({ blurb: { width: 140, marginRight: 2 } }),
});

const styles = StyleSheet.create({
  title: { fontSize: fontSize.small, color: color.lightForeground3 },
  number: { fontSize: fontSize.xxLarge, fontVariant: ['tabular-nums'], color: color.black },
  help: { fontSize: fontSize.xSmall, color: color.lightForeground3 },
  dark: { color: color.lightForeground2 },
});
