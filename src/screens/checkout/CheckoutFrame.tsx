import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsInFront } from '../../frame/useIsInFront';
import { OrvDivider } from '../../ui/orv/OrvDivider';
import { Toast } from '../../ui/orv/toasts/Toast';
import { mainColumn } from '../../ui/theme/commonStyles';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { color } from '../../ui/theme/tokens';
import { checkForDesktopWidth } from '../../utils/width';

interface CheckoutFrameProps {
  /** The steps to a paid order. */
  children: ReactNode;
  /** What the order costs and why. */
  summary: ReactNode;
  /** The total, and the button that pays it. */
  payment: ReactNode;
}

/**
 * Steps and summary scroll, the total and its button always show, and toasts stay clear of them. The
 * summary follows the steps, or stands beside them in a wide window.
 */
export function CheckoutFrame({ children, summary, payment }: CheckoutFrameProps) {
  const { width, height, fontScale } = useWindowDimensions();
  const isInFront = useIsInFront();
  const isWide = checkForDesktopWidth(width);
  // What always shows would leave no room for the steps.
  const isLow = !isWide && height / fontScale < 700;
  const sheet = pickStyles(width);
  return (
    <View style={sheet.page}>
      <View style={sheet.steps}>
        {/* Before the steps: the newest place for toasts counts, and a modal of theirs has its own. */}
        {isInFront ? <Toast bottom={12} /> : null}
        <ScrollView contentContainerStyle={styles.content}>
          {children}
          {isWide ? null : summary}
          {isLow ? <OrvDivider /> : null}
          {isLow ? payment : null}
        </ScrollView>
      </View>
      {isLow ? null : (
        <View style={sheet.panel}>
          {isWide ? <ScrollView style={styles.summary}>{summary}</ScrollView> : null}
          {isWide ? <OrvDivider /> : null}
          {payment}
        </View>
      )}
    </View>
  );
}

const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    page: { flex: 1 },
    steps: { flex: 1 },
    panel: {
      paddingHorizontal: 16,
      paddingVertical: 12,
      backgroundColor: color.white,
      boxShadow: '0 0 16px rgba(0, 0, 0, 0.12)',
      zIndex: 1,
    },
  }),
  desktopStyle: StyleSheet.create({
    page: { ...mainColumn, flexDirection: 'row', alignItems: 'flex-start', gap: 32, padding: 24 },
    steps: { height: '100%' },
    panel: { width: 360, maxHeight: '100%', borderRadius: 12 },
  }),
});

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 32 },
  summary: { flexGrow: 0, flexShrink: 1 },
});
