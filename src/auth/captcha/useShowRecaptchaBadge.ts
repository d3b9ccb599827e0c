/*
 * Runs `showBadge` after mounting; the mobile implementation leaves it empty.
 */
import { useEffect } from 'react';
import { getRecaptchaMobileImpl } from './recaptcha';

export function useShowRecaptchaBadge(): void {
  useEffect(() => getRecaptchaMobileImpl().showBadge(), []);
}
