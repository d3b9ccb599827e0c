/**
 * Draws every widget of the app, at the width of a phone and of a desk: `npx tsx e2e/gallery/look.ts`.
 * See README.md.
 */
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../scripts/chromium.mjs';
import { buildGallery, sections } from './buildGallery';

const widths = [412, 1280];
const output = join(tmpdir(), 'velmor-gallery');
const wanted = process.argv.slice(2);

/** Runs in the page: waits until what slides or fades in has arrived. Spinners go on for ever. */
async function hasSettled() {
  await new Promise((resolve) => setTimeout(resolve, 400));
  const passing = document
    .getAnimations()
    .filter((animation) => animation.effect?.getTiming().iterations !== Number.POSITIVE_INFINITY);
  await Promise.allSettled(passing.map((animation) => animation.finished));
}

async function look() {
  const address = await buildGallery(output);
  const browser = await chromium.launch({ executablePath: await findChromium() });
  for (const width of widths) {
    const page = await browser.newPage({ viewport: { width, height: 900 } });
    page.on('pageerror', (error) => console.error(`${width}: ${error}`));
    page.on('console', (message) => {
      if (message.type() === 'error') console.error(`${width}: ${message.text()}`);
    });
    for (const name of wanted.length ? wanted : sections) {
      await page.goto(`${address}?section=${name}`);
      await page.locator('#gallery-ready').waitFor({ state: 'attached' });
      await page.evaluate(hasSettled);
      const file = join(output, `${name}-${width}.png`);
      await page.screenshot({ path: file, fullPage: true });
      console.log(file);
    }
    await page.close();
  }
  await browser.close();
}

look();
