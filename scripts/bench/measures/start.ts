/*
 * Times a cold start at full speed and again slowed 4 times, taking medians over RUNS. Each run
 * opens a new browser context, so no cache carries over from the last.
 */
import { type Measure, median, milliseconds, openPage, RUNS, type Tools } from '../tools';

/** From opening the page in a browser that has nothing of it yet. */
async function measureStart(tools: Tools, slowdown: number) {
  const tabs: number[] = [];
  const tiles: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openPage(tools, slowdown);
    const startedAt = performance.now();
    // Returns as soon as the response starts to arrive; the default would wait for the load event,
    // and the tabs may show before that.
    await page.goto('/', { waitUntil: 'commit' });
    await page.getByRole('tab').nth(3).waitFor();
    tabs.push(performance.now() - startedAt);
    await page
      .getByTestId(/^orv-auction-tiles/)
      .first()
      .waitFor();
    // Counted from the same start as the tabs, so it includes their time.
    tiles.push(performance.now() - startedAt);
    await page.context().close();
  }
  return { tabs: median(tabs), tiles: median(tiles) };
}

const start: Measure = async (tools) => {
  const { tabs, tiles } = await measureStart(tools, 1);
  const slowed = await measureStart(tools, 4);
  return [
    ['opening the page to the four tabs', milliseconds(tabs)],
    ['opening the page to the first auction', milliseconds(tiles)],
    ['the same on a processor slowed 4 times', milliseconds(slowed.tiles)],
  ];
};

export default start;
