import { useContext, useEffect } from 'react';
import { FeatureFlagRefreshContext } from '../../flags/contexts';
import { useExecuteRecaptcha } from '../captcha/useExecuteRecaptcha';
import { AUTH_ROUTES } from '../pages/routes';
import { useLogout } from '../session/signOut/useLogout';
import { PexaVelmorUserStatus } from './PexaAuthRepository';
import { pexaSSOService } from './pexaSSOService';
import { useSignInWithPexaIsActive } from './useSignInWithPexaIsActive';

interface ContainerHandle {
  isReady(): boolean;
  addListener(event: 'ready', listener: () => void): () => void;
  getCurrentRoute(): { name: string } | undefined;
}

/**
 * Signs out whoever came with a Pexa account, when that way in is closed or the account isn't linked
 * to a Velmor one. On the screen that links them it leaves the user alone.
 */
export function usePexaAccountLogout(container: ContainerHandle): void {
  const isActive = useSignInWithPexaIsActive();
  // An app that started without its flags doesn't know whether the way in is closed.
  const areFlagsKnown = Boolean(useContext(FeatureFlagRefreshContext));
  const executeRecaptcha = useExecuteRecaptcha();
  const logout = useLogout();

  useEffect(() => {
    if (!areFlagsKnown) return;
    const isLinking = () => container.getCurrentRoute()?.name === AUTH_ROUTES.PEXA_SIGNIN_REDIRECT;
    const isUnwelcome = async () => {
      const wasLinking = isLinking();
      const recaptcha = await executeRecaptcha('check_email/pexa_sso');
      if (!(await pexaSSOService.verifyIfHasPexaIdentity())) return false;
      if (!isActive) return true;
      const status = await pexaSSOService.getVelmorUserStatus(recaptcha);
      // The link that returns from the sign-in may have opened the screen since.
      return status !== PexaVelmorUserStatus.USER_LINKED && !wasLinking && !isLinking();
    };
    const check = async () => {
      // A check that can't be made signs nobody out.
      if (await isUnwelcome().catch(() => false)) logout();
    };
    // On a phone the navigator waits for the address that the app was opened with.
    if (!container.isReady()) return container.addListener('ready', check);
    check();
  }, [container, isActive, areFlagsKnown, executeRecaptcha, logout]);
}
