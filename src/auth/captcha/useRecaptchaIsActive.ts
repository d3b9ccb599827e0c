/*
 * One switch for both hooks that load the captcha and make tokens.
 */
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';

export function useRecaptchaIsActive(): boolean {
  return useFeatureFlag(FeatureFlag.generateRecaptchaTokens, true);
}
