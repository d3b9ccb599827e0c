import { generatePrivateSalesJotformUrl } from './privateSalesForm';

test('the form gets what is known, and every value as it was', () => {
  const lot = {
    lot_id: '7',
    title: 'Mint & rare? #1',
    meta_slug: 'mint',
    serial_number: '12/99',
    current_price: 250,
  };
  const user = { id: 'ann', email: 'ann+cards@example.com', firstName: 'Ann' };
  const { searchParams } = new URL(generatePrivateSalesJotformUrl(lot, user));
  expect(Object.fromEntries([...searchParams].filter(([, value]) => value))).toEqual({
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
