/*
 * Renders the withdrawal modal as a user meets it and checks which step the feature flags and the
 * payout account lead to, how a failed load is repeated, and what the amount form accepts. `Flow`
 * plays the parent that closes the modal, while `send` stands for the payout and does nothing by
 * itself. A test therefore finishes a payout by calling the `onDone` that the form handed over.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision, { decide } from '../../../flags/useDecision';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type { SellerPayoutData } from '../../../types/account';
import type { PayoutForm } from './payouts';
import { WithdrawMultiStepModal } from './WithdrawMultiStepModal';

// The hook is replaced by the plain `decide`, whose results `switchOff` can then alter.
// `__esModule` makes the default import resolve to the mock.
jest.mock('../../../flags/useDecision', () => {
  const actual = jest.requireActual('../../../flags/useDecision');
  return { ...actual, __esModule: true, default: jest.fn(actual.decide) };
});
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

const { switchBalanceToPayouts, withdrawOnlyViaJotform } = FeatureFlagsEnum;
const complete = { status: 'complete', url: 'https://payouts.example/account' };
const getSellerPayoutDetails = jest.fn(async () => ({ success: true }));
const send = jest.fn<void, [string, PayoutForm]>();

/**
 * Can only turn flags off: one that `decide` reports as disabled stays so. Called without keys it
 * brings back the plain decisions.
 */
function switchOff(...keys: string[]) {
  jest.mocked(useDecision).mockImplementation((key) => {
    const result = decide(key);
    const enabled = result.decision.enabled && !keys.includes(key);
    return { ...result, decision: { ...result.decision, enabled } };
  });
}

function Flow({ payoutData }: { payoutData?: SellerPayoutData }) {
  const [isOpen, setIsOpen] = useState(true);
  // Closing takes the modal out of the tree, which is what makes `isShown` of its form false.
  if (!isOpen) return null;
  return (
    <WithdrawMultiStepModal
      state
      onClose={() => setIsOpen(false)}
      getSellerPayoutDetails={getSellerPayoutDetails}
      payoutData={payoutData}
      balance="$420.00"
      withdraw={send}
      isSending={false}
    />
  );
}

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations, so flags switched off by the test
  // before have to be restored here.
  switchOff();
});

/**
 * Differs from the complete account only in the capital letter, and has a URL too. The rows below
 * expect it to be treated as not set up.
 */
const incomplete = { ...complete, status: 'Complete' };
test.each<[string[], SellerPayoutData | undefined, title: string, button: string | undefined]>([
  [[], undefined, 'Payout Method', 'Set Up Stripe Payouts'],
  [[], incomplete, 'Payout Method', 'Set Up Stripe Payouts'],
  [[], complete, 'Payout Method', 'Edit'],
  [[switchBalanceToPayouts], incomplete, 'Withdraw', 'Set Up Stripe Payouts'],
  [[switchBalanceToPayouts], complete, 'Withdraw', 'Request Withdrawal'],
  [[switchBalanceToPayouts, withdrawOnlyViaJotform], complete, 'Withdraw', 'Confirm Withdrawal'],
])('without %j, %j leads to "%s" with "%s"', async (off, payoutData, title, button) => {
  switchOff(...off);
  show(<Flow payoutData={payoutData} />, { user: buyer });
  await settle();
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
  // The amount is asked for in the app only in the last row, where both flags are off.
  expect(Boolean(screen.queryByText('Enter Withdrawal Amount'))).toBe(off.length === 2);
  // Details are loaded only when none were passed in.
  expect(getSellerPayoutDetails).toHaveBeenCalledTimes(payoutData ? 0 : 1);
});

test('a payout account that could not be loaded is asked for again', async () => {
  // Only the first load fails; the second falls back to the default answer, a success.
  getSellerPayoutDetails.mockResolvedValueOnce({ success: false });
  show(<Flow />, { user: buyer });
  expect(screen.getByRole('button', { name: 'Set Up Stripe Payouts', busy: true })).toBeTruthy();
  await settle();
  expect(screen.queryByRole('button', { name: 'Set Up Stripe Payouts' })).toBeNull();
  fireEvent.press(screen.getByTestId('load-failed'));
  await settle();
  expect(getSellerPayoutDetails).toHaveBeenCalledTimes(2);
  expect(screen.queryByTestId('load-failed')).toBeNull();
});

describe('the amount of a withdrawal', () => {
  const invalid = 'Please enter a valid amount.';
  const enter = async (amount: string) => {
    fireEvent.changeText(screen.getByTestId('withdrawalAmount'), amount);
    fireEvent.press(screen.getByText('Confirm Withdrawal'));
    await settle();
  };

  beforeEach(() => {
    // Runs after the outer `beforeEach`, so its flags win. Both have to be off before the modal is
    // rendered for the amount field to appear.
    switchOff(switchBalanceToPayouts, withdrawOnlyViaJotform);
    show(<Flow payoutData={complete} />, { user: buyer });
  });

  test('is refused when it is none, and nothing is sent', async () => {
    // `Number` would read "0x10" as 16, "1e3" as 1000 and "Infinity" as a value above 0, so the
    // pattern has to refuse these. "0" and "0.0" fit the pattern and fail only for not being above
    // 0.
    for (const amount of [
      '',
      '0',
      '0.0',
      '-5',
      'abc',
      '1,000',
      '0x10',
      'Infinity',
      '1e3',
      '1.2.3',
      '.',
    ]) {
      await enter(amount);
      expect(screen.getByText(invalid)).toBeTruthy();
    }
    expect(send).not.toHaveBeenCalled();
  });

  test('is sent as it was typed, and stays until it is paid out', async () => {
    await enter(' 1200.5 ');
    expect(send.mock.calls).toEqual([[' 1200.5 ', expect.anything()]]);
    // `send` hasn't called `onDone`, so the form is still there with its text.
    expect(screen.getByDisplayValue(' 1200.5 ')).toBeTruthy();
    const [[, form] = []] = send.mock.calls;
    expect(form?.isShown()).toBe(true);
    // Sets state from outside an event, so it needs `act` for the success step to be rendered
    // before the next line.
    act(() => form?.onDone());
    expect(screen.getByText('Success')).toBeTruthy();
    fireEvent.press(screen.getByText('Continue'));
    expect(screen.queryByText('Success')).toBeNull();
    // The callback outlives the window, and this is how a late outcome learns that the form can't
    // tell it any more.
    expect(form?.isShown()).toBe(false);
  });
});
