/*
 * Reads the flag that opens the Pexa sign-in, with false as fallback.
 */
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';

export function useSignInWithPexaIsActive(): boolean {
  return useFeatureFlag(FeatureFlag.signinWithPexa, false);
}
