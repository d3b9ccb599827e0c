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
    env: {
      ...process.env,
      EXPO_PUBLIC_AUCTION_HOUSE: 'http://house',
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
    },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const scripts = join(folder, '_expo/static/js/android');
  bundle = join(scripts, readdirSync(scripts).find((name) => name.endsWith('.js')) ?? '');
  house = await startAuctionHouse({ port: 0, quiet: true, rivals: false });
});

after(() => house.close());

async function waitFor<T>(
  find: () => T,
  complain = () => 'It never came',
): Promise<NonNullable<T>> {
  for (const end = Date.now() + 15_000; Date.now() < end; await wait(50)) {
    const found = find();
    if (found) return found;
  }
  assert.fail(complain());
}

async function waitForText(phone: Phone, text: string): Promise<void> {
  const complain = () =>
    `No "${text}" among ${JSON.stringify(phone.texts())}. Errors: ${phone.errors}`;
  await waitFor(() => phone.texts().includes(text), complain);
}

const waitForLot = (phone: Phone) => waitFor(() => phone.draws({ testID: 'lot-time-left' }));

test('the app starts on a phone, shows the auctions and follows links', async () => {
  const phone = new Phone(bundle, house.origin);
  await waitForText(phone, 'View All Items');
  await waitForText(phone, 'Closing Round the Clock');
  phone.press('signin-signup-button');
  await waitForText(phone, 'Welcome to Velmor');
  phone.open('velmor-app:///item/nobody-has-bid');
  await waitForLot(phone);
  assert.deepEqual(phone.errors, []);
});

test('a link can start it', async () => {
  const phone = new Phone(bundle, house.origin, 'velmor-app:///item/nobody-has-bid');
  await waitForLot(phone);
  assert.deepEqual(phone.errors, []);
});

const control = (name: string, body: object) =>
  fetch(`${house.origin}/control/${name}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

/** The address that the phone opens in the browser next. */
async function nextInBrowser(phone: Phone): Promise<URL> {
  const complain = () => `Nothing was opened. Errors: ${phone.errors}`;
  return new URL(await waitFor(() => phone.inBrowser.shift(), complain));
}

async function openSignIn(): Promise<Phone> {
  const phone = new Phone(bundle, house.origin);
  await waitForText(phone, 'Closing Round the Clock');
  phone.press('signin-signup-button');
  await waitForText(phone, 'Welcome to Velmor');
  return phone;
}

test('a sign-in with Pexa lasts, and the back button doesn’t lead to it again', async () => {
  await control('flags', { 'signin-with-pexa': 'on', 'generate-recaptcha-tokens': 'off' });
  const phone = await openSignIn();
  phone.press('pexa-button');
  // The hosted pages first forget whoever was signed in there.
  phone.open((await nextInBrowser(phone)).searchParams.get('logout_uri') ?? '');
  const { searchParams } = await nextInBrowser(phone);
  const { headers } = await fetch(`${house.origin}/oauth2/authorize`, {
    method: 'POST',
    body: new URLSearchParams({ ...Object.fromEntries(searchParams), pexa_id: '1001' }),
    redirect: 'manual',
  });
  phone.open(headers.get('location') ?? '');
  await waitForText(phone, 'Closing Round the Clock');
  phone.open('velmor-app:///account');
  await waitForText(phone, 'Log Out');
  assert.equal(phone.texts().includes('Welcome to Velmor'), false);
  assert.deepEqual(phone.errors, []);

  // Somebody else's order: the checkout asks for it, and can't show it.
  phone.open('velmor-app:///checkout/50001');
  await waitForText(phone, 'There is an issue with this order.');
});

test('the back button closes what a link opened over the sign-in, then the sign-in', async () => {
  const phone = await openSignIn();
  // The tabs are there only with what the link opens.
  phone.open('velmor-app:///buy');
  await waitForText(phone, 'Account');
  phone.goBack();
  await waitFor(() => !phone.texts().includes('Account'));
  assert.equal(phone.texts().includes('Welcome to Velmor'), true);
  phone.goBack();
  await waitForText(phone, 'Closing Round the Clock');
  assert.equal(phone.texts().includes('Welcome to Velmor'), false);
});

test('a page with a form ends above the keyboard', async () => {
  const phone = await openSignIn();
  phone.showKeyboard(300);
  await waitFor(() => phone.draws({ paddingBottom: 300 }));
  phone.showKeyboard(0);
  await waitFor(() => !phone.draws({ paddingBottom: 300 }));
});
