import { useCallback, useEffect, useState } from 'react';
import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { pexaSSOService } from '../../../auth/pexa/pexaSSOService';
import { InfoBlock } from './InfoBlock';
import { PexaDisconnectAccountModal } from './PexaDisconnectAccountModal';
import { TextAction } from './TextAction';
import { useModal } from './useModal';

const texts = translationKeys.auth.pexaSSO.settings;

/** Whether a Pexa account leads to this one. It can be unlinked here, but not linked. */
export function PexaAccount() {
  const [isLinked, setIsLinked] = useState(false);
  const { isOpen, open, close } = useModal();
  const check = useCallback(async () => {
    setIsLinked(await pexaSSOService.verifyIfHasPexaIdentity());
  }, []);
  useEffect(() => {
    check();
  }, [check]);

  return (
    <>
      <InfoBlock
        title={authI18n.string(texts.pexaAccount)}
        value={authI18n.string(isLinked ? texts.linked : texts.unlinked)}
      >
        {isLinked ? (
          <TextAction text={authI18n.string(texts.unlinkButton)} onPress={open} isDangerous />
        ) : null}
      </InfoBlock>
      <PexaDisconnectAccountModal
        isOpen={isOpen}
        onClose={() => {
          close();
          check();
        }}
      />
    </>
  );
}
