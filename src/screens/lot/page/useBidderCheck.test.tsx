/*
 * Runs the hook in an empty page while the requests for address and cards fail. Both cases must
 * refuse the bid, but an open session leads to a toast and a closed one to the sign-in prompt.
 */
import { act } from '@testing-library/react-native';
import { getStripePaymentInfo, getUserShippingAddress } from '../../../api/account/cards';
import { asFailed } from '../../../api/http/failures';
import { closeSession, openSession } from '../../../platform/identity/sessionEntries';
import { buyer, show } from '../../../testing/show';
import { useBidderCheck } from './useBidderCheck';

jest.mock('../../../api/account/cards');

const toast = jest.fn();
let check: ReturnType<typeof useBidderCheck>;
function Page() {
  check = useBidderCheck(toast);
  return null;
}

// One case closes the session, which would otherwise stay closed for the next test.
afterEach(openSession);

test.each([
  ['nobody answers', () => {}, undefined, 1],
  ['the session is refused', closeSession, 'noLogin', 0],
])('where %s it is not known what a bidder lacks', async (_, happen, missing, toasts) => {
  toast.mockClear();
  // `happen` runs within the request, so the session closes after the check has begun.
  const fail = async () => {
    happen();
    return asFailed({ statusCode: 400 });
  };
  jest.mocked(getUserShippingAddress).mockImplementation(fail);
  jest.mocked(getStripePaymentInfo).mockImplementation(fail);
  // Name and phone number are filled in, so that the profile isn't what is lacking.
  const user = { ...buyer, firstName: 'Ann', lastName: 'Lee', phoneNumber: '+12025550123' };
  show(<Page />, { user });
  await act(async () => {
    expect(await check.checkIfUserCanBid()).toBe(false);
  });
  expect(check.missing).toBe(missing);
  expect(toast).toHaveBeenCalledTimes(toasts);
});
