/*
 * Checks single widgets by keyboard and touch, on a gallery page that shows them without the rest
 * of the app. The gallery is built into a temporary folder before the tests and removed after
 * them. Each test opens it at the section that it needs, which the query names, and starts there
 * with a fresh browser page.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { buildGallery } from './gallery/buildGallery';

// One after the other: they share a page that takes a while to build.
test.describe.configure({ mode: 'default' });

/**
 * Both are set in beforeAll, so they can be read only while a test runs. After a failed test
 * Playwright goes on in a new worker, which builds the gallery again in a folder of its own.
 */
let gallery = '';
let folder = '';
test.beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'velmor-widgets-'));
  gallery = await buildGallery(folder);
});
test.afterAll(() => rmSync(folder, { recursive: true }));

async function open(page: Page, section: string) {
  await page.goto(`${gallery}?section=${section}`);
}

test('check boxes, options and switches obey the keyboard', async ({ page }) => {
  await open(page, 'fields');
  const box = page.getByRole('checkbox').first();
  await box.press('Space');
  await expect(box).toBeChecked();
  // Enter has to switch the box too, which a browser's own check box doesn't do. Here it takes
  // back what Space did.
  await box.press('Enter');
  await expect(box).not.toBeChecked();

  await open(page, 'choices');
  await page.getByRole('radio', { name: 'Ending soon' }).press('ArrowDown');
  // Space goes to whatever has the focus, so the arrow must have moved it to the next option.
  await page.keyboard.press('Space');
  await expect(page.getByRole('radio', { name: 'Newly listed' })).toBeChecked();
  const shopMode = page.getByRole('switch').first();
  await shopMode.press('Space');
  await expect(shopMode).toBeChecked();
});

test('a date is picked with the arrow keys, and Escape leaves the calendar', async ({ page }) => {
  await open(page, 'fields');
  const field = page.getByRole('textbox', { name: 'Date of birth' });
  const opener = page.getByRole('button', { name: 'Calendar' }).first();
  await opener.press('Enter');
  await expect(page.getByRole('button', { name: 'Previous month' })).toBeFocused();
  // Down is a week later and left a day earlier: from July 4 to July 11, then to July 10.
  await page.getByRole('button', { name: 'Wednesday, July 4, 1990' }).press('ArrowDown');
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Enter');
  await expect(field).toHaveValue('07/10/1990');

  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Next month' })).toBeHidden();
  await expect(opener).toBeFocused();
});

test('a prompt leaves most of the page in view, where a press closes it', async ({ page }) => {
  await open(page, 'prompt');
  const prompt = page.getByRole('dialog');
  await expect(prompt.getByRole('button', { name: 'Close' })).toBeFocused();
  // On a page 915 high this point lies in the upper third, which the prompt must leave free.
  await page.touchscreen.tap(200, 300);
  await expect(prompt).toHaveCount(0);
});

test('a field in error says so, and a button is called by its title', async ({ page }) => {
  await open(page, 'fields');
  // The section has several fields called Email; nth counts from 0, so this is the second.
  await expect(page.getByRole('textbox', { name: 'Email' }).nth(1)).toHaveAccessibleDescription(
    'Enter a valid email address',
  );
  await open(page, 'prompt');
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
});

test('a modal takes the focus and gives it back, and its toast leaves the buttons free', async ({
  page,
}) => {
  await open(page, 'modal');
  // Playwright presses only what nothing covers.
  const toast = page.getByTestId('error-toast');
  await expect(toast).toBeVisible();
  // A trial click makes all the checks of a real one, but presses nothing, so the modal stays
  // open.
  await page.getByRole('button', { name: 'Cancel' }).click({ trial: true });
  await page.getByRole('button', { name: 'Save' }).click({ trial: true });
  await expect(toast).toBeVisible();

  await page.keyboard.press('Escape');
  // The section starts with its modal open. It is closed and opened again by its button, so that
  // there is an opener to which the focus can return.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const opener = page.getByRole('button', { name: 'Edit address' });
  await opener.press('Enter');
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Back' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
  // The keyboard also finds it again later.
  await page.keyboard.press('Tab');
  // A button that only a script could focus would pass the check above, but fail the way back by
  // Shift+Tab.
  await expect(opener).not.toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(opener).toBeFocused();
});
