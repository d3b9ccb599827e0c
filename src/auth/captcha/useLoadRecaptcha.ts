import { useEffect } from 'react';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { getRecaptchaMobileImpl } from './recaptcha';

/** Makes the captcha ready before the first page that needs it, unless it is switched off. */
export function useLoadRecaptcha(): void {
  const isEnabled = useFeatureFlag(FeatureFlag.generateRecaptchaTokens, true);
  useEffect(() => {
    if (isEnabled) getRecaptchaMobileImpl().load();
  }, [isEnabled]);
}
