import { FeatureFlag, FeatureFlagsEnum } from './featureFlag';
import { useFeatureFlag, useLegacyFeatureFlag, useLegacyFeatureFlagMaybe } from './useFeatureFlag';

/** Whether accounts live in our own identity service, and passwords change inside the app. */
export function useSSODeprecationFF(): boolean {
  return useLegacyFeatureFlag(FeatureFlagsEnum.tridDeprecation, true);
}

export function useSSODeprecationFFMaybe(): boolean | undefined {
  return useLegacyFeatureFlagMaybe(FeatureFlagsEnum.tridDeprecation);
}

/** Whether watch-list and bid requests say which version of the app sent them. */
export function useSSODeprecationAppUpdateFF(): boolean {
  return useFeatureFlag(FeatureFlag.appVersionHttpHeaders, true);
}
