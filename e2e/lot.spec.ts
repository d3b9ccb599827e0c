/*
 * Plays through bidding on a lot page: winning, being outbid, losing the connection or the
 * session, and bids whose answer fails, is late or never comes. Small helpers find the parts of
 * the page, place a bid in two steps and hold calls back. The local auction house plays the rival
 * and causes the failures through its controls. Where a live message matters, the test first waits
 * until the house lists the lot's topic, because a bid placed earlier could go unheard.
 */
import type { Page, Request } from '@playwright/test';
import { type AuctionHouse, expect, test } from './house';
import { beSignedIn, PASSWORD, press } from './people';

/** Lots that are always there; see backend/README.md. */
const RIVAL_TO_500 = { slug: 'a-rival-goes-to-500', id: '100011' };
/**
 * The slug opens the page, while the id is what the controls and the live topics go by.
 */
const LED_BY_BUYER = { slug: 'led-by-the-buyer', id: '100021' };
const EXTENDED = { slug: 'extended-for-everybody' };

/** Home lies beneath, with prices of its own. */
const price = (page: Page) => page.getByTestId('lot-bid-price').filter({ visible: true }).first();
const quickBid = (page: Page) => page.getByTestId(/^lot-quick-bid-button-1/).first();
const modal = (page: Page) => page.getByTestId('bid-modal');
const standing = (page: Page) => page.getByTestId('lot-status');

async function openLot(page: Page, { slug }: { slug: string }) {
  // The long limit is for the first load; later checks on the same page use the normal one.
  await page.goto(`/item/${slug}/`);
  await expect(price(page)).toBeVisible({ timeout: 30_000 });
}

/** Bids in two steps: an amount, and its confirmation. */
async function bid(page: Page, amount: number) {
  await page.getByPlaceholder('Amount in $').first().fill(String(amount));
  await press(page.getByTestId(/^lot-place-bid-button/).first());
  await confirm(page);
}
const confirm = (page: Page) => press(modal(page).getByText('Confirm Your Bid'));
const goOn = (page: Page) => press(modal(page).getByText('Continue'));

/** Live messages come once the connection stands. */
async function listen(house: AuctionHouse, topic: string) {
  // The whole answer is searched as text, so a topic such as 'Lots/100011' is found wherever it
  // stands in it.
  await expect
    .poll(async () => JSON.stringify(await house.control('topics')), { timeout: 20_000 })
    .toContain(topic);
}

/** Keeps calls waiting until what it gives is called. */
async function hold(page: Page, calls: RegExp): Promise<() => void> {
  // A promise runs its callback at once, so the real function has replaced this empty one before
  // it is returned.
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  // All matching calls wait for the same promise. Once it is released, later ones pass straight
  // through, though the route stays in place.
  await page.route(calls, async (route) => {
    await isReleased;
    await route.continue();
  });
  return release;
}

/**
 * The array is returned empty and fills as the page sends bids, so this must be called before the
 * first one. It counts requests sent, whether or not an answer comes.
 */
function countBids(page: Page): Request[] {
  const sent: Request[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/api/place_bid') && request.method() === 'POST') sent.push(request);
  });
  return sent;
}

test('a bidder is outbid, first at once and then live, and leads again with two taps', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, RIVAL_TO_500);
  const sent = countBids(page);

  await quickBid(page).click();
  // Two quick taps on the confirmation must send one bid, which the count below checks.
  await modal(page).getByText('Confirm Your Bid').dblclick();
  await expect(modal(page).getByText("You've Been Outbid")).toBeVisible();
  expect(sent).toHaveLength(1);

  // Above the 500 that the rival goes to, so this bid takes the lead.
  await modal(page).getByPlaceholder('Amount in $').fill('700');
  await press(modal(page).getByText('Place Bid'));
  await confirm(page);
  await expect(modal(page).getByText('Congratulations')).toBeVisible();
  await goOn(page);
  await expect(standing(page)).toContainText('You are the highest bidder');

  await listen(house, `Lots/${RIVAL_TO_500.id}`);
  await house.control('bid', { lotId: RIVAL_TO_500.id });
  await expect(standing(page)).toContainText("You've Been Outbid");
  await quickBid(page).click();
  await confirm(page);
  await expect(modal(page).getByText('Congratulations')).toBeVisible();
});

test('a rival overtakes a chosen amount, and a lot that is sold closes its dialog', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, LED_BY_BUYER);
  await expect(standing(page)).toContainText('You are the highest bidder');
  await listen(house, `Lots/${LED_BY_BUYER.id}`);
  await quickBid(page).click();
  await expect(modal(page).getByText('Bid Confirmation')).toBeVisible();
  // Closing without bidding has to give the focus back to the button that opened the dialog, so a
  // keyboard user keeps the place.
  await modal(page).getByLabel('Close').click();
  await expect(quickBid(page)).toBeFocused();

  await quickBid(page).click();
  await expect(modal(page).getByText('Confirm Your Bid')).toBeVisible();
  // The rival bids while the confirmation is open, so the amount chosen there no longer suffices
  // and the dialog asks for more. 3000 then beats the rival's maximum of 2000.
  await house.control('bid', { lotId: LED_BY_BUYER.id, maximum: 2000 });
  await expect(modal(page).getByText(/^Please bid at least/)).toBeVisible();
  await modal(page).getByPlaceholder('Amount in $').fill('3000');
  await press(modal(page).getByText('Place Bid'));
  await confirm(page);
  await goOn(page);

  await page.getByText('Increase Max Bid').click();
  await expect(modal(page)).toBeVisible();
  // The first end leads into extra time, so the open dialog shows eight or nine minutes left. The
  // second one closes the sale and with it the dialog.
  await house.control('end', { lotId: LED_BY_BUYER.id });
  await expect(modal(page).getByText(/^[89]M/)).toBeVisible();
  await house.control('end', { lotId: LED_BY_BUYER.id });
  await expect(modal(page)).toHaveCount(0);
  await expect(standing(page)).toContainText('You won this lot');
});

test('whose session ends under a bid hears of both', async ({ page, house }) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, RIVAL_TO_500);
  await quickBid(page).click();
  await expect(modal(page).getByText('Confirm Your Bid')).toBeVisible();
  // Refused only once the confirmation is open, so the page learns of it through the bid itself.
  // The toast must then tell of the sign-out and name the lot.
  await house.control('identity/refuse', { email: 'buyer@velmor.test' });
  await confirm(page);
  await expect(page.getByText('Must be signed in to bid')).toBeVisible();
  const toast = page.getByTestId('error-toast').last();
  await expect(toast).toContainText('You were signed out. Please sign in again.');
  await expect(toast).toContainText('Factory Sealed Case');
});

test('a bid in extended bidding moves the end', async ({ page, house }) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, EXTENDED);
  const timeLeft = page.getByTestId('lot-time-left');
  // This pattern and the one after the bid exclude each other: 0 to 8 minutes before, 9 or 10
  // after. A clock that merely ran on could not satisfy both.
  await expect(timeLeft).toHaveText(/^[0-8]M/);
  await bid(page, 5000);
  await expect(modal(page).getByText('Congratulations')).toBeVisible();
  await goOn(page);
  await expect(timeLeft).toHaveText(/^(9|10)M/);
});

test('after a lost connection the page is right again', async ({ page, house, context }) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, RIVAL_TO_500);
  await listen(house, `Lots/${RIVAL_TO_500.id}`);
  // The page goes offline before its connection is dropped, so it can't reconnect in time to hear
  // the bid that follows.
  await context.setOffline(true);
  await house.control('drop-connections', {});
  await house.control('bid', { lotId: RIVAL_TO_500.id, maximum: 900 });
  await context.setOffline(false);
  // The new bidder's maximum is 900, but the price only rises past the 500 of the other rival, to
  // $550. The page has to fetch this, since no message told it.
  await expect(price(page)).toHaveText('$550', { timeout: 5000 });
});

test('a bid whose answer is lost is looked for, and tells its outcome', async ({ page, house }) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, RIVAL_TO_500);
  const sent = countBids(page);
  await house.control('next', { path: '/api/place_bid', kind: 'answer-lost' });
  // Holds back the lookup of the bid's outcome, so the uncertain state stays on screen long enough
  // to be checked.
  const tell = await hold(page, /bidding\/lots/);
  await bid(page, 700);
  const unknown = page.getByText("We don't know yet whether this went through.").last();
  await expect(unknown).toBeVisible();
  await expect(modal(page).getByText('Confirm Your Bid')).toBeEnabled();
  tell();
  await expect(modal(page).getByText('You are the highest bidder')).toBeVisible();
  await expect(modal(page).getByText('Continue')).toBeVisible();
  await expect(page.getByText('Sorry, there was an error on our end')).toHaveCount(0);
  // Still one request: the outcome was looked up, and the bid was not sent again.
  expect(sent).toHaveLength(1);

  // This one never arrives.
  await goOn(page);
  await house.control('next', { path: '/api/place_bid', kind: 'dropped' });
  await bid(page, 900);
  await expect(unknown).toBeVisible();
  await confirm(page);
  await expect(modal(page).getByText('Continue')).toBeVisible();
  // One request for the 700, and two for the 900: the one that was dropped and the repeated
  // confirmation.
  expect(sent).toHaveLength(3);
});

test('what the house refuses is told, and the page stays', async ({ page, house }) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, RIVAL_TO_500);
  await bid(page, 60_000);
  await expect(page.getByText('Insufficient Bidding Power')).toBeVisible();
  await page.getByLabel('Close').last().click();
  await expect(modal(page)).toHaveCount(0);

  // A refusal inside a successful answer: the status is 200, and just the body says INVALID, so a
  // page that checked the status alone would miss it.
  const answer = { statusCode: 200, body: { responseType: 'INVALID' } };
  await house.control('next', { path: '/api/place_bid', status: 200, body: answer });
  await bid(page, 600);
  await expect(page.getByText('Invalid bid. Please refresh and try again.')).toBeVisible();

  // Set before the lot ends, so the reloads that its end brings about fail; the price already
  // shown has to stay.
  await house.control('next', { path: '/api/lots', status: 500, times: 3 });
  await house.control('end', { lotId: RIVAL_TO_500.id });
  await expect(price(page)).toHaveText('$100');
});

test('whoever has left the page hears what became of a bid', async ({ page, house }) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await openLot(page, RIVAL_TO_500);
  const answer = await hold(page, /place_bid$/);
  // Below the rival's 500, so the answer, once it is let through, is that the bidder was outbid.
  await bid(page, 200);
  await modal(page).getByLabel('Close').click();
  await expect(modal(page)).toHaveCount(0);
  await page.getByRole('link', { name: 'Home Page' }).tap();
  // The lot page has to be gone before the answer is released; otherwise the message could appear
  // there and prove nothing about the toast.
  await expect(page.getByTestId('lot-time-left')).toHaveCount(0);
  answer();
  const toast = page.getByTestId('info-toast');
  await expect(toast).toContainText("You've Been Outbid");
  await expect(toast).toContainText('Factory Sealed Case');
});

test('a guest is led to the sign-in, which ends at Home', async ({ page }) => {
  await openLot(page, RIVAL_TO_500);
  await page.getByTestId(/^lot-place-bid-button/).click();
  await expect(page.getByText('Must be signed in to bid')).toBeVisible();
  await page.getByRole('dialog').getByTestId('signin-signup-button').click();
  await page.getByTestId('email').fill('buyer@velmor.test');
  await page.getByTestId('enter-email-button').tap();
  await page.getByTestId('password').fill(PASSWORD);
  await page.getByTestId('sign-in-button').tap();
  await expect(page.getByTestId('orv-footer-sign-up-now')).toBeVisible();
});

test('who lacks a card is led to the account, and the lot stays in its tab', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, 'new@velmor.test');
  await openLot(page, RIVAL_TO_500);
  await quickBid(page).click();
  await page.getByRole('dialog').getByText('Complete buyer profile').click();
  await expect(page).toHaveURL(/\/account/);
  // The tab returns to the lot that was open in it, not to the top of Home.
  await page.getByRole('tab', { name: /home/i }).tap();
  await expect(price(page)).toBeVisible();
});

test('a lot shows what its card knew, and loads again after a failure; unknown ones say so', async ({
  page,
  house,
}) => {
  await page.goto('/');
  const card = page.locator(
    '[data-testid^="auction-item-"][data-testid$="-featured-1-image-link"]',
  );
  await expect(card).toBeVisible();
  // Set after Home has loaded, so the failure meets the call made by the lot page. The time left
  // still shows, taken from what the card knew, and a press on the notice loads the lot again.
  await house.control('next', { path: '/api/lots', status: 500 });
  await card.click();
  const notice = page.getByTestId('load-failed').filter({ visible: true });
  await expect(page.getByTestId('lot-time-left')).toBeVisible();
  await notice.click();
  await expect(notice).toHaveCount(0);
  await expect(page.getByTestId('lot-time-left')).toBeVisible();
  await page.goto('/item/nobody-knows-it/');
  await expect(page.getByText('Lot Not Found')).toBeVisible();
});
