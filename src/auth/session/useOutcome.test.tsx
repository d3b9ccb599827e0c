/*
 * Renders a page that holds `useOutcome`, sends something as the buyer, changes the session
 * meanwhile and then checks who tells the outcome: the window, a toast or nobody. The first test
 * goes through the cases one by one, the second replaces one toast by another, and the third runs
 * the real `endRefusedSession` with only the repository's sign-out mocked. Session and toast live
 * outside the page, so each test has to leave them as the next one expects.
 */
import { act, screen } from '@testing-library/react-native';
import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { buyer, show } from '../../testing/show';
import { addToastHost, getToastFor, hideToast } from '../../ui/orv/toasts/showToast';
import { AuthRepository } from '../identity/AuthRepository';
import { clearSession, setSession } from './actions';
import { endRefusedSession } from './signOut/refusedSession';
import { type Outcome, unknownOutcome, useOutcome } from './useOutcome';

jest.mock('../../api/account/profile');

const other = { id: 'other', email: 'ben@example.com' };
const promptSignIn = jest.fn();

/**
 * Set while `Page` renders, so `show` has to come before the first use.
 */
let follow: ReturnType<typeof useOutcome>['follow'];
function Page() {
  follow = useOutcome(promptSignIn).follow;
  return null;
}

afterEach(() => {
  // Tests close the session, which outlasts the rendered page. Left closed, the next test's
  // `follow` would find no sender.
  openSession();
  act(hideToast);
  promptSignIn.mockClear();
});

const done: Outcome = { isDone: true, title: 'Offer Sent' };
const failed: Outcome = { isDone: false, title: 'Offer Failed', reason: 'Too low' };
const { title: unknown } = unknownOutcome;

// In the rows with `end`, a window that is shown doesn't count: the outcome still goes to a toast.
// Only the failure prompts a sign-in, since what is done has lost nothing.
test.each([
  ['in its window', [], done, true, undefined, false],
  ['when the window was closed', [], done, false, 'Offer Sent. Lot 7', false],
  ['a failure, too', [], failed, false, 'Offer Failed. Too low\nLot 7', false],
  ['what nobody knows', [], unknownOutcome, false, `${unknown} Lot 7`, false],
  ['when the session has just ended', ['end'], failed, true, 'Offer Failed. Too low\nLot 7', true],
  ['when the user is signed out', ['end', 'forget'], done, true, 'Offer Sent. Lot 7', false],
  ['but not to somebody else', ['end', 'forget', 'sign in'], done, false, undefined, false],
] as const)('an outcome is told %s', (_, events, outcome, isShown, toast, isPrompted) => {
  const { store } = show(<Page />, { user: buyer });
  // Called before the events, because `follow` notes the buyer as the sender at this moment.
  const { tell } = follow('Lot 7');
  const happen = {
    end: closeSession,
    forget: () => store.dispatch(clearSession()),
    'sign in': () => {
      openSession();
      store.dispatch(setSession(other));
    },
  };
  act(() => {
    for (const event of events) happen[event]();
  });
  let isToldByWindow: boolean | undefined;
  act(() => {
    isToldByWindow = tell(outcome, () => isShown);
  });
  const told = screen.queryByTestId(/-toast$/)?.props.accessibilityLabel;
  // The window tells it only if it is shown and the session is untouched.
  expect({ isToldByWindow, told }).toEqual({
    isToldByWindow: isShown && events.length === 0,
    told: toast,
  });
  expect(promptSignIn).toHaveBeenCalledTimes(isPrompted ? 1 : 0);
});

test('an outcome takes the place of the toast that nobody knows it yet', () => {
  show(<Page />, { user: buyer });
  const { tell } = follow('Lot 7');
  const isClosed = () => false;
  act(() => {
    tell(unknownOutcome, isClosed);
    // The second `tell` first takes back the toast of the first, so just one is found below.
    tell(done, isClosed);
  });
  expect(screen.getByTestId(/-toast$/)).toHaveProp('accessibilityLabel', 'Offer Sent. Lot 7');
});

test('a refused session is told once, with what was refused with it', async () => {
  const signOut = jest.spyOn(AuthRepository, 'signOut').mockImplementation(async () => {
    closeSession();
  });
  show(<Page />, { user: buyer });
  // The reader gives no user, so the sign-out runs but nobody is told, and it doesn't count as a
  // refusal.
  await act(() => endRefusedSession(() => null));
  expect(screen.queryByTestId('error-toast')).toBeNull();

  // The mocked sign-out has closed the session. It must be open again before `follow` notes the
  // sender.
  openSession();
  signOut.mockClear();
  const host = Symbol('test');
  const removeHost = addToastHost(host);
  const [early, late, unsure] = ['Lot 7', 'Lot 8', 'Lot 9'].map((lot) => {
    const { tell } = follow(lot);
    return (outcome: Outcome) => {
      act(() => {
        tell(outcome);
      });
      const { text1, text2 } = getToastFor(host) ?? {};
      return [text1, text2];
    };
  });
  // Sent while the session is open, this marks Lot 9 as unknown, which later keeps its failure
  // from being blamed on the session.
  unsure?.(unknownOutcome);
  await act(async () => {
    // The second call finds the first still running and gets the same promise, hence one sign-out.
    await Promise.all([endRefusedSession(() => buyer), endRefusedSession(() => buyer)]);
  });
  expect(signOut).toHaveBeenCalledTimes(1);
  // The reason `Too low` is missing here: the sign-out toast stays and only takes up the name of
  // the lot.
  expect(early?.(failed)).toEqual(['You were signed out. Please sign in again.', 'Lot 7']);
  expect(promptSignIn).toHaveBeenCalledTimes(1);

  act(hideToast);
  // Once hidden, the sign-out toast doesn't come back for Lot 8, but the page still prompts, which
  // makes two.
  expect(late?.(failed)).toEqual([undefined, undefined]);
  expect(promptSignIn).toHaveBeenCalledTimes(2);
  // What was on its way may have got through, and wasn't refused for the session.
  expect(unsure?.(failed)).toEqual(['Offer Failed', 'Too low\nLot 9']);
  act(hideToast);
  // An unknown outcome isn't a refusal, so it gets a toast of its own even after the session was
  // refused.
  expect(late?.(unknownOutcome)).toEqual([unknown, 'Lot 8']);
  act(removeHost);
});
