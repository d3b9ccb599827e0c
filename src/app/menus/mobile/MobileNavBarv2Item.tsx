/*
 * Draws the inside of a menu row, chosen by the page's title: the sell button, the user's name and
 * address, the balance, or a title with its badges and icon. `Row` and `Title` give the balance
 * and the ordinary entries the same look. Presses on ordinary links are handled by
 * `MobileMenuEntry`, which wraps this content. The user comes from the session, while badges and
 * balance are passed down from the header.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import type { NavPageItem } from '../../../config/navMenus';
import type { UserAccountBadges } from '../../../types/user';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontWeight, v2FontSizes } from '../../../ui/theme/tokens';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';
import { AccountBadge } from '../badges/AccountBadge';
import { NewSVG } from '../badges/NewSVG';
import { StatusBadge } from '../badges/StatusBadge';
import { checkIfNewBadgeApplies } from '../menuPages';
import { MobileNavBarStyles } from './MobileNavBarStyles';
import { SellMobile } from './SellMobile';

interface MobileNavBarv2ItemProps {
  page: NavPageItem;
  /** The last row has no line under it. */
  isLastItem: boolean;
  userBadges?: UserAccountBadges;
  /**
   * In the unit that `CENTS` tells the formatter; undefined until it is known.
   */
  balance?: number;
}

/** What a row of the mobile menu shows. */
export function MobileNavBarv2Item({
  page,
  isLastItem,
  userBadges,
  balance,
}: MobileNavBarv2ItemProps) {
  // The capital letter matters: JSX would take `<icon />` for a built-in element, not for the
  // page's component.
  const { title, Icon } = page;
  // Titles are matched exactly, including case: 'BALANCE' would fall through to the ordinary row
  // and show no amount.
  switch (title) {
    case 'Sell':
      return <SellMobile testId={page.testId} />;
    case 'Account Info':
      return <AccountInfo />;
    // Compared with `undefined` so that a balance of 0 is still shown as an amount. An unknown one
    // leaves the title standing alone.
    case 'Balance':
      return (
        <Row isLastItem={isLastItem}>
          <Title text={title} />
          {balance === undefined ? null : <Title text={convertNumberToCurrency(balance, CENTS)} />}
        </Row>
      );
    default:
      return (
        <Row isLastItem={isLastItem}>
          <View style={MobileNavBarStyles.titleWithBadges}>
            <Title text={title} />
            {checkIfNewBadgeApplies(page.link) ? <NewSVG /> : <StatusBadge status={page.status} />}
            <AccountBadge title={title} badges={userBadges} />
          </View>
          {Icon && (
            <View style={styles.icon}>
              <Icon />
            </View>
          )}
        </Row>
      );
  }
}

/**
 * `lastRow` comes second in the array, so its border width of 0 wins over the 1 in `row`.
 */
function Row({ isLastItem, children }: { isLastItem: boolean; children: ReactNode }) {
  return (
    <View style={[MobileNavBarStyles.row, isLastItem && MobileNavBarStyles.lastRow]}>
      {children}
    </View>
  );
}

/**
 * Long text wraps and is cut after three lines, so it can't stretch a row without limit.
 */
function Title({ text }: { text: string }) {
  return (
    <OrvText style={MobileNavBarStyles.title} numberOfLines={3}>
      {text}
    </OrvText>
  );
}

/**
 * Missing names become empty text, so "undefined" never appears: a user with just the first name
 * Ann gives "Ann ", and no user gives a single space.
 */
function AccountInfo() {
  const { user } = useAuthProvider();
  return (
    <View style={[MobileNavBarStyles.row, styles.account]}>
      <OrvText style={styles.name}>{`${user?.firstName ?? ''} ${user?.lastName ?? ''}`}</OrvText>
      <OrvText style={styles.email}>{user?.email}</OrvText>
    </View>
  );
}

/**
 * `account` is applied after the shared `row` and turns it into a column, with the name above the
 * address and both at the left. The row's minimum height and bottom line remain.
 */
const styles = StyleSheet.create({
  icon: { paddingVertical: 4 },
  account: {
    flexDirection: 'column',
    alignItems: 'flex-start',
    justifyContent: 'center',
    marginTop: 10,
  },
  name: {
    color: color.lightForeground1,
    fontSize: v2FontSizes.large,
    fontWeight: fontWeight.medium,
  },
  email: {
    color: color.lightForeground3,
    fontSize: v2FontSizes.xSmall,
    fontWeight: fontWeight.light,
  },
});
