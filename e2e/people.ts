import { expect, type Locator, type Page } from '@playwright/test';
import { type AuctionHouse, beKnown } from './house';

/** The password of everybody that the house knows from the start. */
export const PASSWORD = 'Velmor-123';

/**
 * Taps until what it leads to is there. The app takes a tap for a stray one where another has just
 * brought up what lies under the finger: journeys are quicker than people.
 */
export async function tapUntil(control: Locator, next: Locator): Promise<void> {
  await expect(async () => {
    if (await control.isVisible()) await control.tap();
    await expect(next).toBeVisible({ timeout: 2000 });
  }).toPass();
}

/** On which half of its button the last press of a page was. */
const lastHalves = new WeakMap<Page, number>();

/**
 * Presses a button that may have taken another's place: on its other half, as the app takes the
 * second of two quick taps at one point for a stray one, too.
 */
export async function press(button: Locator): Promise<void> {
  const half = lastHalves.get(button.page()) === 1 ? 0 : 1;
  lastHalves.set(button.page(), half);
  await button.waitFor();
  const { width = 0, height = 0 } = (await button.boundingBox()) ?? {};
  await button.tap({ position: { x: width * (0.1 + 0.8 * half), y: height / 2 } });
}

/**
 * Ticks a box or picks an option. The press may count as a stray one, as above; a second one would
 * take it back, so that each looks first.
 */
export async function choose(choice: Locator): Promise<void> {
  await expect(() => choice.check()).toPass();
}

export async function enterEmail(page: Page, email: string): Promise<void> {
  await page.goto('/signIn');
  await page.getByTestId('email').fill(email);
  await page.getByTestId('enter-email-button').tap();
}

export async function enterPassword(page: Page, password: string): Promise<void> {
  await page.getByTestId('password').fill(password);
  await page.getByTestId('sign-in-button').tap();
}

/** Signs in through the app's own pages, as a user would, and ends at Home. */
export async function signIn(page: Page, email: string): Promise<void> {
  await enterEmail(page, email);
  await enterPassword(page, PASSWORD);
  await expect(page.getByTestId('orv-footer-sign-up-now')).toHaveText('Get Started');
}

/** What the app keeps of people who have signed in, by house and person. */
const sessions = new Map<string, Record<string, string>>();

async function signInElsewhere(
  page: Page,
  house: AuctionHouse,
  email: string,
): Promise<Record<string, string>> {
  const context = await page
    .context()
    .browser()
    ?.newContext({ baseURL: house.origin, hasTouch: true, isMobile: true });
  const other = await context?.newPage();
  if (!context || !other) throw new Error('No browser to sign in with');
  await beKnown(other);
  await signIn(other, email);
  const kept = await other.evaluate(() => ({ ...localStorage }));
  await context.close();
  return kept;
}

/**
 * Opens the app as somebody who signed in some time ago, for journeys that are about something else.
 * Call it before the first `goto`.
 */
export async function beSignedIn(page: Page, house: AuctionHouse, email: string): Promise<void> {
  const key = `${house.origin} ${email}`;
  const kept = sessions.get(key) ?? (await signInElsewhere(page, house, email));
  sessions.set(key, kept);
  await page.addInitScript((entries) => {
    // Once: a sign-out must survive a reload.
    if (sessionStorage.getItem('was-signed-in')) return;
    sessionStorage.setItem('was-signed-in', 'yes');
    for (const [name, value] of Object.entries(entries)) localStorage.setItem(name, value);
  }, kept);
}
