/*
 * Follows the balance row through four loads in a row: a failed one, a good one, another failed
 * one, and one after a payment. Each answer is queued just before the event that should ask for
 * it, so an amount that changes proves that the event led to a load.
 */
import { screen } from '@testing-library/react-native';
import { getUserCurrentBalance } from '../../../api/account/balance';
import { asFailed } from '../../../api/http/failures';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import { notePaymentEnd } from '../../paying/paymentEnds';
import { MobileNavBalance } from './MobileNavBalance';

jest.mock('../../../api/account/balance');
// Live updates are replaced by subscriptions that never report anything, which leaves the return
// to the screen and the end of a payment as the causes of a new load.
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

test('a balance that could not be had is no $0.00, and is asked for again on the way back and after a payment', async () => {
  // The failed answer carries a 0 that must not be taken for a real balance.
  const failed = asFailed({ currentBalance: 0 });
  jest.mocked(getUserCurrentBalance).mockResolvedValueOnce(failed);
  const { coverAndReturn } = show(<MobileNavBalance title="Balance" />, { user: buyer });
  await settle();
  expect(screen.queryByText(/\$/)).toBeNull();

  jest.mocked(getUserCurrentBalance).mockResolvedValueOnce({ currentBalance: 1204.5 });
  coverAndReturn();
  await settle();
  expect(screen.getByText('$1,204.50')).toBeTruthy();

  jest.mocked(getUserCurrentBalance).mockResolvedValueOnce(failed);
  coverAndReturn();
  await settle();
  // A failed reload leaves the last known amount in place.
  expect(screen.getByText('$1,204.50')).toBeTruthy();

  jest.mocked(getUserCurrentBalance).mockResolvedValueOnce({ currentBalance: 1104.5 });
  notePaymentEnd();
  await settle();
  expect(screen.getByText('$1,104.50')).toBeTruthy();
});
