import { generatePrivateSalesJotformUrl } from './privateSalesForm';

const lot = {
  lot_id: '7',
  title: 'Mint & rare? #1',
  meta_slug: 'mint',
  serial_number: '12/99',
  current_price: 250,
};

test('the form gets what is known, and every value as it was', () => {
  const user = { id: 'ann', email: 'ann+cards@example.com', firstName: 'Ann' };
  const { searchParams } = new URL(generatePrivateSalesJotformUrl(lot, undefined, user));
  expect(Object.fromEntries(searchParams)).toEqual({
    itemTitle: lot.title,
    velmorListing: expect.stringMatching(/^https?:.*\/fixed-price\/item\/mint$/),
    userId: 'ann',
    'name[first]': 'Ann',
    email: user.email,
    serialNumber: '12/99',
    lotId: '7',
    priceBuyer: '250',
  });
});

test('a page address is cut before its query, and the price can be left out', () => {
  const page = 'https://velmor.test/fixed-price/item/mint?queryId=1&x=?';
  const { searchParams } = new URL(generatePrivateSalesJotformUrl(lot, page, null, true));
  expect(searchParams.get('velmorListing')).toBe('https://velmor.test/fixed-price/item/mint');
  expect(searchParams.has('priceBuyer')).toBe(false);
});
