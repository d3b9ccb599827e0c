/*
 * Asks for the badges of the user through useHeaderRequest, reads the answer from the search store
 * and holds the last usable one together with a user id.
 */
import { useEffect, useState } from 'react';
import { searchOperations } from '../../store/connectors/withSearch';
import { useAppSelector, useOperations } from '../../store/hooks';
import type { UserAccountBadges } from '../../types/user';
import { useHeaderRequest } from './useHeaderRequest';

interface HeldBadges {
  userId?: string;
  badges: UserAccountBadges;
}

/** What waits for the user. It stays after answers that don't tell, but for nobody else. */
export function useUserBadges(userId?: string): UserAccountBadges | undefined {
  const { getUserAccountBadgeData } = useOperations(searchOperations);
  useHeaderRequest({
    name: 'badges',
    userId,
    isEnabled: Boolean(userId),
    isAskedAfterGap: true,
    send: getUserAccountBadgeData,
  });

  const badges = useAppSelector(({ search }) => search.userAccountBadges);
  const [held, setHeld] = useState<HeldBadges>();
  useEffect(() => {
    // Only a missing hasNotification leaves the held badges alone; false is an answer and replaces
    // them.
    if (badges?.hasNotification !== undefined) setHeld({ userId, badges });
  }, [userId, badges]);
  // Without a userId the result is undefined, even while held still has badges.
  return userId && held?.userId === userId ? held.badges : undefined;
}
