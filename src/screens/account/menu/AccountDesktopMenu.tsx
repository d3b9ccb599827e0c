/*
 * Draws the account's menu as a scrolling column of sections. Feature decisions choose between the
 * refreshed menu, whose rows depend on further flags, and the classic one, which takes none.
 * Either way the result is a list of sections with rows, so the drawing below is shared and only
 * the head and the look of the rows differ. The row whose link equals `active` is marked as the
 * open page.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { FeatureFlag, FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { MENU_WIDTH } from '../../ownLists/useRowWidth';
import { DesktopMenuRow } from './DesktopMenuRow';
import { getClassicMenu, getDesktopMenu } from './desktopMenu';

const menuTitle = appI18n.string(translationKeys.Account.accountMenu.title);

/** The account's pages beside the one that is open, in wide windows. */
export const AccountDesktopMenu = memo(function AccountDesktopMenu({ active }: { active: string }) {
  const { user } = useAuthProvider();
  const hasMarketplace = useFeatureFlag(FeatureFlag.legacyMarketplace);
  // All flags are read on each render, even those that the classic menu ignores: hooks can't be
  // moved into the branch below.
  const isRefreshed = useDecision(FeatureFlagsEnum.myAccountRefresh).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  const hasSavedSearches = useDecision(FeatureFlagsEnum.saveSearch).decision.enabled;
  const sections = isRefreshed
    ? getDesktopMenu({ hasMarketplace, showsPayouts, hasSavedSearches })
    : getClassicMenu();
  // Missing parts are dropped before joining, so a user with only a last name gets no leading
  // space, and one without names gets an empty string.
  const name = [user?.firstName, user?.lastName].filter(Boolean).join(' ');

  // Sections after the first get a line and a gap above them. Since a heading may be absent, a
  // section's key is the title of its first row, so no two sections may begin with the same title.
  return (
    <ScrollView role="navigation" aria-label={menuTitle} style={styles.menu}>
      <View style={styles.head}>
        <OrvText style={CommonTextStyles.subtitle1Text}>{isRefreshed ? name : menuTitle}</OrvText>
        {isRefreshed ? <OrvText style={styles.email}>{user?.email}</OrvText> : null}
      </View>
      {sections.map(({ heading, rows }, index) => (
        <View key={rows[0]?.title} style={index > 0 && styles.section}>
          {heading ? <OrvText style={styles.heading}>{heading}</OrvText> : null}
          {rows.map((row) => (
            <DesktopMenuRow
              key={row.title}
              row={row}
              isActive={row.link === active}
              isRefreshed={isRefreshed}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
});

/**
 * A scroll view would grow and shrink with its surroundings; the two zeros in `menu` hold it at
 * `MENU_WIDTH` beside the page.
 */
const styles = StyleSheet.create({
  menu: {
    flexGrow: 0,
    flexShrink: 0,
    width: MENU_WIDTH,
    paddingVertical: 16,
    paddingRight: 16,
    borderRightWidth: 1,
    borderRightColor: color.lightStroke2,
  },
  head: { paddingHorizontal: 12, paddingBottom: 16 },
  email: { fontSize: fontSize.medium, color: color.lightForeground3 },
  section: {
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: color.lightStroke2,
  },
  heading: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    fontSize: fontSize.small,
    fontWeight: fontWeight.medium,
    color: color.lightForeground3,
  },
});
