/*
 * Runs the step-up service with real requests against a test service that gives prepared answers.
 * The first test follows one grant from its making to its end; the tables pair a status and body
 * with the error code that must come out.
 */
import { apiClient } from '../../api/http/client';
import { answerJson, startService } from '../../api/testing/service';
import { stepUpService } from './stepUpService';

jest.mock('axios', () => jest.requireActual('../../../node_modules/axios/dist/node/axios.cjs'));

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => {
  service = await startService(apiClient);
});
afterAll(() => service.stop());
// Failed starts are logged with `console.error`, which would clutter the output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

/**
 * Sets only `Date.now`, by which a grant is judged; `new Date()` keeps the real time.
 */
const at = (time: string) => jest.spyOn(Date, 'now').mockReturnValue(Date.parse(time));

test('a proof counts from before its request until its time is over, or until the sign-out', async () => {
  expect(await stepUpService.checkStatus()).toEqual({ status: 'STEP_UP_REQUIRED' });
  // `verifyCode` takes its date from `new Date()`, so the whole clock is faked here. The timers
  // listed stay real, so that the request can finish.
  jest.useFakeTimers({
    now: new Date('2027-01-01T10:00:00Z'),
    doNotFake: ['nextTick', 'setImmediate', 'setTimeout', 'clearTimeout'],
  });
  service.answer = answerJson({ sessionTtl: 900 });
  await stepUpService.verifyCode('123456');
  jest.useRealTimers();
  expect(service.requests.at(-1)).toMatchObject({
    method: 'POST',
    text: '{"verificationCode":"123456"}',
  });

  // 900 seconds from 10:00:00 end at 10:15:00. A second earlier the grant holds; at that very
  // moment it doesn't, as the end must lie after now.
  at('2027-01-01T10:14:59Z');
  expect(await stepUpService.checkStatus()).toEqual({ status: 'STEP_UP_COMPLETE' });
  at('2027-01-01T10:15:00Z');
  expect(await stepUpService.checkStatus()).toEqual({ status: 'STEP_UP_REQUIRED' });

  // Back within the 15 minutes, so that only the clearing can end the grant.
  at('2027-01-01T10:01:00Z');
  await stepUpService.clearState();
  expect(await stepUpService.checkStatus()).toEqual({ status: 'STEP_UP_REQUIRED' });
});

test.each([
  [400, { data: { error: 'EXPIRED_VERIFICATION_CODE' } }, 'EXPIRED_VERIFICATION_CODE'],
  [400, { data: { error: 'other' } }, 'INVALID_VERIFICATION_CODE'],
  [401, {}, 'EXPIRED_VERIFICATION_CODE'],
  [429, {}, 'TOO_MANY_ATTEMPTS'],
  [503, {}, 'NETWORK_ERROR'],
])('a code answered with %s %j fails with %s', async (status, body, code) => {
  service.answer = answerJson(body, status);
  await expect(stepUpService.verifyCode('1')).rejects.toThrow(code);
});

test.each([
  [400, { Error: { Code: 'LimitExceededException' } }, 'LIMIT_EXCEEDED'],
  [400, {}, 'INVALID_REQUEST'],
  [401, {}, 'EXPIRED_VERIFICATION_CODE'],
  [429, {}, 'TOO_MANY_ATTEMPTS'],
  [500, {}, 'SERVER_ERROR'],
  [503, {}, 'UNKNOWN_SERVER_ERROR'],
])('asking for a code, answered with %s %j, fails with %s', async (status, body, code) => {
  service.answer = answerJson(body, status);
  await expect(stepUpService.initiate()).rejects.toThrow(code);
});
