/*
 * Lists the text-only category shortcuts, one pressable line for each entry of moreCategoryItems.
 * A press turns the entry into parameters with getCategoryParams and hands them to
 * pushToBuyScreen, so moving to the page is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontWeight } from '../../../ui/theme/tokens';
import type { CategoryListProps } from './PopularCategoryList';
import { getCategoryParams, moreCategoryItems } from './searchCategories';

/**
 * The title serves as React key as well as label, so no two entries may share one.
 */
export function MoreCategoryList({ pushToBuyScreen }: CategoryListProps) {
  return (
    <View style={styles.list}>
      {moreCategoryItems.map((category) => (
        <OrvTouchableOpacity
          key={category.title}
          accessibilityLabel={category.title}
          onPress={() => pushToBuyScreen(getCategoryParams(category))}
          style={styles.line}
        >
          <OrvText style={styles.title}>{category.title}</OrvText>
          <OrvIcomoonIcon
            name="fluent-icon-chevron24right-regular"
            size={20}
            color={color.lightForeground3}
          />
        </OrvTouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The light weight has to follow the spread to replace that of the body style. A minimum height,
 * not a fixed one, lets a line grow with large text.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  title: { ...CommonTextStyles.body1Text, fontWeight: fontWeight.light },
});
