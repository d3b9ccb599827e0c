/*
 * Walks through the app's notices, its embedded forms, the sell page and an unknown address,
 * checking what the page shows or where it has led after a step. Form values are read inside an
 * iframe with `fieldOf`, which finds a `dd` by the exact text of the `dt` before it. A test gets
 * its sign-in either from stored entries, through `beSignedIn`, or by typing where the app has
 * asked for it, through `signInHere`.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './house';
import { beSignedIn, enterPassword, PASSWORD, tapUntil } from './people';

/** What a field of the form in the page was filled with. */
const fieldOf = (page: Page, name: string) =>
  page.frameLocator('iframe').locator(`dt:text-is("${name}") + dd`);

test('from one notice to another, to a section of it, and back', async ({ page }) => {
  await page.goto('/useragreement');
  await page.getByRole('link', { name: /Agreement to Arbitrate/ }).tap();
  await expect(
    page.getByRole('heading', { name: 'Agreement to Arbitrate', exact: true }),
  ).toBeInViewport();

  await page.getByRole('link', { name: 'User Privacy Notice' }).first().press('Enter');
  // The slash in the pattern matters: without it, `/olduserprivacynotice` would match as well.
  await expect(page).toHaveURL(/\/userprivacynotice$/);
  await expect(page).toHaveTitle(/User Privacy Notice/);
  await page.getByRole('link', { name: 'March 1, 2024 to January 31, 2025' }).tap();
  await expect(page).toHaveURL(/\/olduserprivacynotice$/);

  // Two steps, since two notices were opened by link: from the old privacy notice to the current
  // one, then to the agreement.
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL(/\/useragreement$/);
  await expect(page).toHaveTitle(/User Agreement/);

  // By keyboard, before anything has the focus.
  await page.goto('/useragreement');
  // Waits for the page to be drawn; `End` pressed earlier would have nothing to scroll.
  await expect(page.getByRole('heading', { name: 'About Velmor' })).toBeInViewport();
  await page.keyboard.press('End');
  await expect(page.getByRole('link', { name: '(555) 555-0102' })).toBeInViewport();

  await page.goto('/userprivacynotice#california-privacy-notice');
  const california = page.getByRole('heading', { name: 'California Privacy Notice', exact: true });
  await expect(california).toBeInViewport();
});

test('a form knows who is signed in, and a guest fills it by its address', async ({
  page,
  house,
}) => {
  await page.goto('/delete-account?accountEmail=ann%2B1@example.com&reason=moved');
  await expect(fieldOf(page, 'accountEmail')).toHaveText('ann+1@example.com');
  await expect(fieldOf(page, 'reason')).toHaveText('moved');
  await expect(page.frameLocator('iframe').locator('#answer')).toContainText('"type":"urls"');
  await expect(page.locator('iframe')).toHaveCSS('height', '900px');

  // The entries are written by an init script, which runs at the next navigation, so the `goto`
  // below has to follow.
  await beSignedIn(page, house, 'buyer@velmor.test');
  // The address names somebody else on purpose: the account must win over `accountEmail`.
  await page.goto('/delete-account?accountEmail=eve@example.com');
  await expect(fieldOf(page, 'accountEmail')).toHaveText('buyer@velmor.test');
});

/** Signs in on the page that has opened. */
async function signInHere(page: Page) {
  // Unlike `enterEmail`, this doesn't go to `/signIn` itself: a fresh navigation would lose what
  // the app remembers of the page that asked.
  await page.getByTestId('email').fill('buyer@velmor.test');
  await page.getByTestId('enter-email-button').tap();
  await enterPassword(page, PASSWORD);
}

test('guests who want to sell are asked to sign in, or led Home', async ({ page }) => {
  await page.goto('/sell');
  await page.getByRole('button', { name: /close/i }).tap();
  await expect(page).toHaveURL(/\/$/);

  await page.goto('/sell');
  await page.getByRole('button', { name: 'Sign In' }).last().tap();
  await signInHere(page);
  // The form is on the page that asked, so its filled field shows both the return and the sign-in.
  await expect(fieldOf(page, 'email')).toHaveText('buyer@velmor.test');
});

test('who leaves the sign-in is not led back to the page that asked for it', async ({ page }) => {
  await page.goto('/sell');
  const email = page.getByTestId('email');
  await tapUntil(page.getByRole('button', { name: 'Sign In' }).last(), email);
  const getStarted = page.getByRole('button', { name: 'Get Started' });
  await tapUntil(page.getByRole('button', { name: 'Close' }).last(), getStarted);
  // Opens the sign-in a second time, now from another button. The earlier request from `/sell` was
  // given up by closing and must not count any more.
  await tapUntil(getStarted, email);
  await signInHere(page);
  await expect(getStarted).toBeHidden();
  await page.getByRole('tab', { name: 'Account' }).tap();
  await expect(page).toHaveURL(/\/accountMenu$/);
});

test('an unknown address leads on', async ({ page }) => {
  await page.goto('/no/such/page');
  await expect(page.getByText("The page you're looking for no longer exists.")).toBeVisible();
  await page.getByRole('link', { name: 'Keep Shopping' }).tap();
  await expect(page).toHaveURL(/\/buy$/);
});
