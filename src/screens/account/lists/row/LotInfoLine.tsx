import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { InfoRow } from '../../../../ui/orv/info/InfoRow';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';

interface LotInfoLineProps {
  title: ReactNode;
  /** The value. Text is drawn in bold, on one line. */
  children?: ReactNode;
}

/** One fact about a lot in a row of the user's lists, with a rule below it. */
export function LotInfoLine({ title, children }: LotInfoLineProps) {
  const isText = typeof children === 'string' || typeof children === 'number';
  return (
    <>
      <InfoRow title={title} titleStyles={styles.title} containerStyle={styles.row}>
        {isText ? (
          <OrvText numberOfLines={1} style={styles.value}>
            {children}
          </OrvText>
        ) : (
          children
        )}
      </InfoRow>
      <OrvDivider dividerStyles={styles.divider} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6, columnGap: 12 },
  title: { fontSize: fontSize.small, color: color.lightForeground2 },
  value: {
    fontSize: fontSize.normal,
    fontWeight: fontWeight.bold,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
  divider: { marginVertical: 0 },
});
