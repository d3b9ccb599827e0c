/*
 * Checks in a browser how the app starts and how its address and its screens keep in step. The
 * tests act on the page as a user would. The house fixture gives them the origin to expect, and a
 * control through which they prepare answers or read the logged events. What is prepared has to
 * come before the page opens, because the app asks for it as it starts.
 */
import { expect, test } from './house';

interface LoggedEvent {
  name: string;
  properties?: Record<string, unknown>;
}

/**
 * Finds a tab by a part of its name in upper or lower case, so 'Buy' would also match a label such
 * as 'BUY 3'.
 */
const tab = (name: string) => ({ name: new RegExp(name, 'i') });

test('four tabs open, the address follows, and a reload comes back', async ({ page, house }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', tab('Home'))).toHaveAttribute('aria-selected', 'true');
  for (const [name, path] of [
    ['Buy', '/buy'],
    ['Search', '/search'],
    ['Account', '/accountMenu'],
    ['Home', '/'],
  ] as const) {
    await page.getByRole('tab', tab(name)).click();
    await expect(page).toHaveURL(`${house.origin}${path}`);
  }
  await page.getByRole('tab', tab('Buy')).click();
  await page.reload();
  await expect(page.getByRole('tab', tab('Buy'))).toHaveAttribute('aria-selected', 'true');
  // A reload adds nothing to the browser's history, so one step back leads from Buy to Home, the
  // tab that was open before it.
  await page.goBack();
  await expect(page.getByRole('tab', tab('Home'))).toHaveAttribute('aria-selected', 'true');

  const events = await house.control<LoggedEvent[]>('events');
  const screens = events.filter(({ name }) => name === 'screen-view');
  // The start on Home and the first two taps give these three views. Later ones, such as those
  // after the reload, aren't compared.
  expect(screens.slice(0, 3).map(({ properties }) => properties?.screen)).toEqual([
    'home',
    'buy',
    'search',
  ]);
});

test('an address opens its screen, with the first one of its tab beneath', async ({
  page,
  house,
}) => {
  await page.goto('/account/settings?lotid=7');
  await expect(page).toHaveURL(/\/account\/settings\?lotid=7$/);
  await expect(page.getByRole('tab', tab('Account'))).toHaveAttribute('aria-selected', 'true');
  // Tokens don't stay in the address bar.
  await page.goto('/buy?accessToken=a&idToken=b&sort=Ending_Soonest');
  await expect(page).toHaveURL(/\/buy\?sort=Ending_Soonest$/);
  await expect(page).toHaveTitle('Velmor | Buy Cards, Comics and Memorabilia at Auction');
  // A page that the phone has no place for can still be looked at here.
  for (const [address, kept] of [
    ['/about?from=mail', '/about?from=mail'],
    ['/results?search=cards', '/results?search=cards'],
    [
      '/userprivacynotice#california-privacy-notice',
      '/userprivacynotice#california-privacy-notice',
    ],
    ['/credit-request', '/bid-limit-request'],
    ['/no-such-page', '/no-such-page'],
    ['//buy', '/buy'],
  ] as const) {
    // Each pair holds the address to open and the one that must be left: '/credit-request' becomes
    // '/bid-limit-request'. The origin is written out because a browser would read '//buy' alone
    // as a host named buy.
    await page.goto(`${house.origin}${address}`);
    await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();
    await expect(page).toHaveURL(`${house.origin}${kept}`);
  }
});

test('a version that may no longer run shows only the way to the next one', async ({
  page,
  house,
}) => {
  await house.control('app-check', { forceUpdate: true, title: 'Time for a new one' });
  await page.goto('/buy');
  await expect(page.getByRole('heading', { name: 'Time for a new one' })).toBeVisible();
  await expect(page.getByText('Update Now')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
});

test('the app starts without an answer from anybody', async ({ page, house }) => {
  // The clock has to be in place before the page loads, so that the app's own timers run on it.
  await page.clock.install();
  await house.control('next', { path: '/api/app/check', delay: 60_000 });
  // A handler that neither answers nor continues leaves the request hanging, so the flags never
  // come. The version check above is merely a minute late.
  await page.route('**/flags', () => undefined);
  await page.goto('/');
  // These 4 seconds and the eight single ones below make 12, two more than the limit of ten.
  await page.clock.runFor(4_000);
  await expect(page.getByRole('status', { name: 'Loading' })).toBeVisible();
  // Version and flags have ten seconds in all; the rest is for drawing.
  for (let second = 4; second < 12; second++) await page.clock.runFor(1_000);
  await expect(page.getByRole('tab', tab('Home'))).toBeVisible();
  await expect(page.getByRole('status', { name: 'Loading' })).toHaveCount(0);
});

test.describe('for the first time', () => {
  test.use({ isFirstRun: true });

  test('a guest gets to Home, also by two quick taps, and is not asked again', async ({ page }) => {
    await page.goto('/');
    const guest = page.getByRole('button', { name: 'Continue as Guest' });
    await guest.dblclick();
    await expect(guest).toHaveCount(0);
    await expect(page.getByRole('tab', tab('Home'))).toHaveAttribute('aria-selected', 'true');
    await page.reload();
    // This link shows that the page is drawn again. Without the wait, the count of guest buttons
    // could be 0 just because nothing is there yet.
    await expect(page.getByRole('link', { name: 'Weekly Auction', exact: true })).toBeVisible();
    await expect(guest).toHaveCount(0);
  });
});
