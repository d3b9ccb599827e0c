import { getUserCurrentBalance } from '../../api/account/balance';
import { useHeaderRequest } from './useHeaderRequest';

/** The user's cash balance, once it is known. For a guest the service would answer that nobody is signed in. */
export function useBalance(userId?: string): number | undefined {
  const reply = useHeaderRequest({
    name: 'balance',
    userId,
    isEnabled: Boolean(userId),
    send: getUserCurrentBalance,
  });
  return reply?.currentBalance;
}
