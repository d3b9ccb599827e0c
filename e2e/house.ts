import { type ChildProcess, spawn } from 'node:child_process';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { test as base, type Page } from '@playwright/test';

const root = join(__dirname, '..');

/** A local auction house of one's own, with the built app in it. */
export class AuctionHouse {
  private constructor(
    readonly origin: string,
    private readonly process: ChildProcess,
  ) {}

  static async open(): Promise<AuctionHouse> {
    const child = spawn(process.execPath, ['--import', 'tsx', 'backend/server.ts'], {
      cwd: root,
      env: {
        ...process.env,
        PORT: '0',
        APP_DIR: process.env.APP_DIR ?? join(root, 'dist/web'),
        RIVALS: 'off',
      },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    // It mustn't outlive a run that ends halfway.
    process.once('exit', () => child.kill('SIGTERM'));
    const lines = createInterface({ input: child.stdout });
    for await (const line of lines) {
      const origin = /http:\/\/[\w.]+:\d+/.exec(line)?.[0];
      if (!origin) continue;
      // Whatever it prints from here on is read and dropped, so that it never has to wait.
      child.stdout.resume();
      return new AuctionHouse(origin, child);
    }
    throw new Error('The auction house did not open');
  }

  close(): void {
    this.process.kill('SIGTERM');
  }

  /** Uses one of the house's controls; see backend/README.md. */
  async control<T = unknown>(path: string, body?: unknown): Promise<T> {
    const reply = await fetch(`${this.origin}/control/${path}`, {
      method: body === undefined ? 'GET' : 'POST',
      headers: body === undefined ? {} : { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`Control ${path} answered ${reply.status}`);
    const text = await reply.text();
    return (text ? JSON.parse(text) : undefined) as T;
  }
}

/** What the app keeps for somebody who has been here before; see `src/store/persistence.ts`. */
const returningVisitor = JSON.stringify({
  storage: JSON.stringify(JSON.stringify([{ isOnboardingDismissed: true }])),
});

/** Opens the app as somebody who has been here before: newcomers get a page that covers it. */
export async function beKnown(page: Page): Promise<void> {
  await page.addInitScript((kept) => {
    if (!localStorage.getItem('persist:root')) localStorage.setItem('persist:root', kept);
  }, returningVisitor);
}

/** Each worker has a house; each test finds it in its first state. */
export const test = base.extend<
  { house: AuctionHouse; isFirstRun: boolean },
  { workerHouse: AuctionHouse }
>({
  /** Shows the page that welcomes newcomers, which would cover every other one. */
  isFirstRun: [false, { option: true }],
  page: async ({ page, isFirstRun }, use) => {
    if (!isFirstRun) await beKnown(page);
    await use(page);
  },
  workerHouse: [
    // biome-ignore lint/correctness/noEmptyPattern: the fixture needs no other one
    async ({}, use) => {
      const house = await AuctionHouse.open();
      await use(house);
      house.close();
    },
    { scope: 'worker' },
  ],
  house: async ({ workerHouse }, use) => {
    await workerHouse.control('reset', {});
    await use(workerHouse);
  },
  baseURL: async ({ house }, use) => {
    await use(house.origin);
  },
});

export { expect } from '@playwright/test';
