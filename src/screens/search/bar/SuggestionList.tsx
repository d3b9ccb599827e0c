/*
 * Lays suggestions out as a scrolling drop-down of links, in the order given. It keeps no state
 * and filters nothing, so the items decide what shows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

/** One row under a search field. */
export interface SearchSuggestion {
  /**
   * Must be unique in the list, being the React key. It also enters the test ID before the place
   * counted from 1: id "a7" in the first row ends in "-a7-1".
   */
  id: string;
  title: string;
  /**
   * Empty counts as absent, as with imgSrc: no blank element is left in the row.
   */
  subtitle?: string;
  imgSrc?: string;
  /** The page of the web site that it names. */
  url?: string;
}

/** What a search field suggests, over the content below it. */
export function SuggestionList({ items }: { items: readonly SearchSuggestion[] }) {
  // With "handled", a tap on a row works at once while the keyboard is up; by default the first
  // tap would only close the keyboard.
  return (
    <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
      {items.map(({ id, title, subtitle, imgSrc, url = '' }, index) => (
        <OrvAnchorButton
          key={id}
          href={url}
          accessibilityLabel={title}
          testID={`${OrvDataTextId.searchBar.searchItems}-${id}-${index + 1}`}
          style={styles.row}
        >
          {imgSrc ? <OrvImage src={imgSrc} srcSet={imgSrc} style={styles.picture} /> : null}
          <View style={styles.texts}>
            {subtitle ? <OrvText style={CommonTextStyles.caption4Text}>{subtitle}</OrvText> : null}
            <OrvText numberOfLines={3} ellipsizeMode="tail" style={CommonTextStyles.body2Text}>
              {title}
            </OrvText>
          </View>
        </OrvAnchorButton>
      ))}
    </ScrollView>
  );
}

/**
 * Hangs from the lower edge of the parent without pushing the content below down, and scrolls
 * beyond a height of 400.
 */
const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    maxHeight: 400,
    borderRadius: 12,
    backgroundColor: color.lightBackground1,
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.16)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 8,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  picture: { width: 50, height: 80 },
  texts: { flex: 1, paddingHorizontal: 8 },
});
