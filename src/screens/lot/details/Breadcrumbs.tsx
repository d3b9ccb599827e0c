/*
 * Turns a list of pages into a wrapping row of crumbs, in the order given. A page with a link
 * becomes an anchor, one without becomes plain text, and one without a title leaves no trace.
 */
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fixedWidth, fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import type { BreadcrumbEntry } from '../../../utils/search/breadcrumbs';
import { formatTestId } from '../../../utils/testIds';

interface BreadcrumbsProps {
  /** Entries without a title don't show. */
  pages: BreadcrumbEntry[];
  /**
   * Goes only into the test ids of the links and is never shown.
   */
  lotTitle?: string;
}

/** The trail of pages above a lot. */
export function Breadcrumbs({ pages, lotTitle = '' }: BreadcrumbsProps) {
  return (
    <View style={styles.trail}>
      {pages.map(({ title, link }, position) => renderSingleLink(title, link, position, lotTitle))}
    </View>
  );
}

/**
 * Called as a plain function, so the key sits on the view it returns. The position in the key
 * keeps two pages of the same title apart. It counts skipped entries too: in Home, an untitled
 * page and Cars, the last has position 2.
 */
export function renderSingleLink(title: string, link: string, position: number, lotTitle: string) {
  if (!title) return null;
  const { breadcrumbs } = OrvDataTextId.singleItemPage;
  // The slash belongs to the crumb that follows it. Whether it shows depends on the exact title
  // 'Home', not on the position, so a renamed or translated first page would get a slash.
  return (
    <View key={`breadcrumbs-${title}-${position}`} style={styles.crumb}>
      {title === 'Home' ? null : <OrvText style={styles.text}>/</OrvText>}
      {link ? (
        <OrvAnchorButton
          href={link}
          callBack={GoToURL(link)}
          accessibilityLabel={title}
          testID={formatTestId(`${breadcrumbs}-${title}-${lotTitle}`)}
        >
          <OrvText numberOfLines={1} style={[styles.text, styles.active]}>
            {title}
          </OrvText>
        </OrvAnchorButton>
      ) : (
        <OrvText numberOfLines={1} style={styles.text}>
          {title}
        </OrvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  trail: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    width: '100%',
    maxWidth: fixedWidth.mainMaxWidthNew,
    paddingHorizontal: 15,
    paddingTop: 5,
    paddingBottom: 8,
    backgroundColor: grays.lightest,
  },
  crumb: { flexDirection: 'row', alignItems: 'center', gap: 5, marginRight: 5 },
  text: { maxWidth: 350, fontSize: fontSize.xSmall, color: color.lightForeground3 },
  active: { fontWeight: fontWeight.light, letterSpacing: -0.25, color: color.lightForeground1 },
});
