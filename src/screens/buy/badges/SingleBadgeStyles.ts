import { StyleSheet } from 'react-native';
import { fontSize, fontWeight, grays } from '../../../ui/theme/tokens';

/** The grey pills, and the rows that hold them. */
export const SingleBadgeStyles = StyleSheet.create({
  badge: { padding: 9, margin: 3, alignSelf: 'flex-start' },
  grayBg: { backgroundColor: grays.tagsGray },
  badgeTitle: { fontSize: fontSize.xSmall, color: grays.otherTextGray },
  iconBadgeContainer: { flexDirection: 'row', alignItems: 'center' },
  badgeIcon: { marginLeft: 5, alignItems: 'center', justifyContent: 'center' },

  mainContainer: { width: '100%', marginVertical: 10 },
  titleStyle: { fontSize: fontSize.normal, fontWeight: fontWeight.bold, marginBottom: 5 },
  badgeContainer: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: '100%' },

  facetBadge: { borderRadius: 20, marginRight: 15, paddingHorizontal: 15, paddingVertical: 0 },
  facetBadgeText: { fontSize: fontSize.small, marginVertical: 9 },
  facetBadgesContainer: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
});
