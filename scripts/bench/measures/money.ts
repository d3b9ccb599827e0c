import { beSignedIn } from '../../../e2e/people';
import { type Measure, median, milliseconds, openPage, RUNS, type Tools, timeTap } from '../tools';

/** How long it takes from the account menu until a page shows its rows, on a slow phone. */
async function timeToRows(tools: Tools, link: string, firstRow: string): Promise<string> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openPage(tools, 4);
    await beSignedIn(page, tools.house, 'buyer@velmor.test');
    await page.goto('/account');
    await page.getByRole('link', { name: link }).waitFor();
    await page.waitForTimeout(3000);
    times.push(await timeTap(page.getByRole('link', { name: link }), 'body', firstRow));
    await page.context().close();
  }
  return milliseconds(median(times));
}

/** The pages on what was bought and what was earned. */
const money: Measure = async (tools) => [
  ['to the purchases, slowed 4 times', await timeToRows(tools, 'Purchases', 'Final Price')],
  ['to the payouts, slowed 4 times', await timeToRows(tools, 'Payouts', 'Ending Balance')],
];

export default money;
