import { useState } from 'react';
import { type CardTokenClient, checkForCVCVerification } from '../../api/account/cardTokens';

/**
 * Has the payment provider check a card's CVC, where a section has handed in the provider's field for
 * it. On the phone none does, and no CVC is asked for.
 */
export function useCvcCheck(isRequired: boolean) {
  const [cardElement, setStripeElement] = useState<unknown>();
  const [api, setStripeAPI] = useState<unknown>();
  return {
    cvcInputs: { cardElement, setStripeElement, setStripeAPI },
    /** Gives what to tell the user, or nothing when all is well. */
    checkCvc: async (): Promise<string | undefined> => {
      if (!isRequired || !cardElement || !api) return undefined;
      const client = api as CardTokenClient;
      const { success, errorMessage } = await checkForCVCVerification(cardElement, client);
      return success ? undefined : errorMessage;
    },
  };
}
