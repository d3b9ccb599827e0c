import { CONTACT_INFO } from '../../../../config/contactInfo';
import type { privacyNotice } from '../../../../i18n/en/legal/privacy/privacyNotice';

export type PrivacyTexts = Record<keyof typeof privacyNotice.privacyNoticeKeys, string>;

export const mail = `mailto:${CONTACT_INFO.privacyEmail}`;

/** Links to sections find them by their titles, whatever these are in a version of the notice. */
export const targetsIn = (t: PrivacyTexts) => ({
  collection: `#${t.personalDataCollection}`,
  purposes: `#${t.dataProcessingPurposes}`,
  transfers: `#${t.internationalDataTransfers}`,
  groupTransfers: `#${t.internationalDataTransfersSubSection1}`,
  rights: `#${t.dataSubjectRights}`,
  cookies: `#${t.cookies}`,
  controller: `#${t.controller}`,
  unitedStates: `#${t.usPrivacyNotice}`,
  california: `#${t.californiaPrivacyNotice}`,
});
