import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { startAuctionHouse } from '../../backend/server';
import { Phone } from './Phone';

const root = join(__dirname, '../..');
const folder = join(root, 'dist/phone');
let bundle: string;
let house: Awaited<ReturnType<typeof startAuctionHouse>>;

before(async () => {
  const expo = join(root, 'node_modules/expo/bin/cli');
  const what = ['--platform', 'android', '--no-bytecode', '--output-dir', 'dist/phone'];
  execFileSync(process.execPath, [expo, 'export', ...what], {
    cwd: root,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const scripts = join(folder, '_expo/static/js/android');
  bundle = join(scripts, readdirSync(scripts).find((name) => name.endsWith('.js')) ?? '');
  house = await startAuctionHouse({ port: 0, quiet: true, rivals: false });
});

after(() => house.close());

async function waitForText(phone: Phone, text: string): Promise<void> {
  for (const end = Date.now() + 15_000; Date.now() < end; await wait(50)) {
    if (phone.texts().includes(text)) return;
  }
  assert.fail(`No "${text}" among ${JSON.stringify(phone.texts())}. Errors: ${phone.errors}`);
}

test('the app starts on a phone, shows the auctions and follows links', async () => {
  const phone = new Phone(bundle, house.origin);
  await waitForText(phone, 'View All Items');
  await waitForText(phone, 'Closing Round the Clock');
  phone.press('signin-signup-button');
  await waitForText(phone, 'Welcome to Velmor');
  phone.open('velmor-app:///account/settings');
  await waitForText(phone, 'account');
  assert.deepEqual(phone.errors, []);
});

test('a link can start it', async () => {
  const phone = new Phone(bundle, house.origin, 'velmor-app:///item/nobody-has-bid');
  await waitForText(phone, 'item');
  assert.deepEqual(phone.errors, []);
});
