import { useCallback } from 'react';
import { useSetUser } from '../../../auth/session/useSetUser';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useOperations } from '../../../store/hooks';

interface Consent {
  /** The user's id. */
  sub?: string;
  smsConsent: boolean;
  phoneNumber?: string;
}

/** Records whether the user agrees to text messages, so that nobody asks for it again. */
export function useSmsConsent() {
  const operations = useOperations(accountOperations);
  const { setUser } = useSetUser();
  const isStepUpRequired = useFeatureFlag(FeatureFlag.stepUpRequirement);
  return useCallback(
    async (consent: Consent) => {
      const answer = isStepUpRequired
        ? await operations.updateAWSUserNotificationPrefs(consent)
        : await operations.updateAWSUserCommPrefs(consent);
      if (answer.success) await setUser();
      return answer;
    },
    [operations, isStepUpRequired, setUser],
  );
}
