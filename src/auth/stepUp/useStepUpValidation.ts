import { useCallback } from 'react';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { stepUpService } from './stepUpService';
import { useStepUpProvider } from './useStepUpProvider';

/**
 * Guards an action: who hasn't proven lately who they are does so first. If they don't, the action
 * never runs, and gives nothing.
 */
export function useStepUpValidation<Argument, Result>(
  action: (argument: Argument) => Result | Promise<Result>,
): (argument: Argument) => Promise<Result | undefined> {
  const isRequired = useFeatureFlag(FeatureFlag.stepUpRequirement, false);
  const { openStepUpModal } = useStepUpProvider();
  return useCallback(
    async (argument) => {
      if (!isRequired) return action(argument);
      const { status } = await stepUpService.checkStatus();
      if (status === 'STEP_UP_COMPLETE') return action(argument);
      return openStepUpModal(async () => action(argument));
    },
    [action, isRequired, openStepUpModal],
  );
}
