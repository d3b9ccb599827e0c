/*
 * Heads a screen with a back arrow or menu button, the logo and the search, and mounts the menu
 * while it is open. The store's search text and the kind of screen decide between arrow and
 * button. The search reports when it expands, and the logo makes room for it. A link chosen in the
 * menu comes back here, where the menu is closed before the link is followed.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import { AppTabScreenNames, OrvPageLinks } from '../../../config/pageLinks';
import { RootScreens } from '../../../config/routes';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { shopOperations } from '../../../store/connectors/withShop';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { UserAccountBadges } from '../../../types/user';
import { BrandLogoSVG } from '../../../ui/orv/BrandLogo';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { statusBarSpace } from '../../../ui/theme/statusBarSpace';
import { color, fixedHeights, grays } from '../../../ui/theme/tokens';
import { openInTab } from '../../navigation/openInTab';
import { AnnouncementBar } from '../AnnouncementBar';
import { BackArrow } from '../BackArrow';
import { BurgerIconSVG } from '../icons/BurgerIconSVG';
import { NavBarSearch, type SearchSubmit } from '../NavBarSearch';
import { followMenuLink } from './followMenuLink';
import { MobileMenu } from './MobileMenu';

interface MobileNavBarv2Props {
  navigation: NativeStackHeaderProps['navigation'];
  pages: NavPageItem[];
  userBadges?: UserAccountBadges;
  balance?: number;
  /** The route that the bar heads, and the account page that it shows, if it does. */
  active: string;
  /**
   * Takes precedence over `active` when the menu looks for the drop-down that holds the current
   * page.
   */
  pageParam?: string;
  isRootScreen: boolean;
  isSearchTab: boolean;
  onSearchClick: SearchSubmit;
}

const testIds = OrvDataTextId.navBarLinks;

/** The bar of narrow windows: the way back or the menu, the logo and the search. */
export function MobileNavBarv2(props: MobileNavBarv2Props) {
  const { navigation, pages, active, pageParam, isRootScreen, isSearchTab } = props;
  const { resetSearch } = useOperations(shopOperations);
  // Reduced to a boolean, so going from "c" to "ca" changes nothing here; it flips when the text
  // appears or is cleared.
  const hasSearchText = useAppSelector(({ shop }) => Boolean(shop.userSearch));
  // Belongs to this header alone. The focus effect below does its work in the cleanup, which runs
  // when the screen loses focus or unmounts. Its callback must stay the same between renders,
  // hence `useCallback`: a new one would trigger the cleanup on the render that opens the menu,
  // and close it at once.
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Set by `NavBarSearch` through `hideLogo`.
  const [isSearchExpanded, setIsSearchExpanded] = useState(false);

  // Whatever leads to another screen leaves the menu behind.
  useFocusEffect(useCallback(() => () => setIsMenuOpen(false), []));

  // Names both the tab and its screen, so the logo leads home from whichever tab the header is in.
  const goHome = () => openInTab(navigation, AppTabScreenNames.Home, RootScreens.home);

  // The arrow also appears on the root of the search tab while there is search text, so that the
  // search can be left. `MobileMenu` exists just while it is open, so each opening starts with
  // fresh state and picks its level from the page shown then.
  return (
    <View nativeID="navigation-container" style={styles.container}>
      <AnnouncementBar />
      <View style={styles.row}>
        {!isRootScreen || (isSearchTab && hasSearchText) ? (
          <BackArrow
            onPress={() => {
              // The text lives in the store and would outlast the screen: popping alone would
              // leave it set, and with it the arrow on the search tab's root.
              if (hasSearchText) resetSearch();
              navigation.pop();
            }}
          />
        ) : (
          <OrvTouchableOpacity
            onPress={() => setIsMenuOpen(true)}
            accessibilityLabel="Menu"
            ariaState={{ 'aria-expanded': isMenuOpen }}
            testID={testIds.burgerIcon}
            style={styles.burger}
          >
            <BurgerIconSVG SVGFill={color.lightForeground1} />
          </OrvTouchableOpacity>
        )}
        {!isSearchExpanded && (
          <OrvTouchableOpacity
            role="link"
            href={OrvPageLinks.home}
            onPress={goHome}
            accessibilityLabel={appI18n.string(translationKeys.accessibility.homePageLogo)}
            testID={testIds.logo}
            style={styles.logo}
          >
            <BrandLogoSVG SVGFill={grays.logoGray} />
          </OrvTouchableOpacity>
        )}
        <NavBarSearch
          pallet="MOBILE"
          onClick={props.onSearchClick}
          isSearchTab={isSearchTab}
          hideLogo={setIsSearchExpanded}
        />
      </View>
      {isMenuOpen && (
        <MobileMenu
          pages={pages}
          userBadges={props.userBadges}
          balance={props.balance}
          currentPage={pageParam ?? active}
          onClose={() => setIsMenuOpen(false)}
          onFollow={(link) => {
            // Losing focus isn't enough to close the menu: a link for which `followMenuLink` has
            // no branch leads to no other screen, and the menu would stay open.
            setIsMenuOpen(false);
            followMenuLink(link, navigation);
          }}
        />
      )}
    </View>
  );
}

/**
 * The burger's 48 by 48 box gives the 21 by 15 icon a larger area to press.
 */
const styles = StyleSheet.create({
  container: {
    zIndex: 888,
    paddingTop: statusBarSpace,
    backgroundColor: color.lightBackground1,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: fixedHeights.mobileNavBar,
    paddingLeft: 4,
    paddingRight: 8,
  },
  burger: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 94, height: 30 },
});
