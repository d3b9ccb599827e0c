/*
 * Decides whether the user may bid, and keeps which prompt is open. What the store already knows
 * is judged first, and whatever seems to be lacking is asked for again before the user is told so.
 * The outcome is `true`, or `false` together with a prompt or a toast. A request that failed is
 * kept apart from a real lack, so nobody is told to complete a profile that may be complete.
 */
import { useCallback, useState } from 'react';
import { mapBidMessageTypes } from '../../../api/normalizers/bids';
import { selectUser } from '../../../auth/session/selectors';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { useSetUser } from '../../../auth/session/useSetUser';
import type { LotActionModalData } from '../../../config/lotActionModals';
import { isSessionOpen } from '../../../platform/identity/sessionEntries';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useAppStore, useOperations } from '../../../store/hooks';
import { checkIfUserCanBidOnLot, hasFullName, hasPhoneNumber } from '../../../utils/eligibility';
import { mapBidTypesToToaster } from '../../../utils/lotStates';
import type { PageToast } from './usePageToast';

/** Asks whether the user may bid, and tells what is missing in a prompt. */
export function useBidderCheck(toast: PageToast) {
  const store = useAppStore();
  const { isLoggedIn } = useIsSessionActive();
  const { user } = useAuthProvider();
  const { checkUserShippingDetails, checkUserPaymentCards } = useOperations(commonOperations);
  const { setUser } = useSetUser();
  const [missing, setMissing] = useState<keyof typeof LotActionModalData>();

  const checkIfUserCanBid = async (): Promise<boolean> => {
    // Read at the time of the call, not of the render. A flag that isn't there yet counts as
    // lacking and thus leads to a request, not to a refusal.
    const { hasShipping = false, hasPayment = false } = store.getState().common;
    const reasons = checkIfUserCanBidOnLot(isLoggedIn, user, hasShipping, hasPayment);
    if (reasons.isNotLoggedIn) {
      setMissing('noLogin');
      return false;
    }
    // What the store misses may have been added since, on another device too.
    const checkProfile = async () => {
      const isUnknown = !(await setUser());
      // `user` is still the one of the render, so the profile is judged by what the store holds
      // after `setUser`.
      const newest = selectUser(store.getState());
      return { isUnknown, success: hasFullName(newest) && hasPhoneNumber(newest) };
    };
    const checks = [
      reasons.profileIncomplete ? checkProfile : undefined,
      reasons.hasNoShipping ? checkUserShippingDetails : undefined,
      reasons.hasNoPaymentInfo ? checkUserPaymentCards : undefined,
    ];
    let isComplete = true;
    for (const check of checks) {
      // One lack is enough for the prompt: if the address is missing, the cards are no longer
      // asked for. The checks run in turn for this reason.
      if (!check || !isComplete) continue;
      const { success, isUnknown } = await check();
      // This must come before `success` is read, since a failed request says nothing of what the
      // user has.
      if (isUnknown) {
        // A refused session is told by itself.
        if (!isSessionOpen()) setMissing('noLogin');
        else toast(mapBidTypesToToaster('SERVER_ERROR'), mapBidMessageTypes('SERVER_ERROR'));
        return false;
      }
      isComplete = success;
    }
    // With nothing to check, the loop leaves `isComplete` at `true` and no prompt opens.
    if (!isComplete) setMissing('incompleteProfile');
    return isComplete;
  };

  const closePrompt = useCallback(() => setMissing(undefined), []);
  const promptSignIn = useCallback(() => setMissing('noLogin'), []);
  return { checkIfUserCanBid, missing, promptSignIn, closePrompt };
}
