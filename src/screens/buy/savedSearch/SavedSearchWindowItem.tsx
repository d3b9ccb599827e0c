/*
 * Draws one saved search as a link to its listing, with its own emoji or a bookmark in front and
 * the number of new results behind.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { hexToEmoji } from '../../../utils/search/savedSearches';
import { BookmarkSVG } from './BookmarkSVG';

interface SavedSearchWindowItemProps {
  icon?: string;
  title: string;
  /**
   * Zero leaves the badge out.
   */
  totalResults: number;
  url?: string;
}

export function SavedSearchWindowItem(props: SavedSearchWindowItemProps) {
  const { title, totalResults, url = '' } = props;
  const icon = hexToEmoji(props.icon);
  // Drops what stands before the listing's path. If the path is not found, indexOf gives -1 and
  // Math.max makes it 0, which keeps the whole address; slice(-1) would leave its last character.
  const path = url.slice(Math.max(url.indexOf(OrvPageLinks.buy), 0));
  // The badge is chosen with a ternary because 0 && … would yield a bare 0, which React Native
  // does not accept outside a text.
  return (
    <OrvAnchorButton href={path} accessibilityLabel={title} style={styles.row}>
      <View style={styles.icon}>
        {icon ? (
          <OrvText>{icon}</OrvText>
        ) : (
          <BookmarkSVG SVGWidth={16} SVGHeight={16} SVGFill={color.lightForeground2} />
        )}
      </View>
      <OrvText style={[CommonTextStyles.body2Text, styles.title]}>{title}</OrvText>
      {totalResults ? <OrvText style={styles.badge}>{`${totalResults} New`}</OrvText> : null}
    </OrvAnchorButton>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  icon: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  badge: {
    ...CommonTextStyles.caption2Text,
    paddingHorizontal: 6,
    borderRadius: 4,
    textTransform: 'uppercase',
    backgroundColor: color.lightBackground2,
    overflow: 'hidden',
  },
});
