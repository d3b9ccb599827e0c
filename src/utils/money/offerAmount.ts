import { onlyAllowNumberInput } from '../validation';
import { CENTS, convertNumberToCurrency } from './currency';

/** A price, with its cents if it has any. Offers can have some, and so what was sold for one. */
export function formatPrice(price = 0): string {
  return convertNumberToCurrency(price, Number.isInteger(price) ? undefined : CENTS);
}

/** The digits and points of what stands in the field. There is nothing smaller than a cent. */
export function readTypedOffer(text: string): string {
  return onlyAllowNumberInput(text).replace(/^(\d*\.\d\d)\d+$/, '$1');
}

/**
 * What the field shows of them. A point stays where it was typed: "100.50" must not become $10,050.
 */
export function formatTypedOffer(typed: string): string {
  const point = typed.indexOf('.');
  const dollars = point < 0 ? typed : typed.slice(0, point);
  return dollars ? convertNumberToCurrency(Number(dollars)) + typed.slice(dollars.length) : typed;
}
