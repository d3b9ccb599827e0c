/*
 * Puts the sections of a privacy notice together into the props of a policy page. The same code
 * serves the notice in force and the former one, so differences between them are settled by empty
 * texts. The readers check names only when they run, and privacyNotices.tsx calls this while its
 * module loads, so a wrong name throws there and not when a page is drawn.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import type { PolicyPageProps } from '../PolicyPage';
import { bold, link, paragraph, section } from '../policy';
import { readSection } from '../texts';
import { describeCalifornia } from './california';
import { describeCollection, describeController, describeScope } from './collection';
import { describePurposes } from './purposes';
import {
  describeCookies,
  describeOtherMatters,
  describeRights,
  describeStorage,
  describeTransfers,
} from './rights';
import { mail, type PrivacyTexts } from './targets';
import { describeUnitedStates } from './unitedStates';

/** The page of a version of the privacy notice. All versions have the same texts by name. */
export function describePrivacyNotice(t: PrivacyTexts): PolicyPageProps {
  // The order here is the order on the page.
  const sections = [
    describeScope(t),
    describeController(t),
    describeCollection(t),
    describePurposes(t),
    describeTransfers(t),
    describeStorage(t),
    describeRights(t),
    describeCookies(t),
    section(t.dataSecurity, paragraph(t.dataSecurityText)),
    describeOtherMatters(t),
    describeUnitedStates(t),
    describeCalifornia(t),
    describeContact(t),
  ];
  // The intro needs a title as a section, but hides it. The others are copied with orderedTitle
  // set.
  return {
    title: t.pageTitle,
    introSection: [
      {
        ...section('Intro', paragraph(t.intro), paragraph(t.effectiveDate)),
        hideTitle: true,
      },
    ],
    sections: sections.map((one) => ({ ...one, orderedTitle: true })),
    showTOC: true,
  };
}

function describeContact(t: PrivacyTexts) {
  const previous = [
    paragraph(bold(t.previousPrivacyNoticeTitle)),
    paragraph(link(t.previousPrivacyNoticeLink, OrvPageLinks.oldprivacy)),
  ];
  // An empty name makes flow read contactPart1, contactLink1 and contactPart2. The earlier notice
  // is mentioned only where its link has a text.
  return section(
    t.contact,
    paragraph(...readSection(t, 'contact').flow('', mail)),
    ...(t.previousPrivacyNoticeLink ? previous : []),
  );
}
