/*
 * Holds the styles that the account's forms and card list share: a base sheet, and a desktop sheet
 * that names only what differs. EditPayment and EditShipping each combine the two once, outside
 * the component, and pick by window width on rendering. Checking with satisfies keeps the exact
 * style names in the type.
 */
import { StyleSheet } from 'react-native';
import type { ResponsiveStylesheet } from '../../ui/theme/responsive';
import { color, fontSize, fontWeight } from '../../ui/theme/tokens';

/**
 * Limits a login block in the base sheet, but a field only on desktop; elsewhere a field may take
 * the full width.
 */
const FIELD_WIDTH = 250;

/** What the forms of the account share. */
export const accountFormStyles = {
  defaultStyle: StyleSheet.create({
    fields: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
    /** Blocks for the e-mail address and the password. */
    loginBlocks: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
    loginBlock: { width: '100%', maxWidth: FIELD_WIDTH },
    field: { width: '100%', maxWidth: '100%' },
    /** A form in a modal. */
    modalForm: { paddingTop: 16, paddingHorizontal: 16 },
    note: { marginBottom: 16, fontSize: fontSize.normal, color: color.lightForeground2 },
    notice: { color: color.redNotification },
    cardRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 64,
      paddingVertical: 10,
      borderBottomWidth: 1,
      borderBottomColor: color.lightStroke2,
    },
    cardText: { flex: 1, gap: 2 },
    cardBrand: {
      fontSize: fontSize.normal,
      fontWeight: fontWeight.bold,
      textTransform: 'capitalize',
    },
    cardExpiry: { fontSize: fontSize.medium, color: color.lightForeground3 },
  }),
  desktopStyle: StyleSheet.create({
    field: { maxWidth: FIELD_WIDTH },
    modalForm: { paddingHorizontal: 48 },
  }),
} satisfies ResponsiveStylesheet;
