import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { beSignedIn } from '../../../e2e/people';
import { type Measure, median, milliseconds, openPage, RUNS, type Tools, timeTap } from '../tools';

const LOT = { id: '100011', slug: 'a-rival-goes-to-500' };

/** From a tap on a card of Home, in an app that has shown no lot yet, to the lot's price. */
async function measureOpening(tools: Tools): Promise<number> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openPage(tools, 4);
    await page.goto('/');
    const card = page.locator(
      '[data-testid^="auction-item-"][data-testid$="-featured-1-image-link"]',
    );
    await card.waitFor();
    // Home fetches the lot page's code when it has nothing else to do.
    await page.waitForTimeout(3000);
    times.push(await timeTap(card, '[data-testid="lot-time-left"]'));
    await page.context().close();
  }
  return median(times);
}

/** How long until the quick bids have new amounts? */
async function measureBids({ house }: Tools, page: Page): Promise<number> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    await page.evaluate(() => {
      const startedAt = performance.now();
      const button = document.querySelector('[data-testid^="lot-quick-bid-button"]');
      const seen = new Promise<number>((resolve) => {
        new MutationObserver((_, observer) => {
          observer.disconnect();
          resolve(performance.now() - startedAt);
        }).observe(button as Element, { subtree: true, characterData: true, childList: true });
      });
      Object.assign(window, { seen });
    });
    await house.control('bid', { lotId: LOT.id });
    times.push(await page.evaluate(() => (window as unknown as { seen: Promise<number> }).seen));
    await page.waitForTimeout(1500);
  }
  return median(times);
}

/** Its last hour, in which each second has a text of its own. */
async function countTickRedraws(page: Page): Promise<{ all: number; outside: number }> {
  await page.goto('/item/ends-in-45-minutes/');
  await page.getByTestId('lot-time-left').waitFor();
  await page.waitForTimeout(3000);
  const time = page.getByTestId('lot-time-left');
  await page.evaluate(() => window.redraws.forget());
  const before = await time.textContent();
  while ((await time.textContent()) === before) await page.waitForTimeout(20);
  return page.evaluate(() => window.redraws.count('[data-testid="lot-countdown"]'));
}

const measure: Measure = async (tools) => {
  const opening = await measureOpening(tools);
  const page = await openPage(tools);
  await page.addInitScript({ path: join(__dirname, '../countRedraws.js') });
  await beSignedIn(page, tools.house, 'buyer@velmor.test');
  await page.goto(`/item/${LOT.slug}/`);
  await page
    .getByTestId(/^lot-quick-bid-button/)
    .first()
    .waitFor();
  // Live messages come once the connection stands.
  await page.waitForTimeout(3000);
  const bids = await measureBids(tools, page);
  const tick = await countTickRedraws(page);
  await page.context().close();
  return [
    ['a tap on a card to the price of its lot, slowed 4 times', milliseconds(opening)],
    ["a rival's bid to the new quick bids", milliseconds(bids)],
    ['components redrawn by a tick of a lot page', String(tick.all)],
    ['of these outside the countdown', String(tick.outside)],
  ];
};

export default measure;
