/*
 * Tests a withdrawal from the form to the told outcome, with the requests mocked and their answers
 * held back. A small component joins the hook and the form as a page would. Each test sends one
 * payout through `send`, then closes, keeps or remounts the form before `answer` settles the
 * request. They check who is told, that a payout isn't sent twice, and that the balance is
 * reloaded once.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getUserTransactions, submitWithdrawalRequest } from '../../../api/account/balance';
import { asFailed } from '../../../api/http/failures';
import type { WithdrawalResult } from '../../../api/normalizers/balance';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type {
  BalanceTransaction,
  BalanceTransactions,
  BalanceWithdrawalStatus,
} from '../../../types/account';
import { hideToast } from '../../../ui/orv/toasts/showToast';
import { useWhenMoneyMoves } from '../useWhenMoneyMoves';
import { WithdrawMultiStepModal } from '../withdrawal/WithdrawMultiStepModal';
import { useWithdrawal } from './useWithdrawal';

jest.mock('../../../api/account/balance');
// No live message ever arrives, so a reload counted below was caused by the withdrawal itself.
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));
// An amount can be withdrawn in the app only without these.
jest.mock('../../../flags/useDecision', () => {
  // Jest lifts this mock above the imports, so the factory fetches the real module itself. Flags
  // that aren't listed keep their real decision.
  const { decide } = jest.requireActual('../../../flags/useDecision');
  const off = ['switch_balance_to_payouts', 'withdraw_requests_through_jotform'];
  const useDecision = (key: string) =>
    off.includes(key) ? { decision: { enabled: false } } : decide(key);
  return { __esModule: true, default: useDecision };
});

/**
 * Counts how often the page is told that money has moved.
 */
const reload = jest.fn();
const loaded = async () => ({ success: true });

/**
 * The empty status is truthy, so opening the form skips the status request, and without
 * `requiresVerifiedTin` nothing blocks it.
 */
function Payouts() {
  const withdrawal = useWithdrawal({
    isBalanceWithdrawableData: {} as BalanceWithdrawalStatus,
    getIsBalanceWithdrawable: loaded,
    setError: () => undefined,
  });
  useWhenMoneyMoves(reload);
  if (!withdrawal.isOpen) return <Text onPress={withdrawal.open}>Open</Text>;
  return (
    <WithdrawMultiStepModal
      state
      onClose={withdrawal.close}
      getSellerPayoutDetails={loaded}
      payoutData={{ status: 'complete', url: 'https://payouts.example/account' }}
      withdraw={withdrawal.withdraw}
      isSending={withdrawal.isSending}
      unknownAmount={withdrawal.unknownAmount}
    />
  );
}

const openForm = async () => {
  fireEvent.press(screen.getByText('Open'));
  await settle();
};
const field = () => screen.getByTestId('withdrawalAmount');
const movements = { transactions: [] } as Partial<BalanceTransactions> as BalanceTransactions;

/**
 * Set when the mocked request is made, so it can be called only after a payout was sent.
 */
let answer: (result: WithdrawalResult) => Promise<void>;

/** Asks for a payout that isn't answered yet. */
async function send() {
  const view = show(<Payouts />, { user: buyer });
  await openForm();
  fireEvent.changeText(field(), '50');
  const confirm = screen.getByText('Confirm Withdrawal');
  // Two presses with no pause between them stand for a double tap. The expectation below holds
  // that just one request leaves.
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await settle();
  expect(submitWithdrawalRequest).toHaveBeenCalledTimes(1);
  return view;
}

beforeEach(() => {
  // Clears the recorded calls but keeps implementations, which is why both API mocks are given
  // theirs anew below.
  jest.clearAllMocks();
  // A toast lives outside the rendered tree and would otherwise be found by the next test.
  act(hideToast);
  jest.mocked(getUserTransactions).mockResolvedValue(movements);
  jest.mocked(submitWithdrawalRequest).mockImplementation(
    () =>
      new Promise((resolve) => {
        // Resolving inside `act` lets the state updates that follow finish before the test goes
        // on.
        answer = (result) => act(async () => resolve(result));
      }),
  );
});

const errorMessage = 'Unpaid orders must be settled';
const unknown = "We don't know yet whether this went through.";

// Both answers are definite, so either way the outcome is a toast and one reload, though the form
// is gone.
test.each([
  ['done', { statusCode: 200 }, 'Success. You have succesfully confirmed'],
  ['refused', { statusCode: 400, errorMessage }, errorMessage],
])('of a payout whose window was closed, an answer that is %s is told', async (_, result, told) => {
  await send();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The movements fail to load, so the told outcome has to come from the answer itself.
  jest.mocked(getUserTransactions).mockResolvedValue(asFailed({ ...movements }));
  await answer(result);
  expect(screen.getByTestId(/-toast$/).props.accessibilityLabel).toContain(told);
  expect(reload).toHaveBeenCalledTimes(1);
});

test('the form says that nobody knows yet, and whoever has closed it hears the outcome', async () => {
  await send();
  // The same status code as in the refused case, but marked as failed, which leaves open whether
  // the payout was made.
  await answer(asFailed({ statusCode: 400 }));
  expect(screen.getByText(`${unknown}\nWithdraw: $50.00`)).toBeTruthy();
  expect(screen.queryByTestId(/-toast$/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // A withdrawal of -50 matches the $50.00 that was sent, and its appearance among the movements
  // settles the open question.
  const transactions = [{ operationType: 'withdrawal', amountChanged: -50 } as BalanceTransaction];
  jest.mocked(getUserTransactions).mockResolvedValue({ ...movements, transactions });
  // The success isn't there at once, so the wait is longer than the library's default of one
  // second.
  expect(await screen.findByText('Success', {}, { timeout: 3000 })).toBeTruthy();
  expect(reload).toHaveBeenCalledTimes(1);
});

test('a form that is opened while a payout is sent is locked, and its answer is not for it', async () => {
  const { unmount } = await send();
  // Removes the whole tree while the request is open. The lock found afterwards therefore can't
  // come from component state.
  unmount();
  show(<Payouts />, { user: buyer });
  await openForm();
  expect(field().props.editable).toBe(false);
  expect(screen.getByRole('button', { name: 'Confirm Withdrawal', busy: true })).toBeTruthy();

  // Neither typing nor submitting may get through the locked form. The count at the end is still
  // one.
  fireEvent.changeText(field(), '70');
  fireEvent(field(), 'submitEditing');
  await answer({ statusCode: 200 });
  await settle();
  // The success of the earlier payout neither closes this form nor leaves it locked.
  expect(screen.getByText('Confirm Withdrawal')).toBeTruthy();
  expect(field().props.editable).not.toBe(false);
  expect(submitWithdrawalRequest).toHaveBeenCalledTimes(1);
});
