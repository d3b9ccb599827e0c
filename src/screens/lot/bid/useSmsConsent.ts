/*
 * Returns a callback that saves the user's choice on text messages, with the phone number if one
 * is given, through the shared profile saving. A feature flag picks the store operation, and the
 * outcome goes back to the caller as success.
 */
import { useCallback } from 'react';
import { useProfileSave } from '../../../auth/session/useProfileSave';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useOperations } from '../../../store/hooks';
import type { SessionUser } from '../../../types/user';

interface Consent {
  /** The user's id. */
  sub?: string;
  smsConsent: boolean;
  phoneNumber?: string;
}

/** Records whether the user agrees to text messages, so that nobody asks for it again. */
export function useSmsConsent() {
  const operations = useOperations(accountOperations);
  const saveProfile = useProfileSave();
  const isStepUpRequired = useFeatureFlag(FeatureFlag.stepUpRequirement);
  return useCallback(
    async ({ sub, ...saved }: Consent) => {
      const save = isStepUpRequired
        ? operations.updateAWSUserNotificationPrefs
        : operations.updateAWSUserCommPrefs;
      // A user without a stored choice counts as not having agreed, so undefined matches a saved
      // false but not a saved true.
      const isStored = (user: SessionUser) => Boolean(user.smsConsent) === saved.smsConsent;
      const change = () => save({ sub, ...saved });
      return { success: await saveProfile({ change, saved, isStored }) };
    },
    [operations, isStepUpRequired, saveProfile],
  );
}
