import type { Variant } from '../platform/featureFlags';

/** Only "on" is true; "true" and every other text are false. */
export function variantToFlagValue(variant: Variant): boolean {
  return variant.value === 'on';
}

export function flagValueToVariantValue(value: boolean): 'on' | 'off' {
  return value ? 'on' : 'off';
}

/** The number that the variant's text begins with, or 0. */
export function variantToFlagNumberValue(variant: Variant): number {
  const number = Number.parseFloat(variant.value || '0');
  return Number.isNaN(number) ? 0 : number;
}
