import { useCallback, useState } from 'react';
import { useAuthProvider } from '../../../auth/session/AuthProvider';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { LotActionModalData } from '../../../config/lotActionModals';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useAppStore, useOperations } from '../../../store/hooks';
import { checkIfUserCanBidOnLot } from '../../../utils/eligibility';

/** Asks whether the user may bid, and tells what is missing in a prompt. */
export function useBidderCheck() {
  const store = useAppStore();
  const { isLoggedIn } = useIsSessionActive();
  const { user } = useAuthProvider();
  const { checkUserShippingDetails, checkUserPaymentCards } = useOperations(commonOperations);
  // What it says stays while the prompt fades.
  const [prompt, setPrompt] = useState({ ...LotActionModalData.noLogin, isVisible: false });
  const ask = (missing: keyof typeof LotActionModalData) =>
    setPrompt({ ...LotActionModalData[missing], isVisible: true });

  const checkIfUserCanBid = async (): Promise<boolean> => {
    const { hasShipping = false, hasPayment = false } = store.getState().common;
    const reasons = checkIfUserCanBidOnLot(isLoggedIn, user, hasShipping, hasPayment);
    if (reasons.isNotLoggedIn) {
      ask('noLogin');
      return false;
    }
    // What the store misses may have been added since.
    const isComplete =
      !reasons.profileIncomplete &&
      (!reasons.hasNoShipping || (await checkUserShippingDetails()).success) &&
      (!reasons.hasNoPaymentInfo || (await checkUserPaymentCards()).success);
    if (!isComplete) ask('incompleteProfile');
    return isComplete;
  };

  const closePrompt = useCallback(() => setPrompt((old) => ({ ...old, isVisible: false })), []);
  return { checkIfUserCanBid, prompt, closePrompt };
}
