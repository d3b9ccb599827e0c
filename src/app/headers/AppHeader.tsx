/*
 * Draws the header of a screen in a tab's stack, with a search field on the Search tab and a
 * button leading to that tab elsewhere. The header owns the ref to the field and shares it with
 * the field itself, with the actions of its buttons and with the hook that opens the field on
 * arrival. The typed text and the focus flag live in the store, so they outlast a single screen
 * and have to be reset on leaving.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { useTridDeprecationBannerFF } from '../../auth/session/useTridDeprecationBannerFF';
import { PageNames } from '../../config/pageNames';
import { searchOperations } from '../../store/connectors/withSearch';
import { useAppSelector, useOperations } from '../../store/hooks';
import { appHeaderStyles as styles } from '../../ui/theme/appHeaderStyles';
import { AnnouncementBar } from '../menus/AnnouncementBar';
import { BackArrow } from '../menus/BackArrow';
import { HeaderSearchField } from './HeaderSearchField';
import { SearchTabButton } from './SearchTabButton';
import { readSearchWords } from './searchWords';
import { useHeaderActions } from './useHeaderActions';
import { readOpenSearchBar, useOpenSearchBar } from './useOpenSearchBar';

export interface AppHeaderProps extends NativeStackHeaderProps {
  /** The first screen of the tab's stack. */
  initialRouteName: string;
  jumpTo: (tab: string) => void;
}

/** The search header: the field itself on the Search tab, elsewhere a way there. */
export function AppHeader({ navigation, route, initialRouteName, jumpTo }: AppHeaderProps) {
  const field = useRef<TextInput>(null);
  const { setIsSearchInputFocused } = useOperations(searchOperations);
  // Reduced to a boolean, so the selected value changes when the text becomes empty or stops being
  // so, and not with each letter.
  const hasQuery = useAppSelector(({ shop }) => Boolean(shop.userSearch));
  const { goBack, clear, submit } = useHeaderActions({
    navigation,
    route,
    initialRouteName,
    field,
  });
  const { isLoggedIn } = useIsSessionActive();
  // The hook stands first on purpose. Behind `!isLoggedIn` it would be skipped in some renders,
  // which React doesn't allow.
  const hasBanner = useTridDeprecationBannerFF() && !isLoggedIn;

  const isSearchTab = initialRouteName === PageNames.search;
  const isAtRoot = initialRouteName === route.name;

  // A screen in a native stack stays mounted when another covers it, so unmounting can't be relied
  // on to reset the flag. The returned function of `addListener` removes the listener when the
  // effect is cleaned up.
  useEffect(() => {
    if (!isSearchTab) return;
    return navigation.addListener('blur', () => {
      field.current?.blur();
      setIsSearchInputFocused(false);
    });
  }, [navigation, isSearchTab, setIsSearchInputFocused]);
  // Called on every tab, as hooks must be. Where no field is drawn, `field.current` is null and
  // the focus call does nothing.
  useOpenSearchBar({ navigation, route, field });

  // At the root of the Search tab the arrow appears once there is a text, and pressing it empties
  // the search without moving. Above the root it is there with or without a text.
  return (
    <View style={styles.bar}>
      <View style={hasBanner && styles.underBanner}>
        <AnnouncementBar />
      </View>
      <View style={styles.row}>
        {((isSearchTab && hasQuery) || !isAtRoot) && <BackArrow onPress={goBack} />}
        {isSearchTab ? (
          <HeaderSearchField
            ref={field}
            // Back from a lot that was found while typing, the typing goes on.
            words={readOpenSearchBar(route) ? undefined : readSearchWords(route)}
            showOnly={(route.params as { show_only?: string } | undefined)?.show_only}
            onSubmit={submit}
            onClear={clear}
          />
        ) : (
          <SearchTabButton onPress={() => jumpTo('Search')} />
        )}
      </View>
    </View>
  );
}
