import { bankStandIn } from '../../../../../platform/payments/bankStandIn';
import { ACHCheckoutForm, type ACHCheckoutFormProps } from './ACHCheckoutForm';

interface ACHDebitStripeProps extends ACHCheckoutFormProps {
  clientSecret: string;
}

/** The form that links a bank account, with the part of the payment provider's library it needs. */
export function ACHDebitStripe({ clientSecret, ...props }: ACHDebitStripeProps) {
  return (
    <bankStandIn.Elements clientSecret={clientSecret}>
      <ACHCheckoutForm library={bankStandIn} {...props} />
    </bankStandIn.Elements>
  );
}
