import { OrvText, type OrvTextProps } from '../../../ui/orv/OrvText';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { useCountingAmount } from './useCountingAmount';

/** An amount of money that counts up or down to its new value. Only this text redraws meanwhile. */
export function CountingAmount({ amount, ...rest }: { amount: number } & OrvTextProps) {
  const shown = useCountingAmount(amount, { duration: 500 });
  return <OrvText {...rest}>{convertNumberToCurrency(shown)}</OrvText>;
}
