/*
 * Checks which fields `PayoutRequest` hands to the hosted form. The balance API and `HostedForm`
 * are mocked, while the store, its operations and the wrapper run for real, so the query read from
 * the last render shows the result of the whole load. The cases are a user with old data in the
 * store, a user whose loads all fail, and a guest.
 */
import {
  getSellerPayoutData,
  getUserBalanceSummary,
  getUserTransactions,
} from '../../../api/account/balance';
import { asFailed } from '../../../api/http/failures';
import { ActionTypes } from '../../../store/actionTypes';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type { BalanceTransactions } from '../../../types/account';
import { HostedForm } from './HostedForm';
import { PayoutRequest } from './PayoutRequest';

jest.mock('../../../api/account/balance');
// Renders nothing but records its props, from which `fieldsOfForm` reads the query.
jest.mock('./HostedForm', () => ({ HostedForm: jest.fn(() => null) }));

const movementsWith = (currentBalance: number) =>
  ({ transactions: [{ currentBalance }], pageData: {} }) as unknown as BalanceTransactions;
/**
 * Takes the latest render, since earlier ones may carry older values. Before the form is first
 * rendered there is no call to read from.
 */
const fieldsOfForm = () =>
  Object.fromEntries(new URLSearchParams(jest.mocked(HostedForm).mock.lastCall?.[0].query));

beforeEach(() => {
  // Clears recorded calls but keeps implementations, so `HostedForm` still returns null, and the
  // `not.toHaveBeenCalled` checks see only their own test.
  jest.clearAllMocks();
  jest.mocked(getUserTransactions).mockResolvedValue(movementsWith(500));
  jest
    .mocked(getUserBalanceSummary)
    .mockResolvedValue({ currentBalance: 500, available: 420, pendingTotal: 0 });
});

// The store starts with a pending movement whose balance is 80, while the API answers 500. Seeing
// '500' in the form proves that the movements were loaded anew.
test('the form names the balance of today, not that of movements seen before', async () => {
  show(<PayoutRequest />, {
    user: buyer,
    actions: [
      { type: ActionTypes.SET_USER_PAYOUT_DATA, details: { payoutData: { status: 'complete' } } },
      {
        type: ActionTypes.ADD_USER_PENDING_TRANSACTION_DATA,
        details: {
          transactionList: movementsWith(80).transactions,
          transactionsOf: { kind: 'pending', page: 2 },
        },
      },
    ],
  });
  await settle();
  expect(fieldsOfForm()).toMatchObject({
    stripeEnrolled: 'Yes',
    email: buyer.email,
    balanceAmount: '500',
    withdrawableBalance: '420',
  });
  // The status was already in the store, so the payout details need no request.
  expect(getSellerPayoutData).not.toHaveBeenCalled();
});

test('what could not be loaded goes out empty', async () => {
  jest.mocked(getSellerPayoutData).mockResolvedValue(asFailed({ statusCode: 400 }));
  // The failed answers carry a balance of 0, yet the fields are expected empty: a failure must not
  // be reported as a balance of zero.
  jest.mocked(getUserTransactions).mockResolvedValue(asFailed(movementsWith(0)));
  jest
    .mocked(getUserBalanceSummary)
    .mockResolvedValue(asFailed({ currentBalance: 0, available: 0, pendingTotal: 0 }));
  show(<PayoutRequest />, { user: buyer });
  await settle();
  expect(fieldsOfForm()).toMatchObject({
    stripeEnrolled: '',
    email: buyer.email,
    balanceAmount: '',
    withdrawableBalance: '',
  });
});

// There is no `settle` here on purpose: the form must be there after the first render, because for
// guests nothing is loaded or waited for.
test('a guest gets the form at once', () => {
  show(<PayoutRequest />);
  expect(fieldsOfForm()).toMatchObject({ stripeEnrolled: '', email: '', balanceAmount: '' });
  expect(getUserBalanceSummary).not.toHaveBeenCalled();
});
