/*
 * Lays out the wide bar from left to right: logo, skip link, search field and menu entries, with
 * the announcement bar above. It keeps no state of its own; the search text and the pages come in
 * as props, and a search goes back through onSearchClick. The zIndex values decide what covers
 * what: the search results lie over their neighbours, and the menu with an open pop-out lies over
 * the search.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { focusBehind } from '../../../platform/focus';
import type { UserAccountBadges } from '../../../types/user';
import { BrandLogoSVG } from '../../../ui/orv/BrandLogo';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { statusBarSpace } from '../../../ui/theme/statusBarSpace';
import { color, fixedHeights, fixedZIndexes, grays } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { AnnouncementBar } from '../AnnouncementBar';
import { NavBarSearch, type SearchSubmit } from '../NavBarSearch';
import { BrowseMenu } from './BrowseMenu';
import { SkipLink } from './SkipLink';

interface DesktopNavBarProps {
  pages: NavPageItem[];
  userBadges?: UserAccountBadges;
  searchParam?: string;
  showOnly?: string;
  onSearchClick: SearchSubmit;
}

/**
 * GoToURL only builds the function that goes home, so one made at load serves every render.
 */
const goHome = GoToURL(OrvPageLinks.home);

/** The bar of wide windows. */
export function DesktopNavBar(props: DesktopNavBarProps) {
  // Read at the press, not while drawing: the ref is still null in the first render.
  const bar = useRef<View>(null);
  return (
    <>
      <AnnouncementBar />
      <View ref={bar} style={styles.row}>
        <OrvAnchorButton
          href={OrvPageLinks.home}
          callBack={goHome}
          accessibilityLabel={appI18n.string(translationKeys.accessibility.homePageLogo)}
          testID={OrvDataTextId.navBarLinks.logo}
          style={styles.logo}
        >
          <BrandLogoSVG SVGFill={grays.logoGray} />
        </OrvAnchorButton>
        <SkipLink onPress={() => focusBehind(bar.current)} />
        <View style={styles.search}>
          <NavBarSearch
            pallet="DEFAULT"
            searchParam={props.searchParam}
            showOnly={props.showOnly ?? ''}
            onClick={props.onSearchClick}
          />
        </View>
        <BrowseMenu userPages={props.pages} userBadges={props.userBadges} />
      </View>
    </>
  );
}

/**
 * The row grows by statusBarSpace and pads its top by as much, so the controls keep the height of
 * fixedHeights.navBar, less 1 for the border.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: fixedHeights.navBar + statusBarSpace,
    paddingTop: statusBarSpace,
    backgroundColor: color.lightBackground1,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
    zIndex: fixedZIndexes.navbar,
  },
  logo: { width: 101, height: 32, marginLeft: 33.33 },
  search: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 200,
    minWidth: 200,
    maxWidth: 495,
    height: 48,
    marginLeft: 17,
    marginRight: 40,
    // Its results lie over the neighbours.
    zIndex: 1,
  },
});
