/*
 * Tests the code form through its hidden field, with the real input, countdown and resend link
 * underneath, and `maskEmail` by itself. `enter` replaces the whole text of the field, as a paste
 * does, and `pass` moves the clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CodeForm } from './CodeForm';
import { maskEmail } from './maskEmail';

// The countdown uses both `setInterval` and `Date.now`, and advancing the fake timers moves the
// two together.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const field = () => screen.getByTestId('otp-input-hidden');
/**
 * The async `act` lets promises that are already settled run their follow-up before the next
 * check.
 */
const enter = (text: string) => act(async () => fireEvent.changeText(field(), text));
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

function show(onSubmit: (code: string) => Promise<void>, onResend = async () => undefined) {
  render(<CodeForm email="a***n@example.com" onSubmit={onSubmit} onResend={onResend} />);
}

test('a pasted code is sent once, without what else was copied', async () => {
  let finish = () => {};
  const submit = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  show(submit);
  await enter('12345');
  expect(submit).not.toHaveBeenCalled();
  // Without the blanks this is "1234567", which is cut to "123456".
  await enter(' 123 456 7');
  // Some keyboards report an autofilled code twice.
  await enter('123456');
  // The first code is still being sent, so the input is disabled and drops this one.
  await enter('999999');
  expect(submit.mock.calls).toEqual([['123456']]);
  await act(async () => finish());
  expect(field().props.value).toBe('');
});

// `NETWORK_ERROR` stands for the failures without a text of their own, which fall back to that of
// a wrong code.
test.each([
  ['INVALID_VERIFICATION_CODE', /is incorrect/],
  ['NETWORK_ERROR', /is incorrect/],
  ['EXPIRED_VERIFICATION_CODE', /has expired/],
  ['TOO_MANY_ATTEMPTS', /Too many invalid attempts/],
  ['LIMIT_EXCEEDED', /wait a few minutes/],
])('%s stands under the emptied cells until the next digit', async (failure, text) => {
  show(() => Promise.reject(new Error(failure)));
  await enter('123456');
  expect(field().props.value).toBe('');
  expect(screen.getByTestId('otp-input-error')).toHaveTextContent(text);
  await enter('1');
  expect(screen.queryByTestId('otp-input-error')).toBeNull();
});

test('a new code can be had every 30 seconds, also after one could not be sent', async () => {
  let refuse = (_reason: Error) => {};
  const resend = jest.fn(() => new Promise<undefined>((_, reject) => (refuse = reject)));
  show(async () => undefined, resend);
  await enter('123');
  // One second of the 30 is left, and the next tick brings the link.
  await pass(29_000);
  expect(screen.getByText('You can resend the code in 1 seconds.')).toBeTruthy();
  await pass(1000);
  const link = screen.getByText('Resend Code');
  await act(async () => {
    fireEvent.press(link);
    fireEvent.press(link);
  });
  expect(resend).toHaveBeenCalledTimes(1);
  expect(field().props.value).toBe('');
  await enter('45');
  // The refusal leaves the digits typed in the meantime alone, and the wait starts again because
  // `CodeForm` catches the error before `Helper` resets its countdown.
  await act(async () => refuse(new Error('LIMIT_EXCEEDED')));
  expect(field().props.value).toBe('45');
  expect(screen.getByTestId('otp-input-error')).toHaveTextContent(/wait a few minutes/);
  expect(screen.getByText('You can resend the code in 30 seconds.')).toBeTruthy();
});

// A name of one or two characters shows its first alone, as the last would give it all away.
// Without an "@" the domain becomes a blank.
test.each([
  ['collector@example.com', 'c***r@example.com'],
  ['jo@example.com', 'j***@example.com'],
  ['@example.com', '***@example.com'],
  ['nobody', 'n***y@ '],
])('%p is shown as %p', (email, masked) => {
  expect(maskEmail(email)).toBe(masked);
});
