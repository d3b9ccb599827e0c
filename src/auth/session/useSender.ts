import { mapBidMessageTypes } from '../../api/normalizers/bids';
import { isSessionOpen } from '../../platform/identity/sessionEntries';
import { useAppStore } from '../../store/hooks';
import { showToast } from '../../ui/orv/toasts/showToast';
import { selectUser } from './selectors';

/**
 * For what is sent in the user's name: a bid, a purchase, an offer. Call `followSender` as it goes
 * out, and what that gives once the answer is there: it tells whether the sender is still signed in.
 * If not, the answer is no concern of whoever uses the page then.
 *
 * A sender who was signed out meanwhile hears that it came to nothing, unless it is done, and is
 * asked to sign in. Nobody is told when somebody else has signed in since.
 */
export function useSender(promptSignIn?: () => void) {
  const store = useAppStore();
  // The store forgets the user a moment after the session has ended.
  const readUserId = () => (isSessionOpen() ? selectUser(store.getState())?.id : undefined);

  const followSender = () => {
    const senderId = readUserId();
    return (isDone: boolean): boolean => {
      const userId = readUserId();
      if (userId === senderId) return true;
      if (!userId && !isDone) {
        showToast({ type: 'error', text1: mapBidMessageTypes('SERVER_ERROR') });
        promptSignIn?.();
      }
      return false;
    };
  };
  return { followSender };
}
