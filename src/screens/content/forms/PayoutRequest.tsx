/*
 * Fills the payout form with the user's payout status, email and balances. For a signed-in user it
 * first loads these into the store, showing a spinner meanwhile, and then reads them back through
 * selectors. Guests skip the load and get the form at once.
 */
import { useCallback } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { settings } from '../../../config/deployment/settings';
import { getAccountBalance } from '../../../store/accountSelectors';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useAppStore, useOperations } from '../../../store/hooks';
import { toFormQuery } from '../../../utils/formQuery';
import { JotformWrapper } from './JotformWrapper';
import { useLoadForUser } from './useLoadForUser';

export function PayoutRequest() {
  const { user } = useAuthProvider();
  const store = useAppStore();
  const operations = useOperations(accountOperations);
  const load = useCallback(() => {
    // Read from the store at the time of the call rather than through a selector. As a dependency,
    // the status would change `load` when it arrives, and `useLoadForUser` would start everything
    // over.
    const isPayoutKnown = Boolean(store.getState().account.userData?.payoutData?.status);
    return Promise.all([
      isPayoutKnown || operations.getSellerPayoutDetails(),
      // The balance page leaves whatever movements it showed last, such as older or pending ones.
      operations.getBalanceSummary(),
      operations.getTransactions(),
    ]);
  }, [store, operations]);
  // The form must wait for this, as its fields travel in the frame's address: a value that came
  // later would change the address and reload a form somebody may be filling in.
  const isLoading = useLoadForUser(load);

  const data = useAppSelector(({ account }) => account.userData);
  const accountBalance = useAppSelector(getAccountBalance);
  const payoutStatus = data?.payoutData?.status;
  if (isLoading) return <ActivityIndicator size="large" style={styles.waiting} />;
  // 'complete' becomes 'Yes' and any other known status 'No'; an unknown one stays empty instead
  // of claiming 'No'. The email in the store wins over the session's, which steps in when the
  // former is missing or empty.
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.payoutRequestFormId}
      pageTitle="Payout Request Form"
      nativeID="payout-request"
      additionalParams={toFormQuery({
        stripeEnrolled: payoutStatus && (payoutStatus === 'complete' ? 'Yes' : 'No'),
        email: data?.attributes?.email || user?.email,
        balanceAmount: accountBalance,
        withdrawableBalance: data?.balanceSummary?.available,
      })}
    />
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
