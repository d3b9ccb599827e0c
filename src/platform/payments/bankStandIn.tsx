/*
 * Imitates the form that links a bank account, without any request. Elements makes one form for a
 * client secret and hands it down by context; PaymentElement writes into it, and useBankClient
 * gives the same object to whoever confirms. Both therefore have to be rendered below Elements.
 */
import { createContext, use, useMemo, useRef } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import type { BankLibrary, BankSetup } from './bank';

type Part = 'routing' | 'account';

interface Form {
  type: (part: Part, text: string) => void;
  confirmSetup: (returnURL: string) => Promise<BankSetup>;
}

const FormContext = createContext<Form | undefined>(undefined);

/**
 * A part that was never typed counts as empty and fails. Spaces and dashes fail too, as nothing
 * strips them.
 */
const isValid = (typed: { [part in Part]?: string }) =>
  /^\d{9}$/.test(typed.routing ?? '') && /^\d{4,17}$/.test(typed.account ?? '');

function useForm(clientSecret: string): Form {
  // A ref, so typing renders nothing again, and the text survives when a new secret makes a new
  // form.
  const typed = useRef<{ [part in Part]?: string }>({});
  return useMemo(
    () => ({
      type: (part, text) => {
        typed.current[part] = text;
      },
      confirmSetup: async () => {
        const message = 'Enter a routing number of nine digits and your account number.';
        if (!isValid(typed.current)) return { error: { type: 'validation_error', message } };
        // The id is what stands before the separator: 'seti_1_secret_x' gives 'pm_bank_seti_1'.
        const [id] = clientSecret.split('_secret_');
        return { setupIntent: { payment_method: `pm_bank_${id}` } };
      },
    }),
    [clientSecret],
  );
}

/** Plays the provider's web library: any bank account that looks like one can be linked. */
export const bankStandIn: BankLibrary = {
  Elements({ clientSecret, children }) {
    return <FormContext value={useForm(clientSecret)}>{children}</FormContext>;
  },
  PaymentElement() {
    const form = use(FormContext);
    const describe = (part: Part, placeholder: string): TextInputProps => ({
      placeholder,
      accessibilityLabel: placeholder,
      testID: `bank-${part}`,
      inputMode: 'numeric',
      autoComplete: 'off',
      placeholderTextColor: '#656E77',
      style: { padding: 12, fontSize: 16, color: '#373E45' },
      onChangeText: (text) => form?.type(part, text),
    });
    return (
      <View>
        <TextInput {...describe('routing', 'Routing number')} />
        <TextInput {...describe('account', 'Account number')} />
      </View>
    );
  },
  useBankClient: () => use(FormContext),
};
