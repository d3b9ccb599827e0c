import { onlyAllowNumberInput } from '../validation';

/**
 * Filters what is typed into the field for an amount. On many phones the number pad has a comma for
 * the decimal point. A comma stays until the third digit after it: then it has separated thousands.
 */
export function readTypedAmount(text: string, filter = onlyAllowNumberInput): string {
  const withoutSeparators = text.replace(/,(?=(\D*\d){3})/g, '');
  return withoutSeparators.split(',').map(filter).join(',');
}

/** The amount that was typed: a comma that is still there is the decimal point. */
export function toDecimal(typed: string): string {
  return typed.replace(/,/g, '.');
}
