/*
 * Exercises the service together with the real repository, user mapping and error mapping,
 * replacing just the identity calls beneath them. The cases cover the account status, the linking
 * challenge and its error codes, and the creation of an account. `signedInAs` prepares the user
 * and session that most of these paths read, and each test starts from reset mocks.
 */
import { AxiosError } from 'axios';
import { apiClient } from '../../api/http/client';
import { answerChallenge, startChallenge } from '../../platform/identity/challenge';
import { AuthRepository } from '../identity/AuthRepository';
import { pexaSSOService } from './pexaSSOService';

jest.mock('../../platform/identity/challenge');
// A factory with the three functions that the tested paths call. Their results are set in each
// test or in `beforeEach`.
jest.mock('../identity/AuthRepository', () => ({
  AuthRepository: {
    checkUserStatusByEmail: jest.fn(),
    currentAuthenticatedUser: jest.fn(),
    currentSession: jest.fn(),
  },
}));

const repository = jest.mocked(AuthRepository);
const email = 'uma@velmor.test';
/**
 * The fifth argument is the response, of which the code under test needs just the status.
 */
const failWith = (status: number) =>
  new AxiosError('Refused', undefined, undefined, undefined, { status } as never);

function signedInAs(username: string, providers: string[] = [], groups?: string[]) {
  // Identities are stored as JSON text in the user's attributes, so the helper writes them in that
  // form for `hasPexaIdentity` to parse.
  const identities = JSON.stringify(providers.map((providerName) => ({ providerName })));
  repository.currentAuthenticatedUser.mockResolvedValue({
    username,
    attributes: { email, given_name: 'Uma', identities },
  });
  // Without groups the claim is missing altogether, not an empty list.
  const claims = groups ? { 'cognito:groups': groups } : {};
  repository.currentSession.mockResolvedValue({ idToken: '', accessToken: '', claims });
}

beforeEach(() => {
  jest.resetAllMocks();
  // The reset also drops mock results, so the default of an existing account has to be set again
  // after it.
  repository.checkUserStatusByEmail.mockResolvedValue({});
});

// The columns are a description, the username, the providers, the groups and the expected status.
// The last two rows list a `pexa` identity and still count as not linked, because the username or
// the group marks a separate Pexa user.
test.each([
  ['linked', email, ['other', 'pexa'], undefined, 'USER_LINKED'],
  ['without a Pexa identity', email, ['other'], undefined, 'USER_NOT_LINKED'],
  [
    'from Pexa by name, whatever the identities say',
    'pexa_7',
    ['pexa'],
    undefined,
    'USER_NOT_LINKED',
  ],
  ['from Pexa by group', email, ['pexa'], ['us-east-2_pexa'], 'USER_NOT_LINKED'],
])('a user %s stands as expected', async (_, username, providers, groups, status) => {
  signedInAs(username, providers, groups);
  expect(await pexaSSOService.getVelmorUserStatus()).toBe(status);
});

test('the service decides whether there is an account', async () => {
  signedInAs('pexa_7');
  repository.checkUserStatusByEmail.mockRejectedValueOnce(failWith(404));
  expect(await pexaSSOService.getVelmorUserStatus()).toBe('USER_NOT_CREATED');
  // A 500 must not pass for a missing account, so the call rejects.
  repository.checkUserStatusByEmail.mockRejectedValueOnce(failWith(500));
  await expect(pexaSSOService.getVelmorUserStatus()).rejects.toThrow('UNKNOWN_ERROR');
});

test('nobody signed in, or identities that can’t be read, mean no Pexa identity', async () => {
  repository.currentAuthenticatedUser.mockRejectedValueOnce(new Error('nobody'));
  expect(await pexaSSOService.verifyIfHasPexaIdentity()).toBe(false);
  // A lone brace is not valid JSON, so the identities are treated as absent instead of making the
  // parse throw.
  const attributes = { email, identities: '{' };
  repository.currentAuthenticatedUser.mockResolvedValueOnce({ username: email, attributes });
  expect(await pexaSSOService.verifyIfHasPexaIdentity()).toBe(false);
  repository.currentAuthenticatedUser.mockResolvedValueOnce({ username: email, attributes });
  // The status check reads the claims as well, which the identity check before it did not.
  repository.currentSession.mockResolvedValueOnce({ idToken: '', accessToken: '', claims: {} });
  expect(await pexaSSOService.getVelmorUserStatus()).toBe('USER_NOT_LINKED');
});

test('linking answers with the Pexa id, and asks for another code only when told to', async () => {
  signedInAs('pexa_7');
  const challenge = { username: email, session: 'first' };
  jest.mocked(startChallenge).mockResolvedValue(challenge);
  const metadata = { FLOW_TYPE: 'LINK_USER', USER_ID: '7', PROVIDER: 'pexa' };

  expect(await pexaSSOService.initiateLinkPexaAccount()).toBe(challenge);
  // The username `pexa_7` loses its prefix, which gives the `USER_ID` of "7".
  expect(answerChallenge).toHaveBeenLastCalledWith(challenge, '0', metadata);
  await pexaSSOService.resendLinkPexaAccountCode();
  const resend = { ...metadata, RESEND_OTP: 'true' };
  expect(answerChallenge).toHaveBeenLastCalledWith(challenge, '0', resend);

  // False stands for a wrong code. The repository turns it into an `InvalidCodeException`, and the
  // service into the code expected below.
  jest.mocked(answerChallenge).mockResolvedValueOnce(false);
  const confirmation = pexaSSOService.confirmLinkPexaAccount(challenge, '7', '123456');
  await expect(confirmation).rejects.toThrow('INVALID_VERIFICATION_CODE');
  expect(answerChallenge).toHaveBeenLastCalledWith(challenge, '123456', metadata);
});

// The first column is the error's name and the second its message. For
// `UserLambdaValidationException` the marker inside the message decides, and an unlisted one gives
// `UNKNOWN_ERROR`. A name without a mapping, such as `TypeError`, gives `NETWORK_ERROR`.
test.each([
  ['NotAuthorizedException', '', 'EXPIRED_VERIFICATION_CODE'],
  ['UserLambdaValidationException', 'x TOO_MANY_ATTEMPTS_ERROR.', 'TOO_MANY_ATTEMPTS'],
  ['UserLambdaValidationException', 'x RATE_LIMIT_EXCEEDED_ERROR.', 'LIMIT_EXCEEDED'],
  ['UserLambdaValidationException', 'x ACCOUNT_LINK_ERROR.', 'UNKNOWN_ERROR'],
  ['TypeError', 'Failed to fetch', 'NETWORK_ERROR'],
])('linking refused with %s "%s" fails with %s', async (name, message, code) => {
  signedInAs('pexa_7');
  jest.mocked(startChallenge).mockRejectedValue(Object.assign(new Error(message), { name }));
  await expect(pexaSSOService.initiateLinkPexaAccount()).rejects.toThrow(code);
});

// Just a 400 means that the account exists. An Axios error without a response falls to `DEFAULT`,
// while an error of another kind keeps its own message.
test.each([
  [failWith(400), 'USER_ALREADY_EXIST'],
  [failWith(409), 'DEFAULT'],
  [new AxiosError('No network'), 'DEFAULT'],
  [new Error('of another kind'), 'of another kind'],
])('creating an account: %s becomes %s', async (failure, message) => {
  const post = jest.spyOn(apiClient, 'post').mockRejectedValue(failure);
  await expect(pexaSSOService.createPexaVelmorAccount('+1')).rejects.toThrow(message);
  expect(post).toHaveBeenCalledWith(
    '/',
    { providerName: 'pexa', phoneNumber: '+1' },
    expect.anything(),
  );
});
