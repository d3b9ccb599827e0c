import { useCallback } from 'react';
import { getRecaptchaMobileImpl, type RecaptchaResult } from './recaptcha';
import { useRecaptchaIsActive } from './useRecaptchaIsActive';

/** Gives an operation that makes a token for an action, or nothing while tokens are switched off. */
export function useExecuteRecaptcha(): (action: string) => Promise<RecaptchaResult | undefined> {
  const isEnabled = useRecaptchaIsActive();
  return useCallback(
    async (action) => (isEnabled ? getRecaptchaMobileImpl().execute(action) : undefined),
    [isEnabled],
  );
}
