import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProfileValues } from '../../../api/normalizers/user';
import { authI18n, translationKeys as authKeys } from '../../../auth/i18n/authI18n';
import { useSetUser } from '../../../auth/session/useSetUser';
import { useStepUpRequestValidation } from '../../../auth/stepUp/useStepUpRequestValidation';
import { useStepUpValidation } from '../../../auth/stepUp/useStepUpValidation';
import { ToasterType } from '../../../config/enums';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SessionUser } from '../../../types/user';
import { EditProfileDetails, type ProfileFormValues } from '../forms/EditProfileDetails';
import type { SetError } from '../useReports';
import { AccountInfoHeader } from './AccountInfoHeader';
import { InfoBlock } from './InfoBlock';

interface UserInfoDetailsProps {
  userInfoData: SessionUser;
  setError: SetError;
  onEditUserProfile: (values: ProfileValues) => Promise<{ success: boolean }>;
}

const { profileHeading, successMessage, notProvided } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;
const { edit, close } = translationKeys.ActionItems;
const { name, phonenumber } = authKeys.auth.authKeys.labels;

/** Name and phone number. To change them, the user may have to prove who they are. */
export function UserInfoDetails(props: UserInfoDetailsProps) {
  const { userInfoData: user, setError, onEditUserProfile } = props;
  const { setUser } = useSetUser();
  const [isEditing, setIsEditing] = useState(false);
  const open = useStepUpValidation(useCallback(() => setIsEditing(true), []));

  const reportFailure = useCallback(() => setError(ToasterType.error), [setError]);
  // All of it, because it is repeated as a whole after the user has proved who they are.
  const save = useCallback(
    async ({ firstName, lastName, phoneNumber, birthdate }: ProfileFormValues) => {
      const { success } = await onEditUserProfile({
        given_name: firstName,
        family_name: lastName,
        phone_number: phoneNumber,
        birthdate,
      });
      if (!success) {
        reportFailure();
        return;
      }
      await setUser();
      setIsEditing(false);
      setError(ToasterType.success, appI18n.string(successMessage));
    },
    [onEditUserProfile, setUser, setError, reportFailure],
  );
  const saveOrProve = useStepUpRequestValidation(save);
  const submit = useStepUpValidation(
    useCallback(
      (values: ProfileFormValues) => saveOrProve(values).catch(reportFailure),
      [saveOrProve, reportFailure],
    ),
  );

  return (
    <>
      <AccountInfoHeader
        title={appI18n.string(profileHeading)}
        buttonTitle={appI18n.string(isEditing ? close : edit)}
        onEdit={() => (isEditing ? setIsEditing(false) : open(undefined))}
      />
      {isEditing ? (
        <EditProfileDetails {...user} onSubmit={submit} />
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
