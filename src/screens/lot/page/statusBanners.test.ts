/*
 * Checks which banner `chooseStatusBanner` picks for pairs of lot type and user standing. Headings
 * are compared as translated text, gradients by name through the theme's tokens. The table runs
 * with the reserve met and extended bidding open to everybody, and the last test turns both flags
 * round.
 */
import { appI18n } from '../../../i18n/i18n';
import { gradients } from '../../../ui/theme/tokens';
import type { LotType, UserLotType } from '../../../utils/lotStates';
import { chooseStatusBanner } from './statusBanners';

// Lot type, the user's standing, the heading and the gradient's name; `undefined` for the last two
// means that no banner may appear.
test.each<[LotType, UserLotType, string | undefined, keyof typeof gradients | undefined]>([
  ['LIVE', 'DEFAULT', undefined, undefined],
  ['LIVE', 'WINNING', 'You are the highest bidder', 'blue'],
  ['LIVE', 'EXTENDED OUTBID', "You've Been Outbid", 'red'],
  ['LIVE', 'CONSIGNER', "You're selling this lot.", 'yellow'],
  ['EXTENDED', 'DEFAULT', 'Open Extended Bidding', 'yellow'],
  ['EXTENDED', 'COMPLETED WON', 'Open Extended Bidding', 'yellow'],
  ['EXTENDED', 'EXTENDED WINNING', 'You are the highest bidder', 'blue'],
  ['COMPLETED_SOLD', 'WINNING', 'Lot Sold', 'yellow'],
  ['COMPLETED_SOLD', 'COMPLETED WON', 'You won this lot!', 'green'],
  ['COMPLETED_SOLD', 'CONSIGNER', 'Your lot has sold!', 'green'],
  ['COMPLETED_UNSOLD', 'CONSIGNER', 'Your lot did not sell.', 'yellow'],
  ['COMPLETED_UNSOLD', 'OUTBID', 'Unsold Lot', 'yellow'],
])('%s for a user who is %s: %s', (lotType, userLotType, heading, gradient) => {
  const banner = chooseStatusBanner({
    lotType,
    userLotType,
    isOpenToAll: true,
    reserveNotMet: false,
  });
  // Without a banner, `&&` passes `undefined` on, which is just what such a row expects.
  expect(banner && appI18n.string(banner.heading)).toBe(heading);
  expect(banner?.gradient).toBe(gradient && gradients[gradient]);
});

test('whoever leads below the reserve, or came too late for extended bidding, reads so', () => {
  const read = (lotType: LotType, userLotType: UserLotType) =>
    chooseStatusBanner({ lotType, userLotType, isOpenToAll: false, reserveNotMet: true });
  // The same pair is blue in the table, where the reserve is met.
  expect(read('LIVE', 'WINNING')).toMatchObject({ gradient: gradients.red });
  expect(appI18n.string(read('LIVE', 'WINNING')?.heading ?? '')).toBe('Reserve Not Met');
  // The unmet reserve has no say here: it changes the banner of a winner alone.
  expect(appI18n.string(read('EXTENDED', 'DEFAULT')?.heading ?? '')).toBe('Extended Bidding');
});
