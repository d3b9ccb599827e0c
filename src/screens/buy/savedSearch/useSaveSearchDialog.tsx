/*
 * Gives a page a function that opens a dialog and the element that shows it. One state says which
 * of two modals is up, so the editor and the sign-in prompt can't show together, and closing
 * either one clears it.
 */
import { useState } from 'react';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { ActionModal } from '../../../ui/orv/modals/ActionModal';
import { SaveSearchModal, type SaveSearchModalProps } from './SaveSearchModal';

type DialogProps = Omit<SaveSearchModalProps, 'isVisible' | 'onClose'>;

const { noLoginSaveSearchErrorHeading, noLoginSaveSearchSubheading } = translationKeys.search;

/** Opens the editor of a saved search, or asks a guest to sign in. Draw `dialog` on the page. */
export function useSaveSearchDialog(props: DialogProps) {
  const { isLoggedIn } = useIsSessionActive();
  const [shown, setShown] = useState<'editor' | 'prompt'>();
  const close = () => setShown(undefined);
  // The editor is mounted just while it is shown, so it starts afresh at each opening. The prompt
  // stays mounted and is switched by `isVisible`.
  const dialog = (
    <>
      {shown === 'editor' && <SaveSearchModal {...props} isVisible onClose={close} />}
      <ActionModal
        isVisible={shown === 'prompt'}
        isSignInPrompt
        heading={appI18n.string(noLoginSaveSearchErrorHeading)}
        subHeading={appI18n.string(noLoginSaveSearchSubheading)}
        primaryButtonTitle={appI18n.string(translationKeys.singleLot.signIn)}
        closeModal={close}
      />
    </>
  );
  return { open: () => setShown(isLoggedIn ? 'editor' : 'prompt'), dialog, isLoggedIn };
}
