/*
 * Lets buyers and sellers answer each other's offers, at the listing and from the account. Where
 * two people or two sessions are needed, `openAs` opens a second browser context beside `page`,
 * and the test switches between them to keep the turns in order. `choose` stops before sending,
 * and `answer` and `counter` send as well. Other tests lose or delay an answer with `house` and
 * then check that it counts, in two of them also that just one PUT was sent.
 */
import type { Browser, Page } from '@playwright/test';
import { type AuctionHouse, expect, test } from './house';
import { beSignedIn, press as pressButton } from './people';

const BUYER = 'buyer@velmor.test';
const SELLER = 'seller@velmor.test';

/** A second person, beside the one of `page`. */
async function openAs(browser: Browser, house: AuctionHouse, email: string): Promise<Page> {
  // A context has its own cookies and storage, so this sign-in leaves the one of `page` alone.
  // `baseURL` is what lets `goto` take paths such as `/account/offers`.
  const context = await browser.newContext({ baseURL: house.origin });
  const page = await context.newPage();
  await beSignedIn(page, house, email);
  return page;
}

// Two people take twice the time.
test.slow();

/** Nothing tells of offers; pages and windows ask from time to time. */
const AT_LAST = { timeout: 30_000 };

/**
 * A page beneath the one in front can hold a button of the same name; the filter leaves only what
 * can be seen.
 */
const press = (page: Page, name: string) =>
  pressButton(page.getByRole('button', { name, exact: true }).filter({ visible: true }));

/**
 * Leaves the response chosen but unsent, so that a test can let something else happen first.
 */
async function choose(page: Page, choice: 'Accept' | 'Decline'): Promise<void> {
  await press(page, 'Respond');
  await page.getByRole('checkbox', { name: choice }).tap();
}

async function answer(page: Page, choice: 'Accept' | 'Decline'): Promise<void> {
  await choose(page, choice);
  await press(page, 'Send Response');
}

/**
 * Waits for the sent amount, "$55 Counteroffer" for `'55'`, so the caller goes on only when the
 * other side has something to answer.
 */
async function counter(page: Page, amount: string): Promise<void> {
  await press(page, 'Respond');
  await page.getByRole('checkbox', { name: 'Counter' }).tap();
  await page.getByPlaceholder('Enter Counteroffer').fill(amount);
  await press(page, 'Send Response');
  await expect(page.getByText(`$${amount} Counteroffer`)).toBeVisible();
}

const openListing = (page: Page, name: string) => page.goto(`/fixed-price/item/${name}/`);

/** Answers to offers that reach the services. */
function watchAnswers(page: Page): string[] {
  const answers: string[] = [];
  page.on('request', (request) => {
    // An id follows `/offers/`, so the path is searched and not compared at its end. Making an
    // offer is a POST and does not count.
    const isAnswer = request.method() === 'PUT' && request.url().includes('/offers/');
    if (isAnswer) answers.push(request.postData() ?? '');
  });
  return answers;
}

test('a buyer and a seller name prices until they agree, and the listing is sold', async ({
  page: buyer,
  browser,
  house,
}) => {
  const listing = 'listed-by-the-seller';
  const seller = await openAs(browser, house, SELLER);
  // Opened before there is any offer and not loaded again, so that "1 Pending" further down can
  // only come from the page's own asking.
  await openListing(seller, listing);
  await expect(seller.getByTestId('listing-status')).toContainText('Your Listing');

  await beSignedIn(buyer, house, BUYER);
  await openListing(buyer, listing);
  await press(buyer, 'Make Offer');
  await buyer.getByLabel('Enter Offer').fill('40');
  await press(buyer, 'Continue');
  await press(buyer, 'Review Offer');
  await buyer.getByRole('checkbox', { name: 'By checking this box' }).tap();
  await press(buyer, 'Agree & Make Offer');
  await expect(buyer.getByText('Offer Sent')).toBeVisible();
  await press(buyer, 'Done');
  await buyer.goto('/account/offers');
  const card = buyer.getByTestId(/^account-offer-/).first();
  // Label and amount are separate elements, and their texts join without a space.
  await expect(card).toContainText('Pending Offer:$40');
  await card.getByRole('button', { name: 'Open counteroffer modal' }).tap();
  // It is the seller's turn. This window stays open until the counteroffer arrives in it.
  await expect(buyer.getByRole('button', { name: 'Respond' })).toBeDisabled();

  // Neither side need ask for what the other one does, not even in an open window.
  await expect(seller.getByTestId('listing-status')).toContainText('1 Pending', AT_LAST);
  await press(seller, 'Manage Offers');
  await counter(seller, '55');
  await press(seller, 'Back to All Offers');
  await expect(seller.getByText('You Sent, Expires in')).toBeVisible();
  await press(seller, 'Close');

  // Nothing was pressed on the buyer's side since the window was opened: the button must come on
  // by itself, within the 30 seconds of `AT_LAST`.
  await expect(buyer.getByRole('button', { name: 'Respond' })).toBeEnabled(AT_LAST);
  // The price goes from 40 to 55 to 50, and the seller then accepts the 50.
  await counter(buyer, '50');
  await press(buyer, 'Done');
  await expect(card).toContainText('Pending Counteroffer:$50');

  await press(seller, 'Manage Offers');
  await answer(seller, 'Accept');
  await expect(seller.getByText('$50 Accepted')).toBeVisible();
  await press(seller, 'Back to All Offers');
  await expect(seller.getByTestId('listing-status')).toContainText('Your Sold Listing');

  // Loads the listing anew for the buyer, who must find the agreed price and no way left to buy.
  await openListing(buyer, listing);
  await expect(buyer.getByTestId('listing-status')).toContainText('Counteroffer: $50Accepted');
  await expect(buyer.getByRole('button', { name: 'Buy it Now' })).toBeHidden();
});

test('a buyer declines a counteroffer, and finds it among those that did not win', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  await openListing(page, 'counteroffer-received');
  await press(page, 'Manage Offers');
  // The listing comes with a counteroffer of $180 that waits for the buyer, so no seller is needed
  // here.
  await answer(page, 'Decline');
  await expect(page.getByText('$180 Declined')).toBeVisible();
  await press(page, 'Done');
  await expect(page.getByTestId('listing-status')).toContainText('Declined');

  await page.goto('/account/offers');
  await page.getByRole('tab', { name: "Didn't Win" }).tap();
  await expect(page.getByText('Your Declined Counteroffer:')).toBeVisible();
});

test('the menu announces a counteroffer until it is answered', async ({ page, house }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/offers');
  // In capitals: the offers themselves say "New Counteroffer:".
  const badge = page.getByText('NEW COUNTER', { exact: true });
  await expect(badge).toBeVisible();
  // Picks the card by its text, since other offers can be in the same list.
  const card = page.getByTestId(/^account-offer-/).filter({ hasText: 'New Counteroffer:' });
  await card.getByRole('button', { name: 'Open counteroffer modal' }).tap();
  await answer(page, 'Decline');
  await press(page, 'Done');
  // The page was not loaded again after the answer, so the badge has to go by itself.
  await expect(badge).toBeHidden();
});

test('a seller answers from the account; an answer that gets lost counts, and is not sent again', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, SELLER);
  // Watches from before the answer; a listener hears nothing of earlier requests.
  const answers = watchAnswers(page);
  await page.goto('/account/seller');
  await page.getByRole('tab', { name: 'Private Sales' }).tap();
  const listing = page.getByTestId(/^fixed-price-item-/).filter({ hasText: '$150 Highest Offer' });
  await listing.getByRole('button', { name: 'Open counteroffer modal' }).tap();

  // Limited to PUT, so that reading the same lots still works and the page can find out what
  // became of its answer.
  await house.control('next', { path: '/api/sell/lots/*', method: 'PUT', kind: 'answer-lost' });
  await answer(page, 'Decline');
  await expect(page.getByText('Response Sent')).toBeVisible();
  await press(page, 'Back to All Offers');
  await expect(page.getByText('No Offers Found')).toBeVisible();
  await press(page, 'Close');
  // The card is found by its "$150 Highest Offer", so it counts as gone once that offer no longer
  // shows.
  await expect(listing).toHaveCount(0);
  // A second PUT would mean that the page had sent the answer again instead of looking it up.
  expect(answers).toHaveLength(1);
});

test('an answer that is carried out after it has timed out counts', async ({ page, house }) => {
  await beSignedIn(page, house, SELLER);
  await openListing(page, 'offers-for-the-seller');
  await press(page, 'Manage Offers');
  await page.getByRole('button', { name: 'Respond' }).first().tap();
  await page.getByRole('checkbox', { name: 'Accept' }).tap();
  // The page gives up first and the answer is carried out afterwards. That is why the unknown
  // outcome is expected before "$263 Accepted", with no press in between.
  const late = { method: 'PUT', kind: 'carried-out-late', delay: 3000 };
  await house.control('next', { path: '/api/sell/lots/*', ...late });
  await press(page, 'Send Response');
  await expect(page.getByText("We don't know yet whether this went through.")).toBeVisible();
  await expect(page.getByText('$263 Accepted')).toBeVisible();
  await press(page, 'Back to All Offers');
  await expect(page.getByTestId('listing-status')).toContainText('Your Sold Listing');
});

test('an offer that is being answered, or was answered elsewhere, takes no second answer', async ({
  page,
  browser,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  // The same buyer a second time, as on another device.
  const elsewhere = await openAs(browser, house, BUYER);
  // Both must have the offer open and waiting before either one answers; otherwise the second
  // could not get as far as sending.
  for (const each of [page, elsewhere]) {
    await openListing(each, 'counteroffer-received');
    await press(each, 'Manage Offers');
    await expect(each.getByRole('button', { name: 'Respond' })).toBeEnabled();
  }
  // The list would take the news; whoever is answering stays there.
  await choose(elsewhere, 'Accept');

  // Listens to `page` alone, so the answer sent from `elsewhere` does not add to the count.
  const answers = watchAnswers(page);
  // Keeps the decline under way while the window is closed and opened again, so that "Respond" can
  // be seen switched off.
  await house.control('next', { path: '/api/buy/offers/*', method: 'PUT', delay: 6000 });
  await answer(page, 'Decline');
  await press(page, 'Close');
  await press(page, 'Manage Offers');
  await expect(page.getByRole('button', { name: 'Respond' })).toBeDisabled();
  await expect(page.getByText('$180 Declined')).toBeVisible();
  expect(answers).toHaveLength(1);

  // Sends the "Accept" chosen before the decline went through. The offer no longer waits, so this
  // one has to be refused.
  await press(elsewhere, 'Send Response');
  await expect(elsewhere.getByText('Offer Failed')).toBeVisible();
  await expect(elsewhere.getByText('The Offer Is Not Waiting For An Answer')).toBeVisible();
  await press(elsewhere, 'Done');
  // The first answer stands: the refused "Accept" has changed nothing, and this page now shows the
  // decline too.
  await expect(elsewhere.getByTestId('listing-status')).toContainText('Declined');
});
