import { useEffect, useState } from 'react';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';

/** What the user has at the house. It is asked for when it is first shown. */
export function useCurrentBalance(): { balance: string; isLoading: boolean } {
  const { getCurrentBalance } = useOperations(accountOperations);
  const balance = useAppSelector(({ account }) => account.userData?.currentBalance);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    getCurrentBalance().finally(() => setIsLoading(false));
  }, [getCurrentBalance]);
  return { balance: convertNumberToCurrency(balance, CENTS), isLoading };
}
