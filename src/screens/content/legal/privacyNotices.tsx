import { oldPrivacyNoticeTill2024 } from '../../../i18n/en/legal/privacy/oldPrivacyNotice';
import { privacyNotice } from '../../../i18n/en/legal/privacy/privacyNotice';
import { appI18n } from '../../../i18n/i18n';
import { PolicyPage } from './PolicyPage';
import { describePrivacyNotice } from './privacy/describePrivacyNotice';
import { lookUp } from './texts';

// Both are in one module, as they share most of their texts: what several later parts of the app
// have in common is loaded with the first of them.
const keys = appI18n.addTranslations({ en: { privacyNotice, oldPrivacyNoticeTill2024 } });
const inForce = describePrivacyNotice(lookUp(keys.privacyNotice.privacyNoticeKeys));
const former = describePrivacyNotice(lookUp(keys.oldPrivacyNoticeTill2024.privacyNoticeKeys));

export function PrivacyNotice() {
  return <PolicyPage {...inForce} />;
}

export function OldPrivacyNoticeTill2024() {
  return <PolicyPage {...former} />;
}
