import { CONTACT_INFO } from '../../../config/contactInfo';
import { OrvPageLinks } from '../../../config/pageLinks';
import { userAgreement } from '../../../i18n/en/legal/agreement/userAgreement';
import { appI18n } from '../../../i18n/i18n';
import { describeConditionsOfSale } from './conditionsOfSale';
import { describeLegalDisputes } from './legalDisputes';
import { PolicyPage } from './PolicyPage';
import { bold, jump, link, ordered, paragraph, section, spaced, unordered } from './policy';
import { lookUp, numbered } from './texts';

const keys = appI18n.addTranslations({ en: { userAgreement } }).userAgreement.userAgreementKeys;
const t = lookUp(keys);
const all = (stem: string, last: number) => numbered(t, stem, 1, last);

const { copyRightEmail, fax, complaintAssistanceUnitOfCaliforniaDepartmentOfConsumerAffairsTel } =
  CONTACT_INFO;
const privacyNotice = link(t.userPrivacyNoticeLinkText, OrvPageLinks.privacy);

const introSection = {
  ...section(
    'Intro',
    paragraph(t.intro),
    paragraph(
      bold(t.introAdvisementPart1),
      { ...jump(t.introAdvisementLink, t.legalDisputesListItem2), bold: true },
      bold(t.introAdvisementPart2),
    ),
  ),
  hideTitle: true,
};

const sections = [
  section(t.aboutVelmor, paragraph(t.aboutVelmorText)),
  section(
    t.usingVelmor,
    paragraph(t.usingVelmorIntro),
    unordered(...all('usingVelmorListItem', 13)),
    paragraph(t.usingVelmorViolation),
    paragraph(t.usingVelmorCancelAccounts),
  ),
  describeConditionsOfSale(t),
  section(
    t.copyrightInfringement,
    paragraph(t.copyrightInfringementIntro),
    unordered(...all('copyrightInfringementListItem', 6)),
    paragraph(t.copyrightInfringementTerminateAccount),
    paragraph(
      t.copyrightInfringementContactPart1,
      link(t.copyrightInfringementContactLink1, `mailto:${copyRightEmail}`),
      t.copyrightInfringementContactPart2,
      link(t.copyrightInfringementContactLink2, `fax:${fax}`),
      t.copyrightInfringementContactPart3,
    ),
  ),
  section(t.content, paragraph(t.contentText)),
  section(
    t.authorizationToContact,
    paragraph(
      t.authorizationToContactPart1,
      privacyNotice,
      t.authorizationToContactPart2,
      privacyNotice,
      t.authorizationToContactPart3,
    ),
    paragraph(t.authorizationToContactPart4, privacyNotice, t.authorizationToContactPart5),
    paragraph(t.authorizationToContactPart6),
  ),
  section(
    t.sanctions,
    paragraph(t.sanctionsIntro),
    ordered(...all('sanctionsListItem', 4)),
    paragraph(
      t.sanctionsFooter1,
      link(t.sanctionsFooterLink1, OrvPageLinks.privacy),
      t.sanctionsFooter2,
    ),
  ),
  section(
    t.liability,
    paragraph(spaced(t.liabilityIntro)),
    unordered(...all('liabilityListItem', 8)),
    paragraph(t.liabilityDisclaimer1),
    paragraph(spaced(t.liabilityDisclaimer2)),
  ),
  section(
    t.investmentAdvice,
    paragraph(t.investmentAdvicePart1),
    paragraph(bold(t.investmentAdvicePart2)),
  ),
  section(t.release, paragraph(t.releasePart1, bold(t.releasePart2))),
  section(t.indemnity, paragraph(t.indemnityText)),
  describeLegalDisputes(t),
  section(
    t.general,
    paragraph(t.generalPart1, link(t.generalPart1Link1, OrvPageLinks.home)),
    ...numbered(t, 'generalPart', 2, 8).map((text) => paragraph(text)),
    paragraph(
      t.generalPart9Part1,
      link(
        t.generalPart9Link1,
        `tel:${complaintAssistanceUnitOfCaliforniaDepartmentOfConsumerAffairsTel}`,
      ),
      t.generalPart9Part2,
    ),
  ),
].map((one) => ({ ...one, orderedTitle: true }));

export function UserAgreement() {
  return (
    <PolicyPage
      title={t.pageTitle}
      introSection={[introSection]}
      sections={sections}
      showTOC={false}
    />
  );
}
