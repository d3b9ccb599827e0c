import { oldPrivacyNoticeTill2024 } from '../../../i18n/en/legal/privacy/oldPrivacyNotice';
import { appI18n } from '../../../i18n/i18n';
import { PolicyPage } from './PolicyPage';
import { describePrivacyNotice } from './privacy/describePrivacyNotice';
import { lookUp } from './texts';

const keys = appI18n.addTranslations({ en: { oldPrivacyNoticeTill2024 } });
const page = describePrivacyNotice(lookUp(keys.oldPrivacyNoticeTill2024.privacyNoticeKeys));

export function OldPrivacyNoticeTill2024() {
  return <PolicyPage {...page} />;
}
