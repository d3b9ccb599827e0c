import { useCallback } from 'react';
import { getFailureBody, getFailureStatus } from '../../api/http/failures';
import { isRecord } from '../../api/normalizers/reply';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { useStepUpProvider } from './StepUpProvider';
import { StepUpErrors } from './stepUpErrors';

/** Whether the server refused for want of a second proof of identity. */
function asksForStepUp(error: unknown, isRequired: boolean): boolean {
  const status = getFailureStatus(error);
  if (status === 403) return isRequired;
  const body = getFailureBody(error);
  return status === 400 && isRecord(body) && body.error === StepUpErrors.INVALID_VERIFICATION_CODE;
}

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
        if (!asksForStepUp(error, isRequired)) throw error;
        return openStepUpModal(() => request(argument));
      }
    },
    [request, isRequired, openStepUpModal],
  );
}
