/*
 * Chooses how one page of the menu is drawn and what a press on it does. The checks run from the
 * most special to the plain link, and their order counts, since a page can meet several of them. A
 * press reports either a title, which opens a sub-menu, or a link to follow; `MobileNavBarv2Item`
 * draws the content of rows that have no sub-menu.
 */
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import type { UserAccountBadges } from '../../../types/user';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, grays } from '../../../ui/theme/tokens';
import { getWebAddress } from '../../../ui/urlOpener';
import { NotificationDot } from '../badges/NotificationDot';
import { ChevronSVG } from '../icons/ChevronSVG';
import { MobileNavBarStyles } from './MobileNavBarStyles';
import { MobileNavBarv2Item } from './MobileNavBarv2Item';

interface MobileMenuEntryProps {
  page: NavPageItem;
  isLastItem: boolean;
  userBadges?: UserAccountBadges;
  balance?: number;
  /**
   * Gets the entry's title, by which `getMenuLevel` finds the drop-down again.
   */
  onOpenSubMenu: (title: string) => void;
  /**
   * Gets the link as configured, not the web address given to `href`, because `followMenuLink`
   * compares it with the configured beginnings.
   */
  onFollow: (link: string) => void;
}

/** One entry of the mobile menu: a heading, a way to its sub-menu, a link or a button. */
export function MobileMenuEntry(props: MobileMenuEntryProps) {
  const { page, isLastItem, userBadges, balance, onOpenSubMenu, onFollow } = props;
  const { title, link } = page;
  // Creating the element renders nothing yet, so the branches that leave it out cost no work in
  // it.
  const item = <MobileNavBarv2Item {...{ page, isLastItem, userBadges, balance }} />;

  // The link is the text 'null', not a null value. This check comes before the drop-down's, so
  // such an entry is a heading even if it has sub-entries. 'Account Info' has that link too but
  // shows the user.
  if (link === 'null' && title !== 'Account Info') {
    return (
      <OrvText style={styles.heading} numberOfLines={3} role="heading">
        {page.name.toUpperCase()}
      </OrvText>
    );
  }
  if (page.dropDown) {
    return (
      <OrvTouchableOpacity
        onPress={() => onOpenSubMenu(title)}
        testID={page.testId}
        ariaState={{ 'aria-expanded': false }}
        style={[MobileNavBarStyles.row, isLastItem && MobileNavBarStyles.lastRow]}
      >
        <View style={MobileNavBarStyles.titleWithBadges}>
          <OrvText style={MobileNavBarStyles.title} numberOfLines={3}>
            {title}
          </OrvText>
          {title === 'Account' && userBadges?.hasNotification && <NotificationDot />}
        </View>
        <View style={styles.chevron}>
          <ChevronSVG SVGFill={grays.navTextGray} />
        </View>
      </OrvTouchableOpacity>
    );
  }
  // Drawn without the link around it, so `onFollow` isn't called for these rows. Of the entries
  // with the link 'null', just 'Account Info' gets this far.
  if (link === '/sell' || link === 'null') return item;
  return (
    <OrvTouchableOpacity
      role="link"
      href={getWebAddress(link)}
      accessibilityLabel={page.name}
      testID={page.testId}
      onPress={() => onFollow(link)}
    >
      {item}
    </OrvTouchableOpacity>
  );
}

/**
 * A turn by -90 degrees makes the downward chevron point right.
 */
const styles = StyleSheet.create({
  heading: {
    ...CommonTextStyles.caption4Text,
    paddingTop: 24,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  // Its sub-menu comes in from the side.
  chevron: { transform: [{ rotate: '-90deg' }] },
});
