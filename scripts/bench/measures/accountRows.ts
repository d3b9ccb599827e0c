/*
 * Measures the Watching page in two parts, with the median of several runs for each. First a
 * signed-in page puts running lots on the user's watchlist; the house keeps it, so the pages
 * opened later find the same rows. Then each run times the tap from the account menu to the rows
 * on a fresh, slowed page. At last one page at full speed stays open while bids come in, and
 * counts the components redrawn outside the row concerned.
 */
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { beSignedIn } from '../../../e2e/people';
import { type Measure, median, milliseconds, openPage, RUNS, type Tools, timeTap } from '../tools';

const ROWS = 100;
const rows = '[data-testid^="auction-item-"]';

/** Watches so many running lots, as the signed-in user of the page. */
async function watchLots(page: Page, { house }: Tools): Promise<void> {
  // The token is stored as JSON, so it has to be parsed before it can serve as a header.
  const token = await page.evaluate(() => JSON.parse(localStorage.getItem('token') ?? '""'));
  const ask = async (method: string, path: string, body: object) => {
    const reply = await fetch(house.origin + path, {
      method,
      headers: { 'Content-Type': 'application/json', Authorization: token },
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`${path} answered ${reply.status}`);
    return reply.json();
  };
  // Asks for 2000 lots to find 100, since only live ones with at least two bids are taken. Too few
  // end the measure, as a shorter list would give figures that can't be compared.
  const { body } = await ask('POST', '/api/lots', { queryType: 'Lowest_Bids', size: 20 * ROWS });
  const lots = body.lots as { lot_id: string; status: string; number_of_bids: number }[];
  const running = lots.filter((lot) => lot.status === 'Live' && lot.number_of_bids > 1);
  if (running.length < ROWS) throw new Error(`Only ${running.length} lots run`);
  for (const { lot_id } of running.slice(0, ROWS)) {
    await ask('PUT', '/api/watchlist', { id: lot_id });
  }
}

async function openMenu(tools: Tools, slowdown?: number): Promise<Page> {
  const page = await openPage(tools, slowdown);
  await beSignedIn(page, tools.house, 'new@velmor.test');
  await page.goto('/account');
  await page.getByRole('link', { name: 'Watching' }).waitFor();
  return page;
}

/** The Watching page with a hundred lots: how soon it is there, and what a rival's bid redraws. */
const accountRows: Measure = async (tools) => {
  const { house } = tools;
  const first = await openMenu(tools);
  await watchLots(first, tools);
  await first.context().close();

  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openMenu(tools, 4);
    // The slowed page gets time to finish its own start, which would otherwise count as part of
    // the tap.
    await page.waitForTimeout(3000);
    times.push(await timeTap(page.getByRole('link', { name: 'Watching' }), rows));
    await page.context().close();
  }

  const page = await openPage(tools);
  // The script has to be there before the page loads, because React looks for the hook only when
  // it starts.
  await page.addInitScript({ path: join(__dirname, '../countRedraws.js') });
  await beSignedIn(page, house, 'new@velmor.test');
  await page.goto('/account/watchlist');
  const row = page.locator(rows).first();
  const lotId = (await row.getAttribute('data-testid'))?.replace('auction-item-', '');
  const price = row.getByTestId('lot-bid-price');
  // Live prices come once the connection stands.
  await page.waitForTimeout(3000);
  const outside: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const before = await price.textContent();
    // Drops what the first drawing and earlier bids left, so that the count belongs to this bid
    // alone.
    await page.evaluate(() => window.redraws.forget());
    await house.control('bid', { lotId });
    await page.waitForFunction(
      ([selector, old]) => document.querySelector(selector)?.textContent !== old,
      [`[data-testid="auction-item-${lotId}"] [data-testid="lot-bid-price"]`, before] as const,
    );
    // Redraws that trail behind the new price are counted too.
    await page.waitForTimeout(500);
    const own = `[data-testid="auction-item-${lotId}"]`;
    outside.push((await page.evaluate((one) => window.redraws.count(one), own)).outside);
  }
  await page.context().close();
  return [
    ['from the account menu to its rows, slowed 4 times', milliseconds(median(times))],
    [`components redrawn outside the row for a bid on one of ${ROWS}`, String(median(outside))],
  ];
};

export default accountRows;
