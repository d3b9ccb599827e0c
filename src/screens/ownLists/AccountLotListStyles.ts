import { StyleSheet } from 'react-native';
import type { ResponsiveStylesheet } from '../../ui/theme/responsive';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../../ui/theme/tokens';

/** What the pages of the account share: their frame, heading, tabs, lists and tables. */
export const AccountLotListStyles = {
  defaultStyle: StyleSheet.create({
    mainContainer: { flex: 1, width: '100%' },
    loadingContainer: { alignItems: 'center', paddingVertical: 24 },
    emptyContainer: { gap: 4, paddingVertical: 32, paddingHorizontal: 16 },
    titleContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: 20,
      paddingBottom: 4,
    },
    titleText: { ...CommonTextStyles.display5Text, color: color.lightForeground1 },
    summaryContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingVertical: 12 },

    /** Tabs on the left, a picker on the right: on one line, if there is room for all tabs. */
    filterContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: 24,
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      borderBottomWidth: 1,
      borderBottomColor: color.lightStroke2,
    },
    tabRow: { flexDirection: 'row', gap: 24 },
    /** Tabs on a line of their own. */
    tabBar: {
      flexDirection: 'row',
      gap: 24,
      borderBottomWidth: 1,
      borderBottomColor: color.lightStroke2,
    },
    tab: {
      justifyContent: 'center',
      minHeight: 44,
      borderBottomWidth: 2,
      borderBottomColor: 'transparent',
    },
    activeTab: { borderBottomColor: color.black },
    tabText: { fontSize: fontSize.normal, color: color.lightForeground3 },
    activeTabText: { fontWeight: fontWeight.bold, color: color.lightForeground1 },
    pickerContainer: {
      width: 220,
      marginLeft: 'auto',
      marginBottom: 8,
      borderRadius: 8,
      borderColor: color.lightStroke1,
      fontSize: fontSize.normal,
    },

    listContainer: { paddingHorizontal: 24, paddingBottom: 32 },
    pagerContainer: { alignItems: 'center', paddingVertical: 24 },
    viewMoreContainer: { alignItems: 'center', paddingVertical: 16 },
    viewMoreButton: { minHeight: 44, justifyContent: 'center' },

    invoiceDataContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 12,
      borderBottomWidth: 1,
      borderBottomColor: color.lightStroke2,
    },
    invoiceHeaderText: { flex: 1, fontSize: fontSize.medium, fontWeight: fontWeight.bold },
    invoiceCell: { flex: 1 },
    invoiceText: { flex: 1, fontSize: fontSize.medium, fontVariant: ['tabular-nums'] },
    flexTwo: { flex: 2 },
  }),
  mobileStyle: StyleSheet.create({
    filterContainer: {
      flexDirection: 'column',
      flexWrap: 'nowrap',
      alignItems: 'stretch',
      gap: 12,
      borderBottomWidth: 0,
    },
    pickerContainer: { width: '100%', marginLeft: 0 },
    listContainer: { paddingHorizontal: 16 },
  }),
} satisfies ResponsiveStylesheet;
