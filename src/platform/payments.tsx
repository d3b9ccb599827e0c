import { CardField, StripeProvider, useStripe } from '@stripe/stripe-react-native';
import { type ReactElement, useMemo } from 'react';
import { localHouse } from '../config/localHouse';
import { cardStandIn } from './payments/cardStandIn';
import type { CardEntryProps, CardPayments, CardProvider } from './payments/cards';

export interface PaymentProviderProps {
  publishableKey: string;
  merchantIdentifier: string;
  children: ReactElement;
}

/** Makes the card-payment kit available to the screens below it. */
export function PaymentProvider({
  publishableKey,
  merchantIdentifier,
  children,
}: PaymentProviderProps) {
  return (
    <StripeProvider publishableKey={publishableKey} merchantIdentifier={merchantIdentifier}>
      {children}
    </StripeProvider>
  );
}

/** It paints itself white, but writes in the system's colours, white in dark mode. */
const cardStyle = { textColor: '#373E45', placeholderColor: '#656E77' };

const kit: CardProvider = {
  CardEntry({ onChange, isLocked }: CardEntryProps) {
    return (
      <CardField
        postalCodeEnabled
        disabled={isLocked}
        onCardChange={({ complete }) => onChange(complete)}
        cardStyle={cardStyle}
        style={{ width: '100%', height: 50 }}
        testID="card-entry"
      />
    );
  },

  useCardPayments(): CardPayments {
    const { confirmSetupIntent, createToken } = useStripe();
    return useMemo(
      () => ({
        async saveCard(clientSecret, { name, address }) {
          const { line1, line2, city, state, country, postal_code: postalCode } = address;
          const billingDetails = {
            name,
            address: { line1, line2, city, state, country, postalCode },
          };
          const { setupIntent } = await confirmSetupIntent(clientSecret, {
            paymentMethodType: 'Card',
            paymentMethodData: { billingDetails },
          });
          return setupIntent?.paymentMethod?.id ?? setupIntent?.paymentMethodId ?? undefined;
        },
        async createCardToken() {
          const { token } = await createToken({ type: 'Card' });
          return token;
        },
      }),
      [confirmSetupIntent, createToken],
    );
  },
};

/**
 * The payment provider's own field for a card. What is typed there never reaches the app, which can
 * only ask the provider to do something with it.
 */
export const { CardEntry, useCardPayments } = localHouse ? cardStandIn : kit;
