/*
 * Builds the address of the form and reads it back through URL, which fails to return the same
 * values if a character was not escaped.
 */
import { generatePrivateSalesJotformUrl } from './privateSalesForm';

test('the form gets what is known, every value as it was, and an empty price', () => {
  const lot = {
    lot_id: '7',
    title: 'Mint & rare? #1',
    meta_slug: 'mint',
    serial_number: '12/99',
  };
  // Has no last name and no phone number, so the fields for those must be absent from the result.
  // The "+" would come back as a space if it were sent as it is.
  const user = { id: 'ann', email: 'ann+cards@example.com', firstName: 'Ann' };
  const { searchParams } = new URL(generatePrivateSalesJotformUrl(lot, user));
  expect(Object.fromEntries(searchParams)).toEqual({
    itemTitle: lot.title,
    velmorListing: expect.stringMatching(/^https?:.*\/fixed-price\/item\/mint$/),
    userId: 'ann',
    'name[first]': 'Ann',
    email: user.email,
    serialNumber: '12/99',
    lotId: '7',
    priceBuyer: '',
  });
});
