/*
 * Holds the two names as they are typed and, on saving, closes itself and passes them to a step-up
 * check that wraps the actual update. The update picks its service by a feature flag, renews the
 * session's user when it succeeds, and reports the outcome in a toast.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProfileValues } from '../../api/normalizers/user';
import { useAuthProvider } from '../../auth/session/AuthProvider';
import { useSetUser } from '../../auth/session/useSetUser';
import { useStepUpRequestValidation } from '../../auth/stepUp/useStepUpRequestValidation';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { accountOperations } from '../../store/connectors/withAccount';
import { useOperations } from '../../store/hooks';
import { Textbox } from '../../ui/forms/Textbox';
import { OrvAppModal } from '../../ui/orv/modals/OrvAppModal';
import { showToast } from '../../ui/orv/toasts/showToast';

/** Changes the name on the profile, once the user has proved who they are. */
export function ProfilePrompt({ onClose }: { onClose: () => void }) {
  const { user } = useAuthProvider();
  const { setUser } = useSetUser();
  const operations = useOperations(accountOperations);
  const isStepUpRequired = useFeatureFlag(FeatureFlag.stepUpRequirement);
  // The user's names are read on the first render only, so a later change of the user doesn't
  // overwrite what is being typed.
  const [firstName, setFirstName] = useState(user?.firstName ?? '');
  const [lastName, setLastName] = useState(user?.lastName ?? '');

  const update = useCallback(
    async (values: ProfileValues) => {
      const { success } = isStepUpRequired
        ? await operations.updateAWSUserProfileAttributes(values)
        : await operations.updateAWSUserAttributesv2(values);
      // The toast of a success waits for `setUser`. After a failure the user is left as it was and
      // the toast follows directly.
      if (success) await setUser();
      showToast({
        type: success ? 'success' : 'error',
        text1: success ? 'Profile saved' : 'There was an error, please try again',
      });
    },
    [operations, isStepUpRequired, setUser],
  );
  const save = useStepUpRequestValidation(update);

  return (
    <OrvAppModal
      isVisible
      title="Edit profile"
      onClose={onClose}
      isBackButtonHidden
      primaryButtonTitle="Save"
      primaryButtonTestId="save-profile"
      onPrimaryButtonPress={() => {
        // The dialog closes before the outcome is known, so the toast is what tells the user about
        // it. Both names are sent, changed or not.
        onClose();
        save({ given_name: firstName, family_name: lastName });
      }}
    >
      <View style={styles.fields}>
        <Textbox label="First Name" value={firstName} onChangeText={setFirstName} />
        <Textbox label="Last Name" value={lastName} onChangeText={setLastName} />
      </View>
    </OrvAppModal>
  );
}

const styles = StyleSheet.create({ fields: { padding: 24 } });
