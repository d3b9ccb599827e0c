import { OrvText, type OrvTextProps } from '../../../ui/orv/OrvText';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { useCountingAmount } from './useCountingAmount';

interface CountingAmountProps extends OrvTextProps {
  amount: number;
  /** In milliseconds. */
  duration?: number;
}

/** An amount of money that counts up or down to its new value. Only this text redraws meanwhile. */
export function CountingAmount({ amount, duration = 500, ...rest }: CountingAmountProps) {
  const shown = useCountingAmount(amount, { duration });
  return <OrvText {...rest}>{convertNumberToCurrency(shown)}</OrvText>;
}
