/*
 * Auctions are found through the calendar's filters and through the page of a closed auction, and
 * both ways must end at a list of lots. The calendar test is one long path in which later steps
 * build on the filters set before, including across a reload. The URL is checked along with the
 * cards, since it carries the choice through reload and history.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './house';

/**
 * Without `exact`, 'Weekly Auction' would also match 'Weekly Auction, Last Week', and the checks
 * that tell the two apart would fail.
 */
const card = (page: Page, title: string) => page.getByRole('heading', { name: title, exact: true });
const showResults = (page: Page) => page.getByRole('button', { name: /^Show \d+ Results$/ });

test('the calendar is narrowed down by state, title and date, and leads to the lots', async ({
  page,
}) => {
  const filter = page.getByRole('button', { name: 'Filter' });
  await page.goto('/AuctionsCalendar');
  await expect(card(page, 'Creatures & Cartridges')).toBeVisible();

  await filter.tap();
  await page.getByRole('checkbox', { name: 'Live' }).tap();
  await showResults(page).tap();
  await expect(card(page, 'Weekly Auction')).toBeVisible();
  await expect(card(page, 'Creatures & Cartridges')).toBeHidden();
  // One step back must undo the whole filter, so the auction that 'Live' had hidden returns.
  await page.goBack();
  await expect(card(page, 'Creatures & Cartridges')).toBeVisible();

  await filter.tap();
  await page.getByRole('checkbox', { name: 'Ended' }).tap();
  // Capitals are typed on purpose: the title reads 'Weekly', so the match must ignore case.
  await page.getByRole('textbox', { name: 'Search Auctions' }).fill('WEEKLY');
  await showResults(page).tap();
  await expect(page).toHaveURL(/Completed=Completed/);
  await page.reload();
  await expect(card(page, 'Weekly Auction, Last Week')).toBeVisible();
  await expect(card(page, 'Weekly Auction')).toBeHidden();

  // The calendar opens on today. From then on there is only the auction that still runs.
  await filter.tap();
  // This second tap on 'Ended' takes the tick away again, leaving the date to do the narrowing.
  await page.getByRole('checkbox', { name: 'Ended' }).tap();
  await page.getByRole('button', { name: 'Calendar' }).first().tap();
  // The pressed button is the day already selected, so tapping it picks today without the test
  // having to know the date.
  await page.getByRole('button', { pressed: true }).tap();
  await showResults(page).tap();
  await expect(card(page, 'Weekly Auction')).toBeVisible();
  await expect(card(page, 'Weekly Auction, Last Week')).toBeHidden();

  await page.getByRole('link', { name: 'View Auction: Weekly Auction', exact: true }).tap();
  await expect(page).toHaveURL(/\/buy\?Auctions=/);
  await page.goBack();
  await expect(card(page, 'Weekly Auction')).toBeVisible();
});

test.describe('in a wide window', () => {
  // The tests in this block use `click`, because `tap` needs a context with touch.
  test.use({ viewport: { width: 1280, height: 900 }, hasTouch: false, isMobile: false });

  test('a picked day opens a page that no calendar covers, nor the one before it', async ({
    page,
  }) => {
    const arrow = page.getByRole('button', { name: 'Next month' });
    await page.goto('/AuctionsCalendar');
    await page.getByRole('button', { name: 'Calendar', exact: true }).first().click();
    await expect(arrow).toBeVisible();
    await page.getByRole('button', { pressed: true }).click();
    await expect(page).toHaveURL(/from=/);
    // A count of zero is stricter than being hidden: no page kept in the DOM may still hold an
    // open calendar. The same check is repeated after going back.
    await expect(arrow).toHaveCount(0);
    // The keyboard goes on from there.
    await expect(page.getByRole('button', { name: /^From, / })).toBeFocused();
    await page.goBack();
    await expect(page).not.toHaveURL(/from=/);
    await expect(arrow).toHaveCount(0);
  });
});

test('the page of a closed auction leads to what was sold in it', async ({ page }) => {
  await page.goto('/auction?auctionSlug=weekly-last');
  await expect(page.getByText('Auction Ended:')).toBeVisible();
  await page.getByRole('button', { name: /Visit Auction/ }).tap();
  await expect(page).toHaveURL(/show_only=Sold/);
  await expect(page.getByText(/^Ended: /).first()).toBeVisible();
});
