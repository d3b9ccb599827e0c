/*
 * Checks that an earlier payment is followed only for the user who sent it, even when the session
 * changes while the notes are still being read.
 */
import { act } from '@testing-library/react-native';
import { getOrderDetails } from '../../api/orders/orders';
import { clearSession, setSession } from '../../auth/session/actions';
import { writeNote } from '../../auth/session/sendingNotes';
import { settle } from '../../testing/settle';
import { buyer, show } from '../../testing/show';
import { hideToast } from '../../ui/orv/toasts/showToast';
import { useEarlierSendings } from './useEarlierSendings';

jest.mock('../../api/account/profile');
jest.mock('../../api/orders/orders');

function Start() {
  useEarlierSendings();
  return null;
}

afterEach(() => act(hideToast));

test.each([
  ['its sender', 1, buyer],
  ['somebody else', 0, { id: 'other', email: 'ben@example.com' }],
])('if %s signs in meanwhile, an earlier payment is asked for %i times', async (_, times, user) => {
  const answer = { statusCode: 200, data: { invoiceStatus: 'Paid' } };
  jest.mocked(getOrderDetails).mockReset().mockResolvedValue(answer);
  // The hook splits the key at its spaces: `payment` picks the follower and `7` is the order's id.
  await writeNote(`${buyer.id} payment 7`, { at: Date.now() });
  const { store } = show(<Start />, { user: buyer });
  // Signing out before anything is awaited ends the first run: it finds `hasLeft` set and asks
  // nothing. The buyer's return starts a second run, hence one request and not two; another user's
  // run finds no note under their id.
  act(() => void store.dispatch(clearSession()));
  act(() => void store.dispatch(setSession(user)));
  await settle();
  expect(getOrderDetails).toHaveBeenCalledTimes(times);
});
