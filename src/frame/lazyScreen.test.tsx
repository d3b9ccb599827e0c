/*
 * Opens a screen whose first fetch fails, retries it, then opens it anew from what was kept.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { show } from '../testing/show';
import { lazyScreen } from './lazyScreen';

test('a screen that could not be fetched can be fetched again, and is then there at once', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => ({ title }: { title: string }) => <Text>{title}</Text>);
  load.mockRejectedValueOnce(new Error('offline'));
  const Checkout = lazyScreen(load);

  show(<Checkout title="Order 1" />);
  // Lets the rejected promise settle, so that the failure view is drawn.
  await act(async () => undefined);
  expect(screen.queryByText('Order 1')).toBeNull();
  await act(async () => fireEvent.press(screen.getByTestId('load-failed')));
  expect(screen.getByText('Order 1')).toBeTruthy();
  screen.unmount();

  // Nothing is awaited from here on: the title must be there without a third fetch.
  show(<Checkout title="Order 2" />);
  expect(screen.getByText('Order 2')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});
