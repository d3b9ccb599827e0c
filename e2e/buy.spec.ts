/*
 * Searching, filtering, sorting and paging through the lots are tested here, mostly for what
 * survives: going back, reloading, turning the page or switching the view. Filters are picked in a
 * modal on the small screen, where a helper waits for the new list before a test touches a card.
 * The wide-window block has the filters beside the lots and works with mouse and keyboard. Lots
 * are addressed by their place in the grid, so the same locator shows a different lot once the
 * list changes.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './house';
import { choose } from './people';

/**
 * The closing `$` keeps place 1 from matching places such as 10 or 12. Hidden cards are left out,
 * as an earlier list may remain in the DOM behind the current one.
 */
const card = (page: Page, place: number) =>
  page.getByTestId(new RegExp(`-orv-buy-grid-${place}$`)).filter({ visible: true });
const filterPill = (page: Page) => page.getByTestId('orv-buy-filter').filter({ visible: true });

/** Ends when the new list has come: until then the old one could take a tap. */
async function showResults(page: Page): Promise<void> {
  // The wait is set up before the tap, because a request that starts right away would otherwise be
  // missed. It is awaited only after the tap that causes it.
  const search = page.waitForRequest(/\/api\/lots/);
  await page.getByTestId('orv-buy-facets-show-result-button').tap();
  await (await search).response();
}

/** Ticks a value that the modal offers, and gives the number of lots that it names. */
async function tick(page: Page, name: string): Promise<number> {
  // The opening bracket in the pattern ends the name, so 'Hockey' matches 'Hockey (31)' but not a
  // longer name that starts the same way. The name goes into a regular expression unescaped, so a
  // dot in it matches any character.
  const box = page.getByRole('checkbox', { name: new RegExp(`^${name} \\(`) }).first();
  // The number is read before the tick, since the label may change with it. 'Baseball (57)' gives
  // 57; a label without a number gives NaN.
  const count = Number(/\((\d+)\)/.exec((await box.getAttribute('aria-label')) ?? '')?.[1]);
  await choose(box);
  // The removal button appears once the choice is taken in, which makes it a fit signal for the
  // next step.
  await expect(page.getByRole('button', { name: `Remove ${name}` })).toBeVisible();
  return count;
}

/** The pages are named below the lots, which are drawn only as they come into view. */
async function findPage(page: Page, number: number): Promise<Locator> {
  // `exact` keeps a search for page 2 from matching 12 or 20.
  const button = page.getByRole('button', { name: String(number), exact: true });
  // Scrolling lets more lots be drawn, which pushes the page buttons further down, so wheel and
  // check are repeated together. The short timeout inside hands over quickly to the next scroll.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(button).toBeVisible({ timeout: 500 });
  }).toPass();
  return button;
}

test('search, filter, sort, turn the page, look at a lot and come back to it', async ({ page }) => {
  // The path is long, so the test gets three times the usual time.
  test.slow();
  await page.goto('/search');
  const field = page.getByRole('textbox', { name: 'Search all lots and listings' });
  await field.pressSequentially('topflight');
  await field.press('Enter');
  await expect(card(page, 1)).toBeVisible();
  await expect(page).toHaveURL(/search=topflight/);

  await filterPill(page).tap();
  await tick(page, 'Single Cards');
  // Ticked second, 'Baseball' names the lots left under both filters. With 24 lots to a page, a
  // total of 50 would need a button for page 3, as 50 / 24 is rounded up.
  const total = await tick(page, 'Baseball');
  await choose(page.getByRole('radio', { name: 'Lowest Price' }));
  await showResults(page);
  // The space is encoded twice: it becomes %20, and the percent sign of that becomes %25, which
  // gives %2520.
  await expect(page).toHaveURL(/Item_Type=Single%2520Cards.*sort=Lowest_Bids/);
  // Four are counted here: the search words, the two ticked values and the sort.
  await expect(filterPill(page)).toHaveAccessibleName('Filter and Sort (4)');
  await expect(card(page, 1)).toBeVisible();

  // The count beside the last tick was true: so many pages there are.
  await findPage(page, Math.ceil(total / 24));
  await (await findPage(page, 2)).tap();
  await expect(page).toHaveURL(/page=2/);
  await expect(card(page, 1)).toBeVisible();
  // Cards are drawn as they come into view, so the places are passed one after another instead of
  // jumping to the fourth.
  for (const place of [2, 3, 4]) await card(page, place).scrollIntoViewIfNeeded();

  const lot = card(page, 4);
  const title = (await lot.getByTestId(/title-link$/).getAttribute('aria-label')) ?? '';
  await lot.getByTestId(/title-link$/).tap();
  await expect(page).toHaveURL(/\/item\//);
  await page.goBack();
  // Being in the viewport is the point: the list must come back at its old scroll position, not
  // just with the same lots.
  await expect(lot.getByLabel(title).first()).toBeInViewport();

  // Page 1 is as it was, and a reload finds it again.
  await page.goBack();
  await expect(page).toHaveURL(/page=1/);
  // The button towards the previous page is missing on the first page, which tells page 1 apart
  // from page 2.
  await expect(page.getByRole('button', { name: 'left', exact: true })).toHaveCount(0);
  await page.reload();
  await expect(filterPill(page)).toHaveAccessibleName('Filter and Sort (4)');
  await expect(card(page, 1)).toBeVisible();
});

test('back from a lot, one request brings all prices up to date', async ({ page, house }) => {
  await page.goto('/buy?sort=Most_Bids&Auctions=weekly-current');
  // The lot id is the third part of the test id between dashes, followed by the part that names
  // the place in the grid.
  const lotId = (await card(page, 2).getAttribute('data-testid'))?.split('-')[2];
  const price = card(page, 2).getByTestId('lot-bid-price');
  const before = (await price.textContent()) ?? '';
  await card(page, 1)
    .getByTestId(/title-link$/)
    .tap();
  await expect(page).toHaveURL(/\/item\//);
  // The bid falls on the second lot while the first one is open, so the new price can't come from
  // the lot that was visited.
  await house.control('bid', { lotId });
  const requests: string[] = [];
  page.on('request', (request) => {
    // The quotes around the id keep lot 12 from being found in a request that names only lot 123.
    // The listener starts just before the return, so earlier requests don't count.
    if (request.postData()?.includes(`"${lotId}"`)) requests.push(request.postData() ?? '');
  });
  await page.goBack();
  // The changed price shows that the update has arrived; only then is the number of requests
  // looked at, as that check doesn't wait.
  await expect(price).not.toHaveText(before);
  expect(requests).toHaveLength(1);
});

test('filters that leave nothing can be cleared', async ({ page }) => {
  await page.goto('/buy');
  await filterPill(page).tap();
  // A minimum far above the prices empties the list, and the cents show that the badge keeps them:
  // 99999999.50 becomes $99,999,999.50.
  await page.getByPlaceholder('$ Min').fill('99999999.50');
  await page.getByRole('button', { name: 'Apply Filter' }).last().tap();
  await expect(page.getByRole('button', { name: 'Remove $99,999,999.50 to Max' })).toBeVisible();
  await showResults(page);
  await expect(page.getByText('No Results')).toBeVisible();
  await filterPill(page).tap();
  await page.getByTestId('orv-buy-facets-badge-clear-all').tap();
  await expect(card(page, 1)).toBeVisible();
  await expect(page).not.toHaveURL(/MinPrice/);
});

test('a sort holds as soon as it is picked, also on the next page', async ({ page }) => {
  await page.goto('/buy');
  const price = card(page, 1).getByTestId('lot-bid-price');
  await expect(price).toBeVisible();
  await filterPill(page).tap();
  // In this test the request starts with the pick itself and not with the results button, so the
  // wait must be in place before it.
  const isSearched = page.waitForResponse(/\/api\/lots/);
  await choose(page.getByRole('radio', { name: 'Highest Price' }));
  await isSearched;
  await page.getByRole('button', { name: 'Close', exact: true }).tap();
  // The pattern asks for a comma and three digits, so $1,250 passes and $950 doesn't. An order
  // with cheap lots first would be noticed.
  await expect(price).toHaveText(/^\$\d+,\d{3}/);
  await expect(filterPill(page)).toHaveAccessibleName('Filter and Sort (1)');
  await (await findPage(page, 2)).tap();
  await expect(page).toHaveURL(/sort=Highest_Bids/);
  await expect(price).toHaveText(/^\$\d+,\d{3}/);
});

test('the words of a search are taken back among the filters', async ({ page }) => {
  await page.goto('/search');
  const field = page.getByRole('textbox', { name: 'Search all lots and listings' });
  await field.pressSequentially('umber');
  await field.press('Enter');
  await expect(filterPill(page)).toHaveAccessibleName('Filter and Sort (1)');
  await filterPill(page).tap();
  // A sort is checked from the start without being counted: the pill said 1 for the search word
  // alone.
  await expect(page.getByRole('radio', { name: 'Ending Soonest' })).toBeChecked();
  await tick(page, 'Hockey');
  await page.getByRole('button', { name: 'Remove umber' }).tap();
  // Taking back the word changes the URL at once and leaves the ticked filter as its first
  // parameter.
  await expect(page).toHaveURL(/buy\?Sub_Category=Hockey/);
  await showResults(page);
  await expect(card(page, 1)).toBeVisible();
  // Nobody picked a sort.
  await expect(filterPill(page)).toHaveAccessibleName('Filter and Sort (1)');
  await expect(field.filter({ visible: true })).toHaveValue('');
});

test('the search field names the results in front, also back from a lot', async ({ page }) => {
  await page.goto('/search');
  const field = page.getByRole('textbox', { name: 'Search all lots and listings' });
  await field.pressSequentially('umber');
  await field.press('Enter');
  await card(page, 1)
    .getByTestId(/title-link$/)
    .tap();
  await expect(page).toHaveURL(/\/item\//);
  await page.getByRole('button', { name: 'Back', exact: true }).tap();
  await expect(page).toHaveURL(/search=umber/);
  await expect(field.filter({ visible: true })).toHaveValue('umber');
});

test('back from the lots of a past auction, the others stand as before', async ({ page }) => {
  await page.goto('/results');
  const results = page.getByRole('link', { name: 'View Results' }).filter({ visible: true });
  // The link's target is remembered to prove after the return that the same auction is still on
  // top.
  const first = await results.first().getAttribute('href');
  await results.first().tap();
  await expect(card(page, 1)).toBeVisible();
  await page.goBack();
  await expect(results.first()).toHaveAttribute('href', first ?? '');
});

test('a name with a comma is one value, also after a reload', async ({ page }) => {
  await page.goto('/buy?search=first%20owner');
  await expect(card(page, 1)).toBeVisible();
  await filterPill(page).tap();
  // Split at the comma, this name would become two values and find the wrong lots or none. The
  // reload checks that it is also read back from the URL in one piece.
  await tick(page, 'Umber, Tobias Jr.');
  await showResults(page);
  await expect(page).toHaveURL(/Player=Umber/);
  // The card writes the name in the other order, so this text comes from the lot and not from the
  // filter's label.
  await expect(card(page, 1)).toContainText('Tobias Umber');
  await page.reload();
  await expect(card(page, 1)).toContainText('Tobias Umber');
});

test('the lots keep their place in the other view, and a search ends behind its results', async ({
  page,
}) => {
  // The page that the search leaves may arrive after its results.
  let letArrive = () => {};
  // The promise stays open until the test calls `letArrive`, which holds back the route below for
  // as long as needed.
  const resultsShow = new Promise<void>((resolve) => {
    letArrive = resolve;
  });
  // The route has to be set before the first visit, or the request for the search page could slip
  // through undelayed.
  await page.route('**/SearchScreen*', async (route) => {
    await resultsShow;
    await route.continue();
  });
  await page.goto('/search');
  const field = page.getByRole('textbox', { name: 'Search all lots and listings' });
  await field.pressSequentially('topflight');
  await field.press('Enter');
  await expect(card(page, 1)).toBeVisible();
  // Released only now, the search page arrives behind the results and must not push them aside.
  letArrive();
  for (const place of [1, 3, 5, 7]) await card(page, place).scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'List', exact: true }).tap();
  await expect(card(page, 7)).toBeInViewport();
  // A single step back reaches the search page, so switching to the list view must not have added
  // a step of its own.
  await page.goBack();
  await expect(page.getByText('Popular Categories')).toBeVisible();
  await expect(field.filter({ visible: true })).toHaveValue('');
});

test('a search that fails says so and can be repeated', async ({ page, house }) => {
  // The failure is arranged before the visit, so that the page's first search meets it. The tap on
  // the notice later searches again and gets lots.
  await house.control('next', { path: '/api/lots_v2', status: 500 });
  await page.goto('/buy');
  const notice = page.getByText('Search is unavailable');
  await expect(notice).toBeVisible();
  // An error must not be passed off as an empty result.
  await expect(page.getByText('No Results')).toHaveCount(0);
  await notice.tap();
  await expect(card(page, 1)).toBeVisible();
});

test('sold items of the weekly auctions', async ({ page }) => {
  await page.goto('/buy/weekly_auctions');
  await expect(card(page, 1)).toBeVisible();
  await filterPill(page).tap();
  await choose(page.getByRole('checkbox', { name: 'Sold Items' }));
  await showResults(page);
  // Either order of the two parameters will do, but both must be there: the tick must not drop the
  // weekly auctions that the address stood for.
  await expect(page).toHaveURL(
    /show_only=Sold%20Items.*auction_type=Weekly|auction_type=Weekly.*show_only=Sold%20Items/,
  );
  await expect(card(page, 1)).toBeVisible();
  await filterPill(page).tap();
  await page.getByRole('link', { name: 'View All Past Auctions' }).tap();
  await expect(page).toHaveURL(/\/results/);
  // The filter modal must not remain over the page that its own link opened.
  await expect(page.getByRole('heading', { name: 'Filter and Sort' })).toHaveCount(0);
});

test('the older listing takes over with its flag', async ({ page, house }) => {
  // The flag is set before the visit, so the page starts with the older listing.
  await house.control('flags', { 'fallback-to-navigation-on-shop': 'on' });
  await page.goto('/buy');
  await expect(card(page, 1)).toBeVisible();
  await filterPill(page).tap();
  const total = await tick(page, 'Hockey');
  await showResults(page);
  await expect(page).toHaveURL(/Sub_Category=Hockey.*number_of_lots=240/);
  await expect(card(page, 1)).toBeVisible();
  await card(page, 1)
    .getByTestId(/title-link$/)
    .tap();
  await expect(page).toHaveURL(/\/item\//);
  // The pattern wants the address to end in 'lots', so a request to 'lots_v2' doesn't count. The
  // size in the body singles out the listing's own search, and the wait starts before the step
  // back that sets it off.
  const search = page.waitForResponse((reply) =>
    Boolean(/lots$/.test(reply.url()) && reply.request().postData()?.includes('"size":240')),
  );
  await page.goBack();
  // The total in the reply has to equal the number beside 'Hockey', which shows that the filter
  // was still applied after the return.
  expect((await (await search).json()).body.total).toBe(total);
});

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 900 }, hasTouch: false, isMobile: false });

  test('by keyboard, the first lot comes before the filters', async ({ page }) => {
    await page.goto('/buy');
    await expect(card(page, 1)).toBeVisible();
    // `press` focuses the link first, so it works like a keyboard user who has reached it and hits
    // Enter.
    await page.getByRole('link', { name: 'Skip to Main' }).press('Enter');
    await expect(card(page, 1).getByTestId(/image-link$/)).toBeFocused();

    // The lots of the tab that was left don't take the focus.
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByRole('link', { name: 'Skip to Main' }).press('Enter');
    await expect(page.getByRole('button', { name: 'Get Started' })).toBeFocused();
  });

  test('back from another search, the field names the first one again', async ({ page }) => {
    await page.goto('/');
    const field = page
      .getByRole('textbox', { name: 'Search all lots and listings' })
      .filter({ visible: true });
    // Two searches in a row leave two entries in the history; waiting for the URL and a card makes
    // sure the first is complete before the second begins.
    for (const words of ['umber', 'topflight']) {
      await field.click();
      await field.pressSequentially(words);
      await field.press('Enter');
      await expect(page).toHaveURL(new RegExp(`search=${words}`));
      await expect(card(page, 1)).toBeVisible();
    }
    await page.goBack();
    await expect(field).toHaveValue('umber');
    await field.click();
    // A click empties the field for new words, and leaving it untouched brings the old ones back,
    // as the next lines check.
    await expect(field).toHaveValue('');
    await page.getByRole('button', { name: 'Sell' }).first().focus();
    await expect(field).toHaveValue('umber');
    await field.click();
    // Tab moves from the field to its search button, which still belongs to the search. The words
    // return only when that button loses the focus too.
    await page.keyboard.press('Tab');
    await page.getByRole('button', { name: 'Search', exact: true }).blur();
    await expect(field).toHaveValue('umber');

    // Words that were never submitted name no results.
    await field.click();
    await field.pressSequentially('quill');
    await field.blur();
    await field.click();
    await expect(field).toHaveValue('quill');
    // Escape drops the typed words, and the Buy tab then opens the listing without a search, so
    // the field must be empty.
    await field.press('Escape');
    await page.getByRole('tab', { name: 'Buy' }).click();
    await expect(page).toHaveURL(/buy$/);
    await expect(field).toHaveValue('');
  });

  test('the magnifier finds all lots once the field was cleared', async ({ page }) => {
    await page.goto('/buy?search=umber');
    const field = page.getByRole('textbox', { name: 'Search all lots and listings' });
    await expect(field).toHaveValue('umber');
    await field.click();
    // The click on the field has emptied it. Moving on to the magnifier must not bring 'umber'
    // back first, or the same search would run again.
    await page.getByRole('button', { name: 'Search', exact: true }).click();
    await expect(page).toHaveURL(/buy$/);
    await expect(field.filter({ visible: true })).toHaveValue('');
  });

  test('a menu closes over the listing that its entry changes', async ({ page }) => {
    await page.goto('/buy');
    await expect(card(page, 1)).toBeVisible();
    await page.getByRole('button', { name: 'Auctions' }).click();
    const entry = page.getByRole('link', { name: 'Weekly Auctions' });
    await entry.click();
    await expect(page).toHaveURL(/auction_type=Weekly/);
    // The address changes while the listing stays the same page, so the menu can't rely on a page
    // change to disappear.
    await expect(entry).toHaveCount(0);
  });

  test('filters apply at once, and are taken along to the next page', async ({ page }) => {
    // Starting on page 3 makes the return to page 1 visible once filter and sort have changed the
    // list.
    await page.goto('/buy?page=3');
    await expect(card(page, 1)).toBeVisible();
    await choose(page.getByRole('checkbox', { name: /^Soccer \(/ }).first());
    const chip = page.getByRole('button', { name: 'Remove Soccer' });
    await expect(chip).toBeVisible();
    // The value may be offered by more than one box, so the check asks for at least one that is
    // ticked instead of exactly one.
    await expect(page.getByRole('checkbox', { name: /^Soccer \(/, checked: true })).not.toHaveCount(
      0,
    );
    await choose(page.getByRole('radio', { name: 'Most Bids' }));
    await expect(page).toHaveURL(/Soccer.*page=1.*sort=Most_Bids/);

    await choose(page.getByRole('checkbox', { name: /^MINT 9 \(/ }).first());
    await expect(page.getByRole('button', { name: 'Remove MINT 9' })).toBeVisible();
    // The chip is already there but the address doesn't name the value yet; it is added when the
    // page is turned below.
    await expect(page).not.toHaveURL(/MINT/);
    // The wheel scrolls whatever lies under the pointer, so it is moved off the filters and over
    // the lots before `findPage` scrolls.
    await page.mouse.move(800, 600);
    await (await findPage(page, 2)).click();
    await expect(page).toHaveURL(/MINT%25209.*page=2/);
    // Page 1 may still be in the DOM with a chip of its own, so only the visible one is clicked
    // and checked.
    await chip.filter({ visible: true }).click();
    await expect(chip.filter({ visible: true })).toHaveCount(0);
  });
});
