import { later } from './en/later';
import { appI18n } from './i18n';

/** The keys for parts that load later: those of the first download, and their own. */
export const translationKeys = appI18n.addTranslations({ en: later });
