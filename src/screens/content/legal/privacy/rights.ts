/*
 * Describes the sections on transfers abroad, storage, the rights of the people concerned, cookies
 * and other matters. Each function binds a reader to the prefix of its own section and returns
 * plain data. The reader's text() without a name gives the heading, which also serves as the link
 * target wherever targetsIn refers to that section.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import { bold, link, paragraph, runs, section, subSections, titled, unordered } from '../policy';
import { readSection } from '../texts';
import { mail, type PrivacyTexts, targetsIn } from './targets';

export function describeTransfers(t: PrivacyTexts) {
  const { text, flow } = readSection(t, 'internationalDataTransfers');
  return section(
    text(),
    paragraph(text('Text')),
    subSections(
      section(
        text('SubSection1'),
        paragraph(...flow('SubSection1', OrvPageLinks.pexaPrivacyCenter)),
      ),
      section(
        text('SubSection2'),
        paragraph(...flow('SubSection2', targetsIn(t).purposes)),
        paragraph(text('SubSection2Part3')),
      ),
    ),
  );
}

export function describeStorage(t: PrivacyTexts) {
  const { text, flow } = readSection(t, 'storageDurationAndErasure');
  // Reads storageDurationAndErasurePart1, Link1 and Part2, with the link leading to the section on
  // purposes.
  return section(text(), paragraph(...flow('', targetsIn(t).purposes)));
}

export function describeRights(t: PrivacyTexts) {
  const { text, list, flow, stressed } = readSection(t, 'dataSubjectRights');
  const { unitedStates, california, cookies, controller } = targetsIn(t);
  // Three pieces with the second in bold. It takes one parameter, so the index that map also
  // passes is ignored.
  const right = (item: number) => runs(...stressed(`SubSection1ListItem${item}`, 3));
  // Written out because names such as SubSection2Link1_1 don't fit the numbering that flow
  // expects.
  const askForData = [
    text('SubSection2Part1'),
    link(text('SubSection2Link1'), mail),
    text('SubSection2Part2'),
    link(text('SubSection2Link1_1'), controller),
  ];
  // Where SubSection2Part2_1 is empty, runs drops that piece and the rest follows askForData in
  // the same paragraph. Where it has a text, it opens a second paragraph.
  const closeAccount = [
    text('SubSection2Part2_1'),
    link(text('SubSection2Link2'), mail),
    text('SubSection2Part3'),
  ];
  // The fifth right has a list of its own, so it is a titled section between the plain items 1 to
  // 4 and 6 to 7. That keeps the seven in one list and in order.
  return section(
    text(),
    paragraph(...flow('', unitedStates, california)),
    subSections(
      section(
        text('SubSection1'),
        paragraph(text('SubSection1Intro')),
        unordered(
          ...[1, 2, 3, 4].map(right),
          titled(
            stressed('SubSection1ListItem5', 3),
            unordered(...list('SubSection1ListItem5SubListItem', 4)),
          ),
          ...[6, 7].map(right),
        ),
        paragraph(...stressed('SubSection1Object', 3)),
      ),
      section(
        text('SubSection2'),
        // Until 2024 both were one paragraph.
        ...(text('SubSection2Part2_1')
          ? [paragraph(...askForData), paragraph(...closeAccount)]
          : [paragraph(...askForData, ...closeAccount)]),
        paragraph(text('SubSection2Part4')),
      ),
      section(
        text('SubSection3'),
        paragraph(text('SubSection3Part1')),
        paragraph(text('SubSection3Part2')),
        paragraph(
          text('SubSection3Part3'),
          link(text('SubSection3Link1'), cookies),
          text('SubSection3Part4'),
        ),
      ),
    ),
  );
}

export function describeCookies(t: PrivacyTexts) {
  const { text, flow, led } = readSection(t, 'cookies');
  // 'Management' is a text of its own, the bold line, and also the stem of ManagementPart1,
  // ManagementLink1 and ManagementPart2 in the paragraph after it. The items of the list take two
  // pieces each, the first one bold.
  return section(
    text(),
    paragraph(text('Intro')),
    paragraph(text('Functions')),
    unordered(...[1, 2, 3, 4].map((item) => led(`ListItem${item}`))),
    paragraph(bold(text('Management'))),
    paragraph(...flow('Management', OrvPageLinks.home)),
  );
}

export function describeOtherMatters(t: PrivacyTexts) {
  const { text, flow } = readSection(t, 'otherDataProtection');
  const { userAgreement } = OrvPageLinks;
  // The last two subsections each have one link, so both read Part1, Link1 and Part2 after their
  // own names.
  return section(
    text(),
    paragraph(text('Text')),
    subSections(
      section(text('SubSection1'), paragraph(text('SubSection1Text'))),
      section(text('SubSection2'), paragraph(text('SubSection2Text'))),
      section(text('SubSection3'), paragraph(...flow('SubSection3', userAgreement))),
      section(text('SubSection4'), paragraph(...flow('SubSection4', userAgreement))),
    ),
  );
}
