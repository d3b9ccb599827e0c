/*
 * Draws a card form of four inputs and sends what was typed to the local house's payment partner.
 * The inputs write into a variable of the module, which saveCard reads when called, so the card
 * never passes through the screen's props or state. The screen hears only whether the parts are
 * complete, and has to keep CardEntry mounted until it has called saveCard.
 */
import { useEffect } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { localHouse } from '../../config/localHouse';
import type { CardEntryProps, CardHolder, CardProvider } from './cards';

const patterns = {
  number: /^\d{13,19}$/,
  expiry: /^(0[1-9]|1[0-2])\d{2}$/,
  cvc: /^\d{3,4}$/,
  zip: /^\w{3,}$/,
};
type Part = keyof typeof patterns;

/** Like the provider's own field, this one keeps what is typed to itself: it is in no state. */
let typed: { [part in Part]?: string } = {};

/**
 * A part not typed yet is tested as an empty string, which none of the patterns accepts.
 */
const isComplete = () =>
  Object.entries(patterns).every(([part, pattern]) => pattern.test(typed[part as Part] ?? ''));

function CardEntry({ onChange, isLocked }: CardEntryProps) {
  useEffect(
    () => () => {
      // The variable outlives the component, so leaving the screen has to empty it, or the next
      // entry would start with a card that its inputs don't show.
      typed = {};
    },
    [],
  );
  const describe = (part: Part, placeholder: string, length: number): TextInputProps => ({
    placeholder,
    maxLength: length,
    editable: !isLocked,
    testID: `card-${part}`,
    accessibilityLabel: placeholder,
    inputMode: part === 'zip' ? 'text' : 'numeric',
    autoComplete: 'off',
    placeholderTextColor: '#656E77',
    onChangeText: (text) => {
      // Separators are dropped before the test: '12/27' is kept as '1227'. The length limits count
      // them, so 23 leaves room for 19 digits and four spaces.
      typed[part] = text.replace(/\W/g, '');
      onChange(isComplete());
    },
  });
  return (
    <View style={styles.entry}>
      <TextInput {...describe('number', 'Card number', 23)} style={[styles.input, styles.number]} />
      <TextInput {...describe('expiry', 'MM/YY', 5)} style={styles.input} />
      <TextInput {...describe('cvc', 'CVC', 4)} style={styles.input} />
      <TextInput {...describe('zip', 'ZIP', 10)} style={styles.input} />
    </View>
  );
}

/** Cards go to the payment partner directly, never to the services of the auction house. */
async function saveCard(client_secret: string, holder: CardHolder): Promise<string | undefined> {
  if (!localHouse) return undefined;
  // Taken before the request goes out, so unmounting the entry meanwhile changes nothing. '1227'
  // becomes month 12 and year 2027.
  const { number, expiry = '' } = typed;
  const reply = await fetch(`${localHouse.origin}/payment-partner/cards`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      client_secret,
      number,
      exp_month: Number(expiry.slice(0, 2)),
      exp_year: 2000 + Number(expiry.slice(2)),
      ...holder,
    }),
  });
  // A reply without an id gives undefined, which callers of saveCard read as a refusal.
  const { id } = (await reply.json()) as { id?: string };
  return id;
}

/**
 * One object for the whole module, so the hook returns the same reference at each render.
 */
const payments = { saveCard, createCardToken: async () => ({ id: 'tok_local' }) };

/** Plays the payment provider at a local auction house, for the numbers of test cards. */
export const cardStandIn: CardProvider = { CardEntry, useCardPayments: () => payments };

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, columnGap: 8 },
  input: { flexGrow: 1, flexBasis: 64, minWidth: 0, padding: 8, fontSize: 16, color: '#373E45' },
  number: { flexBasis: '100%' },
});
