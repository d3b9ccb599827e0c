import { useEffect } from 'react';
import { getRecaptchaMobileImpl } from './recaptcha';
import { useRecaptchaIsActive } from './useRecaptchaIsActive';

/** Makes the captcha ready before the first page that needs it, unless it is switched off. */
export function useLoadRecaptcha(): void {
  const isEnabled = useRecaptchaIsActive();
  useEffect(() => {
    if (isEnabled) getRecaptchaMobileImpl().load();
  }, [isEnabled]);
}
