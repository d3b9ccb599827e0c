import { fireEvent, render, screen } from '@testing-library/react-native';
import { OrvButton, type OrvButtonProps } from './OrvButton';

const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useLinkProps: ({ action }: { action: unknown }) => ({ onPress: () => mockDispatch(action) }),
}));

const onPress = jest.fn();
beforeEach(() => jest.clearAllMocks());

function pressButton(props: Partial<OrvButtonProps>) {
  render(<OrvButton title="Bid" testID="Place_Bid 1" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByTestId('place-bid-1'));
  return onPress.mock.calls.length === 1;
}

test.each<[string, Partial<OrvButtonProps>, { pressed: boolean; title: boolean }]>([
  ['plain', {}, { pressed: true, title: true }],
  ['disabled', { isDisabled: true }, { pressed: false, title: true }],
  ['loading', { isLoading: true }, { pressed: false, title: false }],
  ['red, disabled', { pallet: 'red', isDisabled: true }, { pressed: false, title: true }],
  ['always disabled', { pallet: 'disable', isLoading: true }, { pressed: false, title: true }],
  ['disabled in looks only', { pallet: 'white-round-disable' }, { pressed: true, title: true }],
  ['link without an address', { isLink: true, link: '' }, { pressed: true, title: true }],
])('a button that is %s', (_state, props, expected) => {
  expect(pressButton(props)).toBe(expected.pressed);
  expect(screen.queryByText('Bid') !== null).toBe(expected.title);
});

test('a link follows its in-app target, unless it is disabled', () => {
  const push = { type: 'PUSH' };
  const link = { isLink: true, link: '/item/1', app: { to: { screen: 'item' }, action: push } };
  expect(pressButton(link)).toBe(false);
  expect(mockDispatch).toHaveBeenCalledWith(push);
  expect(screen.getByRole('link', { name: 'Bid' })).toBeOnTheScreen();

  mockDispatch.mockClear();
  screen.unmount();
  pressButton({ ...link, isDisabled: true });
  expect(mockDispatch).not.toHaveBeenCalled();
});
