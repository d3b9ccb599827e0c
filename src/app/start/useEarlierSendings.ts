import { useEffect } from 'react';
import { selectUser } from '../../auth/session/selectors';
import { listNotes } from '../../auth/session/sendingNotes';
import { type FollowSending, useOutcome } from '../../auth/session/useOutcome';
import { useAppSelector } from '../../store/hooks';

type FollowEarlier = (follow: FollowSending, key: string, id: string) => void;

/** By the kind that their keys name. */
const followers: Record<string, () => Promise<FollowEarlier>> = {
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
    const followAll = async (sender: string) => {
      for (const key of await listNotes(sender)) {
        const [, kind = '', id = ''] = key.split(' ');
        (await followers[kind]?.())?.(follow, key, id);
      }
    };
    if (userId) followAll(userId);
  }, [userId, follow]);
}
