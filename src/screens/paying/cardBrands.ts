import type { SavedCard } from '../../types/account';
import type { IconName } from '../../ui/icons/OrvIcomoonIcon';

const icons = new Map<string, IconName>([
  ['visa', 'cc-visa'],
  ['amex', 'cc-amex'],
  ['discover', 'cc-discover'],
  ['diners', 'cc-diners-club'],
  ['jcb', 'cc-jcb'],
]);

/** The sign of a card's brand, or of a card in general. */
export function cardBrandIcon(brand?: string): IconName {
  return icons.get(brand ?? '') ?? 'credit-card';
}

/** What is known of a card's brand and digits, as "visa...4242". */
export function getCardName({ brand = '', last4 }: SavedCard['card'], dots = '...'): string {
  return last4 ? `${brand}${dots}${last4}` : brand;
}
