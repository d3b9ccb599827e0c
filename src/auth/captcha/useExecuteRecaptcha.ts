import { useCallback } from 'react';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { getRecaptchaMobileImpl, type RecaptchaResult } from './recaptcha';

/** Gives an operation that makes a token for an action, or nothing while tokens are switched off. */
export function useExecuteRecaptcha(): (action: string) => Promise<RecaptchaResult | undefined> {
  const isEnabled = useFeatureFlag(FeatureFlag.generateRecaptchaTokens, true);
  return useCallback(
    async (action) => (isEnabled ? getRecaptchaMobileImpl().execute(action) : undefined),
    [isEnabled],
  );
}
