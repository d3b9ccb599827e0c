/*
 * Chooses the badge for an entry of the account menu from the entry's title and the user's
 * notifications, or draws nothing.
 */
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { UserAccountBadges } from '../../../types/user';
import { CounterOfferBadge } from './CounterOfferBadge';
import { NewOffersBadge } from './NewOffersBadge';

/**
 * Titles are matched as text, so an entry counts under either the fixed name or the translated
 * one, which is read once on loading.
 */
const sellingTitles = [
  'Selling',
  appI18n.string(translationKeys.Account.summary.userLots.activeList),
];

/** What waits for the user behind an entry of the account menu: the first thing that does. */
export function AccountBadge({ title, badges }: { title: string; badges?: UserAccountBadges }) {
  const { enabled } = useDecision(FeatureFlagsEnum.notificationBadges).decision;
  if (!enabled || !badges) return null;
  const { sellingNotifications, offerNotifications } = badges;
  if (sellingTitles.includes(title)) {
    // New offers win: with both kinds waiting, the counter-offers don't show.
    if (sellingNotifications?.hasOffers) return <NewOffersBadge />;
    if (sellingNotifications?.hasCounterOffers) return <CounterOfferBadge />;
  }
  if (title === 'Offers' && offerNotifications?.hasCounterOffers) return <CounterOfferBadge />;
  return null;
}
