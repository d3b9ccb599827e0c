import type { ComponentType } from 'react';

/** Whose card it is, and where its bills go. */
export interface CardHolder {
  name: string;
  address: {
    line1: string;
    line2: string;
    city: string;
    state?: string;
    country: string;
    postal_code: string;
  };
}

export interface CardEntryProps {
  /** Whether everything that the card needs has been typed. */
  onChange: (isComplete: boolean) => void;
  /** What stands there is being saved. */
  isLocked?: boolean;
}

/** What the provider does with the card in its field. */
export interface CardPayments {
  /** Saves it for the user whom the secret names. Gives its id, or nothing when it is refused. */
  saveCard: (clientSecret: string, holder: CardHolder) => Promise<string | undefined>;
  createCardToken: () => Promise<unknown>;
}

/** Stands for the payment provider: its field for a card, and what it does with that card. */
export interface CardProvider {
  CardEntry: ComponentType<CardEntryProps>;
  useCardPayments: () => CardPayments;
}
