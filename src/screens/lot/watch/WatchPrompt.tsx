import { LotActionModalData } from '../../../config/lotActionModals';
import { ActionModal } from '../../../ui/orv/modals/ActionModal';

interface WatchPromptProps {
  isVisible: boolean;
  closeModal: () => void;
  testID?: string;
}

/** Asks a guest who wants to watch a lot to sign in. */
export function WatchPrompt(props: WatchPromptProps) {
  const { heading, subHeading, buttonTitle } = LotActionModalData.watchlist;
  return (
    <ActionModal
      {...props}
      isSignInPrompt
      heading={heading}
      subHeading={subHeading}
      primaryButtonTitle={buttonTitle}
    />
  );
}
