import type { Page } from '@playwright/test';
import { beSignedIn } from '../../../e2e/people';
import { type Measure, openPage } from '../tools';

/** What the app keeps in the phone's secure store lies in the local storage of a browser. */
async function countSecureReads(page: Page): Promise<() => Promise<number>> {
  await page.addInitScript(() => {
    Object.assign(window, { secureReads: 0 });
    const getItem = Storage.prototype.getItem;
    Storage.prototype.getItem = function (key) {
      if (/^(token|accessToken|CognitoIdentity(?!.*inflightOAuth))/.test(key)) {
        (window as unknown as { secureReads: number }).secureReads += 1;
      }
      return getItem.call(this, key);
    };
  });
  return () => page.evaluate(() => (window as unknown as { secureReads: number }).secureReads);
}

/** What a start costs somebody who is signed in and sees many lots that run. */
const signedIn: Measure = async (tools) => {
  const { house } = tools;
  const page = await openPage(tools);
  const readCount = await countSecureReads(page);
  await beSignedIn(page, house, 'buyer@velmor.test');
  await page.goto('/');
  await page.getByTestId(/-most-bids-1$/).waitFor();
  // The live connection comes after everything else.
  await page.waitForTimeout(5000);
  const reads = await readCount();
  const topics = await house.control<string[]>('topics');

  await page.getByRole('tab', { name: /search/i }).tap();
  await page.getByRole('textbox').first().waitFor();
  await page.getByRole('tab', { name: /home/i }).tap();
  await page.waitForTimeout(3000);
  const readsAtReturn = (await readCount()) - reads;
  await page.context().close();
  return [
    ['topics on the live connection at Home', String(topics.length)],
    ['reads of the secure store at a signed-in start', String(reads)],
    ['the same at a return to Home', String(readsAtReturn)],
  ];
};

export default signedIn;
