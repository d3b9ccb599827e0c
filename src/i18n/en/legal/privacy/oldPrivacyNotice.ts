import { settings } from '../../../../config/deployment/settings';
import { earlierPurposes } from './earlierPurposes';
import { earlierRights } from './earlierRights';
import { privacyNotice } from './privacyNotice';

/** The privacy notice until 2024. What it didn't have yet is empty. */
export const oldPrivacyNoticeTill2024 = {
  privacyNoticeKeys: {
    ...privacyNotice.privacyNoticeKeys,
    effectiveDate: 'This User Privacy Notice is effective from March 1, 2024.',
    partnerScope:
      'Our pages also lead to sites and services of other companies. Their own privacy notices apply there.',
    updatesScope:
      'We may change this User Privacy Notice. We publish the new version here, with the date from which it applies.',
    updatesScopeLink1: '',
    updatesScopeText2: '',
    controller: 'Controller',
    controllerText: `Velmor, Inc., ${settings.postalAddresses.house}, United States, is the controller of your personal data.`,
    controllerText2: '',
    controllerTableLawEU: '',
    controllerTableLawUK: '',
    controllerTableLawEUAddress: '',
    controllerTableLawUKAddress: '',
    ...earlierPurposes,
    ...earlierRights,
    contact: 'Contact Us',
    contactPart2: '. You can also write to the postal address at the beginning of this notice.',
    previousPrivacyNoticeTitle: '',
    previousPrivacyNoticeLink: '',
  },
};
