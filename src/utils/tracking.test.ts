/*
 * Checks which lengths pass for each carrier's numbers and which page a shipment's number leads
 * to.
 */
import { OrvPageLinks } from '../config/pageLinks';
import { getTrackingURL2, isValidTrackingNumber2 } from './tracking';

// UPS needs exactly 18 characters, while USPS and Fedex set only a minimum; an unknown carrier is
// refused at a length UPS accepts.
test.each([
  ['UPS', 17, false],
  ['UPS', 18, true],
  ['UPS', 19, false],
  ['USPS', 17, false],
  ['USPS', 22, true],
  ['Fedex', 11, false],
  ['Fedex', 12, true],
  ['Vault', 1, true],
  ['Vault', 0, false],
  ['Pigeon', 18, false],
])('a %s number of %p characters is valid: %p', (vendor, length, isValid) => {
  expect(isValidTrackingNumber2({ vendor, trackingId: '1'.repeat(length) })).toBe(isValid);
});

// The "&" must arrive as %26, or it would start a new query parameter. An unknown carrier falls
// back to the UPS page.
test.each([
  ['UPS', /\/WebTracking\/track\?track=yes&trackNums=1%262$/],
  ['USPS', /\/go\/TrackConfirmAction\?qtc_tLabels1=1%262$/],
  ['Fedex', /\/fedextrack\/\?tracknumbers=1%262$/],
  ['Pigeon', /\/WebTracking\/track\?track=yes&trackNums=1%262$/],
])('a %s number is followed on a page of its own', (vendor, address) => {
  expect(getTrackingURL2({ vendor, trackingId: '1&2' })).toMatch(address);
});

test('everything in the vault is on one page', () => {
  expect(getTrackingURL2({ vendor: 'Vault', trackingId: '12' })).toBe(OrvPageLinks.tarrowVaultInfo);
});
