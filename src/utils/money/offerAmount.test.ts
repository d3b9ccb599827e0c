import { formatPrice, formatTypedOffer, readTypedOffer } from './offerAmount';

/** Types a text key by key, as the field hands it back each time. */
const type = (text: string) =>
  [...text].reduce((typed, key) => readTypedOffer(formatTypedOffer(typed) + key), '');

test.each([
  ['1234', '$1,234', '$1,234'],
  ['100.50', '$100.50', '$100.50'],
  ['99.999', '$99.99', '$99.99'],
  ['12.', '$12.', '$12'],
])('"%s" is shown as %s while it is typed, and offered as %s', (keys, shown, offered) => {
  expect(formatTypedOffer(type(keys))).toBe(shown);
  expect(formatPrice(Number(type(keys)))).toBe(offered);
});

test('what was pasted is read, and an empty field stays empty', () => {
  expect(readTypedOffer(' $1,234.56 USD')).toBe('1234.56');
  expect(formatTypedOffer(readTypedOffer('$'))).toBe('');
});
