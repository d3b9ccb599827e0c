/*
 * Checks the code form through its rendered fields and buttons, with the session services and the
 * captcha mocked and the store and toast real. The main rule under test is that an accepted code
 * isn't sent again, whether the step after it failed or the confirmation itself got no answer. The
 * last test covers repeated presses on the resend link.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { noAnswer } from '../../../platform/identity/failures';
import { createStore } from '../../../store/store';
import { hideToast } from '../../../ui/orv/toasts/showToast';
import { Toast } from '../../../ui/orv/toasts/Toast';
import { signInService, signUpService } from '../../session/services';
import { ConfirmCodeForm } from './ConfirmCodeForm';

jest.mock('../../session/services', () => ({
  signInService: { signIn: jest.fn() },
  signUpService: {
    confirmSignUp: jest.fn(),
    checkUserStatusByEmail: jest.fn(),
    resendConfirmationCode: jest.fn(),
  },
}));
jest.mock('../../captcha/useExecuteRecaptcha', () => ({
  useExecuteRecaptcha: () => async () => undefined,
}));

const confirmSignUp = signUpService.confirmSignUp as jest.Mock;
const checkUserStatus = signUpService.checkUserStatusByEmail as jest.Mock;
const signIn = signInService.signIn as jest.Mock;

// A toast still showing would otherwise be found by the text queries of the next test.
afterEach(() => act(hideToast));

/**
 * The async act lets the promises started by the press settle before anything is asserted.
 */
const press = () => act(async () => fireEvent.press(screen.getByTestId('confirm-code-button')));

const show = (password: string) =>
  render(
    <Provider store={createStore()}>
      <ConfirmCodeForm
        email="ann@example.com"
        password={password}
        setAuthPage={jest.fn()}
        setShouldShowBanner={jest.fn()}
      />
      <Toast />
    </Provider>,
  );

// With a password the next step is the sign-in; with an empty one it is the status check that
// picks a page. Two presses therefore call that step twice, but confirmSignUp once, with ' 123456
// ' trimmed to '123456'.
test.each([
  ['the sign-in with the new password', 'Velmor-123', signIn],
  ['the question for the next page', '', checkUserStatus],
])('a code is used once, even if %s fails after it', async (_case, password, next) => {
  confirmSignUp.mockReset();
  next.mockRejectedValueOnce(new Error('No network'));
  show(password);
  fireEvent.changeText(screen.getByTestId('code'), ' 123456 ');
  await press();
  expect(screen.getByText('There was an error, please try again')).toBeTruthy();
  await press();
  expect(confirmSignUp.mock.calls).toEqual([[{ email: 'ann@example.com', code: '123456' }]]);
  expect(next).toHaveBeenCalledTimes(2);
});

// Without an answer the form asks for the account's status. A verified address means one sign-in
// and 1 - 1 = 0 error toasts; an unverified one means no sign-in and 1 - 0 = 1 toast.
test.each([
  ['and was taken', true, 1],
  ['and was not', false, 0],
])('a code gets no answer %s', async (_case, emailVerified, signIns) => {
  confirmSignUp.mockReset().mockRejectedValueOnce(noAnswer());
  checkUserStatus.mockReset().mockResolvedValue({ emailVerified });
  signIn.mockReset();
  show('Velmor-123');
  fireEvent.changeText(screen.getByTestId('code'), '123456');
  await press();
  expect(signIn).toHaveBeenCalledTimes(signIns);
  expect(screen.queryAllByText('There was an error, please try again')).toHaveLength(1 - signIns);
});

test('two quick presses ask for one new code', async () => {
  const resend = signUpService.resendConfirmationCode as jest.Mock;
  show('Velmor-123');
  const link = screen.getByText('Resend Code');
  // Both presses fall into one act, so the second comes before the first request has settled. The
  // later press, after that, is allowed and brings the count to 2.
  await act(async () => {
    fireEvent.press(link);
    fireEvent.press(link);
  });
  expect(resend).toHaveBeenCalledTimes(1);
  await act(async () => fireEvent.press(link));
  expect(resend).toHaveBeenCalledTimes(2);
});
