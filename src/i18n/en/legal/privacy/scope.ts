/*
 * Builds the opening of the privacy notice, from the page title to the controller and its
 * representatives, mixing fixed English text with postal addresses from the deployment settings.
 * `privacyNotice` spreads the result first, so a later section that reused one of these keys would
 * win. The older notice inherits the keys too and replaces or blanks those that differed.
 */
import { settings } from '../../../../config/deployment/settings';

/**
 * Read once when the module loads, so a later change to the settings object doesn't reach the
 * finished texts. `house` is set into the middle of a sentence, while the two representative
 * addresses are used unchanged as values of their own.
 */
const { house, privacyRepresentativeEU, privacyRepresentativeUK } = settings.postalAddresses;

/**
 * A new key added here also shows up in the older notice unless `oldPrivacyNoticeTill2024` sets it
 * to an empty string, as it does with `controllerText2`. The effective date has to fit
 * `previousPrivacyNoticeLink`: this text starts on February 1, 2025, and the earlier period ends
 * on January 31, 2025. Section titles are link targets, so changing the `controller` title means
 * changing "2. Controller and data protection representatives" in `rights` as well.
 */
export const scope = {
  pageTitle: 'User Privacy Notice',
  intro:
    'This User Privacy Notice describes how Velmor collects, uses, keeps, and shares your personal data when you visit our site, use our apps, bid, buy, sell, or talk to us. It also tells you which rights you have and how you can use them. Personal data is any information that is about you, or that can be connected with you.',
  effectiveDate: 'This User Privacy Notice is effective from February 1, 2025.',

  scopeAndUpdates: 'Scope and updates of this User Privacy Notice',
  websiteScopePart1:
    'This User Privacy Notice applies to your use of every site, app, service, and tool on which it is published or to which it is linked, no matter how you reach them, mobile devices included. If you live in the United States, please also read ',
  websiteScopeLink1: '11. U.S. Privacy Notice (excluding California)',
  websiteScopePart2: '. If you live in California, please read ',
  websiteScopeLink2: '12. California Privacy Notice',
  websiteScopePart3: ' as well, which holds over the other sections where they differ.',
  exclusionsPart1:
    'It does not apply to people who work for us or apply for a job with us. The sections ',
  exclusionsLink1: '11. U.S. Privacy Notice (excluding California)',
  exclusionsPart2: ' and ',
  exclusionsLink2: '12. California Privacy Notice',
  exclusionsPart3: ' do not apply to them either. How their data is handled is described in the ',
  exclusionsLink3: 'Talent Privacy Notice',
  exclusionsPart4: ' of Pexa.',
  partnerScope:
    'Our pages also lead to sites and services of other companies, such as the vault partner, payment services, or grading companies. They are responsible for what they do with your data, and their own privacy notices apply there.',
  updatesScope:
    'We may change this User Privacy Notice. We publish the new version here, with the date from which it applies, and we tell you about important changes by e-mail or in your account. If you would like to receive an earlier version, please contact us by ',
  updatesScopeLink1: 'email',
  updatesScopeText2: '.',

  controller: 'Controller and data protection representatives',
  controllerText: `Velmor, Inc., ${house}, United States, is the controller of your personal data. That means that it decides why and how your data is processed when you use our services, wherever you live.`,
  controllerText2:
    'If you live in the European Union, in another country of the European Economic Area, or in the United Kingdom, you can also turn to our representative there with every question about your data:',
  controllerTableLawEU: 'Representative in the European Union',
  controllerTableLawUK: 'Representative in the United Kingdom',
  controllerTableLawEUAddress: privacyRepresentativeEU,
  controllerTableLawUKAddress: privacyRepresentativeUK,
};
