import { CENTS, convertNumberToCurrency } from './currency';
import { readTypedAmount } from './typedAmount';

/** A price, with its cents if it has any. Offers can have some, and so what was sold for one. */
export function formatPrice(price: number): string {
  return convertNumberToCurrency(price, Number.isInteger(price) ? undefined : CENTS);
}

/** Where the whole dollars end. */
function getPoint(typed: string): number {
  const point = typed.search(/[.,]/);
  return point < 0 ? typed.length : point;
}

/**
 * What the field shows of an amount that is being typed. A point stays where it was typed: "100.50"
 * must not become $10,050.
 */
export function formatTypedOffer(typed: string): string {
  const point = getPoint(typed);
  const dollars = typed.slice(0, point);
  return dollars ? convertNumberToCurrency(Number(dollars)) + typed.slice(point) : typed;
}

/** The field's text, sign by sign. Those that it writes itself don't count as typed. */
function getSigns(typed: string) {
  const shown = formatTypedOffer(typed);
  const cents = shown.length - (typed.length - getPoint(typed));
  return [...shown].map((sign, place) => ({ sign, isTyped: /\d/.test(sign) || place >= cents }));
}

type Signs = ReturnType<typeof getSigns>;

const readSigns = (signs: Signs) =>
  signs
    .filter(({ isTyped }) => isTyped)
    .map(({ sign }) => sign)
    .join('');

/**
 * What is typed once the field's text has become `text`, and where the caret belongs that was at
 * `caret`, in the new amount as in `text`. "$1,250" without its last digit is 125, not 1.25.
 */
export function editTypedOffer(typed: string, text: string, caret: number) {
  const signs = getSigns(typed);
  const shown = formatTypedOffer(typed);
  // What stood behind the caret, and what is unchanged before it. The rest was entered now.
  let after = Math.max(0, shown.length - caret);
  while (!text.endsWith(shown.slice(shown.length - after))) after -= 1;
  let before = 0;
  const rest = Math.min(shown.length, text.length) - after;
  while (before < rest && text[before] === shown[before]) before += 1;

  const entered = text.slice(before, text.length - after);
  const behind = readSigns(signs.slice(shown.length - after));
  const amount = readTypedAmount(readSigns(signs.slice(0, before)) + entered + behind);
  // There is nothing smaller than a cent.
  const next = amount.replace(/^(\d*\.\d\d)\d+$/, '$1');
  return {
    typed: next,
    caret: findCaret(getSigns(next), behind.length),
    caretInText: text.length - after,
  };
}

/** The place with so many typed signs behind it. A separator stays behind it, too. */
function findCaret(signs: Signs, count: number): number {
  let place = signs.length;
  for (let left = count; place > 0; place -= 1) {
    const { sign, isTyped } = signs[place - 1] ?? {};
    if (left === 0 && (isTyped || sign !== ',')) break;
    if (isTyped) left -= 1;
  }
  return place;
}
