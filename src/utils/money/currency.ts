import { appI18n } from '../../i18n/i18n';

export interface FractionDigits {
  minFractionalDigits: number;
  maxFractionalDigits: number;
}

const WHOLE_DOLLARS: FractionDigits = { minFractionalDigits: 0, maxFractionalDigits: 0 };
export const CENTS: FractionDigits = { minFractionalDigits: 2, maxFractionalDigits: 2 };

/** An amount in US dollars as text. Whatever is no number shows as 0. */
export function convertNumberToCurrency(amount: unknown, digits = WHOLE_DOLLARS): string {
  // Minus zero would show its sign.
  const dollars = typeof amount === 'number' && Number.isFinite(amount) ? amount || 0 : 0;
  return appI18n.currency(dollars, 'USD', {
    minimumFractionDigits: digits.minFractionalDigits,
    maximumFractionDigits: digits.maxFractionalDigits,
  });
}

/** The same, or nothing while the amount isn't known. */
export function formatKnownAmount(amount: number | undefined, digits?: FractionDigits) {
  return amount === undefined ? undefined : convertNumberToCurrency(amount, digits);
}

/** The same with a plus sign before credits. */
export function convertNumberToDebitOrCredit(amount: unknown, digits?: FractionDigits): string {
  const sign = typeof amount === 'number' && amount > 0 ? '+' : '';
  return sign + convertNumberToCurrency(amount, digits);
}
