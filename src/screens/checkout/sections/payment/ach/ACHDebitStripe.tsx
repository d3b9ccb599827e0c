import { bankLibrary } from '../../../../../platform/bankLibrary';
import { ACHCheckoutForm, type ACHCheckoutFormProps } from './ACHCheckoutForm';

interface ACHDebitStripeProps extends ACHCheckoutFormProps {
  clientSecret: string;
}

/** The form that links a bank account, where the payment provider's library for that is there. */
export function ACHDebitStripe({ clientSecret, ...props }: ACHDebitStripeProps) {
  if (!bankLibrary) return null;
  return (
    <bankLibrary.Elements clientSecret={clientSecret}>
      <ACHCheckoutForm library={bankLibrary} {...props} />
    </bankLibrary.Elements>
  );
}
