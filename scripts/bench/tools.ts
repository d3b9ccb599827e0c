import type { Browser, Locator, Page } from '@playwright/test';
import { type AuctionHouse, beKnown } from '../../e2e/house';

/** What a measure prints: what was measured, and how much it was. */
export type Figures = [what: string, figure: string][];

export interface Tools {
  browser: Browser;
  house: AuctionHouse;
}

/** A measure is the default export of a file in `measures/`. */
export type Measure = (tools: Tools) => Promise<Figures> | Figures;

export const RUNS = 5;

const phone = { viewport: { width: 412, height: 915 }, isMobile: true, hasTouch: true };

export function median(values: number[]): number {
  return values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? Number.NaN;
}

export const milliseconds = (value: number) => `${Math.round(value).toLocaleString('en-US')} ms`;

/** A phone-sized page of its own, on a processor that may be slowed. */
export async function openPage({ browser, house }: Tools, slowdown = 1): Promise<Page> {
  const context = await browser.newContext({ ...phone, baseURL: house.origin });
  const page = await context.newPage();
  await beKnown(page);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/**
 * From a tap on a link or button to the first frame in which the selector finds something that
 * holds the text. The page itself looks at its clock: the browser's driver takes up to 300 ms to
 * find out whether something can be tapped.
 */
export async function timeTap(link: Locator, selector: string, text = ''): Promise<number> {
  const time = link.page().evaluate(
    ([wanted, part]) =>
      new Promise<number>((resolve) => {
        document.addEventListener(
          'click',
          async () => {
            const startedAt = performance.now();
            do await new Promise(requestAnimationFrame);
            while (!document.querySelector(wanted)?.textContent?.includes(part));
            resolve(performance.now() - startedAt);
          },
          { once: true, capture: true },
        );
      }),
    [selector, text] as const,
  );
  await link.tap();
  return time;
}
