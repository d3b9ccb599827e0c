/*
 * Holds the look of the boxes in the payment step, shared by the balance offer and the accordion
 * of options, so a change to the frame or the checkbox shows in both. The desktop sheet restates
 * just the two styles that gain a left margin there.
 */
import { StyleSheet } from 'react-native';
import type { ResponsiveStylesheet } from '../../ui/theme/responsive';
import { color, fontSize, fontWeight, spacing } from '../../ui/theme/tokens';

/**
 * The names against which `satisfies` checks the sheets below. Unlike a type annotation,
 * `satisfies` leaves the object its own inferred type for the components that read it.
 */
type StyleName =
  | 'mainContainer'
  | 'checkboxStyles'
  | 'labelContainer'
  | 'iconStyle'
  | 'labelTitle'
  | 'disabledText'
  | 'arrowStyles'
  | 'arrowFontStyle'
  | 'childrenContainer'
  | 'disabled';

/** The framed boxes in which somebody chooses how to pay and where an order goes. */
export const BalanceSectionStyles = {
  defaultStyle: StyleSheet.create({
    mainContainer: {
      padding: 16,
      marginTop: 12,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: color.lightStroke1,
      backgroundColor: color.white,
    },
    checkboxStyles: { marginBottom: 0 },
    labelContainer: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    iconStyle: { fontSize: fontSize.xLarge, color: color.lightForeground1 },
    labelTitle: {
      flexShrink: 1,
      fontSize: fontSize.xxNormal,
      fontWeight: fontWeight.bold,
      color: color.lightForeground1,
    },
    disabledText: { color: color.lightForeground3 },
    arrowStyles: { marginLeft: 'auto' },
    arrowFontStyle: { fontSize: fontSize.small, color: color.lightForeground3 },
    childrenContainer: { marginTop: 16 },
    disabled: { backgroundColor: color.lightBackground3 },
  }),
  desktopStyle: StyleSheet.create({
    mainContainer: { marginLeft: 40 },
    childrenContainer: { marginLeft: spacing[300] },
  }),
} satisfies ResponsiveStylesheet<StyleName>;
