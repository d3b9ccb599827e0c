/*
 * Picks the control for a menu entry and gives it what it needs. getControlKind chooses the
 * control, the route tells whether the entry's page is the current one, and menuItemsController
 * whether its pop-out is open. A toggle goes up through onSelect, and the parent answers with a
 * new controller.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import type { UserAccountBadges } from '../../../types/user';
import { calculateCurrentPage } from '../../navigation/calculateCurrentPage';
import { AccountButton } from './AccountButton';
import { getControlKind } from './controlKinds';
import { DropDownButton } from './DropDownButton';
import { Login } from './Login';
import { MenuLink } from './MenuLink';
import { Sell } from './Sell';

/** Says by its `param` which entry may show its pop-out. */
export type MenuItemsController = Record<string, { isSelected: boolean } | undefined>;

interface NavButtonProps {
  page: NavPageItem;
  userBadges?: UserAccountBadges;
  menuItemsController: MenuItemsController;
  /** Told whose pop-out shall be open: none when an open one is closed. */
  onSelect: (param?: string) => void;
}

/** One entry of the wide bar. */
export function NavButton({ page, userBadges, menuItemsController, onSelect }: NavButtonProps) {
  const route = useRoute();
  const { param = '', testId } = page;
  const isCurrent = calculateCurrentPage(route, param);
  // Entries are told apart by param alone, so two that share one would open together; a param
  // missing from the controller counts as closed.
  const isOpen = Boolean(menuItemsController[param]?.isSelected);
  // Toggling an open entry sends undefined, which leaves no pop-out selected; toggling a closed
  // one sends its param.
  const popout = { page, userBadges, isOpen, onToggle: () => onSelect(isOpen ? undefined : param) };

  switch (getControlKind(page)) {
    case 'dropDown':
      return <DropDownButton {...popout} isCurrent={isCurrent} />;
    case 'summary':
      return <AccountButton {...popout} />;
    case 'link':
      return <MenuLink page={page} isCurrent={isCurrent} />;
    case 'login':
      return <Login href={page.link} testId={testId} />;
    case 'sell':
      return (
        <View style={styles.sell}>
          <Sell testId={testId} />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({ sell: { marginLeft: 12 } });
