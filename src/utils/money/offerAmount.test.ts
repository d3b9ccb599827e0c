/*
 * Plays keystrokes through the offer field, where each edit reformats the text and moves the
 * caret. The helper keeps the typed amount and the caret between keys, as the field would, and
 * marks the caret with a bar in its result.
 */
import { editTypedOffer, formatPrice, formatTypedOffer } from './offerAmount';
import { toDecimal } from './typedAmount';

const BACKSPACE = '<';

/** Presses keys in the field of an amount, from a place that is counted from its right end. */
function press(typed: string, keys: string, fromRight = 0) {
  // The caret is a place in the formatted text, whose dollar sign and separators the typed amount
  // lacks.
  let field = { typed, caret: formatTypedOffer(typed).length - fromRight };
  for (const key of keys) {
    const shown = formatTypedOffer(field.typed);
    const isDeleting = key === BACKSPACE;
    const before = shown.slice(0, field.caret - (isDeleting ? 1 : 0));
    const text = before + (isDeleting ? '' : key) + shown.slice(field.caret);
    // The caret passed on is the one from before the key, because the edit is worked out against
    // the old text.
    field = editTypedOffer(field.typed, text, field.caret);
  }
  const shown = formatTypedOffer(field.typed);
  const amount = Number(toDecimal(field.typed));
  return { shown: `${shown.slice(0, field.caret)}|${shown.slice(field.caret)}`, amount };
}

// With 1250 and the caret in "$1,|250", the first backspace removes a separator that is written
// again, so the caret just steps over it; the second deletes the 1.
test.each<[string, string, number, string, number]>([
  ['', '1234', 0, '$1,234|', 1234],
  ['', '100.50', 0, '$100.50|', 100.5],
  ['', '99.999', 0, '$99.99|', 99.99],
  ['', '300,50', 0, '$300,50|', 300.5],
  ['', '1,250', 0, '$1,250|', 1250],
  ['', '1,250,5', 0, '$1,250,5|', 1250.5],
  ['1250', '<', 0, '$125|', 125],
  ['1250', '<<<', 0, '$1|', 1],
  ['1250', '98', 2, '$129,8|50', 129850],
  ['1000', '05', 2, '$100,5|00', 100500],
  ['1250', '<', 2, '$1|50', 150],
  ['1250', '<<', 3, '$|250', 250],
  ['1250,5', '9', 2, '$12,509|,5', 12509.5],
])('in %p the keys %p, %p places from the right, give %p', (typed, keys, place, shown, amount) => {
  expect(press(typed, keys, place)).toEqual({ shown, amount });
});

test('what was pasted is read, and an empty field stays empty', () => {
  expect(editTypedOffer('', ' $1,234.56 USD', 0).typed).toBe('1234.56');
  expect(formatTypedOffer(editTypedOffer('', '$', 0).typed)).toBe('');
  expect(formatPrice(12)).toBe('$12');
});
