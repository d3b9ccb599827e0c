import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { ActionModal } from './ActionModal';

const { noLoginErrorHeading, noLoginErrorSubheading } = translationKeys.itemSubmission.error;

interface SellPromptProps {
  isVisible: boolean;
  closeModal: () => void;
  /** Replaces the usual way to the sign-in, after which nobody comes back here. */
  onSignIn?: () => void;
}

/** Asks guests who want to sell something to sign in first. */
export function SellPrompt({ onSignIn, ...props }: SellPromptProps) {
  return (
    <ActionModal
      {...props}
      isSignInPrompt={!onSignIn}
      onPrimaryButtonPress={onSignIn}
      heading={appI18n.string(noLoginErrorHeading)}
      subHeading={appI18n.string(noLoginErrorSubheading)}
      subHeadingLink={OrvPageLinks.sell}
      primaryButtonTitle={appI18n.string(translationKeys.singleLot.signIn)}
    />
  );
}
