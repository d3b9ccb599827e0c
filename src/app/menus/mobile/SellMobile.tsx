/*
 * Gives the shared sell button its mobile style and passes on the test id.
 */
import { SellButtonStyles } from '../../../ui/orv/SellButtonStyles';
import { SellButton } from '../SellButton';

export function SellMobile({ testId }: { testId?: string }) {
  return <SellButton testId={testId} style={SellButtonStyles.sellButtonMobileStyle} />;
}
