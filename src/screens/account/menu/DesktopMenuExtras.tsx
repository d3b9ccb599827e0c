/*
 * Picks what a side-menu row shows beside its title, going by the account page that the row leads
 * to. The balance row gets the amount from the shared balance hook, while the offers and active
 * rows get badges from counters that the search part of the store holds. Other rows, and rows
 * without a page name, render nothing. Both hooks run before the first return, so their order
 * stays the same for whatever row is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { AccountScreensEnums } from '../../../config/routes';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { useAppSelector } from '../../../store/hooks';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { WordBadge } from '../../../ui/WordBadge';
import { useCurrentBalance } from './useCurrentBalance';

const blue = {
  background: color.primary100,
  colors: [color.primary700, color.primary500] as const,
};

interface DesktopMenuExtrasProps {
  pageName?: string;
  isRefreshed: boolean;
}

/** What stands behind some entries of the side menu: the balance, or offers that wait. */
export function DesktopMenuExtras({ pageName, isRefreshed }: DesktopMenuExtrasProps) {
  const hasBadges = useDecision(FeatureFlagsEnum.notificationBadges).decision.enabled;
  const badges = useAppSelector(({ search }) => search.userAccountBadges);
  // The balance is settled before the badge flag is looked at, so the flag has no say in it. The
  // former layout shows no amount here.
  if (pageName === AccountScreensEnums.balance) return isRefreshed ? <BalancePill /> : null;
  // The flag matters in the former layout alone; the refreshed one shows badges without it.
  if (!isRefreshed && !hasBadges) return null;

  // For the offers page the spread makes an object even when no badges are loaded, and its
  // hasOffers is forced to false, so that row can say "NEW COUNTER" but not "PENDING OFFERS". The
  // active page can show both. The final empty object keeps the destructuring from failing for
  // other pages or absent badges.
  const { hasCounterOffers, hasOffers } =
    (pageName === AccountScreensEnums.offers && {
      ...badges?.offerNotifications,
      hasOffers: false,
    }) ||
    (pageName === AccountScreensEnums.active && badges?.sellingNotifications) ||
    {};
  if (!hasCounterOffers && !hasOffers) return null;
  return (
    <View style={styles.badges}>
      {hasCounterOffers ? <WordBadge word="NEW COUNTER" width={84} {...blue} /> : null}
      {hasOffers ? <WordBadge word="PENDING OFFERS" width={96} {...blue} /> : null}
    </View>
  );
}

/**
 * A component of its own, so that the hook, which also loads the balance, runs for the balance row
 * and not for the others.
 */
function BalancePill() {
  const { balance } = useCurrentBalance();
  return balance ? <OrvText style={styles.pill}>{balance}</OrvText> : null;
}

const styles = StyleSheet.create({
  // They bring the space of the taller rows that they were made for.
  badges: { flexDirection: 'row', gap: 4, marginTop: -10, marginBottom: -13 },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    fontSize: fontSize.small,
    color: color.lightForeground1,
    backgroundColor: color.lightBackground3,
  },
});
