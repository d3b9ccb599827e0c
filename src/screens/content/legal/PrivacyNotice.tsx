import { privacyNotice } from '../../../i18n/en/legal/privacy/privacyNotice';
import { appI18n } from '../../../i18n/i18n';
import { PolicyPage } from './PolicyPage';
import { describePrivacyNotice } from './privacy/describePrivacyNotice';
import { lookUp } from './texts';

const keys = appI18n.addTranslations({ en: { privacyNotice } });
const page = describePrivacyNotice(lookUp(keys.privacyNotice.privacyNoticeKeys));

export function PrivacyNotice() {
  return <PolicyPage {...page} />;
}
