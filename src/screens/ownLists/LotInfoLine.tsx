import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../ui/theme/tokens';

interface LotInfoLineProps {
  title: ReactNode;
  /** The value. Text is drawn on one line. */
  children?: ReactNode;
  /** Not as bold as a price: a date, a name. */
  isPlain?: boolean;
}

const isText = (node: ReactNode) => typeof node === 'string' || typeof node === 'number';

/** One fact about a lot in a row of the user's lists, with a rule below it. */
export function LotInfoLine({ title, children, isPlain }: LotInfoLineProps) {
  return (
    <View style={styles.row}>
      {isText(title) ? <OrvText style={styles.title}>{title}</OrvText> : title}
      <View style={styles.valueContainer}>
        {isText(children) ? (
          <OrvText numberOfLines={1} style={isPlain ? styles.plain : styles.value}>
            {children}
          </OrvText>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Where both don't fit on one line, the value has its own: no word is broken, no price cut. */
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 12,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  title: { fontSize: fontSize.small, color: color.lightForeground2 },
  valueContainer: { maxWidth: '100%', marginLeft: 'auto' },
  value: {
    textAlign: 'right',
    fontSize: fontSize.normal,
    fontWeight: fontWeight.bold,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
  plain: { textAlign: 'right', fontSize: fontSize.small, color: color.lightForeground1 },
});
