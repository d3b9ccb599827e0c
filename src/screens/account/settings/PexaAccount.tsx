/*
 * Looks up the signed-in user and shows whether a Pexa identity belongs to it. The lookup runs on
 * mount and again whenever the disconnect modal closes, so the row follows the repository's answer
 * and not the modal's outcome. Only the linked state offers the button that opens the modal.
 */
import { useCallback, useEffect, useState } from 'react';
import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { AuthRepository } from '../../../auth/identity/AuthRepository';
import { hasPexaIdentity } from '../../../auth/pexa/pexaUser';
import { InfoBlock } from './InfoBlock';
import { PexaDisconnectAccountModal } from './PexaDisconnectAccountModal';
import { TextAction } from './TextAction';
import { useModal } from './useModal';

const texts = translationKeys.auth.pexaSSO.settings;

/**
 * Shown as the value during the lookup: a string that isn't empty, yet has nothing to read.
 */
const NO_BREAK_SPACE = '\u00a0';
const states = {
  checking: NO_BREAK_SPACE,
  linked: authI18n.string(texts.linked),
  unlinked: authI18n.string(texts.unlinked),
};

/** Whether a Pexa account leads to this one. It can be unlinked here, but not linked. */
export function PexaAccount() {
  const [state, setState] = useState<keyof typeof states | 'unknown'>('checking');
  const { isOpen, open, close } = useModal();
  const check = useCallback(async () => {
    try {
      const user = await AuthRepository.currentAuthenticatedUser();
      setState(hasPexaIdentity(user) ? 'linked' : 'unlinked');
    } catch {
      // A failed lookup tells neither linked from unlinked, so the whole block is left out instead
      // of claiming one of them.
      setState('unknown');
    }
  }, []);
  useEffect(() => {
    check();
  }, [check]);

  if (state === 'unknown') return null;
  return (
    <>
      <InfoBlock title={authI18n.string(texts.pexaAccount)} value={states[state]}>
        {state === 'linked' ? (
          <TextAction text={authI18n.string(texts.unlinkButton)} onPress={open} isDangerous />
        ) : null}
      </InfoBlock>
      <PexaDisconnectAccountModal
        isOpen={isOpen}
        onClose={() => {
          close();
          // Cancelling, success and failure all end here, so the state is looked up again and not
          // assumed to be unlinked.
          check();
        }}
      />
    </>
  );
}
