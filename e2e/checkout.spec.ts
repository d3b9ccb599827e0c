/*
 * Drives the checkout in a browser and checks both what the page shows and how many payment
 * requests leave it. Most tests go through openCheckout, which signs in, finds an unpaid order and
 * waits for the page; small helpers then fill forms and tap. Delays and failures are arranged with
 * house.control before the tap that sends the request, and watch has to listen before the action
 * whose requests are counted. Tests about timing hold requests back with a promise that they
 * resolve themselves.
 */
import { expect, type Page } from '@playwright/test';
import { type AuctionHouse, test } from './house';
import { findUnpaidOrder } from './orders';
import { beSignedIn, tapUntil } from './people';

const BUYER = 'buyer@velmor.test';
const FIRST_WINNER = 'first-win@velmor.test';

/** Opens the checkout of the oldest order that somebody has to pay. */
async function openCheckout(page: Page, house: AuctionHouse, email: string): Promise<void> {
  // The order is looked up through the page, so signing in and the visit to /accountMenu come
  // first. The address is put together before goto is called, which means that findUnpaidOrder
  // still finds the page on /accountMenu.
  await beSignedIn(page, house, email);
  await page.goto('/accountMenu');
  await page.goto(`/checkout/${await findUnpaidOrder(page)}`);
  // The page is fetched first.
  await expect(page.getByText('Select Destination')).toBeVisible({ timeout: 30_000 });
}

const total = (page: Page) => page.getByTestId('checkout-total');

/**
 * Each key is the test id of a text field, except country, which is a select and is chosen by its
 * visible label after the texts. Fields that aren't passed stay as they are, so a test can correct
 * a single one.
 */
async function enterAddress(page: Page, address: Record<string, string>): Promise<void> {
  const { country, ...texts } = address;
  for (const [field, text] of Object.entries(texts)) await page.getByTestId(field).fill(text);
  if (country) await page.getByLabel('Country/Province').selectOption({ label: country });
}

const home = {
  addressLine1: '1 Main St',
  city: 'Peoria',
  country: 'United States',
  state: 'IL',
  zipCode: '61602',
};

/**
 * Only the number varies. It goes to card-number, '08/31' to card-expiry, and so on. Nothing is
 * submitted here, which lets a test fill the form and leave it unsaved.
 */
async function enterCard(page: Page, number: string): Promise<void> {
  const card = { number, expiry: '08/31', cvc: '123', zip: '61602' };
  for (const [part, text] of Object.entries(card)) {
    await page.getByTestId(`card-${part}`).fill(text);
  }
}

/**
 * Returns right after the tap on save, without waiting for a result. The caller decides what has
 * to follow: a test may wait for the card, or close the form while it is still being saved.
 */
async function addCard(page: Page, number: string): Promise<void> {
  await page.getByRole('button', { name: 'Add New Payment Method' }).tap();
  await enterCard(page, number);
  await enterAddress(page, { givenName: 'Faye', familyName: 'Nolan', country: 'United States' });
  await enterAddress(page, home);
  await page.getByTestId('save-card').tap();
}

const confirm = (page: Page) => page.getByTestId('confirm-order').tap();

const heading = (page: Page) => page.getByTestId('confirmation-header-text');

/** What the app sends to an address. */
function watch(page: Page, path: string): string[] {
  // The caller gets this very array, and it goes on growing after the return. Requests sent before
  // the call are missing from it.
  const requests: string[] = [];
  page.on('request', (request) => {
    // The path has to end the URL, so a request with a query string behind it doesn't count. One
    // without a body is kept as an empty string, so that the length still equals the number of
    // requests.
    if (request.url().endsWith(path)) requests.push(request.postData() ?? '');
  });
  return requests;
}

/** Opens the editor of the address that an order goes to. */
const editAddress = (page: Page) => page.getByRole('button', { name: 'Edit' }).first().tap();
const field = (page: Page, name: string) => page.getByTestId(name);
/**
 * Takes the last such button of the page, since a message and the editor behind it can each have
 * one.
 */
const close = (page: Page) => page.getByRole('button', { name: 'Close' }).last().tap();

test('a first order goes home, to an address corrected on the spot, and a new card pays it', async ({
  page,
  house,
}) => {
  await openCheckout(page, house, FIRST_WINNER);
  const save = page.getByRole('button', { name: 'Save' });
  // The zip code after the spread replaces the one in home, so it is the only entry that differs
  // from the valid address.
  await enterAddress(page, { ...home, zipCode: '00000' });
  await save.tap();
  await expect(page.getByText('Invalid address. Please edit your entry')).toBeVisible();
  // Corrects the zip code alone. That the full line appears below shows that the refused form kept
  // its other fields.
  await enterAddress(page, { zipCode: '61602' });
  await save.tap();
  await expect(page.getByText('Peoria, IL 61602')).toBeVisible();

  await addCard(page, '4242 4242 4242 4242');
  await expect(page.getByText('visa... 4242')).toBeVisible();
  // Read before confirming, to be compared with the amount on the confirmation. The comparison
  // looks for the paid amount within this text, so words around it do no harm.
  const due = await total(page).textContent();
  await confirm(page);
  await expect(heading(page)).toHaveText('Your Order Has Been Confirmed!');
  await expect(page.getByTestId('confirmation-last4')).toHaveText('Visa...4242 (Credit Card)');
  await expect(page.getByText('Peoria, IL 61602').last()).toBeVisible();
  const paid = await page.getByTestId('confirmation-total-amount').textContent();
  expect(due).toContain(paid);

  // Both listeners have to be in place before the tap. Playwright dismisses a dialog that nobody
  // handles, and a download that started earlier would be missed.
  const invoice = page.waitForEvent('download');
  page.once('dialog', (dialog) => dialog.accept());
  await page.getByRole('button', { name: 'Download Invoice' }).tap();
  expect((await invoice).suggestedFilename()).toContain('Invoice-');
});

test('an order goes to the vault, and is paid by wire', async ({ page, house }) => {
  await openCheckout(page, house, BUYER);
  // textContent reads once and doesn't retry, so an amount has to be there before it is
  // remembered.
  await expect(total(page)).toContainText('$');
  const atHome = await total(page).textContent();
  await page.getByRole('checkbox', { name: 'Send to Norda Vault' }).tap();
  await expect(total(page)).toContainText('$');
  expect(await total(page).textContent()).not.toBe(atHome);
  await page.getByRole('checkbox', { name: 'Bank or Wire Transfer' }).tap();
  // This first attempt is meant to be refused, because the terms aren't agreed to yet. The same
  // button goes through after the box is ticked.
  await confirm(page);
  await expect(page.getByText('Please agree to the Vault Terms').last()).toBeVisible();
  // In the middle of its text lies a link.
  await page.getByRole('checkbox', { name: 'I agree to' }).tap({ position: { x: 9, y: 16 } });
  await confirm(page);
  await expect(heading(page)).toHaveText('Order Pending - Action Required!');
  await expect(page.getByText('to arrive at the Vault')).toBeVisible();
});

test('an address abroad is refused in front of its editor, which keeps it until it is closed', async ({
  page,
  house,
}) => {
  await openCheckout(page, house, BUYER);
  await expect(page.getByText('Springfield, IL 62701').first()).toBeVisible();
  await editAddress(page);
  await enterAddress(page, { city: 'Toronto', country: 'Canada', zipCode: 'M5V 2T6' });
  await page.getByRole('button', { name: 'Save' }).tap();
  const message = page.getByText('contact us for help with international shipping');
  // Being in the document isn't enough: the message has to lie within the part of the page that
  // the window shows.
  await expect(message).toBeInViewport();
  await close(page);
  await expect(message).toBeHidden();
  // The first close takes away only the message, and the editor still holds what was typed. The
  // second one drops the draft, and the old address is back.
  await expect(field(page, 'city')).toHaveValue('Toronto');
  await close(page);
  await expect(page.getByText('Springfield, IL 62701').first()).toBeVisible();
});

test('an address can’t be changed while it is saved', async ({ page, house }) => {
  await openCheckout(page, house, BUYER);
  await editAddress(page);
  await enterAddress(page, { addressLine1: '9 Elm St' });
  // Has to come before the tap on save. The 1.5 seconds keep the saving state on the screen long
  // enough for the checks of the locked fields.
  await house.control('next', { path: '/api/checkout/calculate', delay: 1500 });
  await page.getByRole('button', { name: 'Save' }).tap();
  await expect(field(page, 'addressLine1')).not.toBeEditable();
  await expect(page.getByLabel('Country/Province')).toBeDisabled();
  await expect(field(page, 'addressLine1')).toBeHidden();
  await expect(page.getByText('9 Elm St')).toBeVisible();
});

test('a card form that was closed and opened again saves nothing by itself', async ({
  page,
  house,
}) => {
  await openCheckout(page, house, BUYER);
  const cards = watch(page, '/payment-partner/cards');
  await page.getByRole('button', { name: 'Edit' }).last().tap();
  // Three seconds leave time to close the first form and open a second one while the first is
  // still waiting for its answer.
  await house.control('next', { path: '/api/get_setup_intent', delay: 3000 });
  await addCard(page, '4242 4242 4242 4242');
  await close(page);
  await page.getByRole('button', { name: 'Add New Payment Method' }).tap();
  await enterCard(page, '5555 5555 5555 4444');
  await expect(page.getByText('Error adding card')).toBeVisible();
  // Checked after the message has appeared, since an empty list right after typing would prove
  // little. Neither the closed form nor the new one may have sent a card.
  expect(cards).toEqual([]);
  await expect(field(page, 'card-number')).toBeEditable();
});

test('a bank pays on the site’s own checkout', async ({ page, house }) => {
  await openCheckout(page, house, BUYER);
  await page.getByRole('checkbox', { name: 'ACH Debit' }).tap();
  const open = page.getByRole('button', { name: 'Open in Browser' });
  // Waiting starts together with the tap, or a popup that opens quickly would be missed. This
  // first window is closed without paying, and the button has to be usable again.
  const [closed] = await Promise.all([page.waitForEvent('popup'), open.tap()]);
  await closed.close();
  await expect(open).toBeEnabled();

  const [bank] = await Promise.all([page.waitForEvent('popup'), open.tap()]);
  await bank.getByRole('button', { name: 'Pay from this account' }).tap();
  await expect(heading(page)).toHaveText('Your Order Is Processing.');
  await expect(page.getByTestId('confirmation-last4')).toHaveText('Chase Bank...6789 (ACH)');
});

test('after a declined card another one pays', async ({ page, house }) => {
  await openCheckout(page, house, BUYER);
  const payments = watch(page, '/api/pay');
  // The last Edit button belongs to the payment, the first one to the address.
  const pick = async (brand: string, digits: string) => {
    await page.getByRole('button', { name: 'Edit' }).last().tap();
    // A toast that slides in may take the tap.
    await tapUntil(
      page.getByRole('button', { name: `Select ${brand} ${digits}` }),
      page.getByText(`${brand}... ${digits}`),
    );
  };
  await pick('amex', '0002');
  await confirm(page);
  await expect(page.getByText('Your payment method was declined.')).toBeVisible();
  await pick('mastercard', '4444');
  await confirm(page);
  await expect(page.getByTestId('confirmation-last4')).toHaveText(
    'MasterCard...4444 (Credit Card)',
  );
  // One request for the declined card and one for the accepted card; choosing a card sends none.
  expect(payments).toHaveLength(2);
});

test('an order can be paid on a small laptop, too', async ({ page, house }) => {
  await page.setViewportSize({ width: 1280, height: 600 });
  await openCheckout(page, house, BUYER);
  // With a ratio of 1 the whole total has to be in view without scrolling, not just its edge.
  await expect(total(page)).toBeInViewport({ ratio: 1 });
  await confirm(page);
  await expect(heading(page)).toHaveText('Your Order Has Been Confirmed!');
});

test('a payment whose answer is lost is not made again', async ({ page, house }) => {
  await openCheckout(page, house, BUYER);
  await expect(total(page)).toContainText('$');
  const payments = watch(page, '/api/pay');
  await house.control('next', { path: '/api/pay', kind: 'answer-lost' });
  // Two quick clicks must lead to one request, even though its answer gets lost.
  await page.getByTestId('confirm-order').dblclick();
  await expect(heading(page)).toHaveText('Your Order Has Been Confirmed!');
  await page.goBack();
  await expect(total(page)).toBeVisible();
  await expect(page.getByTestId('confirm-order')).toBeHidden();
  expect(payments).toHaveLength(1);
});

test('a payment without an answer is neither done nor failed, and nobody pays twice', async ({
  page,
  house,
}) => {
  // The clock is replaced before the checkout loads, so that the page's timers follow fastForward
  // later on.
  await page.clock.install();
  await openCheckout(page, house, BUYER);
  const payments = watch(page, '/api/pay');
  const isUnknown = page.getByText("We don't know yet whether this went through.");
  const button = page.getByTestId('confirm-order');

  await house.control('next', { path: '/api/pay', kind: 'dropped' });
  await confirm(page);
  await expect(isUnknown).toBeVisible();
  // The unknown outcome has to survive a reload, or the buyer could pay again straight away.
  await page.reload();
  await expect(isUnknown).toBeVisible();
  await expect(button).toBeDisabled();
  // Only after a minute it can't arrive any more.
  await page.clock.fastForward('01:00');
  await expect(page.getByText("This payment didn't go through.")).toBeVisible();

  await house.control('next', { path: '/api/pay', kind: 'carried-out-late', delay: 3000 });
  await expect(button).toBeEnabled();
  await confirm(page);
  await expect(isUnknown).toBeVisible();
  await page.goto('/');
  await expect(page.getByTestId('success-toast')).toContainText('Your Order Has Been Confirmed!');
  // The dropped payment and the late one. Neither the reload nor the visit to the home page sent
  // another.
  expect(payments).toHaveLength(2);
});

test('an order is paid once, also when two windows pay it at the same moment', async ({
  page,
  context,
  house,
}) => {
  await openCheckout(page, house, BUYER);
  const other = await context.newPage();
  await other.goto(page.url());
  // A page reports only its own requests, so each window needs a list. They are joined at the end:
  // one list with a single entry and an empty one make 1.
  const payments = [page, other].map((window) => watch(window, '/api/pay'));
  // Stands in until the promise below is created. Its executor runs at once, so answer is the real
  // resolve before anything can call it.
  let answer = () => {};
  const areBothPressed = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Both would hear at once that it is still to be paid.
  await context.route('**/api/checkout/orders/*', async (route) => {
    await areBothPressed;
    await route.continue();
  });
  // Both windows have to be pressed before answer is called. Releasing the first one earlier would
  // let it finish alone, and the race would be gone.
  for (const window of [page, other]) {
    await expect(total(window)).toContainText('$');
    await confirm(window);
  }
  answer();
  for (const window of [page, other]) {
    await expect(heading(window)).toHaveText('Your Order Has Been Confirmed!');
  }
  expect(payments.flat()).toHaveLength(1);
});

test('an order that was paid stays so while the services still call it unpaid', async ({
  page,
  house,
}) => {
  await openCheckout(page, house, BUYER);
  await page.route('**/api/checkout/orders/*', async (route) => {
    const response = await route.fetch();
    // Whatever the real answer says, the order is reported as unpaid. Its other fields, and the
    // status and headers of the response, are passed on.
    const order = { ...(await response.json()), invoiceStatus: 'Awaiting_Payment' };
    await route.fulfill({ response, json: order });
  });
  // Kept before paying, so that the same checkout can be loaded afresh afterwards.
  const checkout = page.url();
  await confirm(page);
  await expect(heading(page)).toHaveText('Your Order Has Been Confirmed!');
  await page.goto(checkout);
  await expect(heading(page)).toHaveText('Your Order Has Been Confirmed!');
});

test('whoever leaves the checkout while it pays hears of it, and finds the order paid', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/purchases');
  await page.getByText('Orders', { exact: true }).filter({ visible: true }).tap();
  const order = page.getByText('50012', { exact: true });
  await expect(order).toBeVisible();
  await page.getByRole('button', { name: 'Pay Now' }).first().tap();
  await expect(total(page)).toContainText('$');

  let answer = () => {};
  const isLeft = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/api/pay', async (route) => {
    await isLeft;
    await route.continue();
  });
  // Goes on only when the payment request has been sent. Leaving earlier could mean that nothing
  // was paid at all.
  await Promise.all([page.waitForRequest('**/api/pay'), confirm(page)]);
  await page.goBack();
  await expect(order).toBeVisible();
  // The payment is let through only now that the list of orders is back, so its result arrives
  // while the checkout is no longer on the screen.
  answer();
  await expect(page.getByTestId('success-toast')).toContainText(
    'Your Order Has Been Confirmed!Order # 50012',
  );
  await expect(order).toBeHidden();
});
