import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { AuctionHouse, beKnown } from '../../e2e/house';
import { signIn } from '../../e2e/people';
import { measureSizes } from './sizes';

declare global {
  interface Window {
    redraws: {
      forget(): void;
      count(selector: string): { all: number; outside: number };
    };
  }
}

const phone = { viewport: { width: 412, height: 915 }, isMobile: true, hasTouch: true };
const RUNS = 5;

function median(values: number[]): number {
  return values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? Number.NaN;
}

const milliseconds = (value: number) => `${Math.round(value).toLocaleString('en-US')} ms`;

async function openPage(browser: Browser, house: AuctionHouse, slowdown = 1): Promise<Page> {
  const context = await browser.newContext({ ...phone, baseURL: house.origin });
  const page = await context.newPage();
  await beKnown(page);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/** From opening the page in a browser that has nothing of it yet. */
async function measureStart(browser: Browser, house: AuctionHouse, slowdown: number) {
  const tabs: number[] = [];
  const tiles: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openPage(browser, house, slowdown);
    const startedAt = performance.now();
    await page.goto('/', { waitUntil: 'commit' });
    await page.getByRole('tab').nth(3).waitFor();
    tabs.push(performance.now() - startedAt);
    await page
      .getByTestId(/^orv-auction-tiles/)
      .first()
      .waitFor();
    tiles.push(performance.now() - startedAt);
    await page.context().close();
  }
  return { tabs: median(tabs), tiles: median(tiles) };
}

async function measureSearches(house: AuctionHouse): Promise<number> {
  const words = ['rookie', 'signed', 'comic', 'jersey', 'patch', 'hero'];
  const endsAt = performance.now() + 3000;
  let answered = 0;
  const ask = async () => {
    while (performance.now() < endsAt) {
      const keyword = words[answered % words.length];
      const reply = await fetch(`${house.origin}/api/lots_v2`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ search: { queryType: 'Search', keyword, size: 24 } }),
      });
      await reply.arrayBuffer();
      if (!reply.ok) throw new Error(`A search answered ${reply.status}`);
      answered++;
    }
  };
  await Promise.all(Array.from({ length: 8 }, ask));
  return answered / 3;
}

/** A rival bids on a lot that Home shows: how long until its new price stands there? */
async function measureBids(browser: Browser, house: AuctionHouse) {
  const page = await openPage(browser, house);
  await page.addInitScript({ path: join(__dirname, 'countRedraws.js') });
  await signIn(page, 'buyer@velmor.test');
  const card = page.locator('[data-testid^="auction-item-"][data-testid$="-featured-1"]');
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
          const isPrice = changes.some(({ target }) => target.textContent?.includes('$'));
          if (!isPrice) return;
          observer.disconnect();
          resolve(performance.now() - startedAt);
        }).observe(document.body, { subtree: true, characterData: true, childList: true });
      });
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
  return { time: median(times), redraws: median(redraws), outside: median(outside) };
}

async function main() {
  const house = await AuctionHouse.open();
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const start = await measureStart(browser, house, 1);
    const slowStart = await measureStart(browser, house, 4);
    const bids = await measureBids(browser, house);
    const rows: [string, string][] = [
      ...measureSizes(),
      ['opening the page to the four tabs', milliseconds(start.tabs)],
      ['opening the page to the first auction', milliseconds(start.tiles)],
      ['the same on a processor slowed 4 times', milliseconds(slowStart.tiles)],
      ["a rival's bid to the new price on Home", milliseconds(bids.time)],
      ['components redrawn for it', String(bids.redraws)],
      ["of these outside the lot's own cards", String(bids.outside)],
      ['lot searches a second', Math.round(await measureSearches(house)).toLocaleString('en-US')],
    ];
    const width = Math.max(...rows.map(([name]) => name.length));
    for (const [name, value] of rows) console.log(`${name.padEnd(width)}  ${value}`);
  } finally {
    await browser.close();
    house.close();
  }
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
