import { appI18n, translationKeys } from '../../../i18n/i18n';

const MAX_LENGTH = 30;

/** Whether a saved search can have this name, and what to say if not. */
export function checkName(name: string): { isValid: boolean; message: string } {
  const { nameTooLong, pleaseAddAName } = translationKeys.Account.savedSearch;
  if (name.length > MAX_LENGTH) return { isValid: false, message: appI18n.string(nameTooLong) };
  if (!name) return { isValid: false, message: appI18n.string(pleaseAddAName) };
  return { isValid: name.trim() !== '', message: '' };
}
