/*
 * Measures how fast and at what redraw cost a rival's bid reaches a lot card on Home, as medians
 * over RUNS bids on one signed-in page. Each run goes in a fixed order: arm an observer in the
 * page, have the house place the bid, then await the observer's promise, which waits on window
 * between the separate evaluate calls. The redraw counter is injected before goto, because init
 * scripts run only on later navigations.
 */
import { join } from 'node:path';
import { beSignedIn } from '../../../e2e/people';
import { type Measure, median, milliseconds, openPage, RUNS } from '../tools';

declare global {
  interface Window {
    redraws: {
      forget(): void;
      count(selector: string): { all: number; outside: number };
    };
  }
}

/** A rival bids on a lot that Home shows: how long until its new price stands there? */
const homePrices: Measure = async (tools) => {
  const { house } = tools;
  const page = await openPage(tools);
  await page.addInitScript({ path: join(__dirname, '../countRedraws.js') });
  await beSignedIn(page, house, 'buyer@velmor.test');
  await page.goto('/');
  const card = page.locator('[data-testid^="auction-item-"][data-testid$="-featured-1"]');
  // The test id auction-item-100011-featured-1 splits into auction, item, 100011 and so on, so
  // index 2 is the lot's id.
  const lotId = (await card.getAttribute('data-testid'))?.split('-')[2];
  // Live prices come once the connection stands.
  await page.waitForTimeout(3000);
  const times: number[] = [];
  const redraws: number[] = [];
  const outside: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    await page.evaluate(() => {
      const startedAt = performance.now();
      window.redraws.forget();
      const seen = new Promise<number>((resolve) => {
        new MutationObserver((changes, observer) => {
          // For a childList change the target is the parent, so its textContent covers everything
          // inside it, and a dollar sign anywhere there counts as the price.
          const isPrice = changes.some(({ target }) => target.textContent?.includes('$'));
          if (!isPrice) return;
          observer.disconnect();
          resolve(performance.now() - startedAt);
        }).observe(document.body, { subtree: true, characterData: true, childList: true });
      });
      // Stored rather than returned: evaluate waits for a returned promise, and the bid that
      // settles this one is sent only afterwards.
      Object.assign(window, { seen });
    });
    await house.control('bid', { lotId });
    times.push(await page.evaluate(() => (window as unknown as { seen: Promise<number> }).seen));
    await page.waitForTimeout(100);
    const cards = `[data-testid^="auction-item-${lotId}-"]`;
    const count = await page.evaluate((selector) => window.redraws.count(selector), cards);
    redraws.push(count.all);
    outside.push(count.outside);
    await page.waitForTimeout(1000);
  }
  await page.context().close();
  return [
    ["a rival's bid to the new price on Home", milliseconds(median(times))],
    ['components redrawn for it', String(median(redraws))],
    ["of these outside the lot's own cards", String(median(outside))],
  ];
};

export default homePrices;
