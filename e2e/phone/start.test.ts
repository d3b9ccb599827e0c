/*
 * Drives the app through a Phone object that opens links, presses buttons, goes back and reports
 * what is drawn. Each test opens its own phone, acts on it and then waits for a text or a drawn
 * property, because the screens follow later than the act. For the sign-in with Pexa the helpers
 * play the browser's part: they take the addresses that the app sent there off a list, one by one,
 * and hand the resulting links back to the phone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { callHouse, control, openPhone } from './openPhone';
import type { Phone } from './Phone';

const waitForLot = (phone: Phone) =>
  phone.waitFor(() => phone.draws({ testID: 'lot-time-left' }), 'A lot');

test('the app starts on a phone, shows the auctions and follows links', async () => {
  const phone = openPhone();
  await phone.waitForText('View All Items');
  await phone.waitForText('Closing Round the Clock');
  await phone.press('signin-signup-button');
  await phone.waitForText('Welcome to Velmor');
  phone.open('velmor-app:///item/nobody-has-bid');
  await waitForLot(phone);
  assert.deepEqual(phone.errors, []);
});

test('a link can start it', async () => {
  const phone = openPhone('velmor-app:///item/nobody-has-bid');
  await waitForLot(phone);
  assert.deepEqual(phone.errors, []);
});

test('a link that the browser would hand back opens in the app', async () => {
  // The scheme is formed from the site's domain.
  const phone = openPhone('house:///account/summary');
  await phone.waitForText('Sign in to bid, buy, and collect');
  // The empty list shows that the app took the link itself and passed nothing on to the browser.
  assert.deepEqual(phone.inBrowser, []);
});

/** The address that the phone opens in the browser next. */
async function nextInBrowser(phone: Phone): Promise<URL> {
  // Taking the address off the list lets a second call wait for the one after it. While the list
  // is empty, shift gives undefined and the wait goes on.
  return new URL(await phone.waitFor(() => phone.inBrowser.shift(), 'An address in the browser'));
}

async function openSignIn(): Promise<Phone> {
  const phone = openPhone();
  await phone.waitForText('Closing Round the Clock');
  await phone.press('signin-signup-button');
  await phone.waitForText('Welcome to Velmor');
  return phone;
}

async function signInWithPexa(pexaId: string): Promise<Phone> {
  // The flags are set before the phone opens, so that the app already starts with the Pexa button
  // switched on.
  await control('flags', { 'signin-with-pexa': 'on', 'generate-recaptcha-tokens': 'off' });
  const phone = await openSignIn();
  await phone.press('pexa-button');
  // The hosted pages first forget whoever was signed in there.
  phone.open((await nextInBrowser(phone)).searchParams.get('logout_uri') ?? '');
  // The return from the logout makes the app send its second address, the one for the
  // authorization. Its query goes back to the house below, together with the chosen Pexa id.
  const { searchParams } = await nextInBrowser(phone);
  const { headers } = await callHouse('/oauth2/authorize', {
    method: 'POST',
    body: new URLSearchParams({ ...Object.fromEntries(searchParams), pexa_id: pexaId }),
    redirect: 'manual',
  });
  // The redirect wasn't followed above, so its location header still holds the link that leads
  // back into the app.
  phone.open(headers.get('location') ?? '');
  return phone;
}

test('a sign-in with Pexa lasts, and the back button doesn’t lead to it again', async () => {
  const phone = await signInWithPexa('1001');
  await phone.waitForText('Closing Round the Clock');
  phone.open('velmor-app:///account');
  await phone.waitForText('Log Out');
  assert.equal(phone.texts().includes('Welcome to Velmor'), false);
  assert.deepEqual(phone.errors, []);

  // Somebody else's order: the checkout asks for it, and can't show it.
  phone.open('velmor-app:///checkout/50001');
  await phone.waitForText('There is an issue with this order.');
});

test('who ends the app before the accounts are linked is signed out when it starts', async () => {
  const phone = await signInWithPexa('1002');
  // The restart comes while the code is still being asked for, when the sign-in is only half done.
  // Home then opens as usual, but the account page asks to sign in.
  await phone.waitFor(() => phone.draws({ testID: 'otp-input-hidden' }), 'The code');
  const next = phone.restart();
  await next.waitForText('Closing Round the Clock');
  next.open('velmor-app:///account');
  await next.waitForText('Sign in to bid, buy, and collect');
});

test('the back button closes what a link opened over the sign-in, then the sign-in', async () => {
  const phone = await openSignIn();
  // The tabs are there only with what the link opens.
  phone.open('velmor-app:///buy');
  await phone.waitForText('Account');
  phone.goBack();
  await phone.waitFor(() => !phone.texts().includes('Account'));
  assert.equal(phone.texts().includes('Welcome to Velmor'), true);
  phone.goBack();
  await phone.waitForText('Closing Round the Clock');
  assert.equal(phone.texts().includes('Welcome to Velmor'), false);
});

test('a page with a form ends above the keyboard', async () => {
  const phone = await openSignIn();
  phone.showKeyboard(300);
  // The keyboard's height has to turn up as padding at the bottom of something drawn, and to go
  // again once the height is back at 0.
  await phone.waitFor(() => phone.draws({ paddingBottom: 300 }));
  phone.showKeyboard(0);
  await phone.waitFor(() => !phone.draws({ paddingBottom: 300 }));
});
