import { I18nHelper } from '../../i18n/I18nHelper';
import { textStore } from '../../i18n/i18n';
import { en } from './en/en';

/** Looks up the auth texts, and the app's own: both tables stand in one store. */
export const authI18n = new I18nHelper(textStore);

export const translationKeys = authI18n.addTranslations({ en });
