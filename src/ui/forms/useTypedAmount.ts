import { useState } from 'react';
import { readTypedAmount, toDecimal } from '../../utils/money/typedAmount';

/**
 * For the field of an amount: a comma stays there as it was typed, while whoever holds the amount
 * gets a point.
 */
export function useTypedAmount(
  amount: string,
  setAmount: (amount: string) => void,
  filter?: (text: string) => string,
) {
  const [typed, setTyped] = useState(amount);
  return {
    // Others may have changed the amount since.
    value: toDecimal(typed) === amount ? typed : amount,
    onChangeText: (text: string) => {
      const next = readTypedAmount(text, filter);
      setTyped(next);
      setAmount(toDecimal(next));
    },
  };
}
