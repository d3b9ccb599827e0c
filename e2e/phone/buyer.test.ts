/*
 * Plays one buyer's whole journey on a simulated phone, from sign-in to the invoice of a paid
 * order. The steps share one `Phone` and build on each other, so their order matters. `control`
 * acts on the auction house from outside, while the phone's own records of dialogs, files and
 * errors are checked at the end.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { control, openPhone } from './openPhone';

/** Always there; see backend/README.md. */
const LOT = { slug: 'a-rival-goes-to-500', id: '100011' };

test('a buyer signs in, bids, is outbid, and pays an order', async () => {
  const phone = openPhone();
  await phone.press('signin-signup-button');
  await phone.type('email', 'buyer@velmor.test');
  await phone.press('enter-email-button');
  await phone.type('password', 'Velmor-123');
  await phone.press('sign-in-button');
  await phone.waitForText('Get Started');

  phone.open(`velmor-app:///item/${LOT.slug}`);
  // The whole label must match, amount included, so the lot has to stand where the next bid is
  // $110.
  await phone.press('Place bid for amount Bid $110');
  await phone.press('Confirm Your Bid');
  await phone.waitForText('You were outbid.');
  // The first bid of $110 lost at once; 700 is enough to take the lead.
  await phone.type('Enter a Bid', '700');
  await phone.press('Place Bid');
  await phone.press('Confirm Your Bid');
  await phone.press('Continue');
  await phone.waitForText('You are the highest bidder');
  // Live, over the open connection.
  await control('bid', { lotId: LOT.id });
  await phone.waitForText("You've Been Outbid");
  await phone.press('Show bid history');
  await phone.waitForText('BID AMOUNT');

  phone.open('velmor-app:///account/orders');
  await phone.press('2');
  await phone.press('Pay Now');
  await phone.press('confirm-order');
  // The checkout says so, too, before its confirmation has opened.
  await phone.waitFor(
    () => phone.draws({ testID: 'confirmation-header-text' }),
    'The confirmation',
  );

  await phone.press('Download Invoice');
  const copy = await phone.waitFor(() => phone.shared[0], 'A copy');
  // `join` puts a comma between dialogs, so the anchored pattern also fails if a second one was
  // shown.
  assert.match(phone.alerts.join(), /^File Downloaded: File written to: \/documents\/Invoice-\d+$/);
  assert.match(copy, /^file:\/\/\/cache\/Invoice-\d+\.pdf$/);
  // A `Uint8Array` becomes its bytes in decimal, joined by commas; the pattern compares the first
  // four.
  assert.match(String(phone.files.get(copy)), /^37,80,68,70/);
  assert.deepEqual(phone.errors, []);
});
