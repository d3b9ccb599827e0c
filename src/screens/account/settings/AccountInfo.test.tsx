/*
 * Drives the account settings page through its real components, with the service calls mocked. The
 * first tests look at what shows when data is absent, partial or could not be loaded. The others
 * are about saving: wishes that show before the answer, answers that get lost, saves that overlap,
 * and saves that outlive their page or their user. Promises that a test resolves by hand set the
 * order of events, and settle lets pending work finish between the steps.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { getSellerPayoutData } from '../../../api/account/balance';
import {
  getStripePaymentInfo,
  getUserShippingAddress,
  setUserShippingAddress,
} from '../../../api/account/cards';
import {
  getAllAWSUserAttributes,
  getUsersBiddingPower,
  updateAWSUserAttributesv2,
  updateAWSUserCommPrefs,
} from '../../../api/account/profile';
import { asFailed } from '../../../api/http/failures';
import { setSession } from '../../../auth/session/actions';
import { closeSession, openSession } from '../../../platform/identity/sessionEntries';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type { SessionUser } from '../../../types/user';
import { hideToast } from '../../../ui/orv/toasts/showToast';
import { useReports } from '../useReports';
import { AccountInfo } from './AccountInfo';

jest.mock('../../../analytics/productAnalytics');
jest.mock('../../../api/account/balance');
jest.mock('../../../api/account/cards');
jest.mock('../../../api/account/profile');

const user = { ...buyer, firstName: 'Ann', lastName: 'Lee', phoneNumber: '+12025550143' };
/**
 * The town and postal code are part of a later check: with the city changed to "Newer", the page
 * has to show "Newer, IL 62701".
 */
const address = { line1: '1 A St', city: 'Old', state: 'IL', country: 'US', postal_code: '62701' };
const savedAddress = { statusCode: 200, body: { address } };
const generalError = 'There was an error, please try again';

/**
 * The page needs a setError function from a hook, so a component has to call it.
 */
function Page() {
  return <AccountInfo screen="/account/settings" params={{}} setError={useReports()} />;
}

async function open() {
  const shown = show(<Page />, { user, route: { name: 'account' } });
  await settle();
  return shown;
}

// A plain status of 400 stands for an answer that there is nothing on file. A load that failed is
// marked with asFailed instead, and the page must tell the two apart. Tests override these
// defaults where they need to.
beforeEach(() => {
  jest.mocked(getSellerPayoutData).mockResolvedValue({ statusCode: 400 } as never);
  jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 400, body: [] });
  jest.mocked(getUserShippingAddress).mockResolvedValue({ statusCode: 400 });
  jest.mocked(getUsersBiddingPower).mockResolvedValue({
    statusCode: 200,
    body: { credit_limit: 5000, bidding_power: 1200 },
  } as never);
  jest.mocked(getAllAWSUserAttributes).mockResolvedValue(user);
});

test('tells what is missing, and what can still be bid', async () => {
  await open();
  expect(screen.getByText('•  Shipping address')).toBeOnTheScreen();
  expect(screen.getByText('•  Payment method')).toBeOnTheScreen();
  expect(screen.queryByText('•  Phone number')).toBeNull();
  // 5000 minus 1200, a figure that takes both limits.
  expect(screen.getByText('$3,800')).toBeOnTheScreen();
  expect(screen.getByText('You have no saved addresses.')).toBeOnTheScreen();
  expect(screen.getByText('Add Shipping Address')).toBeOnTheScreen();
});

// With one limit known, the page may show that one and nothing worked out from the other. The
// check for a single dollar amount would catch a difference that was computed with a missing
// number.
test.each([
  [{ credit_limit: 5000 }, ['Max Bidding Limit:'], '$5,000'],
  [{ bidding_power: 1200 }, ['Bidding Power Remaining:'], '$1,200'],
])('of the limits %j, only what is known shows', async (body, titles, amount) => {
  jest.mocked(getUsersBiddingPower).mockResolvedValue({ statusCode: 200, body });
  await open();
  const shown = screen.getAllByText(/^(Max Bidding|Bidding Power).*:$/);
  expect(shown.map((title) => title.props.children)).toEqual(titles);
  expect(screen.getAllByText(/^\$/)).toHaveLength(1);
  expect(screen.getByText(amount)).toBeOnTheScreen();
});

test.each([
  ['the cards', getStripePaymentInfo, 'You have no saved payment methods.'],
  ['the address', getUserShippingAddress, 'You have no saved addresses.'],
])('when only %s could not be loaded, nothing is called missing', async (_, load, none) => {
  // The same status as in the defaults, but marked as failed. The type argument is there because
  // the two loaders answer with different types.
  jest.mocked<() => Promise<unknown>>(load).mockResolvedValue(asFailed({ statusCode: 400 }));
  await open();
  expect(screen.queryByText(none)).toBeNull();
  // No bullet at all, not even for the part that did load: a list of missing things would be
  // incomplete.
  expect(screen.queryByText(/^•/)).toBeNull();
  // When the cards fail, the address is still known to be absent, so it can be added. When the
  // address itself fails, no button may offer to add one that perhaps exists.
  expect(screen.queryAllByText('Add Shipping Address')).toHaveLength(
    load === getStripePaymentInfo ? 1 : 0,
  );
  expect(screen.getAllByTestId('load-failed')).toHaveLength(1);
});

test('consent that can not be saved is taken back', async () => {
  const save = jest.mocked(updateAWSUserCommPrefs).mockResolvedValue({ success: false });
  await open();
  const box = () => screen.getByTestId('sms-consent');
  fireEvent.press(box());
  // Checked before any answer has come: the box shows the wish at once, and the failure then takes
  // it back.
  expect(box()).toBeChecked();
  await settle();
  expect(save).toHaveBeenCalledWith({ sub: user.id, smsConsent: true });
  expect(box()).not.toBeChecked();
  expect(screen.getByText(generalError)).toBeOnTheScreen();
});

test('consent that is pressed again during its save keeps the last wish', async () => {
  // The calls are compared as a whole below, so those of earlier tests have to be cleared.
  const save = jest.mocked(updateAWSUserCommPrefs).mockClear();
  save.mockResolvedValue({ success: true });
  await open();
  const box = () => screen.getByTestId('sms-consent');
  fireEvent.press(box());
  // Pressed before the first save is answered. The box follows the second press, and both values
  // are sent in the order of the presses, so the last one is what stays stored.
  fireEvent.press(box());
  expect(box()).not.toBeChecked();
  await settle();
  expect(save.mock.calls).toEqual([
    [{ sub: user.id, smsConsent: true }],
    [{ sub: user.id, smsConsent: false }],
  ]);
});

test('a consent and a profile whose answers were lost are looked up', async () => {
  // Acts like a service that stores the change but whose answer gets lost: the next read returns
  // the new values, while the save itself reports failure. The page has to read again to find out
  // that it worked.
  const storeAndLose = (changes: Partial<SessionUser>) => async () => {
    jest.mocked(getAllAWSUserAttributes).mockResolvedValue({ ...user, ...changes });
    return { success: false };
  };
  jest.mocked(updateAWSUserCommPrefs).mockImplementation(storeAndLose({ smsConsent: true }));
  await open();
  fireEvent.press(screen.getByTestId('sms-consent'));
  await settle();
  expect(screen.getByText('Changes have been saved')).toBeOnTheScreen();
  expect(screen.getByTestId('sms-consent')).toBeChecked();
  // Removes the first message, so that the same text further down can come from the second save
  // alone.
  await act(hideToast);

  const profile = { firstName: 'Anna', phoneNumber: '+12025550199' };
  jest.mocked(updateAWSUserAttributesv2).mockImplementation(storeAndLose(profile));
  fireEvent.press(screen.getByLabelText('Edit'));
  await settle();
  // The space at the end and the spaces in the phone number are deliberate. The stored values have
  // neither, and the look-up must still recognise them as what was entered.
  fireEvent.changeText(screen.getByTestId('firstName'), 'Anna ');
  fireEvent.changeText(screen.getByDisplayValue(/0143$/), '+1 202 555 0199');
  fireEvent.press(screen.getByText('Save'));
  await settle();
  expect(screen.getByText('Changes have been saved')).toBeOnTheScreen();
  expect(screen.getByText('Anna Lee')).toBeOnTheScreen();
});

test('one save of a profile runs at a time, and what was saved shows without being loaded', async () => {
  let answer: (result: { success: boolean }) => void = () => undefined;
  const save = jest.mocked(updateAWSUserAttributesv2).mockReset();
  // Each call replaces the resolver, so answer settles the latest save. A test step that calls it
  // must know which save that is.
  save.mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  await open();
  // Toasts have such a button, too.
  const close = () =>
    fireEvent.press(within(screen.getByTestId('account-settings')).getByLabelText('Close'));
  // Submits from the keyboard, not with the Save button, which covers the other way to start a
  // save.
  const enter = async (name: string) => {
    fireEvent.press(screen.getByLabelText('Edit'));
    await settle();
    fireEvent.changeText(screen.getByTestId('firstName'), name);
    fireEvent(screen.getByTestId('firstName'), 'submitEditing');
    await settle();
  };
  await enter('Older');
  close();
  await enter('Newer');
  // "Newer" was submitted while "Older" was still on its way, and has not been sent.
  expect(save.mock.calls).toEqual([[{ firstname: 'Older' }]]);

  // From here on the profile can't be read, so a name that shows must come from the save itself.
  jest.mocked(getAllAWSUserAttributes).mockRejectedValue(new Error('offline'));
  await act(async () => answer({ success: true }));
  // The end of the older save must not close the form that was opened since, nor replace its text.
  expect(screen.getByDisplayValue('Newer')).toBeOnTheScreen();
  close();
  expect(screen.getByText('Older Lee')).toBeOnTheScreen();

  // Now the page goes away during a save. The new page doesn't share the old one's state, yet its
  // save must still wait for the first.
  await enter('Left');
  screen.unmount();
  await open();
  await enter('Newest');
  // "Older" and "Left" are the two calls. "Newest" waits, and is sent once "Left" has been
  // answered.
  expect(save).toHaveBeenCalledTimes(2);
  await act(async () => answer({ success: true }));
  expect(save).toHaveBeenLastCalledWith({ firstname: 'Newest' });
  await act(async () => answer({ success: true }));
  expect(screen.getByText('Newest Lee')).toBeOnTheScreen();
});

test('a consent waits for no name, and neither of them takes the other back', async () => {
  // Collects the resolvers of all profile reads in the order they were asked for, so that the test
  // can answer them late and one by one.
  const loads: ((stored: SessionUser) => void)[] = [];
  jest
    .mocked(getAllAWSUserAttributes)
    .mockImplementation(() => new Promise((resolve) => loads.push(resolve)));
  let answerName: (result: { success: boolean }) => void = () => undefined;
  jest.mocked(updateAWSUserAttributesv2).mockReturnValue(
    new Promise((resolve) => {
      answerName = resolve;
    }),
  );
  jest.mocked(updateAWSUserCommPrefs).mockResolvedValue({ success: true });
  await open();
  fireEvent.press(screen.getByLabelText('Edit'));
  await settle();
  fireEvent.changeText(screen.getByTestId('firstName'), 'Anna');
  fireEvent.press(screen.getByText('Save'));
  await settle();

  const consent = () => screen.getByTestId('sms-consent');
  fireEvent.press(consent());
  await settle();
  // The name is still unanswered here, so the consent was saved without waiting for it.
  expect(consent()).toBeChecked();
  // The answer to the name is lost, and the consent changes again while the name is looked up.
  await act(async () => answerName({ success: false }));
  fireEvent.press(consent());
  await settle();
  // The second read is left unanswered. The third is the look-up of the name, and the fourth
  // follows the second press on the consent.
  const [first, , lookUp, last] = loads;
  await act(async () => first?.({ ...user, smsConsent: true }));
  // This answer is right about the name but older than the last press on the consent. The form may
  // close, since the new name is found, but the box must stay unchecked.
  await act(async () => lookUp?.({ ...user, firstName: 'Anna', smsConsent: true }));
  expect(consent()).not.toBeChecked();
  expect(screen.queryByTestId('firstName')).toBeNull();
  await act(async () => last?.({ ...user, firstName: 'Anna' }));
  expect(screen.getByText('Anna Lee')).toBeOnTheScreen();
});

test('an address that is changed again after its page was left keeps the newer one, also unloaded', async () => {
  jest.mocked(getUserShippingAddress).mockResolvedValueOnce(savedAddress);
  // Saves are answered by their position. The second entry exists only after the first has been
  // answered, because the newer save waits for the older one.
  const answers: (() => void)[] = [];
  const save = jest
    .mocked(setUserShippingAddress)
    .mockImplementation(
      () => new Promise((resolve) => answers.push(() => resolve({ success: true }))),
    );
  const enter = async (city: string) => {
    fireEvent.press(screen.getByText('Edit Shipping Address'));
    fireEvent.changeText(screen.getByTestId('city'), city);
    fireEvent.press(screen.getByText('Save'));
    await settle();
  };
  await open();
  await enter('Older');
  screen.unmount();
  // Queued again for the second opening, as the earlier answer was used up by the first.
  jest.mocked(getUserShippingAddress).mockResolvedValueOnce(savedAddress);
  await open();
  await enter('Newer');
  expect(save).toHaveBeenCalledTimes(1);

  // Loads fail from now on, so the address at the end has to come from what was saved, not from a
  // read.
  jest.mocked(getUserShippingAddress).mockResolvedValue(asFailed({ statusCode: 400 }));
  await act(async () => answers[0]?.());
  await act(async () => answers[1]?.());
  expect(save.mock.calls.map(([sent]) => sent.address.city)).toEqual(['Older', 'Newer']);
  expect(screen.getByText('Newer, IL 62701')).toBeOnTheScreen();
});

test('an address that fails after its user has gone is none of the next one', async () => {
  let answer: (result: { success: boolean }) => void = () => undefined;
  jest.mocked(setUserShippingAddress).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  jest.mocked(getUserShippingAddress).mockResolvedValue(savedAddress);
  const { store } = await open();
  fireEvent.press(screen.getByText('Edit Shipping Address'));
  fireEvent.press(screen.getByText('Save'));
  await settle();
  // Changes the user while the save is still open: the session ends, another begins, and the store
  // gets a user with a different id.
  closeSession();
  openSession();
  act(() => {
    store.dispatch(setSession({ ...user, id: 'next' }));
  });
  // Forgets the reads made so far, so that the check below counts those that follow the late
  // answer.
  jest.mocked(getUserShippingAddress).mockClear();
  await act(async () => answer({ success: false }));
  // The failure belongs to the former user. It may neither load an address on behalf of the new
  // one nor show them an error.
  expect(getUserShippingAddress).not.toHaveBeenCalled();
  expect(screen.queryByText('Error in updating shipping address')).toBeNull();
});

test('a profile that the service refuses stays open', async () => {
  // A refusal with a status, unlike the lost answers above. The form has to keep the typed name so
  // that the user can try again.
  jest.mocked(updateAWSUserAttributesv2).mockRejectedValue({ response: { status: 403 } });
  await open();
  fireEvent.press(screen.getByLabelText('Edit'));
  await settle();
  fireEvent.changeText(screen.getByDisplayValue('Ann'), 'Anna');
  fireEvent.press(screen.getByText('Save'));
  await settle();
  expect(screen.getByText(generalError)).toBeOnTheScreen();
  expect(screen.getByDisplayValue('Anna')).toBeOnTheScreen();
});

test('a new first name sends no phone number: another device may have changed that', async () => {
  const save = jest.mocked(updateAWSUserAttributesv2).mockReset();
  save.mockResolvedValue({ success: true });
  const phoneNumber = '+12025550199';
  // The stored number ends in 0199 while the session still has the one ending in 0143. The page
  // shows the loaded one.
  jest.mocked(getAllAWSUserAttributes).mockResolvedValue({ ...user, phoneNumber });
  await open();
  expect(screen.getByText(phoneNumber)).toBeOnTheScreen();

  // Uses the query that returns null when nothing is found, since the closed form is one of the
  // things checked.
  const firstName = () => screen.queryByTestId('firstName');
  fireEvent.press(screen.getByLabelText('Edit'));
  await settle();
  // Leaving the field without a change must not count as an edit: Save then closes the form and
  // sends nothing.
  fireEvent(screen.getByTestId('firstName'), 'blur');
  fireEvent.press(screen.getByText('Save'));
  await settle();
  expect(firstName()).toBeNull();
  expect(save).not.toHaveBeenCalled();

  fireEvent.press(screen.getByLabelText('Edit'));
  await settle();
  fireEvent.changeText(screen.getByTestId('firstName'), 'Anna');
  fireEvent.press(screen.getByText('Save'));
  await settle();
  // The request holds the changed field alone. Sending the phone number along could overwrite a
  // newer one with what this page happened to know.
  expect(save.mock.calls).toEqual([[{ firstname: 'Anna' }]]);
  expect(firstName()).toBeNull();
});
