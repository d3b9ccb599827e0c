/*
 * Checks that a lot page keeps the right time and standing when the phone's clock is wrong, the
 * house's clock has moved or no live connection can be made. Each test sets up its disturbance
 * before opening the lot, so the page meets it from the start. The clock tests also wait until the
 * house lists a live topic for lots.
 */
import { expect, test } from './house';
import { beSignedIn } from './people';

const FIVE_MINUTES = 5 * 60 * 1000;

test('on a phone whose clock is five minutes fast, a lot can be bid on in its last minutes', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  // Installed before the page opens. By its own clock, five minutes ahead, a lot with two minutes
  // left would have ended three minutes ago; the page has to show one minute and some seconds.
  await page.clock.install({ time: Date.now() + FIVE_MINUTES });
  await page.goto('/item/ends-in-two-minutes/');
  await expect(
    page
      .getByText(/^1M \d+S$/)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
  await page
    .getByTestId(/^lot-quick-bid-button-1/)
    .first()
    .click();
  await page.getByTestId('bid-modal').getByText('Confirm Your Bid').click();
  await expect(page.getByTestId('bid-modal').getByText('You are the highest bidder')).toBeVisible();
  // The broker takes only addresses that were signed by its own time.
  await expect.poll(async () => JSON.stringify(await house.control('topics'))).toContain('Lots/');
});

test('a page that opens after the clock of the house was moved on goes by it', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await house.control('clock', { seconds: 30 * 60 });
  await page.goto('/item/ends-in-45-minutes/');
  // 45 minutes less the 30 the clock was moved leave about 15, which the pattern takes as 10 to
  // 19. A page going by its own clock would show about 45.
  const timeLeft = page.getByText(/^1\dM \d+S$/).filter({ visible: true });
  await expect(timeLeft.first()).toBeVisible();
  await expect.poll(async () => JSON.stringify(await house.control('topics'))).toContain('Lots/');
});

test('where no live connection can be made, the page still learns that the user was outbid', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, 'buyer@velmor.test');
  await page.routeWebSocket(/mqtt/, (socket) => socket.close());
  await page.goto('/item/led-by-the-buyer/');
  const standing = page.getByTestId('lot-status');
  await expect(standing).toContainText('You are the highest bidder');
  await house.control('bid', { lotId: 'led-by-the-buyer' });
  // Without live messages the news has to arrive another way, hence the long limit.
  await expect(standing).toContainText("You've Been Outbid", { timeout: 25_000 });
});
