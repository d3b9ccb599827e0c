/*
 * Runs the account flows in a browser against a running house: signing up and in, new passwords,
 * linking with Pexa, settings and the end of a session. The helpers drive the pages, while the
 * house's controls shorten tokens, lose or delay answers and hand over the codes that it would
 * have sent. Most flows end by opening the settings and looking for the address there, which shows
 * who is signed in. Faults have to be set up just before the step that should meet them.
 */
import type { Page } from '@playwright/test';
import { type AuctionHouse, expect, test } from './house';
import { beSignedIn, enterEmail, enterPassword, PASSWORD, signIn, tapUntil } from './people';

const BUYER = 'buyer@velmor.test';

/**
 * One entry in the list of what the house has told people. `details` is typed for entries of the
 * kind `code`, and the search below checks `what` before it reads them.
 */
interface Told {
  what: string;
  details: { email: string; purpose: string; code: string };
}

/** The newest code that the house has e-mailed to somebody. */
async function codeFor(house: AuctionHouse, email: string, purpose: string): Promise<string> {
  // Searches from the end, so the latest of several matching codes is found. Address and purpose
  // must both fit, since one person can get codes for different purposes.
  const find = async () => {
    const told = await house.control<Told[]>('told');
    return told.findLast(
      ({ what, details }) =>
        what === 'code' && details.email === email && details.purpose === purpose,
    )?.details.code;
  };
  // The message may arrive after the tap that caused it, hence the polling. An earlier code for
  // the same address and purpose would satisfy it at once, so a second request in one test would
  // need another way to wait.
  await expect.poll(find).toBeTruthy();
  // The poll does not hand back its value, so the list is asked once more. The empty string is
  // there for the type, as a code was found just before.
  return (await find()) ?? '';
}

/**
 * `tap` needs a browser context with touch switched on.
 */
const openMenu = (page: Page) => page.getByRole('tab', { name: 'Account' }).tap();
/** The invitation to sign in, on the page in front. */
const invitation = (page: Page) =>
  page.getByTestId('signin-signup-button').filter({ visible: true });

/** Ends at the settings. */
async function expectAccountOf(page: Page, email: string): Promise<void> {
  await openMenu(page);
  await page.getByRole('link', { name: 'Settings' }).tap();
  // The search stays inside the settings, so the address shown elsewhere on the page does not
  // count.
  await expect(page.getByTestId('account-settings').getByText(email)).toBeVisible();
}

async function logOut(page: Page): Promise<void> {
  await openMenu(page);
  await page.getByRole('button', { name: 'Log Out' }).tap();
  // Waiting for the invitation makes sure that the app has finished signing out before the next
  // step begins.
  await expect(invitation(page)).toBeVisible();
}

/**
 * Without `exact`, the name would also match "Edit Shipping Address" and "Edit Password".
 */
const editProfile = (page: Page) => page.getByRole('button', { name: 'Edit', exact: true }).tap();

/**
 * Returns right after the tap; the caller has to wait for a sign that the name was saved.
 */
async function saveFirstName(page: Page, name: string): Promise<void> {
  await page.getByLabel('First Name').fill(name);
  await page.getByRole('button', { name: 'Save' }).tap();
}

/**
 * Expects the sign-up form in front and does not send it. The names are what the first test later
 * looks for as "Nora Lind".
 */
async function fillSignUp(page: Page): Promise<void> {
  await page.getByTestId('givenName').fill('Nora');
  await page.getByTestId('familyName').fill('Lind');
  await page.getByRole('textbox', { name: 'Phone Number' }).fill('+1 202 555 0143');
  // This entry ends in a space and the confirmation does not, so sign-up gets through only if the
  // app treats the two as equal.
  await page.getByTestId('password').fill(`${PASSWORD} `);
  await page.getByTestId('confirmPassword').fill(PASSWORD);
}

test('a newcomer signs up, confirms the address and is signed in', async ({ page, house }) => {
  const email = 'newcomer@velmor.test';
  await enterEmail(page, email);
  await expect(page.getByRole('heading', { name: 'Create an account' })).toBeVisible();

  // Sending the empty form has to name the missing field and put the focus into it, so the same
  // form can then be filled in.
  await page.getByTestId('create-account-button').tap();
  await expect(page.getByText('First name is required')).toBeVisible();
  await expect(page.getByTestId('givenName')).toBeFocused();

  await fillSignUp(page);
  await page.getByTestId('create-account-button').tap();

  const code = page.getByTestId('code');
  // A refused code must leave the form usable: the right one goes into the same field afterwards.
  await code.fill('000000');
  await page.getByTestId('confirm-code-button').tap();
  await expect(page.getByText('Verification code is either expired or invalid')).toBeVisible();
  // The spaces around the code stand for a careless paste, and the app has to accept it with them.
  await code.fill(` ${await codeFor(house, email, 'sign-up')} `);
  await page.getByTestId('confirm-code-button').tap();
  await expectAccountOf(page, email);
  await expect(page.getByText('Nora Lind')).toBeVisible();
});

test('a sign-up whose answers get lost goes through all the same', async ({ page, house }) => {
  const email = 'newcomer@velmor.test';
  // Arms the house for the next request to this path only, so it is called directly before the tap
  // whose answer should be lost.
  const loseAnswer = () =>
    house.control('next', { path: '/identity/user-pool', kind: 'answer-lost' });
  await enterEmail(page, email);
  await fillSignUp(page);
  await loseAnswer();
  await page.getByTestId('create-account-button').tap();
  const failure = page.getByText('There was an error, please try again');
  await expect(failure).toBeVisible();
  // The same form is sent again after the failure, and this time the answer arrives. The app must
  // go on to the code whatever the first request has already done.
  await page.getByTestId('create-account-button').tap();

  await page.getByTestId('code').fill(await codeFor(house, email, 'sign-up'));
  // The answer to the confirmation gets lost as well. There is no second tap here, so the app has
  // to reach the account by itself.
  await loseAnswer();
  await page.getByTestId('confirm-code-button').tap();
  await expectAccountOf(page, email);
});

test('who signs in is still signed in after a reload', async ({ page }) => {
  await enterEmail(page, BUYER);
  await enterPassword(page, 'not-the-password');
  // The message is expected in two places on the page at once.
  await expect(page.getByText('The combination of email and password')).toHaveCount(2);
  await enterPassword(page, PASSWORD);
  await expectAccountOf(page, BUYER);
  await page.reload();
  // The reload stays on the settings, so the address is looked for directly, without opening the
  // menu again.
  await expect(page.getByText(BUYER)).toBeVisible();
});

test('who comes back after the tokens have run out is still signed in', async ({ page, house }) => {
  // The lifetime must be shortened before signing in, because that is when the first tokens are
  // issued. The next control call puts it back to an hour for tokens issued later.
  await house.control('identity', { tokenSeconds: 5 });
  await signIn(page, BUYER);
  await house.control('identity', { tokenSeconds: 3600 });
  // They have also run out when the app has renewed them by itself.
  const haveRunOut = () =>
    page.evaluate(() => {
      // The stored time is in seconds and `Date.now()` in milliseconds. A stored 1000 at 998,000
      // ms leaves 2 seconds.
      const secondsLeft = Number(localStorage.getItem('tokenExpiryTime')) - Date.now() / 1000;
      // Below -1 the tokens have been out for over a second. More than 60 can only come from a
      // renewal, since the first ones lasted 5 seconds.
      return secondsLeft < -1 || secondsLeft > 60;
    });
  await expect.poll(haveRunOut).toBe(true);
  await page.reload();
  await expectAccountOf(page, BUYER);
  // Saving a name shows that the services accept the renewed session, not merely that the page
  // still displays an account.
  await editProfile(page);
  await saveFirstName(page, 'Ada');
  await expect(page.getByText('Ada Reed')).toBeVisible();
});

test('while the identity service is silent a returning user sees Home, stays signed in and can log out', async ({
  page,
  house,
}) => {
  await house.control('identity', { tokenSeconds: 5 });
  await signIn(page, BUYER);
  // Holds back the next 100 requests to the identity service by 600,000 ms, ten minutes each. It
  // comes after signing in, which needs that service itself.
  await house.control('next', { path: '/identity/*', delay: 600_000, times: 100 });
  const secondsLeft = () =>
    page.evaluate(() => Number(localStorage.getItem('tokenExpiryTime')) - Date.now() / 1000);
  // Unlike in the test before, a renewal need not be allowed for, because the service is held
  // back.
  await expect.poll(secondsLeft).toBeLessThan(-1);
  await page.reload();
  await expect(page.getByText('Closing Round the Clock').first()).toBeVisible();
  // Logging out has to work on the device alone, without waiting for the silent service.
  await logOut(page);
});

/**
 * Expects the page with the e-mail button in front and the address already known to it. The tap
 * asks for the code, so the code is fetched only afterwards.
 */
async function askForResetCode(page: Page, house: AuctionHouse, email: string): Promise<void> {
  await page.getByTestId('enter-email-button').tap();
  await expect(page.getByRole('heading', { name: 'Create a new password' })).toBeVisible();
  await page.getByTestId('code').fill(await codeFor(house, email, 'password-reset'));
}

/**
 * Leaves the code field alone, so it can be called again after a refused password.
 */
async function setPassword(page: Page, password: string): Promise<void> {
  await page.getByTestId('password').fill(password);
  await page.getByTestId('confirmPassword').fill(password);
  await page.getByTestId('reset-password-button').tap();
}

test('a forgotten password is replaced with a code', async ({ page, house }) => {
  await enterEmail(page, BUYER);
  const forgot = page.getByText('Forgot password?');
  // The page before it has a button of the same name.
  await expect(forgot).toBeVisible();
  // Waits for the button of the next page, as one tap may come before the link responds.
  await tapUntil(forgot, page.getByTestId('enter-email-button'));
  await askForResetCode(page, house, BUYER);
  // This is the buyer's current password and must be refused. The second try keeps the code
  // already entered, so the refusal must not use it up.
  await setPassword(page, PASSWORD);
  await expect(page.getByRole('alert')).toHaveText(/cannot be any of your previous passwords/);
  await setPassword(page, 'Another-456');
  await expect(page.getByText('You successfully updated your password.')).toBeVisible();
  // After the reset the app is back at the password step and still knows the address, so only the
  // password is entered.
  await enterPassword(page, 'Another-456');
  await expectAccountOf(page, BUYER);
});

test('an older account moves over with a new password', async ({ page, house }) => {
  const email = 'older@velmor.test';
  await enterEmail(page, email);
  // For this account, entering the address leads to the reset instead of the password. From here
  // on the steps are those of a forgotten password.
  await expect(page.getByText('Your password has expired and must be reset.')).toBeVisible();
  await askForResetCode(page, house, email);
  await setPassword(page, 'Another-456');
  await expect(page.getByText('You successfully updated your password.')).toBeVisible();
  await enterPassword(page, 'Another-456');
  await expectAccountOf(page, email);
});

test.describe('with Pexa', () => {
  // The button depends on this flag, so it is set before a test opens the sign-in page.
  test.beforeEach(({ house }) => house.control('flags', { 'signin-with-pexa': 'on' }));

  // On Pexa's page the people are buttons named by their address, so `name` is an e-mail address
  // here.
  const start = async (page: Page, name: string) => {
    await page.goto('/signIn');
    await page.getByTestId('pexa-button').tap();
    await page.getByRole('button', { name }).tap();
  };

  test('an account that has the same address is linked with a code', async ({ page, house }) => {
    const email = 'pexa-unlinked@velmor.test';
    await start(page, email);
    const code = page.getByTestId('otp-input-hidden');
    await expect(code).toBeFocused();
    const right = await codeFor(house, email, 'pexa-link');
    // The wrong code is picked to differ from the right one: 000000 normally, 111111 if the right
    // one happens to be 000000.
    await page.keyboard.type(right === '000000' ? '111111' : '000000');
    await expect(page.getByTestId('otp-input-error')).toHaveText(/incorrect/);
    // Typing goes to whatever has the focus and adds to what is there, so the field must be empty
    // before the right code follows.
    await expect(code).toHaveValue('');
    // No button is tapped afterwards: the last digit sends the code.
    await page.keyboard.type(right);
    await expectAccountOf(page, email);
  });

  test('somebody without an account gets one', async ({ page, house }) => {
    const email = 'pexa-new@velmor.test';
    await start(page, email);
    await page.getByTestId('create-account-button').tap();
    await expect(page.getByTestId('otp-input-hidden')).toBeFocused();
    // A new account is confirmed with a code of the same purpose as a linked one.
    await page.keyboard.type(await codeFor(house, email, 'pexa-link'));
    await expectAccountOf(page, email);
  });

  test('who closes the page before the accounts are linked is signed out', async ({ page }) => {
    await start(page, 'pexa-unlinked@velmor.test');
    await expect(page.getByTestId('otp-input-hidden')).toBeFocused();
    // Closing at the code must undo the half-finished sign-in; the menu then offers to sign in
    // again.
    await page.getByLabel('Close').tap();
    await openMenu(page);
    await expect(invitation(page)).toBeVisible();
  });

  test('a return that this app did not ask for signs nobody in', async ({ page }) => {
    // The app has not started a sign-in, so it knows no such state. It has to show an error and
    // the normal form, not exchange the code.
    await page.goto('/signInPexaRedirect?code=stolen&state=unknown');
    await expect(page.getByText('There was an error, please try again')).toBeVisible();
    await expect(page.getByTestId('enter-email-button')).toBeVisible();
  });
});

test('the phone number changes only after the user proved who they are', async ({
  page,
  house,
}) => {
  await house.control('flags', { 'step-up-requirement': 'on' });
  await signIn(page, BUYER);
  await expectAccountOf(page, BUYER);
  await editProfile(page);
  // Editing first asks for proof, and this choice has the code sent by e-mail with the purpose
  // `step-up`.
  await page.getByText('Email me').tap();
  await expect(page.getByTestId('otp-input-hidden')).toBeFocused();
  await page.keyboard.type(await codeFor(house, BUYER, 'step-up'));
  // The focus comes back to the form, and scrolls it.
  await expect(page.getByTestId('account-settings').getByLabel('Close')).toBeFocused();
  await page.getByLabel('First Name').fill('Daniela');
  await page.getByLabel('Phone Number').fill('+1 202 555 0177');
  // Enter in the field sends the form, so this covers saving without the button.
  await page.getByLabel('Phone Number').press('Enter');
  await expect(page.getByText('Changes have been saved')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Daniela Reed')).toBeVisible();
  // The pattern leaves open what stands between the groups: "+1 202 555 0177" and "(202) 555-0177"
  // both fit.
  await expect(page.getByText(/202.*555.*0177/)).toBeVisible();
});

test('address and text messages are changed and stay so', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/settings');
  await page.getByRole('button', { name: 'Edit Shipping Address' }).tap();
  await page.getByLabel('City').fill('Rivertown');
  await page.getByRole('button', { name: 'Save' }).tap();
  const saved = page.getByText('Changes have been saved');
  await expect(saved).toBeVisible();
  // The same message appears after the next change. Unless it has gone first, the later check
  // would pass on the old one.
  await expect(saved).toBeHidden();

  const consent = page.getByTestId('sms-consent');
  // The box may start either way, so its state is read before the tap and the opposite is expected
  // after the reload.
  const wasChecked = await consent.isChecked();
  await consent.tap();
  await expect(saved).toBeVisible();
  await page.reload();
  await expect(page.getByText(/^Rivertown, /)).toBeVisible();
  await expect(consent).toBeChecked({ checked: !wasChecked });
});

test('a new password holds from the next sign-in on', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/settings');
  await page.getByRole('button', { name: 'Edit Password' }).tap();
  await page.getByLabel('Current Password').fill(PASSWORD);
  await page.getByLabel('New Password').fill('Another-456');
  await page.getByLabel('Confirm Password').fill('Another-456');
  await page.getByRole('button', { name: 'Save' }).tap();
  await expect(page.getByText('Your password has been changed')).toBeVisible();
  // Only a fresh sign-in proves the new password, since the running session would go on without
  // it.
  await logOut(page);
  await enterEmail(page, BUYER);
  await enterPassword(page, 'Another-456');
  await expectAccountOf(page, BUYER);
});

test('a session that the services refuse ends', async ({ page, house }) => {
  await signIn(page, BUYER);
  await expectAccountOf(page, BUYER);
  // The session is still valid in the browser's own records. The app learns of the refusal when it
  // talks to the services after the reload.
  await house.control('identity/refuse', { email: BUYER });
  await page.reload();
  await expect(invitation(page)).toBeVisible();
});

test('another window follows who is signed in', async ({ page, context }) => {
  await signIn(page, BUYER);
  await expectAccountOf(page, BUYER);
  // A page of the same context shares its storage with the first one, as two windows of one
  // browser do.
  const other = await context.newPage();
  await other.goto('/account');
  await other.getByRole('button', { name: 'Log Out' }).tap();
  // The first page is neither reloaded nor tapped here, so it must notice the sign-out by itself.
  await expect(invitation(page)).toBeVisible();
  await signIn(other, 'seller@velmor.test');
  // It must also take over the new person, not just the fact that somebody signed in.
  await expectAccountOf(page, 'seller@velmor.test');
});

test('after signing out only the remembered address is left', async ({ page }) => {
  await signIn(page, BUYER);
  await expectAccountOf(page, BUYER);
  await logOut(page);

  const left = () =>
    page.evaluate(() =>
      Object.entries(localStorage)
        .filter(([key, value]) => /velmor\.test|Reed|eyJ/.test(key + value))
        .map(([key]) => key),
    );
  // Polled because the invitation may show before the storage is fully cleared. The list must hold
  // exactly this one key.
  await expect.poll(left).toEqual(['lastUserEmail']);
  await tapUntil(invitation(page), page.getByTestId('email'));
  // The one thing kept has a use: the form comes up with the address filled in.
  await expect(page.getByTestId('email')).toHaveValue(BUYER);
});
