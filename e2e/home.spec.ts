/*
 * Drives Home in a browser against a local auction house, whose controls place rival bids, drop
 * connections and make chosen calls fail. Most checks compare what the page shows before and after
 * such an event, so the first reading has to come before the event. Prices on Home are followed
 * through one helper, which waits until a price has stopped moving. The last group swaps the phone
 * for a wide window and uses the keyboard alone.
 */
import type { Page, Response } from '@playwright/test';
import { type AuctionHouse, expect, test } from './house';
import { beSignedIn } from './people';

/**
 * The end of the test id holds the row and the place in it, so 'most-bids-1' finds the first card
 * and not the eleventh, whose id ends in 'most-bids-11'.
 */
const cardIn = (page: Page, row: string) =>
  page.locator(`[data-testid^="auction-item-"][data-testid$="-${row}"]`);

/** The first card of a row, and a rival's bid on it, which is over when its price has changed. */
async function watchPrice(page: Page, house: AuctionHouse, row: string) {
  const card = cardIn(page, `${row}-1`);
  // The third part between hyphens: 'auction-item-100011-most-bids-1' gives '100011'. An id that
  // itself had a hyphen would be cut short.
  const lotId = (await card.getAttribute('data-testid'))?.split('-')[2];
  const price = card.getByTestId('lot-bid-price');
  /** A new price is counted up to. */
  const readPrice = async () => {
    // Lives outside the retried block, so each try can compare with the one before. The first
    // compares with null and fails by design; readings of $500, $520, $550 and $550, 300
    // milliseconds apart, end with the fourth.
    let text: string | null = null;
    await expect(async () => {
      const before = text;
      text = await price.textContent();
      expect(text).toBe(before);
    }).toPass({ intervals: [300] });
    return text ?? '';
  };
  const bid = async (timeout = 5000) => {
    // Must be read before the bid is placed; a reading taken afterwards could already be the new
    // price, and the wait for a change would then fail.
    const before = await readPrice();
    await house.control('bid', { lotId });
    await expect(price).not.toHaveText(before, { timeout });
  };
  return { lotId, price, bid };
}

test('prices follow rival bids, even after a lost connection', async ({ page, house }) => {
  // Keeps other bids out, so a change of price comes from the bids placed here.
  await house.control('rivals', { active: false });
  await beSignedIn(page, house, 'buyer@velmor.test');
  await page.goto('/');
  const { bid } = await watchPrice(page, house, 'most-bids');
  // Live prices begin when the connection stands, a moment after the sign-in.
  await expect(() => bid()).toPass();
  // What was bid while nobody listened is asked for once the connection is back, five seconds later.
  await house.control('drop-connections', {});
  // The longer limit covers the five seconds before the reconnection and the request that follows.
  await bid(15_000);
  // Back at the normal limit of five seconds, this bid shows that live prices work again and not
  // just the one catch-up.
  await bid();
});

test('search and menu find the way, and Home is up to date afterwards', async ({ page, house }) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await page.goto('/');
  const { lotId, price, bid } = await watchPrice(page, house, 'most-bids');
  const oldPrice = (await price.textContent()) ?? '';

  await page.getByRole('button', { name: 'Search', exact: true }).tap();
  const field = page.getByRole('textbox', { name: 'Search all lots and listings' });
  // Typed key by key, as a person would. The next keys are added to these and make 'topflxyz',
  // which finds nothing, while `fill` later replaces the whole text.
  await field.pressSequentially('topfl');
  const result = page.getByRole('link', { name: /Topflight/ }).first();
  await expect(result).toBeVisible();
  await field.pressSequentially('xyz');
  await expect(page.getByText('No Results Found')).toBeVisible();
  await field.fill('topflight');
  await result.tap();
  await expect(page).toHaveURL(/\/item\/[\w-]*topflight/);
  await page.getByRole('button', { name: 'Back' }).last().tap();
  // The results are still there after going back, without typing again.
  await expect(result).toBeVisible();
  // Placed while Home is out of sight; on return its price has to differ from the one noted at the
  // start.
  await house.control('bid', { lotId });

  await page.getByRole('tab', { name: /home/i }).tap();
  await expect(price).not.toHaveText(oldPrice);
  // One more bid while Home is open shows that it also follows live again.
  await bid();

  await page.getByRole('button', { name: 'Menu' }).tap();
  await page.getByRole('button', { name: 'Auctions' }).tap();
  await page.getByRole('link', { name: 'Weekly Auctions' }).tap();
  await expect(page).toHaveURL(/\/buy\?auction_type=Weekly$/);
});

test('a search that failed without a network is done when that is back', async ({
  page,
  context,
}) => {
  await page.goto('/search');
  // The field is there before the page, with which the results' part of the app comes.
  await expect(page.getByRole('heading', { name: 'Popular Categories' })).toBeVisible();
  const field = page.getByRole('textbox', { name: 'Search all lots and listings' });
  await field.tap();
  // Cut off only after the page has loaded, so what fails is the search and not the page.
  await context.setOffline(true);
  await field.pressSequentially('topflight');
  await expect(page.getByText('Search is unavailable')).toBeVisible();
  await context.setOffline(false);
  // Nothing is typed after the network returns: the failed search has to be repeated by the page
  // itself.
  await expect(page.getByRole('link', { name: /Topflight/ }).first()).toBeVisible();
});

test('a starred lot joins the watch row, unless the house refuses', async ({ page, house }) => {
  await beSignedIn(page, house, 'new@velmor.test');
  await page.goto('/');
  const card = cardIn(page, 'featured-1');
  // Kept to recognise the same lot later in the watch row, where its card has another test id.
  const title = (await card.getByTestId(/title-link$/).getAttribute('aria-label')) ?? '';
  const star = card.getByTestId(/watch-list-icon$/);
  const watchList = page.getByRole('heading', { name: 'Watch List' });

  // The half second before the refusal leaves time to see the star already switched; without it
  // the change and its reversal could pass between two checks.
  await house.control('next', { path: '/api/watchlist', method: 'PUT', status: 500, delay: 500 });
  await star.click();
  await expect(star).toHaveAccessibleName('Remove from Watch List');
  await expect(star).toHaveAccessibleName('Add to Watch List');
  await expect(page.getByText(/there was an error on our end/)).toBeVisible();
  await expect(watchList).toHaveCount(0);
  // Measured after the refusal, just before the star is pressed again, so a shift caused by the
  // new row would show.
  const place = await star.boundingBox();
  await star.click();
  await expect(watchList).toBeVisible();
  // The new row pushes nothing away from under the finger.
  expect(await star.boundingBox()).toEqual(place);
  await expect(cardIn(page, 'watch-list-1').getByLabel(title).first()).toBeVisible();
});

test('a refresh that fails takes nothing away', async ({ page, house }) => {
  await page.goto('/');
  const tile = page.getByRole('link', { name: 'Weekly Auction', exact: true });
  await expect(tile).toBeVisible();
  await expect(cardIn(page, 'highest-bids-1')).toBeVisible();
  // Home is left first, because the refresh under test is the one that happens on coming back.
  await page.getByRole('tab', { name: /search/i }).tap();

  // The wildcard and the high count make the whole refresh fail, not just its first call.
  await house.control('next', { path: '/api/*', times: 100, status: 500 });
  const isFailure = (path: string) => (reply: Response) =>
    reply.url().endsWith(path) && reply.status() === 500;
  // The waits are set up before the tap, since an answer that came earlier would be missed. Calls
  // for lots share one address, so the row is recognised by the body of the request.
  const failures = [
    page.waitForResponse(isFailure('/api/auctions')),
    page.waitForResponse(
      (reply) =>
        isFailure('/api/lots')(reply) && /Highest_Bids/.test(reply.request().postData() ?? ''),
    ),
  ];
  await page.getByRole('tab', { name: /home/i }).tap();
  await Promise.all(failures);
  // The page has drawn what it made of the answers.
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))));
  await expect(tile).toBeVisible();
  await expect(cardIn(page, 'highest-bids-1')).toBeVisible();
});

test('a guest who stars a lot is asked to sign in, also after two quick taps', async ({ page }) => {
  await page.goto('/');
  // The double click would expose a second tap that closes the dialog or opens it twice.
  await cardIn(page, 'featured-1')
    .getByTestId(/watch-list-icon$/)
    .dblclick();
  await expect(page.getByText('Must be signed in to watch a lot')).toBeVisible();
  await page.getByRole('dialog').getByTestId('signin-signup-button').click();
  await expect(page).toHaveURL(/\/signIn$/);
});

test('an auction opens the lots that it has, beside the page on request', async ({ page }) => {
  await page.goto('/');
  const auction = page.getByRole('link', { name: 'Weekly Auction', exact: true });
  // Listening starts before the click, or the new tab could open unnoticed.
  const opened = page.context().waitForEvent('page');
  // Stands for Command on macOS and Control elsewhere, the usual way to open a link in a new tab.
  await auction.click({ modifiers: ['ControlOrMeta'] });
  await expect(await opened).toHaveURL(/\/buy\?Auctions=weekly-current$/);
  await expect(page).toHaveURL(/\/$/);

  // The page isn't loaded anew.
  await page.evaluate(() => Object.assign(window, { isSame: true }));
  await auction.click();
  await expect(page).toHaveURL(/\/buy\?Auctions=weekly-current$/);
  // The mark set on `window` would be gone after a full page load, so finding it proves that the
  // app changed pages by itself.
  expect(await page.evaluate(() => 'isSame' in window)).toBe(true);
});

test.describe('by keyboard in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 900 }, hasTouch: false, isMobile: false });

  test('the bar is skipped, and a new page tells its title', async ({ page }) => {
    await page.goto('/');
    const getStarted = page.getByRole('button', { name: 'Get Started' });
    await expect(getStarted).toBeVisible();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Tab');
    await expect(page.getByRole('link', { name: 'Skip to Main' })).toBeFocused();
    await page.keyboard.press('Enter');
    // The skip link moves the focus without changing the address, so the next Enter presses this
    // button and opens the welcome page.
    await expect(getStarted).toBeFocused();
    await expect(page).toHaveURL(/\/$/);
    await page.keyboard.press('Enter');
    await expect(page.getByRole('heading', { name: 'Welcome to Velmor' })).toBeFocused();
  });
});
