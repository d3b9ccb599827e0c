/*
 * Times the filters of the Buy tab on a slowed processor and the frame rate of a long scroll at
 * full speed, each on a page of its own. Both go through the same opening step, which injects the
 * frame clock, waits for the first card and then lets the page settle for two seconds. The filter
 * times are medians over RUNS rounds on one page, while the frame rate comes from a single scroll.
 */
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { type Measure, median, milliseconds, openPage, RUNS, type Tools, timeTap } from '../tools';

declare global {
  interface Window {
    frameClock: {
      rateSince(startedAt: number): number;
    };
  }
}

/**
 * Matches the end of the test id, so it finds the first card whichever lot fills it.
 */
const FIRST_CARD = '[data-testid$="-orv-buy-grid-1"]';

async function openListing(tools: Tools, address: string, slowdown?: number): Promise<Page> {
  const page = await openPage(tools, slowdown);
  await page.addInitScript({ path: join(__dirname, '../watchFrames.js') });
  await page.goto(address);
  await page.locator(FIRST_CARD).waitFor();
  await page.waitForTimeout(2000);
  return page;
}

async function measureFilters(tools: Tools) {
  const page = await openListing(tools, '/buy', 4);
  const filter = page.getByTestId('orv-buy-filter');
  const showResults = page.getByTestId('orv-buy-facets-show-result-button');
  const opened: number[] = [];
  const shown: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    opened.push(await timeTap(filter, '[role="radio"]'));
    await page.waitForTimeout(1500);
    // Not timed: it only changes the choice, so that the next tap has a different list to show.
    await page.locator('[data-testid^="orv-buy-facets-category-"]').first().tap();
    await page.waitForTimeout(1500);
    shown.push(await timeTap(showResults, FIRST_CARD));
    await page.waitForTimeout(1000);
  }
  await page.context().close();
  return { opened: median(opened), shown: median(shown) };
}

/** Frames a second while a finger drags through the longest page of lots. */
async function measureScrolling(tools: Tools): Promise<number> {
  const page = await openListing(tools, '/buy?number_of_lots=240');
  const devTools = await page.context().newCDPSession(page);
  // Read from the page's clock, since the frame times it is compared with come from there;
  // performance.now() in Node counts from another origin.
  const startedAt = await page.evaluate(() => performance.now());
  // A negative distance scrolls down the page. 20,000 pixels at 4,000 a second take about 5
  // seconds, so 300 frames noted in that time would give 60 a second.
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -20_000,
    speed: 4000,
    gestureSourceType: 'touch',
  });
  const rate = await page.evaluate((since) => window.frameClock.rateSince(since), startedAt);
  await page.context().close();
  return rate;
}

/** The Buy tab: its filters on a slow phone, and its longest list. */
const listing: Measure = async (tools) => {
  const { opened, shown } = await measureFilters(tools);
  const frames = await measureScrolling(tools);
  return [
    ['opening the filters on a processor slowed 4 times', milliseconds(opened)],
    ['from "Show Results" to the new list, so slowed', milliseconds(shown)],
    ['frames a second while 240 lots scroll', String(Math.round(frames))],
  ];
};

export default listing;
