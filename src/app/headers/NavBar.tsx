/*
 * Gathers what the navigation bar needs, namely the session, menu pages, badges, balance and the
 * submit of the search, and hands it to one of two layouts chosen by the window's width. All the
 * data is fetched above that choice, so both layouts work from the same values and the hooks run
 * in the same order whichever is drawn.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { memo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { PageNames } from '../../config/pageNames';
import { useAppSelector } from '../../store/hooks';
import { navBarBreakpointCheck } from '../../utils/width';
import { DesktopNavBar } from '../menus/desktop/DesktopNavBar';
import { MobileNavBarv2 } from '../menus/mobile/MobileNavBarv2';
import { useBalance } from '../menus/useBalance';
import { useMenuPages } from '../menus/useMenuPages';
import { useUserBadges } from '../menus/useUserBadges';
import { readSearchWords } from './searchWords';
import { useSearchSubmit } from './useSearchSubmit';

export interface NavBarProps extends NativeStackHeaderProps {
  /** The first screen of the tab's stack. */
  initialRouteName: string;
}

/**
 * The route's parameters are cast to this without a check, so both may be missing.
 */
interface RouteParams {
  show_only?: string;
  pageName?: string;
}

/** The header of the Home, Buy and Account tabs: a bar for phones and one for wide windows. */
export const NavBar = memo(function NavBar({ navigation, route, initialRouteName }: NavBarProps) {
  const { isLoggedIn } = useIsSessionActive();
  // The id counts only while the session is active. For anybody else it is `undefined`, even if
  // the store still holds a user, and the badges and the balance are asked for with that.
  const userId = useAppSelector(({ session }) => (isLoggedIn ? session.user?.id : undefined));
  const pages = useMenuPages(isLoggedIn);
  const userBadges = useUserBadges(userId);
  const balance = useBalance(userId);

  const params = (route.params ?? {}) as RouteParams;
  const submitSearch = useSearchSubmit({
    navigation,
    showOnly: params.show_only,
    isAccountTab: initialRouteName === PageNames.accountMenu,
  });

  // The hook runs in each render, ahead of both returns, and follows the window: a resize or
  // rotation can swap one bar for the other.
  if (navBarBreakpointCheck(useWindowDimensions().width)) {
    return (
      <DesktopNavBar
        pages={pages}
        userBadges={userBadges}
        searchParam={readSearchWords(route)}
        showOnly={params.show_only}
        onSearchClick={submitSearch}
      />
    );
  }
  // The balance goes to this layout alone. A screen is the root when its route has the name of the
  // tab's first screen.
  return (
    <MobileNavBarv2
      navigation={navigation}
      pages={pages}
      userBadges={userBadges}
      balance={balance}
      active={route.name}
      pageParam={params.pageName}
      isRootScreen={route.name === initialRouteName}
      isSearchTab={initialRouteName === PageNames.search}
      onSearchClick={submitSearch}
    />
  );
});
