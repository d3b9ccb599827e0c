import { useEffect, useRef, useState } from 'react';
import { editTypedOffer, formatTypedOffer } from '../../utils/money/offerAmount';
import { Textbox, type TextboxProps } from './Textbox';
import { useTypedAmount } from './useTypedAmount';

interface AmountFieldProps extends Omit<TextboxProps, 'value' | 'onChangeText'> {
  /** Digits and points. */
  amount: string;
  onChangeAmount: (amount: string) => void;
}

/** A text field that writes an amount as money while it is typed. */
export function AmountField({ amount, onChangeAmount, ...props }: AmountFieldProps) {
  const [typed, setTyped] = useTypedAmount(amount, onChangeAmount);
  const shown = formatTypedOffer(typed);

  // Where the caret is, and where it has to go because the text was written anew.
  const caret = useRef(shown.length);
  /** The phone still tells where it was in the text as it was typed. */
  const outdated = useRef<number>(undefined);
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  useEffect(() => {
    // From here on it is the user who moves it.
    if (selection) setSelection(undefined);
  }, [selection]);

  return (
    <Textbox
      {...props}
      value={shown}
      onChangeText={(text) => {
        const next = editTypedOffer(typed, text, caret.current);
        caret.current = next.caret;
        outdated.current = next.caretInText;
        setTyped(next.typed);
        setSelection({ start: next.caret, end: next.caret });
      }}
      selection={selection}
      onSelectionChange={({ nativeEvent }) => {
        const { end } = nativeEvent.selection;
        if (end !== outdated.current) caret.current = end;
        outdated.current = undefined;
      }}
    />
  );
}
