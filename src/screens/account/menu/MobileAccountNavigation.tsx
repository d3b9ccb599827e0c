/*
 * Draws the account menu of the mobile layout as a scrolling list. A feature flag picks one of two
 * ready-made row tables, and the kind of a row then decides its form: a heading that can't be
 * pressed, the logout button, or a link to an account page. The balance row is such a link too,
 * but with a live amount inside. Loading the balance and logging out are left to the components
 * and hooks of those rows.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { LinkButton } from '../../../ui/orv/LinkButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { pushTo } from '../../../ui/orv/useInAppLink';
import { mainColumn } from '../../../ui/theme/commonStyles';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fixedHeights, v2FontSizes } from '../../../ui/theme/tokens';
import { MobileNavBalance } from './MobileNavBalance';
import { type MobileMenuRow, mobileAccountMenu } from './mobileAccountMenu';
import { useMenuLogout } from './useMenuLogout';

/** The signed-in user's pages, and the way out. */
export function MobileAccountNavigation() {
  const { enabled } = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision;
  // Both tables are built in advance, so a change of the flag merely switches between them.
  const rows = mobileAccountMenu[enabled ? 'payouts' : 'balance'];
  return (
    <ScrollView contentContainerStyle={styles.menu}>
      {rows.map((row) => (
        <MenuRow key={`${row.title}-${row.kind}`} {...row} />
      ))}
    </ScrollView>
  );
}

/**
 * Headings and the logout row return early, which leaves the link below to the kinds "page" and
 * "balance", the ones whose table entries carry a pageName. A new kind without a page needs a
 * return of its own before that link.
 */
function MenuRow({ kind, title, pageName }: MobileMenuRow) {
  if (kind === 'heading') {
    return (
      <OrvText role="heading" style={styles.heading} testID={`orv-account-${title}`}>
        {title.toUpperCase()}
      </OrvText>
    );
  }
  if (kind === 'logOut') return <LogoutRow title={title} />;
  return (
    <LinkButton
      {...pushTo('account', { pageName })}
      accessibilityLabel={title}
      testID={`orv-account-item-${title}`}
      style={styles.row}
    >
      {kind === 'balance' ? (
        <MobileNavBalance title={title} />
      ) : (
        <OrvText style={styles.title}>{title}</OrvText>
      )}
    </LinkButton>
  );
}

/**
 * Kept apart from MenuRow so that the logout hook runs for this row alone, and not behind a
 * condition in a component that draws all kinds.
 */
function LogoutRow({ title }: { title: string }) {
  const logOut = useMenuLogout();
  return (
    <OrvTouchableOpacity
      onPress={logOut}
      testID={`orv-account-${title}`}
      accessibilityLabel={title}
      style={[styles.row, styles.lastRow]}
    >
      <OrvText style={styles.title}>{title}</OrvText>
    </OrvTouchableOpacity>
  );
}

/**
 * The last row drops the line that the others draw below themselves. It has to follow styles.row
 * in the style array, since later entries win.
 */
const styles = StyleSheet.create({
  menu: { ...mainColumn, paddingHorizontal: 16, paddingBottom: 24 },
  heading: { ...CommonTextStyles.caption4Text, paddingTop: 24, paddingBottom: 4 },
  row: {
    justifyContent: 'center',
    minHeight: fixedHeights.mobileNavBar,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  lastRow: { borderBottomWidth: 0 },
  title: { fontSize: v2FontSizes.small, color: color.lightForeground1 },
});
