/*
 * Asks for confirmation and then unlinks the Pexa account through pexaSSOService. Start, success
 * and failure are each tracked under the same event name, told apart by the message. The modal
 * doesn't hide itself: it calls onClose and depends on the parent to change isOpen.
 */
import { StyleSheet, View } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { pexaSSOService } from '../../../auth/pexa/pexaSSOService';
import { followSession } from '../../../platform/identity/sessionEntries';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../../ui/orv/OrvText';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { useAction } from '../../../ui/useAction';

interface PexaDisconnectAccountModalProps {
  isOpen: boolean;
  /** Also called after an attempt, however that went. */
  onClose: () => void;
}

const texts = translationKeys.auth.pexaSSO.disconnectModal;
const { disconnectAccount } = translationKeys.auth.authKeys.errorMessages.pexaSSO;

/** Asks whether the Pexa account shall be unlinked, and does so. */
export function PexaDisconnectAccountModal({ isOpen, onClose }: PexaDisconnectAccountModalProps) {
  const { run: unlink, isRunning } = useAction(async () => {
    // Taken before the request, so that the answer in the catch block is about the session in
    // which the unlinking began.
    const isStillSignedIn = followSession();
    track('pexa-sso', { message: 'pexa-unlink-user-start' });
    try {
      await pexaSSOService.disconnectAccount();
      track('pexa-sso', { message: 'pexa-unlink-user-success' });
    } catch (failure) {
      // Anything can be thrown in JavaScript, so a message is read only from a real Error. A
      // thrown string, for example, is tracked as 'Unknown error'.
      const error = failure instanceof Error ? failure.message : 'Unknown error';
      track('pexa-sso', { message: 'pexa-unlink-user-error', error });
      // A refused session is told by itself.
      if (isStillSignedIn()) {
        showToast({ type: 'error', text1: authI18n.string(disconnectAccount.default) });
      }
    }
    // Reached after success and failure alike, because the catch block doesn't throw again.
    // Cancelling calls the same onClose without running this action.
    onClose();
  });
  return (
    <OrvAppModal
      isVisible={isOpen}
      isPrompt
      title={authI18n.string(texts.title)}
      onClose={onClose}
      primaryButtonTitle={authI18n.string(texts.primaryButton)}
      primaryButtonPallet="red"
      primaryButtonTestId="DisconnectButton"
      isPrimaryButtonLoading={isRunning}
      onPrimaryButtonPress={unlink}
    >
      <View style={styles.content}>
        <OrvText style={CommonTextStyles.subtitle1Text}>{authI18n.string(texts.confirm)}</OrvText>
        <OrvText style={CommonTextStyles.body4Text}>{authI18n.string(texts.consequence)}</OrvText>
      </View>
    </OrvAppModal>
  );
}

const styles = StyleSheet.create({ content: { gap: 8, padding: 16 } });
