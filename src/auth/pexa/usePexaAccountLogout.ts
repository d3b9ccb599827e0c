import { useEffect } from 'react';
import { useExecuteRecaptcha } from '../captcha/useExecuteRecaptcha';
import { AUTH_ROUTES } from '../pages/routes';
import { useLogout } from '../session/signOut/useLogout';
import { PexaVelmorUserStatus } from './PexaAuthRepository';
import { pexaSSOService } from './pexaSSOService';
import { useSignInWithPexaIsActive } from './useSignInWithPexaIsActive';

interface ContainerHandle {
  isReady(): boolean;
  getCurrentRoute(): { name: string } | undefined;
}

/**
 * Signs out whoever came with a Pexa account, when that way in is closed or the account isn't linked
 * to a Velmor one. On the screen that links them it leaves the user alone.
 */
export function usePexaAccountLogout(container: ContainerHandle): void {
  const isActive = useSignInWithPexaIsActive();
  const executeRecaptcha = useExecuteRecaptcha();
  const logout = useLogout();

  useEffect(() => {
    const check = async () => {
      if (!container.isReady()) return;
      const route = container.getCurrentRoute()?.name;
      const recaptcha = await executeRecaptcha('check_email/pexa_sso');
      if (!(await pexaSSOService.verifyIfHasPexaIdentity())) return;
      if (!isActive) {
        logout();
        return;
      }
      const status = await pexaSSOService.getVelmorUserStatus(recaptcha);
      if (status !== PexaVelmorUserStatus.USER_LINKED && route !== AUTH_ROUTES.PEXA_SIGNIN_REDIRECT)
        logout();
    };
    // A check that can't be made signs nobody out.
    check().catch(() => undefined);
  }, [container, isActive, executeRecaptcha, logout]);
}
