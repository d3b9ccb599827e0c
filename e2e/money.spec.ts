/*
 * Follows the money of an account: a buyer pays and tracks orders, a seller looks through the
 * balance and saves statements, and a payout account is set up. Lists and amounts are compared
 * with what they showed before, after a wait for the first content. Downloads, dialogs and new
 * windows are awaited together with the tap that causes them, since an event that fires before
 * anyone listens is lost.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './house';
import { beSignedIn } from './people';

const BUYER = 'buyer@velmor.test';
const SELLER = 'seller@velmor.test';

/** A busy machine needs its time to open the app, or to fetch a further part of it. */
const FIRST_LOAD = { timeout: 30_000 };

/** Only what is in front: pages beneath stay as they were. */
const shown = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true });

/** The next file, and the notice that comes with it. */
async function download(page: Page, press: () => Promise<void>): Promise<string> {
  // `press` is a function, so it starts only after both waits are listening. The dialog has to be
  // accepted, because an open one blocks the page.
  const [file] = await Promise.all([
    page.waitForEvent('download'),
    page.waitForEvent('dialog').then((dialog) => dialog.accept()),
    press(),
  ]);
  // Only the suggested name is looked at, not what is in the file.
  return file.suggestedFilename();
}

test('an unpaid purchase is paid, and shows as paid on the way back', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/purchases');
  const due = page.getByText('Total Amount Due').locator('..');
  // `textContent` below reads just once, so the amount has to be there first.
  await expect(due).toContainText('$', FIRST_LOAD);
  const dueBefore = (await due.textContent()) ?? '';
  const purchase = page
    .getByTestId(/^purchase-/)
    .filter({ hasText: '50009' })
    .first();
  // Rows further down exist only once the list was scrolled to them.
  await page.mouse.move(200, 500);
  // Each round scrolls 400 pixels further and looks for 300 ms. With the usual timeout, a round
  // whose row is not there yet would take seconds.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(purchase.getByText('Unpaid')).toBeVisible({ timeout: 300 });
  }).toPass();
  await purchase.getByRole('button', { name: 'Pay Now' }).tap();
  await expect(page.getByTestId('checkout-total')).toContainText('$', FIRST_LOAD);
  await page.getByTestId('confirm-order').tap();
  await expect(page.getByTestId('confirmation-header-text')).toBeVisible(FIRST_LOAD);

  // Back over the checkout.
  await page.goBack();
  await page.goBack();
  await expect(purchase.getByText('Not Yet Shipped')).toBeVisible();
  await expect(purchase.getByRole('button', { name: 'Pay Now' })).toHaveCount(0);
  // Back to the top, where the total is; the list was left scrolled down to the purchase.
  await page.mouse.wheel(0, -9000);
  await expect(due).not.toHaveText(dueBefore);
});

test('a parcel of two numbers is followed at both carriers', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/purchases');
  await shown(page, 'Orders').tap();
  await shown(page, 'Paid').tap();
  // `disabled: false` passes over orders whose button is off.
  await page.getByRole('button', { name: 'Track Order', disabled: false }).first().tap();
  await expect(page.getByText('Your order has shipped')).toBeVisible();
  // One parcel, two numbers: each link must open a window of its own that shows that same number.
  for (const number of ['9400111899223197428490', '986578788855']) {
    const [carrier] = await Promise.all([
      page.waitForEvent('popup'),
      page.getByRole('link', { name: number }).tap(),
    ]);
    await expect(carrier.getByText(number)).toBeVisible();
  }

  // A tablet that is turned shows the same orders as a table.
  await page.getByRole('button', { name: 'Close' }).filter({ visible: true }).tap();
  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(shown(page, 'Order #')).toHaveCount(1);
  await expect(page.getByRole('link', { name: '50008' })).toBeVisible();
});

test('a seller pages through the balance and saves statements', async ({ page, house }) => {
  await beSignedIn(page, house, SELLER);
  // The balance would open beneath the payouts, as a second page to load.
  await page.goto('/account/payouts');
  const movements = page.getByText('Ending Balance').filter({ visible: true });
  await expect(movements.first()).toBeVisible(FIRST_LOAD);
  const newest = await movements.first().locator('..').textContent();
  await page.getByRole('button', { name: '3', exact: true }).filter({ visible: true }).tap();
  // Waits until the third page, with its five rows, has taken the place of the first. The next
  // line reads only once and could otherwise still find the old row.
  await expect(movements).toHaveCount(5);
  expect(await movements.first().locator('..').textContent()).not.toBe(newest);

  const auction = page.getByRole('link', { name: 'Silver Age Comics' }).filter({ visible: true });
  // Only the fixed part of the name is checked, here and for the CSV.
  expect(await download(page, () => auction.first().tap())).toContain('Invoice-');
  const csv = page.getByRole('button', { name: 'Download CSV' }).filter({ visible: true });
  expect(await download(page, () => csv.tap())).toContain('Velmor Balance Transactions');
});

test('a payout account is set up, and is complete from then on', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/payouts');
  const method = page.getByRole('button', { name: 'Payout Method' });
  await method.tap();
  const [provider] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Set Up Stripe Payouts' }).tap(),
  ]);
  await provider.getByRole('button', { name: 'Set up the account' }).tap();
  await expect(provider.getByText('It is complete.')).toBeVisible();
  await provider.close();

  // After a reload the page has to load the state of the account again, so "complete" cannot come
  // from what it still remembered.
  await page.reload();
  await method.tap();
  await expect(page.getByText('Stripe Payout Account:')).toBeVisible();
});
