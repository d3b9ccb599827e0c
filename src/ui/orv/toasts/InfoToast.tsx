/*
 * Draws a `ToastCard` with a fixed colour and test id, whatever the caller passes.
 */
import { color } from '../../theme/tokens';
import { ToastCard, type ToastCardProps } from './ToastCard';

/** Notices and warnings. */
export function InfoToast(props: ToastCardProps) {
  return <ToastCard {...props} testID="info-toast" backgroundColor={color.lightForeground1} />;
}
