/*
 * Tests the toasts from the outside, by what is on the screen after presses, calls of `showToast`
 * and the passing of time. Each test renders a `Toast`, which draws what stands first in the
 * queue. That queue and its timer live at module level and not in a component, so the tests share
 * them and have to let their toasts run out. The clock is a fake one and moves only when a test
 * advances it, inside `act` so that React applies the updates that follow.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, Text } from 'react-native';
import { ToasterType } from '../../../config/enums';
import * as appState from '../../../platform/appState';
import { OrvAppModal } from '../modals/OrvAppModal';
import { showToast } from './showToast';
import { Toast } from './Toast';
import { Toaster } from './Toaster';

beforeEach(() => jest.useFakeTimers());
// What is left of the timers runs before the real clock comes back. After that the fake ones could
// no longer be fired, and the module would go on holding one.
afterEach(() => {
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

/** The display time, and then the fading out. */
function waitForEnd() {
  // Ten seconds are enough for two toasts of 4000 ms in a row. The second step is apart so that
  // React has applied the end of the toast, and started what follows from it, before the clock
  // moves on.
  act(() => jest.advanceTimersByTime(10_000));
  act(() => jest.advanceTimersByTime(1000));
}

/** A screen that holds its message as all of them do. */
function Holder() {
  // Without a message there is no `Toaster`, so the next message mounts a new one, whose effect
  // shows a toast.
  const [message, setMessage] = useState('');
  return (
    <>
      <Text onPress={() => setMessage('Too low')}>first</Text>
      <Text onPress={() => setMessage('Too late')}>second</Text>
      {message ? (
        <Toaster
          visible
          content={message}
          toasterType={ToasterType.error}
          closeAlert={() => setMessage('')}
        />
      ) : null}
      <Toast />
    </>
  );
}

test('a toast goes away by itself, and the next message shows a new one', () => {
  render(<Holder />);
  fireEvent.press(screen.getByText('first'));
  expect(screen.getByText('Too low')).toBeOnTheScreen();

  // The `Toaster` is still mounted and `visible` stays true, so a change of its text doesn't run
  // the effect that shows a toast.
  fireEvent.press(screen.getByText('second'));
  expect(screen.queryByText('Too late')).toBeNull();

  waitForEnd();
  expect(screen.queryByTestId('error-toast')).toBeNull();
  fireEvent.press(screen.getByText('second'));
  expect(screen.getByText('Too late')).toBeOnTheScreen();
});

test('the holder of a toast that another one replaces can show its next message', () => {
  render(<Holder />);
  fireEvent.press(screen.getByText('first'));
  // This drops 'Too low' from the queue and calls its `onHide`, which clears the message of the
  // holder. If it didn't, the press on 'second' would only change the text of a mounted `Toaster`,
  // and nothing new would show.
  act(() => showToast({ type: 'success', text1: 'Saved' }));
  fireEvent.press(screen.getByText('second'));
  expect(screen.getByText('Too late')).toBeOnTheScreen();
  expect(screen.queryByText('Saved')).toBeNull();
});

test('a toast that is kept has its time, and only the newest of the others waits for it', () => {
  const onHide = jest.fn();
  render(<Toast />);
  // The queue goes from [Offer Sent] to [Offer Sent, Lot added] to [Offer Sent, Lot removed]: each
  // call keeps only the kept toasts and adds its own. 'Lot added' is told that it has gone
  // although it never showed.
  act(() => {
    showToast({ type: 'success', text1: 'Offer Sent', isKept: true });
    showToast({ type: 'info', text1: 'Lot added', onHide });
    showToast({ type: 'info', text1: 'Lot removed' });
  });
  expect(onHide).toHaveBeenCalledTimes(1);
  // 3900 ms are just short of the display time of 4000, and the 200 that follow bring it to 4100,
  // just past it.
  act(() => jest.advanceTimersByTime(3900));
  expect(screen.getByText('Offer Sent')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText('Lot removed')).toBeOnTheScreen();
  waitForEnd();
  expect(screen.queryByText('Lot removed')).toBeNull();
});

test('a dismissed toast tells its holder once', () => {
  const onHide = jest.fn();
  render(<Toast />);
  act(() => showToast({ type: 'info', text1: 'Extended', onHide }));
  fireEvent.press(screen.getByLabelText('Close'));
  // The clock runs on past the time the toast would have had, to show that `onHide` isn't called
  // again.
  waitForEnd();
  expect(onHide).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Extended')).toBeNull();
});

test('a toast shows above the open modal and outlives it', () => {
  const app = (isVisible: boolean) => (
    <>
      <Toast />
      <OrvAppModal isVisible={isVisible} testID="modal" />
    </>
  );
  const { rerender } = render(app(true));
  act(() => showToast({ type: 'success', text1: 'Saved' }));
  // The page and the modal each have a host, but `getToastFor` hands the toast only to the one
  // added last, so it is drawn once.
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  expect(screen.getByTestId('modal')).toContainElement(screen.getByText('Saved'));

  rerender(app(false));
  // 500 ms are far less than the toast's own time, so it still has to show, now drawn by the host
  // of the page.
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
});

test('a toast has its time when somebody can see it', () => {
  const getAppState = jest.spyOn(appState, 'getAppState').mockReturnValue('background');
  // No host is mounted and the app counts as in the background. Each of the two alone keeps the
  // timer from starting, and the render below takes away only the first.
  showToast({ type: 'success', text1: 'Offer Sent', isKept: true });
  act(() => jest.advanceTimersByTime(5000));
  render(<Toast />);
  act(() => jest.advanceTimersByTime(5000));
  getAppState.mockRestore();
  // Restoring `getAppState` starts nothing by itself, since the state is read only when `keepTime`
  // runs. The listeners have to be told of the change.
  act(() => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls)
      listener('active');
  });
  // The 4000 ms begin here: the 10 000 that went by before don't count.
  act(() => jest.advanceTimersByTime(3900));
  expect(screen.getByText('Offer Sent')).toBeOnTheScreen();
  waitForEnd();
  expect(screen.queryByText('Offer Sent')).toBeNull();
});
