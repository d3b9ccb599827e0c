/*
 * Describes the opening sections of the privacy notice: its scope, who is the controller, and
 * which data is collected. Each function takes the same record of texts and returns a section as
 * plain data, with links to other sections resolved from their titles in that record.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import { link, paragraph, runs, section, subSections, table, unordered } from '../policy';
import { readSection } from '../texts';
import { mail, type PrivacyTexts, targetsIn } from './targets';

export function describeScope(t: PrivacyTexts) {
  // With no owner, names are read as they stand: 'websiteScope' with two targets takes
  // websiteScopePart1, Link1, Part2, Link2 and Part3, in that order.
  const { flow } = readSection(t);
  const { unitedStates, california } = targetsIn(t);
  return section(
    t.scopeAndUpdates,
    paragraph(...flow('websiteScope', unitedStates, california)),
    paragraph(
      ...flow('exclusions', unitedStates, california, OrvPageLinks.pexaTalentPrivacyNotice),
    ),
    paragraph(t.partnerScope),
    paragraph(t.updatesScope, link(t.updatesScopeLink1, mail), t.updatesScopeText2),
  );
}

export function describeController(t: PrivacyTexts) {
  // One row of two cells, each a list with a single line.
  const representatives = table(
    [t.controllerTableLawEU, t.controllerTableLawUK],
    [[t.controllerTableLawEUAddress], [t.controllerTableLawUKAddress]],
  );
  // An empty EU heading leaves the whole table out, so a version of the notice without
  // representatives needs empty texts, not missing ones.
  return section(
    t.controller,
    paragraph(t.controllerText),
    paragraph(t.controllerText2),
    ...(t.controllerTableLawEU ? [representatives] : []),
  );
}

export function describeCollection(t: PrivacyTexts) {
  const { text, list, flow } = readSection(t, 'personalDataCollection');
  const { cookies, unitedStates, california } = targetsIn(t);
  // Item 4 of SubSection4 has links and is built from pieces, so the plain items around it are
  // read in two calls: 1 to 3, then 5 to 7.
  return section(
    text(),
    paragraph(text('Intro')),
    paragraph(text('WeCollect')),
    subSections(
      section(text('SubSection1'), unordered(...list('SubSection1ListItem', 11))),
      section(text('SubSection2'), unordered(...list('SubSection2ListItem', 5))),
      section(
        text('SubSection3'),
        paragraph(text('SubSection3Intro')),
        unordered(...list('SubSection3ListItem', 5)),
        paragraph(...flow('SubSection3', cookies)),
      ),
      section(
        text('SubSection4'),
        paragraph(text('SubSection4Intro')),
        unordered(
          ...list('SubSection4ListItem', 3),
          runs(...flow('SubSection4ListItem4', unitedStates, california)),
          ...list('SubSection4ListItem', 7, 5),
        ),
        paragraph(text('SubSection4Outro')),
      ),
      section(text('SubSection5'), paragraph(text('SubSection5Text'))),
    ),
  );
}
