import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useIsInFront } from '../../frame/useIsInFront';

/**
 * Opens the confirmation of a paid order: at once, or when the user comes back to the screen. A
 * checkout that was opened for a paid order has nothing to come back to, and gives its place.
 */
export function useConfirmation(
  orderId: string | undefined,
  isPaid: boolean,
  isEmpty: boolean,
): void {
  const { dispatch } = useNavigation();
  const isInFront = useIsInFront();
  const [hasOpened, setHasOpened] = useState(false);
  useEffect(() => {
    if (!isPaid || !isInFront || hasOpened) return;
    setHasOpened(true);
    const open = isEmpty ? StackActions.replace : StackActions.push;
    dispatch(open('confirmation', { orderId }));
  }, [isPaid, isInFront, hasOpened, isEmpty, dispatch, orderId]);
}
