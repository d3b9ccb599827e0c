/*
 * Checks which page the handler opens for each kind of account status, and what it does on the
 * way. The services are mocked, and each side effect is written to one list, so the tests compare
 * the order of the steps as well as their presence. Failures are tested for the returned result
 * too.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { prepUserForMigrationService, signUpService } from '../session/services';
import { AuthPages } from './routes';
import { useAuthPageHandler } from './useAuthPageHandler';

jest.mock('../session/services', () => ({
  signUpService: { checkUserStatusByEmail: jest.fn(), resendConfirmationCode: jest.fn() },
  prepUserForMigrationService: { prepUserForMigration: jest.fn() },
}));

const { checkUserStatusByEmail, resendConfirmationCode } = jest.mocked(signUpService);
const { prepUserForMigration } = jest.mocked(prepUserForMigrationService);

/**
 * Runs the handler once on a new hook and returns the ordered list of effects with the handler's
 * answer.
 */
async function check() {
  const did: string[] = [];
  // The pushed label is recorded when the mock is called, so 'code' or 'migration' must stand
  // before the page in the list.
  const note = (what: string) => async () => did.push(what) as never;
  resendConfirmationCode.mockImplementation(note('code'));
  prepUserForMigration.mockImplementation(note('migration'));
  const { result } = renderHook(() =>
    useAuthPageHandler(
      (page) => did.push(`page ${page}`),
      (isShown) => did.push(`banner ${isShown}`),
    ),
  );
  const answer = await act(() => result.current.authPageHandler('ann@example.com'));
  return { did, answer };
}

const { SignIn, SignUp, ResetPassword, EnterCode } = AuthPages;

// The empty string is the falsy status of an address without an account. The other rows fix the
// precedence: a missing velmorVersion outweighs an unconfirmed address, which in turn outweighs a
// forced password change.
test.each([
  ['a new address', '', [`page ${SignUp}`]],
  [
    'an unconfirmed address, before a forced change',
    { velmorVersion: '2', emailVerified: false, forceChangePassword: true },
    ['code', `page ${EnterCode}`],
  ],
  [
    'an ordinary account',
    { velmorVersion: '2', emailVerified: true, forceChangePassword: false },
    [`page ${SignIn}`],
  ],
  [
    'a password that has to change',
    { velmorVersion: '2', emailVerified: true, forceChangePassword: true },
    [`page ${ResetPassword}`],
  ],
  [
    'an older account, whatever else is true of it',
    { emailVerified: false, forceChangePassword: false },
    ['banner true', 'migration', `page ${ResetPassword}`],
  ],
])('%s leads to its page', async (_case, status, expected) => {
  checkUserStatusByEmail.mockResolvedValue(status as never);
  const { did, answer } = await check();
  // Lowering the banner comes first in every row; only the older account raises it again.
  expect(did).toEqual(['banner false', ...expected]);
  expect(answer).toEqual({ success: true });
});

// The parser's own message must not reach the user; the general text takes its place.
test('a web page in place of an answer is a failure without words of its own', async () => {
  checkUserStatusByEmail.mockRejectedValue(new SyntaxError("Unexpected token '<'"));
  const { answer } = await check();
  expect(answer).toEqual({ success: false, errorMessage: 'There was an error, please try again' });
});

// A 404 opens the sign-up page and still answers with a failure, so callers can't take a failure
// to mean that the page stayed. A 500 changes no page.
test.each([
  [404, [`page ${SignUp}`]],
  [500, []],
])('a refusal with %i', async (status, expected) => {
  const reply = { status } as AxiosResponse;
  checkUserStatusByEmail.mockRejectedValue(
    new AxiosError('Refused', undefined, undefined, null, reply),
  );
  const { did, answer } = await check();
  expect(did).toEqual(['banner false', ...expected]);
  expect(answer).toEqual({ success: false, errorMessage: 'There was an error, please try again' });
});
