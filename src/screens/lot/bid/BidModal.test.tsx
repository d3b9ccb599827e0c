/*
 * Drives the bid modal through choosing, confirming and answering a bid, with `Holder` in the role
 * of the page that keeps the chosen amount. A bid sent from the modal hangs on a promise until the
 * test settles it with `tell`, so each test decides what happens between sending and answer.
 * Rerendering `Holder` with other props plays the news that reaches a lot meanwhile, such as a
 * higher price or the end of the lot. The mocks are shared by all tests and their calls are
 * cleared before each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { FeatureFlagContext } from '../../../flags/contexts';
import type { FeatureFlagClient } from '../../../platform/featureFlags';
import { closeSession, openSession } from '../../../platform/identity/sessionEntries';
import { hideToast } from '../../../ui/orv/toasts/showToast';
import { Toast } from '../../../ui/orv/toasts/Toast';
import { useAction } from '../../../ui/useAction';
import { BidModal, type BidModalProps, type SubmittedBid } from './BidModal';

const flags = { variant: () => ({}) } as unknown as FeatureFlagClient;
const close = jest.fn();
const consent = jest.fn();
/**
 * Settles the bid sent last. It is set only once `send` has been called, so `tell` has to come
 * after a confirmed bid.
 */
let answer: (bid: SubmittedBid) => void;
const send = jest.fn(
  (_amount: number) =>
    new Promise<SubmittedBid>((resolve) => {
      answer = resolve;
    }),
);

/** As the pages hold it: one bid at a time, and an accepted one takes the chosen amount back. */
function Holder(props: Partial<BidModalProps>) {
  // 0 means that no amount waits for confirmation. The props are spread last in the modal below,
  // so a test can override this state or any default, as the one with `userBid={0}` does.
  const [userBid, setUserBid] = useState(0);
  const { run: submitBid } = useAction(async (amount: number) => {
    const outcome = await send(amount);
    // A refused bid leaves the amount in place, which is why it can be confirmed again without
    // being chosen anew.
    if (outcome.success) setUserBid(0);
    return outcome;
  });
  return (
    <FeatureFlagContext.Provider value={flags}>
      <BidModal
        isVisible
        currentBid={300}
        numberOfBids={4}
        premium={20}
        userBid={userBid}
        selectBid={(amount) => setUserBid(Number(amount))}
        submitBid={submitBid}
        onClose={close}
        onSmsConsent={consent}
        {...props}
      />
      <Toast />
    </FeatureFlagContext.Provider>
  );
}

const field = () => screen.getByPlaceholderText('Amount in $');
const press = (title: string) => fireEvent.press(screen.getByText(title));
/**
 * The async `act` lets the promise's followers and the renders they cause finish before the test
 * looks at the screen.
 */
const tell = (bid: SubmittedBid) => act(async () => answer(bid));

// This forgets calls, not implementations: `send` keeps its promise, and what one test has
// `consent` answer stays until another test replaces it.
beforeEach(() => jest.clearAllMocks());
// The toast is put away through a function of its own, not by unmounting, so one left open could
// show up in the next test.
afterEach(() => act(hideToast));

test('an amount is checked, confirmed with its premium, and sent once', async () => {
  const { rerender } = render(<Holder userMaxBid={500} />);
  // With a maximum of 500 the least accepted bid is 550, so 540 is turned down. Once the lot
  // stands at 600 the message moves on to 650 without another press.
  fireEvent.changeText(field(), '$540');
  press('Place Bid');
  expect(screen.getByText('Please bid at least $550')).toBeOnTheScreen();
  rerender(<Holder userMaxBid={500} currentBid={600} />);
  expect(screen.getByText('Please bid at least $650')).toBeOnTheScreen();
  fireEvent.changeText(field(), '1,000');
  // Submitting from the keyboard does the same as the button, and the typed "1,000" is read as
  // 1000. The 20 percent premium makes it $1,200.
  fireEvent(field(), 'submitEditing');

  expect(screen.getByText('$1,000')).toBeOnTheScreen();
  expect(screen.getAllByText('$1,200 w/ Buyer’s Premium')).toBeTruthy();
  press('Confirm Your Bid');
  // The second press comes while the first bid is still unanswered, and must not send it again.
  press('Confirm Your Bid');
  expect(send.mock.calls).toEqual([[1000]]);

  await tell({ success: true, userLotType: 'OUTBID' });
  // The accepted bid set the amount back to 0, so the modal is at its entry step again, with an
  // empty field.
  expect(screen.getByText("You've Been Outbid")).toBeOnTheScreen();
  expect(field().props.value).toBe('');
});

test('a refused bid stays to be confirmed, and one above the credit limit closes the modal', async () => {
  render(<Holder />);
  press('Bid $350');
  press('Confirm Your Bid');
  await tell({ success: false });
  // Only the answer with type CREDIT_LIMIT closes the modal; the plain refusal before it leaves
  // the confirmation open.
  press('Confirm Your Bid');
  expect(close).not.toHaveBeenCalled();
  await tell({ success: false, type: 'CREDIT_LIMIT' });
  expect(close).toHaveBeenCalledTimes(1);
});

test('a raise that waits for its confirmation is not told as a success', () => {
  const { rerender } = render(<Holder userLotType="WINNING" />);
  expect(screen.getByText('You are the highest bidder')).toBeOnTheScreen();
  press('Bid $350');
  expect(screen.getByText('Bid Confirmation')).toBeOnTheScreen();
  expect(screen.queryByText('You are the highest bidder')).toBeNull();
  // The bar belongs to the told outcome, so it has to vanish together with the subtitle.
  expect(screen.queryByTestId('gradient-container')).toBeNull();

  // The $350 still waits here, yet being outbid is news that shows even during the confirmation.
  rerender(<Holder userLotType="OUTBID" />);
  expect(screen.getByText("You've Been Outbid")).toBeOnTheScreen();
});

test('nobody takes an opening price for a bid, nor a missing one for $0', () => {
  const { rerender } = render(<Holder isOpeningPrice />);
  expect(screen.getByText('Starting Bid:')).toBeOnTheScreen();
  // Without a price the whole row is left out, label included.
  rerender(<Holder currentBid={undefined} />);
  expect(screen.queryByText(/(Current|Starting) Bid:|\$0/)).toBeNull();
});

test('a chosen amount that others overtake says what is enough now', () => {
  render(<Holder userMaxBid={500} userBid={0} isUserBidTooLow />);
  // The message appears without any press, since the amount was taken back from outside and not
  // refused on entry.
  expect(screen.getByText('Please bid at least $550')).toBeOnTheScreen();
});

test('no bid goes out once the time is up, and the end of the lot closes the modal', () => {
  const { rerender } = render(<Holder isProcessing lotType="LIVE" />);
  // Both ways to bid are shut while the lot is processed, but the modal stays open until the lot
  // type says that it has ended.
  expect(screen.getByText('Place Bid')).toBeDisabled();
  expect(screen.getByText('Bid $325')).toBeDisabled();
  expect(close).not.toHaveBeenCalled();
  rerender(<Holder lotType="COMPLETED_SOLD" />);
  expect(close).toHaveBeenCalledTimes(1);
});

test('whoever leads is offered text messages; if that fails a toast says so', async () => {
  consent.mockResolvedValue({ success: false });
  const { rerender } = render(<Holder phoneNumber="+12025550123" />);
  press('Bid $325');
  press('Confirm Your Bid');
  await tell({ success: true, userLotType: 'WINNING' });
  expect(screen.getByText('Congratulations')).toBeOnTheScreen();

  // The consent form is loaded lazily, so the test has to wait for its tick box. Until that is
  // ticked the button stays off.
  const tick = await screen.findByLabelText('Receive transactional and marketing SMS');
  expect(screen.getByText('Agree & Sign Up')).toBeDisabled();
  // The lot may be sold by then, and the user be loaded again before the answer.
  const sold = { lotType: 'COMPLETED_SOLD', userLotType: 'COMPLETED WON' } as const;
  // Neither the end of a won lot nor a consent that is now on record may pull the form away while
  // it is being filled in.
  rerender(<Holder phoneNumber="+12025550123" {...sold} smsConsent />);
  expect(close).not.toHaveBeenCalled();
  expect(screen.getByText('Congratulations')).toBeOnTheScreen();
  fireEvent.press(tick);
  press('Agree & Sign Up');
  await screen.findByText(/^Sorry, there was an error on our end/);
  expect(consent).toHaveBeenCalledWith({ smsConsent: true, phoneNumber: '+12025550123' });
  expect(close).toHaveBeenCalledTimes(1);
});

test('whoever has lost the lot is no longer asked for text messages', async () => {
  const { rerender } = render(<Holder />);
  press('Bid $325');
  press('Confirm Your Bid');
  await tell({ success: true, userLotType: 'WINNING' });
  expect(screen.getByText('Agree & Sign Up')).toBeOnTheScreen();
  // Being outbid on a running lot keeps the modal open, because the user can still raise. Only the
  // end of the lot without a win closes it.
  rerender(<Holder userLotType="OUTBID" />);
  expect(close).not.toHaveBeenCalled();
  rerender(<Holder lotType="COMPLETED_SOLD" userLotType="DEFAULT" />);
  expect(close).toHaveBeenCalledTimes(1);
});

test('that text messages failed is no concern of whoever has signed in meanwhile', async () => {
  consent.mockImplementation(async () => {
    // The session changes while the request is under way, so the failure belongs to the earlier
    // one: the modal still closes, but no toast appears.
    closeSession();
    openSession();
    return { success: false };
  });
  render(<Holder phoneNumber="+12025550123" />);
  press('Bid $325');
  press('Confirm Your Bid');
  await tell({ success: true, userLotType: 'WINNING' });
  fireEvent.press(await screen.findByLabelText('Receive transactional and marketing SMS'));
  press('Agree & Sign Up');
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
  expect(screen.queryByText(/^Sorry/)).toBeNull();
});

test('an answer for a closed modal closes no other one', async () => {
  const { unmount } = render(<Holder />);
  press('Bid $325');
  press('Confirm Your Bid');
  // The answer arrives after the modal is gone, so even a credit limit refusal must not call
  // `onClose`.
  unmount();
  await tell({ success: false, type: 'CREDIT_LIMIT' });
  expect(close).not.toHaveBeenCalled();
});
