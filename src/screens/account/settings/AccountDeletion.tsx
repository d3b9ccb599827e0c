/*
 * Shows a button that opens a prompt, and from there leads to the deletion form. Nothing is
 * deleted here: confirming closes the prompt and opens the form's page with the user's email in
 * its query. The modal hook holds the open state that the button, the close control and the
 * confirmation share.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { GoToURL } from '../../../ui/urlOpener';
import { AccountInfoHeader } from './AccountInfoHeader';
import { useModal } from './useModal';

const keys = translationKeys.Account.userProfilePage.userProfilePageKeys;

/** Leads to the form that asks the house to delete the account. */
export function AccountDeletion({ email }: { email: string }) {
  const { isOpen, open, close } = useModal();
  const title = appI18n.string(keys.requestAccountDelete);
  // Closes the prompt before leaving, so that it doesn't stand open when the user comes back to
  // this screen.
  const goToForm = () => {
    close();
    // GoToURL returns a handler, hence the second pair of parentheses; without them nothing would
    // open. The email is encoded because some of its characters mean something else in a query:
    // "+" becomes "%2B", where a bare one is commonly read as a space.
    GoToURL(`${OrvPageLinks.deleteAccount}?accountEmail=${encodeURIComponent(email)}`)();
  };
  return (
    <>
      <AccountInfoHeader title={title} />
      <OrvButton
        title={appI18n.string(keys.submitRequest)}
        pallet="white"
        showIcon
        customIcon={<OrvIcomoonIcon name="delete_outline" size={18} style={styles.icon} />}
        onPress={open}
        styles={styles.button}
      />
      <OrvAppModal
        isVisible={isOpen}
        isPrompt
        title={title}
        onClose={close}
        primaryButtonTitle={appI18n.string(translationKeys.buttons.buttonKeys.submit)}
        onPrimaryButtonPress={goToForm}
      >
        <View style={styles.content}>
          <OrvText style={CommonTextStyles.body4Text}>
            {appI18n.string(keys.accountDeletionInfoText)}
          </OrvText>
          <OrvText style={CommonTextStyles.body1Text}>{`Account: ${email}`}</OrvText>
        </View>
      </OrvAppModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { maxWidth: '100%' },
  icon: { marginRight: 6 },
  content: { gap: 12, padding: 16 },
});
