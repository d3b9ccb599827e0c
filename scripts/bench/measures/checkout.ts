import type { Page } from '@playwright/test';
import { findUnpaidOrder } from '../../../e2e/orders';
import { beSignedIn } from '../../../e2e/people';
import { type Measure, median, milliseconds, openPage, RUNS } from '../tools';

/** The time from a link's arrival in the running app to the sum of the order. */
async function openOrder(page: Page): Promise<number> {
  const order = await findUnpaidOrder(page);
  return page.evaluate(async (detail) => {
    const start = performance.now();
    dispatchEvent(new CustomEvent('velmor:url', { detail }));
    while (!document.querySelector('[data-testid="checkout-total"]')) {
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - start;
  }, `velmor-app:///checkout/${order}`);
}

/** How long somebody who has won waits to see what it costs. */
const checkout: Measure = async (tools) => {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openPage(tools, 4);
    await beSignedIn(page, tools.house, 'buyer@velmor.test');
    await page.goto('/');
    await page.getByTestId(/-most-bids-1$/).waitFor();
    // The app has fetched what its screens have in common by then.
    await page.waitForTimeout(3000);
    times.push(await openOrder(page));
    await page.context().close();
  }
  return [['from a checkout link to the totals, slowed 4 times', milliseconds(median(times))]];
};

export default checkout;
