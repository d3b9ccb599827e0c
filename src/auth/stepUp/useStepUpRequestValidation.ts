import { useCallback } from 'react';
import { asksForProof } from '../../api/account/profile';
import { getFailureStatus } from '../../api/http/failures';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { useStepUpProvider } from './useStepUpProvider';

/**
 * Guards a request: if the server asks who the user is, they prove it and the request is repeated. If
 * they don't, it gives nothing.
 */
export function useStepUpRequestValidation<Argument, Result>(
  request: (argument: Argument) => Promise<Result>,
): (argument: Argument) => Promise<Result | undefined> {
  const isRequired = useFeatureFlag(FeatureFlag.stepUpRequirement, false);
  const { openStepUpModal } = useStepUpProvider();
  return useCallback(
    async (argument) => {
      try {
        return await request(argument);
      } catch (error) {
        // Without the flag, a 403 has another reason.
        const isOther = getFailureStatus(error) === 403 && !isRequired;
        if (isOther || !asksForProof(error)) throw error;
        return openStepUpModal(() => request(argument));
      }
    },
    [request, isRequired, openStepUpModal],
  );
}
