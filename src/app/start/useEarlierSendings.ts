import { useEffect } from 'react';
import { selectUser } from '../../auth/session/selectors';
import { listNotes, type NotedKind } from '../../auth/session/sendingNotes';
import { type FollowSending, useOutcome } from '../../auth/session/useOutcome';
import { useAppSelector } from '../../store/hooks';

type FollowEarlier = (follow: FollowSending, key: string, id: string) => void;

/** By the kind that their keys name. */
const followers: Record<NotedKind, () => Promise<FollowEarlier>> = {
  payment: async () =>
    (await import('../../screens/checkout/followEarlierPayment')).followEarlierPayment,
  payout: async () => (await import('../../screens/money/withdrawal/payouts')).followEarlierPayout,
};

/**
 * Whoever has sent money before the app was started anew hears what became of it, also when they open
 * no page that shows it.
 */
export function useEarlierSendings(): void {
  const userId = useAppSelector(selectUser)?.id;
  const { follow } = useOutcome();
  useEffect(() => {
    if (!userId) return;
    let hasLeft = false;
    const followAll = async () => {
      for (const key of await listNotes(userId)) {
        const [, kind = '', id = ''] = key.split(' ');
        const followEarlier = await followers[kind as NotedKind]?.();
        // From here on, `follow` would take the next user for the sender.
        if (hasLeft) return;
        followEarlier?.(follow, key, id);
      }
    };
    followAll();
    return () => {
      hasLeft = true;
    };
  }, [userId, follow]);
}
