import { en } from './en/en';
import { I18nHelper, type TextStore } from './I18nHelper';

export const textStore: TextStore = {};

export const appI18n = new I18nHelper(textStore);

/** The key of each text, at the text's place in the table. */
export const translationKeys = appI18n.addTranslations({ en });
