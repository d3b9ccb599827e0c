/*
 * Shows name and phone number, or in their place a form to edit them. Both opening the form and
 * saving it pass through step-up validation. A submit runs from the form through submit and the
 * validation wrappers to save, which stores the changes and reports the outcome. The boolean
 * travels back the same way, and the form leaves edit mode through onSaved.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ServedProfileValues } from '../../../api/normalizers/user';
import { authI18n, translationKeys as authKeys } from '../../../auth/i18n/authI18n';
import { useProfileSave } from '../../../auth/session/useProfileSave';
import { useStepUpRequestValidation } from '../../../auth/stepUp/useStepUpRequestValidation';
import { useStepUpValidation } from '../../../auth/stepUp/useStepUpValidation';
import { ToasterType } from '../../../config/enums';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { SessionUser } from '../../../types/user';
import { useAction } from '../../../ui/useAction';
import { EditProfileDetails } from '../forms/EditProfileDetails';
import { holdsChanges, toProfile } from '../forms/profileFields';
import type { SetError } from '../useReports';
import { AccountInfoHeader } from './AccountInfoHeader';
import { InfoBlock } from './InfoBlock';

interface UserInfoDetailsProps {
  userInfoData: SessionUser;
  setError: SetError;
  onEditUserProfile: (changes: ServedProfileValues) => Promise<{ success: boolean }>;
}

const { profileHeading, successMessage, notProvided } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;
const { edit, close } = translationKeys.ActionItems;
const { name, phonenumber } = authKeys.auth.authKeys.labels;

/** Name and phone number. To change them, the user may have to prove who they are. */
export function UserInfoDetails(props: UserInfoDetailsProps) {
  const { userInfoData: user, setError, onEditUserProfile } = props;
  const saveProfile = useProfileSave();
  const [isEditing, setIsEditing] = useState(false);
  // The wrapped callback is what turns editing on, so the form waits for the validation to call
  // it. Closing needs no proof and sets the state directly. The callback is memoised so that the
  // hook gets the same function on each render.
  const open = useStepUpValidation(useCallback(() => setIsEditing(true), []));

  const save = useCallback(
    async (changes: ServedProfileValues) => {
      // Besides the request itself, the saver gets the changes in profile form and a test that
      // compares a stored profile with them.
      const isSaved = await saveProfile({
        change: () => onEditUserProfile(changes),
        saved: toProfile(changes),
        isStored: (stored) => holdsChanges(stored, changes),
      });
      // Success brings its own text. Failure passes the type alone and leaves the wording to
      // setError.
      if (isSaved) setError(ToasterType.success, appI18n.string(successMessage));
      else setError(ToasterType.error);
      return isSaved;
    },
    [onEditUserProfile, saveProfile, setError],
  );
  // Wrapped twice: first by the request validation, and the result of that by the same hook that
  // guards opening. Save is innermost, so its messages come only from an attempt that got that
  // far.
  const saveWithProof = useStepUpValidation(useStepUpRequestValidation(save));
  const { run: submit, isRunning: isSaving } = useAction(async (changes: ServedProfileValues) => {
    // An empty object counts as saved: it returns true without a request, a proof or a message.
    if (Object.keys(changes).length === 0) return true;
    try {
      // Only a literal true is a success. If the wrappers end with undefined, for example, the
      // form is told false and no save is claimed.
      return (await saveWithProof(changes)) === true;
    } catch {
      // Turns a throw from the wrappers or from the save into a message and a plain false.
      setError(ToasterType.error);
      return false;
    }
  });

  return (
    <>
      <AccountInfoHeader
        title={appI18n.string(profileHeading)}
        buttonTitle={appI18n.string(isEditing ? close : edit)}
        onEdit={() => (isEditing ? setIsEditing(false) : open(undefined))}
      />
      {isEditing ? (
        <EditProfileDetails
          {...user}
          onSubmit={submit}
          isSaving={isSaving}
          onSaved={() => setIsEditing(false)}
        />
      ) : (
        <View style={styles.rows}>
          <InfoBlock
            title={authI18n.string(name)}
            value={[user.firstName, user.lastName].filter(Boolean).join(' ')}
            missingText={appI18n.string(notProvided)}
          />
          <InfoBlock
            title={authI18n.string(phonenumber)}
            value={user.phoneNumber}
            missingText={appI18n.string(notProvided)}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ rows: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 } });
