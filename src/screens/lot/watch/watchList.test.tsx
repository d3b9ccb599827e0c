/*
 * Tests watching from the press on a star to the request, with a real store and a mocked service.
 * Two stars stand for the same lot, each with its own hooks, to show that they agree without
 * passing anything to each other. Requests stay open until a test answers them, which lets it look
 * at the stars in between.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { addToWatchList, deleteFromWatchList } from '../../../api/watchList';
import { clearSession, setSession } from '../../../auth/session/actions';
import { createStore } from '../../../store/store';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { useIsWatched } from './useIsWatched';
import { useWatchList } from './useWatchList';
import { WatchButton } from './WatchButton';
import { WatchPrompt } from './WatchPrompt';

jest.mock('../../../api/watchList');
jest.mock('../../../ui/orv/toasts/showToast', () => ({
  ...jest.requireActual('../../../ui/orv/toasts/showToast'),
  showToast: jest.fn(),
}));

/** The requests that the service hasn't answered yet, in their order. */
let requests: { name: string; answer: (success: boolean) => Promise<void> }[];
let store: ReturnType<typeof createStore>;

// Each test starts signed in as `u1`, with a new store and no requests. The toast's calls are
// cleared too, since some tests count them.
beforeEach(() => {
  requests = [];
  const keep = (name: string) => () =>
    new Promise<{ success: boolean }>((resolve) => {
      // `act` lets React finish the updates that follow an answer, so the stars can be checked
      // right after the await.
      const answer = (success: boolean) => act(async () => resolve({ success }));
      requests.push({ name, answer });
    });
  jest.mocked(addToWatchList).mockImplementation(keep('add'));
  jest.mocked(deleteFromWatchList).mockImplementation(keep('remove'));
  jest.mocked(showToast).mockClear();
  store = createStore();
  store.dispatch(setSession({ id: 'u1', email: 'ann@example.com' }));
});

function Star({ name }: { name: string }) {
  const { addToWatchList: watch, prompt } = useWatchList();
  const isWatched = useIsWatched('1');
  // The wish is the opposite of what the star shows now, so repeated presses alternate between
  // adding and removing.
  const toggle = () => watch('1', !isWatched, { lot_id: '1' });
  return (
    <>
      <WatchButton {...{ isWatched, toggle }} testID={name} />
      <WatchPrompt {...prompt} />
    </>
  );
}

const showStars = () =>
  render(
    <Provider store={store}>
      <Star name="star" />
      <Star name="other-star" />
    </Provider>,
  );
const press = () => fireEvent.press(screen.getByTestId('star'));
/**
 * Only a watched star carries this label, so the count is 0 or 2 when both agree.
 */
const watchedStars = () => screen.queryAllByLabelText('Remove from Watch List').length;
const sent = () => requests.map(({ name }) => name);

test('all stars of a lot flip at once, and back with a toast when the request fails', async () => {
  showStars();
  press();
  // The stars have flipped although the request is still open.
  expect(watchedStars()).toBe(2);
  await requests[0]?.answer(false);
  expect(watchedStars()).toBe(0);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }));
  // The failed wish doesn't block the next one: this press sends a second request, and its success
  // adds no toast.
  press();
  await requests[1]?.answer(true);
  expect(watchedStars()).toBe(2);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('quick presses send one request at a time, and the last wish holds', async () => {
  showStars();
  press();
  press();
  press();
  press();
  // Four presses wish add, remove, add, remove. Only the first is sent; the others wait, and the
  // stars already show the last.
  expect(sent()).toEqual(['add']);
  expect(watchedStars()).toBe(0);
  await requests[0]?.answer(true);
  expect(watchedStars()).toBe(0);
  // The lot was added but the last wish is to remove it, so one more request follows.
  expect(sent()).toEqual(['add', 'remove']);
  // These wish add and then remove, which is what the open request does already. No third request
  // is needed.
  press();
  press();
  await requests[1]?.answer(true);
  expect(sent()).toHaveLength(2);
  expect(watchedStars()).toBe(0);
});

test('a wish that waits ends with its session', async () => {
  showStars();
  press();
  press();
  // The user changes while the first request is open and the removal waits.
  act(() => {
    store.dispatch(clearSession());
    store.dispatch(setSession({ id: 'u2', email: 'bob@example.com' }));
  });
  expect(watchedStars()).toBe(0);
  // The waiting removal finds another user id and ends without a request. The toast is held back
  // by the same comparison.
  await requests[0]?.answer(true);
  expect(sent()).toEqual(['add']);
  expect(showToast).not.toHaveBeenCalled();
});

test('a guest is asked to sign in', () => {
  store.dispatch(clearSession());
  showStars();
  press();
  // `getByText` fails on two matches, so this also shows that only the pressed star opens its
  // prompt.
  expect(screen.getByText('Must be signed in to watch a lot')).toBeOnTheScreen();
  expect(watchedStars()).toBe(0);
  expect(sent()).toEqual([]);
});
