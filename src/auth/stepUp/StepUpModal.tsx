/*
 * Leads through two steps in one window, with `isCodeSent` deciding which is shown. The primary
 * button sends the code, and only a successful sending moves on to `EnterCodeStep`; a failed one
 * stays on the instructions with an error. A verified code ends in `finish`, which tells the
 * owner, closes the window and shows a toast.
 */
import { useEffect, useState } from 'react';
import { OrvAppModal } from '../../ui/orv/modals/OrvAppModal';
import { showToast } from '../../ui/orv/toasts/showToast';
import { useAction } from '../../ui/useAction';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { maskEmail } from '../pages/code/maskEmail';
import { EnterCodeStep } from './EnterCodeStep';
import { InstructionsStep } from './InstructionsStep';
import { stepUpService } from './stepUpService';
import { getStartFailureText } from './stepUpTexts';

export interface StepUpModalProps {
  isOpen: boolean;
  onClose: () => void;
  onFinished?: () => void;
  email: string;
}

const { instructionsStep, enterCodeStep, successToast } = translationKeys.auth.stepUpModal;

/** Has the user prove who they are: first a code is e-mailed to them, then they enter it. */
export function StepUpModal({ isOpen, onClose, onFinished, email }: StepUpModalProps) {
  const [isCodeSent, setIsCodeSent] = useState(false);
  const [startError, setStartError] = useState('');
  const maskedEmail = maskEmail(email);

  // A closed window can stay mounted and keep its state. Without this, the next opening would
  // start at the code entry, or with an old error.
  useEffect(() => {
    if (isOpen) return;
    setIsCodeSent(false);
    setStartError('');
  }, [isOpen]);

  const { run: sendCode, isRunning: isSending } = useAction(async () => {
    try {
      await stepUpService.initiate();
      setStartError('');
      setIsCodeSent(true);
    } catch (error) {
      // A translation key, not a text: `InstructionsStep` translates it.
      setStartError(getStartFailureText(error));
    }
  });

  // `onFinished` must come before `onClose`: the provider's close drops the waiting action, which
  // would then never run.
  const finish = () => {
    onFinished?.();
    onClose();
    showToast({ type: 'success', text1: authI18n.string(successToast) });
  };

  const sendTitle = authI18n.string(instructionsStep.primaryButton);
  return (
    <OrvAppModal
      isVisible={isOpen}
      onClose={onClose}
      isBackButtonHidden
      title={authI18n.string(isCodeSent ? enterCodeStep.title : instructionsStep.title)}
      primaryButtonTitle={isCodeSent ? undefined : sendTitle}
      primaryButtonTestId={isCodeSent ? '' : sendTitle}
      isPrimaryButtonLoading={isSending}
      onPrimaryButtonPress={isCodeSent ? undefined : sendCode}
    >
      {isCodeSent ? (
        <EnterCodeStep maskedEmail={maskedEmail} onVerified={finish} />
      ) : (
        <InstructionsStep maskedEmail={maskedEmail} error={startError} />
      )}
    </OrvAppModal>
  );
}
