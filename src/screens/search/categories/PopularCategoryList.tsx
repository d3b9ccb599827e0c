/*
 * Shows the popular categories as cards with a title and a picture, taken pair by pair from
 * popularCategoryRows. The window's width and text scale decide whether a pair stands side by side
 * or stacked. A press sends the card's parameters, built by getCategoryParams, to the caller's
 * pushToBuyScreen.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { getCategoryParams, popularCategoryRows } from './searchCategories';

export interface CategoryListProps {
  /**
   * Receives only the parameters the category names, with values already encoded.
   */
  pushToBuyScreen: (params: Record<string, string>) => void;
}

/** Two cards side by side need as much room as this, or their words break. It grows with the text. */
const ROOM_FOR_TWO = 280;

/** Picture cards, two to a row unless the user's text is too large for that. */
export function PopularCategoryList({ pushToBuyScreen }: CategoryListProps) {
  const { width, fontScale } = useWindowDimensions();
  // At a text scale of 1.5 the pair needs 280 * 1.5 = 420, so a window 390 wide stacks it; at
  // scale 1 it stays in a row. A missing or zero scale counts as 1, since zero would make no
  // window narrow.
  const isNarrow = width < ROOM_FOR_TWO * (fontScale || 1);
  return (
    <View style={styles.list}>
      {popularCategoryRows.map((row) => (
        <View key={row[0].title} style={isNarrow ? styles.column : styles.row}>
          {row.map((category) => (
            <OrvTouchableOpacity
              key={category.title}
              accessibilityLabel={category.title}
              onPress={() => pushToBuyScreen(getCategoryParams(category))}
              style={[styles.card, !isNarrow && styles.half]}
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

/**
 * The half style is left off in a stacked pair, because flex: 1 would there act on a card's height
 * instead of its width.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 12 },
  half: { flex: 1 },
  card: {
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
