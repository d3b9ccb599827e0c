/*
 * Builds the California section of the privacy notice as plain data. A reader bound to the prefix
 * 'californiaPrivacyNotice' puts that prefix before each name asked for here and throws if no such
 * text exists, so the counts of list items must not exceed the texts there are. Links to other
 * sections come from targetsIn, and the first ways to send a request come from describeRequests,
 * which the general notice for the United States uses too.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import { bold, paragraph, section, subSections, table, titled, unordered } from '../policy';
import { readSection } from '../texts';
import { type PrivacyTexts, targetsIn } from './targets';
import { describeRequests } from './unitedStates';

/** How many examples each category of information has. */
const EXAMPLES = [2, 1, 4, 1, 2, 1, 1, 2, 1];

export function describeCalifornia(t: PrivacyTexts) {
  // Kept whole as well as taken apart below, because describeRequests takes the reader itself and
  // so reads its texts under the same prefix.
  const reader = readSection(t, 'californiaPrivacyNotice');
  const { text, list, flow, led } = reader;
  const { collection, purposes } = targetsIn(t);

  /** Two columns of one cell each. */
  const columns = (name: string, left: number, right: number) =>
    table(
      [text(`${name}Column1Header`), text(`${name}Column2Header`)],
      [list(`${name}Column1Row1ListItem`, left), list(`${name}Column2Row1ListItem`, right)],
    );

  // Without a name, text() reads the text called 'californiaPrivacyNotice' itself. It must remain
  // the title, since targetsIn builds the links to this section from that same text.
  return section(
    text(),
    paragraph(text('EffectiveDate')),
    paragraph(text('Intro')),
    paragraph(text('CaliSupersedes')),
    subSections(
      section(
        text('SubSection1'),
        unordered(
          ...EXAMPLES.map((examples, index) => {
            // Index 2 gives SubSection1ListItem3, whose entry in EXAMPLES is 4, so its examples
            // are read from SubSection1ListItem3SubListItem1 to SubSection1ListItem3SubListItem4.
            const category = `SubSection1ListItem${index + 1}`;
            return titled(
              [bold(text(category))],
              unordered(...list(`${category}SubListItem`, examples)),
            );
          }),
        ),
        paragraph(...flow('Outro', collection)),
      ),
      section(
        text('SubSection2'),
        paragraph(text('SubSection2Intro')),
        unordered(...list('SubSection2ListItem', 10)),
      ),
      section(
        text('SubSection3'),
        paragraph(...flow('SubSection3Purpose', purposes)),
        paragraph(text('SubSection3TableIntro')),
        columns('SubSection3Table', 7, 5),
      ),
      section(
        text('SubSection4'),
        paragraph(...flow('SubSection4Intro', purposes)),
        columns('SubSection4Table1', 3, 2),
        columns('SubSection4Table2', 3, 1),
      ),
      section(text('SubSection5'), paragraph(...flow('SubSection5', OrvPageLinks.userAgreement))),
      section(
        text('SubSection6'),
        ...list('SubSection6Part', 3).map((part) => paragraph(part)),
        paragraph(text('SubSection6Rights')),
        unordered(
          ...[1, 2, 3, 4, 5, 6, 7, 8].map((item) => led(`SubSection6RightsListItem${item}`)),
        ),
        paragraph(bold(text('SubSection6ExerciseRights'))),
        unordered(
          ...describeRequests(reader, 'SubSection6ExerciseRights', { parts: 7 }),
          led('SubSection6ExerciseRightsListItem4'),
        ),
      ),
      section(text('SubSection7'), paragraph(text('SubSection7Text'))),
      section(text('SubSection8'), paragraph(text('SubSection8Text'))),
    ),
  );
}
