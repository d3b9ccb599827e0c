import type { ComponentType, ReactNode } from 'react';

/** What linking a bank account ended with. */
export interface BankSetup {
  error?: { type?: string; message?: string };
  setupIntent?: BankAccount;
}

export interface BankAccount {
  /** The id to pay with. */
  payment_method: string;
}

export interface BankClient {
  /** Links the account in the form, by way of the bank's own page only where the bank asks for it. */
  confirmSetup: (returnURL: string) => Promise<BankSetup>;
}

/** The part of the payment provider's web library that links bank accounts. */
export interface BankLibrary {
  Elements: ComponentType<{ clientSecret: string; children: ReactNode }>;
  PaymentElement: ComponentType;
  /** Nothing until the form is ready. */
  useBankClient: () => BankClient | undefined;
}
