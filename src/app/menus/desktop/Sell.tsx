/*
 * Draws the shared SellButton with the look kept in SellButtonStyles.
 */
import { SellButtonStyles } from '../../../ui/orv/SellButtonStyles';
import { SellButton } from '../SellButton';

export function Sell({ testId }: { testId?: string }) {
  return <SellButton testId={testId} style={SellButtonStyles.sellButtonStyle} />;
}
