/*
 * Describes the privacy section for the United States and the ways to send a request that it
 * shares with the California section. Both sections hand over their own reader, so the same code
 * finds the texts of either under its own prefix. Only the number of pieces before the first mail
 * link differs, and callers pass that in.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import { bold, link, paragraph, runs, section, subSections, titled, unordered } from '../policy';
import { readSection } from '../texts';
import { mail, type PrivacyTexts, targetsIn } from './targets';

/**
 * Follows what readSection returns, so a change there is checked here as well.
 */
type Reader = ReturnType<typeof readSection>;

/** The first three ways to exercise one's rights: both notices for the United States have them. */
export function describeRequests(
  { text, stressed }: Reader,
  name: string,
  { parts }: { parts: number },
) {
  // The link comes after the given number of pieces, and the numbering goes on behind it. With 3
  // it reads Part1 to Part3, the second in bold, then Link1 and Part4; with 7 the closing piece is
  // Part8.
  const byMail = (item: string, before: number) =>
    runs(
      ...stressed(item, before),
      link(text(`${item}Link1`), mail),
      text(`${item}Part${before + 1}`),
    );
  // The first five pieces of this item form its heading, and the paragraph below continues with
  // Part6.
  const signal = `${name}ListItem3`;
  return [
    byMail(`${name}ListItem1`, parts),
    byMail(`${name}ListItem2`, 3),
    titled(
      stressed(signal, 5),
      paragraph(
        text(`${signal}Part6`),
        link(text(`${signal}Link1`), OrvPageLinks.globalPrivacyControl),
        text(`${signal}Part7`),
      ),
    ),
  ];
}

export function describeUnitedStates(t: PrivacyTexts) {
  const reader = readSection(t, 'usPrivacyNotice');
  const { text, flow, led } = reader;
  const { collection, purposes, california } = targetsIn(t);
  // This item has its bold piece first and its link after the second piece. Neither led, which has
  // no link, nor flow, which puts a link after Part1, gives that order, so it is written out
  // below.
  const appeal = 'ExerciseRightsListItem5';
  return section(
    text(),
    paragraph(text('Part1')),
    paragraph(text('Part2'), link(text('Link1'), california), text('Part3')),
    paragraph(text('Part4')),
    paragraph(text('Part5')),
    subSections(
      section(text('SubSection1'), paragraph(...flow('SubSection1', collection))),
      section(text('SubSection2'), paragraph(...flow('SubSection2', purposes))),
      section(
        text('SubSection3'),
        paragraph(...flow('SubSection3', collection, purposes)),
        paragraph(text('SubSection3Part4')),
      ),
      section(
        text('SubSection4'),
        paragraph(text('SubSection4Intro')),
        paragraph(text('SubSection4Verify')),
        paragraph(text('SubSection4Rights')),
        unordered(...[1, 2, 3, 4, 5, 6, 7].map((item) => led(`SubSection4ListItem${item}`))),
        paragraph(bold(text('ExerciseRights'))),
        unordered(
          ...describeRequests(reader, 'ExerciseRights', { parts: 5 }),
          led('ExerciseRightsListItem4'),
          runs(
            bold(text(`${appeal}Part1`)),
            text(`${appeal}Part2`),
            link(text(`${appeal}Link1`), mail),
            text(`${appeal}Part3`),
          ),
        ),
      ),
    ),
  );
}
