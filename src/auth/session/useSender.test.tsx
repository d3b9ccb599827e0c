/*
 * Checks what the function from `followSender` answers once the session has changed, and whether
 * it tells the user. Each row renders the page as the buyer, follows the sender, plays its events
 * in order and then asks. A toast and a sign-in prompt are expected together or not at all.
 */
import { act, screen } from '@testing-library/react-native';
import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { buyer, show } from '../../testing/show';
import { hideToast } from '../../ui/orv/toasts/showToast';
import { clearSession, setSession } from './actions';
import { useSender } from './useSender';

jest.mock('../../api/account/profile');

const other = { id: 'other', email: 'ben@example.com' };
const promptSignIn = jest.fn();

let sender: ReturnType<typeof useSender>;
function Page() {
  sender = useSender(promptSignIn);
  return null;
}

afterEach(() => {
  // The session outlasts the rendered page, so one closed by a row would stay closed for the next.
  openSession();
  act(hideToast);
  promptSignIn.mockClear();
});

/**
 * Both mean that the sender has gone. Only something not done is told, and not to another user.
 */
const told = { isHere: false, isTold: true };
const notTold = { isHere: false, isTold: false };

test.each([
  ['the sender is still there', [], false, { isHere: true, isTold: false }],
  ['the session has just ended', ['end'], false, told],
  ['the user is signed out', ['end', 'forget'], false, told],
  ['the user is signed out, but it is done', ['end', 'forget'], true, notTold],
  ['somebody else has signed in since', ['end', 'forget', 'sign in'], false, notTold],
] as const)('%s', (_, events, isDone, expected) => {
  const { store } = show(<Page />, { user: buyer });
  // Taken while the buyer is signed in; the events come after it.
  const isSenderHere = sender.followSender();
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
  let isHere: boolean | undefined;
  act(() => {
    // Inside `act`, because asking can itself bring up the toast.
    isHere = isSenderHere(isDone);
  });
  const isTold = screen.queryByText(/there was an error on our end. Please try again/) !== null;
  expect({ isHere, isTold }).toEqual(expected);
  expect(promptSignIn).toHaveBeenCalledTimes(isTold ? 1 : 0);
});
