import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import type { UserAccountBadges } from '../../../types/user';
import { fixedHeights } from '../../../ui/theme/tokens';
import { type MenuItemsController, NavButton } from './NavButton';

interface BrowseMenuProps {
  userPages: NavPageItem[];
  userBadges?: UserAccountBadges;
}

/** The entries of the wide bar, of which one at a time shows its pop-out. */
export function BrowseMenu({ userPages, userBadges }: BrowseMenuProps) {
  const [selected, setSelected] = useState<string>();
  const menuItemsController = useMemo<MenuItemsController>(
    () => (selected === undefined ? {} : { [selected]: { isSelected: true } }),
    [selected],
  );
  // Whatever leads to another screen leaves the menu behind.
  useFocusEffect(useCallback(() => () => setSelected(undefined), []));

  return (
    <View style={[styles.menu, selected !== undefined && styles.above]} role="navigation">
      {userPages.map((page) => (
        <NavButton
          key={`${page.testId}-${page.title}`}
          page={page}
          userBadges={userBadges}
          menuItemsController={menuItemsController}
          onSelect={setSelected}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: fixedHeights.navBar,
    maxWidth: 808,
    marginRight: 42,
    marginLeft: 'auto',
  },
  // Above the search field too: a press on it first closes the pop-out.
  above: { zIndex: 2 },
});
