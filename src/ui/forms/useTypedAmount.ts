import { useState } from 'react';
import { toDecimal } from '../../utils/money/typedAmount';

/**
 * For the field of an amount: a comma stays there as it was typed, while whoever holds the amount
 * gets a point. Gives what was typed, and how to change it.
 */
export function useTypedAmount(amount: string, setAmount: (amount: string) => void) {
  const [known, setTyped] = useState(amount);
  // Others may have changed the amount since.
  const typed = toDecimal(known) === amount ? known : amount;
  const change = (next: string) => {
    setTyped(next);
    setAmount(toDecimal(next));
  };
  return [typed, change] as const;
}
