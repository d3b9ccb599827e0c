/*
 * Signs a buyer in, opens a listing and buys it or makes an offer, while `house` or a page route
 * delays, loses or refuses an answer. The trouble is set up before the press that sends the
 * request, because it applies to what comes after it. Then the tests check what the page says by
 * itself and, where a second sending would do harm, how many POSTs the page sent. Offers go
 * through the helpers in a set order: `enterOffer`, then `pickCard` if another card is wanted,
 * then `agree`.
 */
import { expect, type Page } from '@playwright/test';
import { test } from './house';
import { beSignedIn, press as pressButton, tapUntil } from './people';

const BUYER = 'buyer@velmor.test';

/**
 * Without `exact`, Playwright takes a name as a case-insensitive part of the label, so "Done" or
 * "Edit" could also match longer labels.
 */
const press = (page: Page, name: string) =>
  pressButton(page.getByRole('button', { name, exact: true }));

/** The purchases or offers that reach the services. */
function watchRequests(page: Page, path: string): string[] {
  // Handed back while still empty; the listener goes on filling the same array, so callers start
  // watching before they press and count at the end.
  const requests: string[] = [];
  page.on('request', (request) => {
    // `endsWith` leaves out paths with something behind them: a request to `/api/buy/offers/7`
    // does not count for `/api/buy/offers`. Reading the list is left out by its method.
    const isSent = request.method() === 'POST' && request.url().endsWith(path);
    // A POST without a body is kept as an empty string, so that it still counts.
    if (isSent) requests.push(request.postData() ?? '');
  });
  return requests;
}

/**
 * Ends at the step after the amount, where the card can be changed or the offer reviewed.
 */
async function enterOffer(page: Page, amount: string): Promise<void> {
  await press(page, 'Make Offer');
  await page.getByLabel('Enter Offer').fill(amount);
  await press(page, 'Continue');
}

/**
 * Works only after `enterOffer` and before the review. `card` is the part of the label behind
 * "Select", such as "amex 0002".
 */
async function pickCard(page: Page, card: string): Promise<void> {
  await page.getByRole('button', { name: 'Edit' }).tap();
  await page.getByRole('button', { name: `Select ${card}` }).tap();
}

/**
 * Goes from the card step through the review to sending. A test that must act just before the
 * offer is sent cannot use it.
 */
async function agree(page: Page): Promise<void> {
  await press(page, 'Review Offer');
  await page.getByRole('checkbox', { name: 'By checking this box' }).tap();
  await press(page, 'Agree & Make Offer');
}

test('a listing is bought once, however often it is asked for, and its order can be paid', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  const purchases = watchRequests(page, '/api/buy_it_now');
  await page.goto('/fixed-price/item/buy-it-now/');
  // The delay keeps the first purchase under way while the window is closed and opened again. With
  // a quick answer, the disabled button below would never be seen.
  await house.control('next', { path: '/api/buy_it_now', delay: 6000 });
  await press(page, 'Buy it Now');
  await press(page, 'Review & Confirm');
  await press(page, 'Close');
  await press(page, 'Buy it Now');
  // The new window must know of the purchase that the closed one began.
  await expect(page.getByRole('button', { name: 'Review & Confirm' })).toBeDisabled();
  await expect(page.getByText('Your Order Has Been Confirmed')).toBeVisible();
  // Counted only after the confirmation, so that a second purchase sent in the meantime would show
  // up here.
  expect(purchases).toHaveLength(1);

  await press(page, 'Checkout Order');
  await expect(page).toHaveURL(/\/checkout\/\d+/);
  await expect(page.getByTestId('checkout-total')).toContainText('$');
});

test('a purchase whose answer is lost is found', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/fixed-price/item/buy-it-now/');
  // Nothing is pressed again after this: the page has to find out by itself that the purchase went
  // through.
  await house.control('next', { path: '/api/buy_it_now', kind: 'answer-lost' });
  await press(page, 'Buy it Now');
  await press(page, 'Review & Confirm');
  await expect(page.getByText('Your Order Has Been Confirmed')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByTestId('listing-status')).toContainText('Order Confirmed');
  // "Buy it Now" is gone: the keyboard goes on from its place.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('link', { name: 'View Sales History' })).toBeFocused();
});

test('whoever leaves while a purchase is under way hears that it went through', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  // Only a placeholder. The promise below runs its function at once, so `leave` is the real
  // resolver before the route can use it.
  let leave = () => {};
  const hasLeft = new Promise<void>((resolve) => {
    leave = resolve;
  });
  await page.route('**/api/buy_it_now', async (route) => {
    // The purchase is carried out first and only its answer waits. The other way round, it would
    // not happen until the buyer had left.
    const response = await route.fetch();
    await hasLeft;
    await route.fulfill({ response });
  });
  await page.goto('/fixed-price/item/buy-it-now/');
  await press(page, 'Buy it Now');
  await press(page, 'Review & Confirm');
  await press(page, 'Close');
  const buyTab = page.getByRole('tab', { name: 'Buy', exact: true });
  await tapUntil(buyTab, page.getByText('Marketplace', { exact: true }));
  // Let go only once the marketplace is in view, so the confirmation has to appear away from the
  // listing.
  leave();
  await expect(page.getByText('Your Order Has Been Confirmed')).toBeVisible();
});

test('a purchase that timed out is still under way when its listing is left and opened again', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  const purchases = watchRequests(page, '/api/buy_it_now');
  // Does nothing until the route has caught a purchase and put the real sending in its place.
  let carryOut = async () => {};
  await page.route('**/api/buy_it_now', async (route) => {
    const request = route.request();
    // `page.request` passes by the page's routes and its `request` event. The late purchase is
    // therefore neither caught again nor added to `purchases`.
    carryOut = async () => {
      await page.request.fetch(request);
    };
    // The page gets its 504 although the purchase has not reached the services yet; that happens
    // only when the test calls `carryOut`.
    await route.fulfill({ status: 504, json: { message: 'Endpoint request timed out' } });
  });
  await page.goto('/buy?auction_type=Fixed_Price&sort=Lowest_Bids');
  // A locator is looked up anew at each use, so the same one serves before and after the way back.
  const listing = page.getByTestId(/-orv-buy-grid-1-title-link$/).filter({ visible: true });
  const unknown = page.getByText("We don't know yet whether this went through.");
  await listing.tap();
  await press(page, 'Buy it Now');
  await press(page, 'Review & Confirm');
  await expect(unknown).toBeVisible();
  await press(page, 'Done');
  await page.getByRole('button', { name: 'Back' }).last().tap();

  await listing.tap();
  await press(page, 'Buy it Now');
  await expect(unknown).toBeVisible();
  // As long as the outcome is unknown, there must be no button that could buy a second time.
  await expect(page.getByRole('button', { name: 'Review & Confirm' })).toBeHidden();
  await carryOut();
  await expect(page.getByText('Your Order Has Been Confirmed')).toBeVisible();
  expect(purchases).toHaveLength(1);
});

test('an offer fails at its card, and is sent with another', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  const offers = watchRequests(page, '/api/buy/offers');
  await page.goto('/fixed-price/item/make-an-offer/');
  await enterOffer(page, '300');
  await pickCard(page, 'amex 0002');
  await agree(page);
  await expect(page.getByText('Your payment method is invalid.')).toBeVisible();
  await press(page, 'Close');

  await enterOffer(page, '300');
  await pickCard(page, 'mastercard 4444');
  // Goes to the review and back by "Edit" to see that the chosen card is kept. `agree` then
  // presses "Review Offer" once more.
  await press(page, 'Review Offer');
  await press(page, 'Edit');
  await press(page, 'Continue');
  await expect(page.getByText('mastercard... 4444')).toBeVisible();
  await agree(page);
  // The button is gone: the keyboard goes on in the window, whose title tells the outcome.
  await expect(page.getByRole('heading', { name: 'Offer Sent' })).toBeFocused();
  await press(page, 'Done');
  await expect(page.getByTestId('listing-status')).toContainText('Your Offer: $300');
  await expect(page.getByRole('button', { name: 'Make Offer' })).toBeDisabled();
  // It is off: the keyboard goes on from the buttons around it.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Buy it Now' })).toBeFocused();
  // One offer with the amex that was refused, one with the mastercard that went through.
  expect(offers).toHaveLength(2);
});

test('an offer whose answer is lost is not made again', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  const offers = watchRequests(page, '/api/buy/offers');
  await page.goto('/fixed-price/item/make-an-offer/');
  await enterOffer(page, '300');
  await house.control('next', { path: '/api/buy/offers', method: 'POST', kind: 'answer-lost' });
  // The first rule loses the answer to the offer, and this one fails three requests beneath that
  // path. The page so stays unsure long enough for the message to be seen, and must still get to
  // "Offer Sent" later.
  await house.control('next', { path: '/api/buy/offers/*', status: 500, times: 3 });
  await agree(page);
  await expect(page.getByText("We don't know yet whether this went through.")).toBeVisible();
  await press(page, 'Done');
  await expect(page.getByRole('button', { name: 'Make Offer' })).toBeDisabled();
  await expect(page.getByText('Offer Sent')).toBeVisible();
  expect(offers).toHaveLength(1);
});

/**
 * Each entry is split just before the request is sent, because the session has to end between
 * `prepare` and `confirm`.
 */
const confirmations = [
  {
    what: 'a purchase',
    prompt: 'Must be signed in to buy an item',
    async prepare(page: Page) {
      await press(page, 'Buy it Now');
      await expect(page.getByRole('button', { name: 'Review & Confirm' })).toBeEnabled();
    },
    confirm: (page: Page) => press(page, 'Review & Confirm'),
  },
  {
    what: 'an offer',
    prompt: 'Must be signed in to make an offer',
    // Repeats the first steps of `agree` without its last press, which is left to `confirm`.
    async prepare(page: Page) {
      await enterOffer(page, '300');
      await press(page, 'Review Offer');
      await page.getByRole('checkbox', { name: 'By checking this box' }).tap();
    },
    confirm: (page: Page) => press(page, 'Agree & Make Offer'),
  },
];

// Runs when the file is loaded and registers one test per entry. `what` keeps the titles apart, as
// Playwright refuses two tests with the same title in a file.
for (const { what, prompt, prepare, confirm } of confirmations) {
  test(`who confirms ${what} when the session has ended is told, and asked to sign in`, async ({
    page,
    house,
  }) => {
    await beSignedIn(page, house, BUYER);
    await page.goto('/fixed-price/item/make-an-offer/');
    await prepare(page);
    // Any earlier, and `prepare` itself could run into the ended session.
    await house.control('identity/refuse', { email: BUYER });
    await confirm(page);
    await expect(page.getByText(prompt)).toBeVisible();
    // The toast moves into the prompt.
    const toast = page.getByText('You were signed out. Please sign in again.');
    // The text can be there twice during the move, and an assertion on two matches would fail;
    // `last` takes the later one in the document.
    await expect(toast.last()).toBeVisible();
  });
}
