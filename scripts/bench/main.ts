/*
 * Runs the measures one by one against an auction house and a browser that they share, and prints
 * the figures that each returns. Their names come from the folder, so a new measure is a new file
 * there with a default export.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { AuctionHouse } from '../../e2e/house';
import type { Measure } from './tools';

const folder = join(__dirname, 'measures');

/** Runs all measures, or those that are named: `npm run bench start sizes`. */
async function main() {
  const wanted = process.argv.slice(2);
  const names = readdirSync(folder).map((file) => file.replace(/\.ts$/, ''));
  // A wrong name ends the run here, before there is anything to close.
  const unknown = wanted.filter((name) => !names.includes(name));
  if (unknown.length > 0) throw new Error(`No such measure: ${unknown}. There are ${names}`);

  const house = await AuctionHouse.open();
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    for (const name of names) {
      if (wanted.length > 0 && !wanted.includes(name)) continue;
      // What one measure did to the house, such as bids or watched lots, must not change the next
      // one's figures.
      await house.control('reset', {});
      const { default: measure }: { default: Measure } = await import(join(folder, name));
      for (const [what, figure] of await measure({ browser, house })) {
        console.log(`${what.padEnd(60)}  ${figure}`);
      }
    }
  } finally {
    // This also runs when a measure fails: a browser or server left open could keep the process
    // from ending.
    await browser.close();
    house.close();
  }
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
