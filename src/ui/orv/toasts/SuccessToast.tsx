/*
 * Draws a `ToastCard` in the success colour, with the check mark disc as its leading icon.
 */
import { color } from '../../theme/tokens';
import DimissSVG from './DimissSVG';
import { ToastCard, type ToastCardProps } from './ToastCard';

export function SuccessToast(props: ToastCardProps) {
  return (
    <ToastCard
      {...props}
      testID="success-toast"
      backgroundColor={color.lightSuccess2}
      leadingIcon={<DimissSVG />}
    />
  );
}
