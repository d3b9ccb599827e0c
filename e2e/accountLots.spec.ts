/*
 * Browser tests walk the account's lot lists on a phone-like page, using taps, and compare a row
 * before and after something happens to its lot. The `house` fixture plays the outside world: it
 * places rival bids and ends lots, while the page has to follow by itself. Tests that rely on live
 * messages read the old state first, then wait until the lot's topic is listened to, and only then
 * trigger the event. The lot id taken from a row's test id ties the row to the house.
 */
import type { Page } from '@playwright/test';
import { type AuctionHouse, expect, test } from './house';
import { beSignedIn, signIn, tapUntil } from './people';

const BUYER = 'buyer@velmor.test';

/**
 * The anchors keep out longer test ids that merely begin like a row's, and the visibility filter
 * leaves out rows that are in the DOM but not shown.
 */
const rows = (page: Page) => page.getByTestId(/^auction-item-\d+$/).filter({ visible: true });

/** The first row of the open list, and its lot. */
async function firstRow(page: Page) {
  // Reading the id once pins the row: `first()` is looked up anew at each use and would follow
  // whichever row is on top after a reordering. From 'auction-item-57' come the lot id '57' and a
  // locator that stays with that lot.
  const testId = (await rows(page).first().getAttribute('data-testid')) ?? '';
  return { row: page.getByTestId(testId), lotId: testId.replace('auction-item-', '') };
}

async function openPage(page: Page, title: string): Promise<void> {
  await page.getByRole('tab', { name: 'Account' }).tap();
  await page.getByRole('link', { name: title, exact: true }).tap();
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
}

/** Live messages come once the connection stands. */
async function expectToListen(house: AuctionHouse, lotId: string): Promise<void> {
  // Turned into text, the reply can be searched for the topic whatever its structure. The poll
  // asks the house again until the topic turns up.
  const topics = async () => JSON.stringify(await house.control('topics'));
  await expect.poll(topics).toContain(`Lots/${lotId}`);
}

test('a lot that is watched elsewhere stands in the account, and leaves it again', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, 'new@velmor.test');
  await page.goto('/item/nobody-has-bid/');
  // The title is read on the lot's page because it is what identifies the lot in the account list
  // later.
  const title = (await page.getByRole('heading').first().textContent()) ?? '';
  await page.getByRole('button', { name: 'Add to Watch List' }).first().tap();
  await expect(page.getByText('Lot added to watch list')).toBeVisible();

  await openPage(page, 'Watching');
  await expect(rows(page).getByText(title)).toBeVisible();
  await rows(page).getByText('Remove from Watch List').tap();
  await expect(page.getByText('Lot removed from watch list')).toBeVisible();
  await expect(page.getByText('You are not currently watching any lots.')).toBeVisible();
});

test('who is outbid sees it in the row, bids again from there and leads', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/bidding');
  const { row, lotId } = await firstRow(page);
  const outbid = row.getByText("You've Been Outbid");
  // The notice must be missing at first, or its appearance further down would prove nothing about
  // the new bid.
  await expect(outbid).toHaveCount(0);
  const losingBids = page.getByText('Total Losing Bids').locator('..');
  // Waiting for the dollar sign makes sure that an amount is there before it is remembered;
  // otherwise a later change could be just the first amount loading.
  await expect(losingBids).toContainText('$');
  const before = (await losingBids.textContent()) ?? '';
  await expectToListen(house, lotId);
  // The rival bid comes only after the subscription stands, since a message sent earlier could
  // pass the page by, and nothing here reloads it.
  await house.control('bid', { lotId });
  await expect(outbid).toBeVisible();
  await expect(losingBids).not.toHaveText(before);

  await row.getByText('Place Bid').tap();
  const modal = page.getByTestId('bid-modal');
  await modal.getByPlaceholder('Amount in $').fill('2000');
  await modal.getByText('Place Bid', { exact: true }).last().tap();
  await tapUntil(
    modal.getByText('Confirm Your Bid'),
    modal.getByText('You are the highest bidder'),
  );
  await modal.getByTestId(/^bid-modal-closed/).tap();
  // The row is checked without a reload, so the user's own bid has to reach the list behind the
  // modal too.
  await expect(row.getByText('$2,000')).toBeVisible();
  await expect(outbid).toHaveCount(0);
});

test('the watch list knows of a bid that was placed on the page of the lot', async ({
  page,
  house,
}) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/watchlist');
  const { row, lotId } = await firstRow(page);
  const outbid = row.getByText("You've Been Outbid");
  await expectToListen(house, lotId);
  await house.control('bid', { lotId });
  await expect(outbid).toBeVisible();

  await row.getByText('View Lot').tap();
  await page.getByPlaceholder('Amount in $').first().fill('2000');
  const modal = page.getByTestId('bid-modal');
  const confirm = modal.getByText('Confirm Your Bid');
  await tapUntil(page.getByTestId(/^lot-place-bid-button/).first(), confirm);
  await tapUntil(confirm, modal.getByText('You are the highest bidder'));
  await modal.getByTestId(/^bid-modal-closed/).tap();
  // `row` and `outbid` are locators and are resolved again after the return, so they find the
  // list's row although the page changed in between.
  await page.goBack();
  await expect(row.getByText('$2,000')).toBeVisible();
  await expect(outbid).toHaveCount(0);
});

test('a seller follows a lot until it is sold', async ({ page, house }) => {
  await beSignedIn(page, house, 'seller@velmor.test');
  await page.goto('/account/active');
  const { row, lotId } = await firstRow(page);
  // The title is kept now because the row may be gone after the sale, and the lot is then looked
  // up by title on another page.
  const title = (await row.getByRole('img').getAttribute('alt')) ?? '';
  const price = row.getByTestId('lot-bid-price');
  const oldPrice = (await price.textContent()) ?? '';
  await expectToListen(house, lotId);
  await house.control('bid', { lotId });
  await expect(price).not.toHaveText(oldPrice);
  // Ending the lot once only moves it into extended bidding. It takes the second call below to
  // close it, so the wait between the two shows that the first has arrived.
  await house.control('end', { lotId });
  await expect(row.getByText('Extended Bidding', { exact: true })).toBeVisible();
  await house.control('end', { lotId });
  // It says that bidding is closed, or has left the list already.
  await expect(row.getByTestId('lot-time-left')).toBeHidden();
  await openPage(page, 'Awaiting Payment');
  await expect(rows(page).getByText(title)).toBeVisible();
});

test('whoever signs in next finds nothing of the user before', async ({ page, house }) => {
  await beSignedIn(page, house, BUYER);
  await page.goto('/account/watchlist');
  // Seeing a row first proves that this user has something that could be left behind for the next
  // one.
  await expect(rows(page).first()).toBeVisible();
  await page.getByRole('tab', { name: 'Account' }).tap();
  await page.getByRole('button', { name: 'Log Out' }).tap();
  await expect(page.getByTestId('signin-signup-button').filter({ visible: true })).toBeVisible();
  await signIn(page, 'new@velmor.test');
  await openPage(page, 'Watching');
  await expect(page.getByText('You are not currently watching any lots.')).toBeVisible();
  // The empty message alone could stand beside stale rows, so their absence is checked as well.
  await expect(rows(page)).toHaveCount(0);
});
