/*
 * Shows the user's means of signing in, one block each. The address is either plain text or a
 * form, as the caller decides with editEmail. The password's action depends on a feature flag: it
 * opens the modal here or leads to the account page of the sign-in service. The Pexa block appears
 * only while that way of signing in is active.
 */
import { useWindowDimensions, View } from 'react-native';
import { authI18n, translationKeys as authKeys } from '../../../auth/i18n/authI18n';
import { useSignInWithPexaIsActive } from '../../../auth/pexa/useSignInWithPexaIsActive';
import { env } from '../../../config/env';
import { useSSODeprecationFF } from '../../../flags/ssoDeprecation';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { GoToURL } from '../../../ui/urlOpener';
import { accountFormStyles } from '../../paying/accountFormStyles';
import { ChangePasswordModal } from './ChangePasswordModal';
import { EditEmail } from './EditEmail';
import { InfoBlock } from './InfoBlock';
import { PexaAccount } from './PexaAccount';
import { TextAction } from './TextAction';
import { useModal } from './useModal';

interface EditLoginSecurityProps {
  email: string;
  /** A field in place of the address. */
  editEmail: boolean;
  submitEmail: (email: string) => void;
}

const { labels } = authKeys.auth.authKeys;

const pickStyles = CombineResponsiveStyles(accountFormStyles);

/** How the user signs in: address, password, and a Pexa account where that is possible. */
export function EditLoginSecurity({ email, editEmail, submitEmail }: EditLoginSecurityProps) {
  const styles = pickStyles(useWindowDimensions().width);
  // Used twice below, for the action and for mounting the modal. Both must follow the same
  // condition, or the action would open a modal that isn't there.
  const hasOwnPasswords = useSSODeprecationFF();
  const hasPexa = useSignInWithPexaIsActive();
  // Called whatever the flag says, since hooks can't be conditional. Its result is spread into the
  // modal, so it has to carry isOpen and close besides open.
  const passwordModal = useModal();
  const password = authI18n.string(labels.password);
  const edit = appI18n.string(translationKeys.ActionItems.edit);

  // The asterisks are a fixed text and say nothing about the length of the real password. The
  // action's label joins both words, because "edit" alone wouldn't tell a screen reader's user
  // what is edited. GoToURL is called while rendering, and what it returns handles the press.
  return (
    <View style={styles.loginBlocks}>
      {editEmail ? (
        <EditEmail email={email} submitEmail={submitEmail} />
      ) : (
        <InfoBlock title={authI18n.string(labels.email)} value={email} />
      )}
      <InfoBlock title={password} value="**********">
        <TextAction
          text={edit}
          label={`${edit} ${password}`}
          onPress={hasOwnPasswords ? passwordModal.open : GoToURL(env.TRID.account, '_blank')}
        />
      </InfoBlock>
      {hasPexa ? <PexaAccount /> : null}
      {hasOwnPasswords ? <ChangePasswordModal {...passwordModal} /> : null}
    </View>
  );
}
