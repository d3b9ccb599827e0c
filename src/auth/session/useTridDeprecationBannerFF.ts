/*
 * Reads the flag for the Trid deprecation banner, with false as default.
 */
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';

export function useTridDeprecationBannerFF(): boolean {
  return useFeatureFlag(FeatureFlag.tridDeprecationBanner, false);
}
