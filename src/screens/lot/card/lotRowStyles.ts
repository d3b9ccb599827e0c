import { StyleSheet } from 'react-native';
import { color } from '../../../ui/theme/tokens';

/** A titled row of lot cards that scrolls sideways. */
export const lotRowStyles = StyleSheet.create({
  mainContainer: { flex: 1, justifyContent: 'flex-start' },
  itemContainerOuter: { width: '100%', paddingVertical: 14 },
  itemsTitleContainer: { paddingHorizontal: 16, paddingBottom: 12 },
  itemsTitle: { color: color.lightForeground1 },
  itemsContainer: { paddingHorizontal: 16 },
  listItemContainer: { marginRight: 16 },
});
