import { StyleSheet, View } from 'react-native';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { getCategoryParams, popularCategoryRows } from './searchCategories';

export interface CategoryListProps {
  pushToBuyScreen: (params: Record<string, string>) => void;
}

/** Picture cards, two to a row. */
export function PopularCategoryList({ pushToBuyScreen }: CategoryListProps) {
  return (
    <View style={styles.list}>
      {popularCategoryRows.map((row) => (
        <View key={row[0].title} style={styles.row}>
          {row.map((category) => (
            <OrvTouchableOpacity
              key={category.title}
              accessibilityLabel={category.title}
              onPress={() => pushToBuyScreen(getCategoryParams(category))}
              style={styles.card}
            >
              <OrvText style={styles.title}>{category.title}</OrvText>
              <OrvImage src={category.imageLink} style={styles.picture} isBackdrop />
            </OrvTouchableOpacity>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 12 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 76,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: color.lightStroke2,
    borderRadius: 8,
    backgroundColor: color.lightBackground1,
  },
  title: { ...CommonTextStyles.body1Text, maxWidth: '75%', flexShrink: 1 },
  picture: { width: 30, height: 52, borderRadius: 3, backgroundColor: color.lightBackground3 },
});
