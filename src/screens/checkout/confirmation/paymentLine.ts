/*
 * Words the payment of an order from its method and its last4 text, which holds the brand or bank
 * followed by the digits.
 */
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { CheckoutOrderData, CheckoutPaymentMethodId } from '../../../types/checkout';

const { confirmation, payment } = translationKeys.checkout;

const methodNames: Record<CheckoutPaymentMethodId, string> = {
  credit_card: 'Credit Card',
  ach: 'ACH',
  crypto: 'Crypto',
  wire: 'Wire',
  balance: 'Velmor Balance',
};

/**
 * Names are matched exactly, in lower case; a brand that isn't listed leaves the part before the
 * dots empty.
 */
const brands = new Map<string | undefined, string>([
  ['visa', payment.credit.visa],
  ['mastercard', payment.credit.mastercard],
  ['amex', payment.credit.amex],
  ['discover', payment.credit.discover],
  ['diners', payment.credit.diners],
  ['jcb', payment.credit.jcb],
  ['unionpay', payment.credit.unionPay],
]);

/** How an order was paid, as "Visa...4242 (Credit Card)". */
export function getPaymentLine({ paymentMethod, last4 = '' }: CheckoutOrderData): string {
  switch (paymentMethod) {
    case 'credit_card': {
      const [brand, digits = ''] = last4.split(' ');
      const key = brands.get(brand);
      return `${key ? appI18n.string(key) : ''}...${digits} (${methodNames.credit_card})`;
    }
    // The bank's name can have blanks of its own.
    case 'ach':
      // With 'First Bank 6789' the last five characters, the blank and 6789, are cut off to get
      // the name, and the last four are the digits. An empty last4 leaves just the dots.
      return `${last4.slice(0, -5)}...${last4.slice(-4)} (${methodNames.ach})`;
    case 'crypto':
    case 'wire':
      return `${methodNames[paymentMethod]} (${appI18n.string(confirmation.instructionsAbove)})`;
    case 'balance':
      return methodNames.balance;
    default:
      return '';
  }
}
