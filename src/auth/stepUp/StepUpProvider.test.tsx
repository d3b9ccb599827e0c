/*
 * Drives the provider, both guards and the real window together through a small page, with only
 * `stepUpService`, the signed-in user and the flag replaced. Each test presses a guarded text,
 * goes through the window as a user would, and then looks at how often and with what `edit` or
 * `send` was called. `edit` has two parts: it is the guarded action, and it also receives the
 * failures that the guarded `send` passes on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { useCallback } from 'react';
import { Text } from 'react-native';
import { FeatureFlagContext } from '../../flags/contexts';
import { hideToast } from '../../ui/orv/toasts/showToast';
// Compiling it may take longer than a test has.
import './StepUpModal';
import { StepUpProvider } from './StepUpProvider';
import { stepUpService } from './stepUpService';
import { useStepUpRequestValidation } from './useStepUpRequestValidation';
import { useStepUpValidation } from './useStepUpValidation';

const collector = { id: '1', email: 'collector@velmor.test' };
/**
 * Jest lifts `jest.mock` above the imports, and lets its factory use outer variables only if their
 * names start with `mock`. The user is read at each call, so a test signs out by setting null and
 * drawing again.
 */
let mockUser: typeof collector | null = collector;
jest.mock('../session/useAuthProvider', () => ({ useAuthProvider: () => ({ user: mockUser }) }));
jest.mock('./stepUpService');

const service = jest.mocked(stepUpService);
const edit = jest.fn();
const send = jest.fn();

function Page() {
  const guardedEdit = useStepUpValidation(edit);
  // The guard depends on its request's identity, so `useCallback` keeps it the same between
  // renders.
  const guardedSend = useStepUpRequestValidation(useCallback((value: string) => send(value), []));
  return (
    <>
      <Text onPress={() => guardedEdit('first')}>first</Text>
      <Text onPress={() => guardedEdit('second')}>second</Text>
      <Text onPress={() => guardedSend('name').catch(edit)}>send</Text>
    </>
  );
}

/**
 * Draws the app with the flag on or off, and gives a function that draws it again in place, so
 * that the provider keeps its state.
 */
function show(flag: 'on' | 'off') {
  const flags = { start: jest.fn(), fetch: jest.fn(), variant: () => ({ value: flag }) };
  const app = () => (
    <FeatureFlagContext value={flags}>
      <StepUpProvider>
        <Page />
      </StepUpProvider>
    </FeatureFlagContext>
  );
  const { rerender } = render(app());
  return () => rerender(app());
}

afterEach(hideToast);

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const typeCode = (code: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId('otp-input-hidden'), code));
/**
 * An axios error with just a status and a body in its response; `as never` spares the other
 * fields.
 */
const failWith = (status: number, data = {}) =>
  new AxiosError('Refused', undefined, undefined, undefined, { status, data } as never);

beforeEach(() => {
  // This removes the mocks' answers too, so the status is set anew. `initiate` and `verifyCode`
  // then give undefined, which counts as success when awaited.
  jest.resetAllMocks();
  service.checkStatus.mockResolvedValue({ status: 'STEP_UP_REQUIRED' });
  mockUser = collector;
});

test('a sign-out closes the window', async () => {
  const redraw = show('on');
  await press('first');
  expect(await screen.findByText('Email me')).toBeTruthy();
  mockUser = null;
  redraw();
  expect(screen.queryByText('Email me')).toBeNull();
});

test('guarded actions run at once while nothing is required, or with a proof that holds', async () => {
  show('off');
  await press('first');
  expect(edit).toHaveBeenCalledWith('first');
  expect(service.checkStatus).not.toHaveBeenCalled();

  screen.unmount();
  show('on');
  service.checkStatus.mockResolvedValue({ status: 'STEP_UP_COMPLETE' });
  await press('second');
  expect(edit).toHaveBeenLastCalledWith('second');
});

test('the last guarded action runs once the code is right', async () => {
  show('on');
  await press('first');
  // Takes the place of the first action, which is dropped: at the end `edit` has been called with
  // `second` alone.
  await press('second');
  expect(await screen.findByText(/email you at c\*\*\*r@velmor\.test/)).toBeTruthy();

  service.initiate.mockRejectedValueOnce(new Error('LIMIT_EXCEEDED'));
  await press('Email me');
  expect(screen.getByText(/wait a few minutes before trying again/)).toBeTruthy();
  await press('Email me');

  service.verifyCode.mockRejectedValueOnce(new Error('EXPIRED_VERIFICATION_CODE'));
  await typeCode('111111');
  expect(screen.getByTestId('otp-input-error')).toHaveTextContent(/has expired/);
  // The refused code is cleared while its error stays, so the next one can be typed at once.
  expect(screen.getByTestId('otp-input-hidden').props.value).toBe('');
  expect(edit).not.toHaveBeenCalled();

  await typeCode('222222');
  expect(service.verifyCode).toHaveBeenLastCalledWith('222222');
  expect(edit.mock.calls).toEqual([['second']]);
  expect(screen.queryByTestId('otp-input-hidden')).toBeNull();
});

test('a request refused for want of a proof is repeated after it; other failures pass on', async () => {
  show('on');
  const other = failWith(400, { error: 'other' });
  send.mockRejectedValueOnce(other);
  await press('send');
  expect(edit).toHaveBeenCalledWith(other);

  for (const refusal of [failWith(403), failWith(400, { error: 'INVALID_VERIFICATION_CODE' })]) {
    // Refused once, then accepted: the two calls with `name` are the first try and its repetition.
    // The reset keeps the calls of the round before out of the count.
    send.mockReset().mockRejectedValueOnce(refusal).mockResolvedValue(undefined);
    await press('send');
    await act(async () => fireEvent.press(await screen.findByText('Email me')));
    await typeCode('123456');
    expect(send.mock.calls).toEqual([['name'], ['name']]);
  }

  const refusal = failWith(403);
  // Now the repetition is refused as well. It calls the request itself, not the guard, so its
  // failure reaches the page instead of opening the window again.
  send.mockReset().mockRejectedValue(refusal);
  await press('send');
  await act(async () => fireEvent.press(await screen.findByText('Email me')));
  await typeCode('123456');
  expect(edit).toHaveBeenLastCalledWith(refusal);
});

test('who closes the window while the code is checked has changed their mind', async () => {
  show('on');
  await press('first');
  await act(async () => fireEvent.press(await screen.findByText('Email me')));
  let accept = () => {};
  // Leaves the check unanswered until `accept` is called, so that the window can be closed in
  // between.
  service.verifyCode.mockReturnValueOnce(new Promise((resolve) => (accept = resolve)));
  await typeCode('123456');
  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  await act(async () => accept());
  expect(edit).not.toHaveBeenCalled();
});
