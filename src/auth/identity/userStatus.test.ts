/*
 * Checks the request body of `checkUserStatusByEmail` and that it refuses replies that are plain
 * text.
 */
import { env } from '../../config/env';
import { checkUserStatusByEmail } from './userStatus';

const mockPost = jest.fn(async () => ({ data: { emailVerified: true } as unknown }));
// The client is created while `userStatus` is imported, before `mockPost` has its value, so `post`
// looks it up at each call.
jest.mock('axios', () => ({
  ...jest.requireActual('../../../node_modules/axios/dist/node/axios.cjs'),
  __esModule: true,
  default: { create: () => ({ post: (...request: []) => mockPost(...request) }) },
}));

test('without a captcha the request holds the address alone', async () => {
  const recaptcha = { token: 't', siteKey: 's' };
  expect(await checkUserStatusByEmail('ann@velmor.test', recaptcha)).toEqual({
    emailVerified: true,
  });
  await checkUserStatusByEmail('ann@velmor.test');
  // `toStrictEqual` would also notice a `recaptcha` key set to undefined, which `toEqual` ignores.
  expect(mockPost.mock.calls).toStrictEqual([
    [env.api.user.status, { email: 'ann@velmor.test', recaptcha }],
    [env.api.user.status, { email: 'ann@velmor.test' }],
  ]);
});

test.each(['{"emailVerified": tr', '<html>'])('an answer such as %s fails', async (data) => {
  mockPost.mockResolvedValueOnce({ data });
  await expect(checkUserStatusByEmail('ann@velmor.test')).rejects.toThrow('no user status');
});
