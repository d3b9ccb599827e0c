import { useRef } from 'react';
import { isUnanswered } from '../../../platform/identity/failures';

interface OneTimeRequest {
  /** Tells it from others of the same form. */
  id: string;
  send: () => Promise<unknown>;
  /** Finds out, with the refusal at hand, whether it was accepted before. */
  wasAccepted: (refusal: unknown) => boolean | Promise<boolean>;
}

/**
 * For what the identity service accepts only once: a sign-up, a code, a new password. When its answer
 * was lost, the service may have accepted it all the same, and refuses it from then on.
 */
export function useSendOnce() {
  const unanswered = useRef(new Set<string>());
  return async ({ id, send, wasAccepted }: OneTimeRequest): Promise<void> => {
    try {
      await send();
    } catch (error) {
      if (isUnanswered(error)) unanswered.current.add(id);
      if (!unanswered.current.has(id) || !(await wasAccepted(error))) throw error;
    }
  };
}
