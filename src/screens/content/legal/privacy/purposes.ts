/*
 * Describes why data is processed and who receives it. The inner helper gives each group of
 * purposes the same shape: a list of purposes, optional content, a bold line, then the list of
 * recipients. Items with links are pieced together with flow, the rest are read by number.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import {
  bold,
  type PolicyContentItem,
  type PolicyListItem,
  paragraph,
  runs,
  section,
  subSections,
  unordered,
} from '../policy';
import { readSection } from '../texts';
import { type PrivacyTexts, targetsIn } from './targets';

const { userAgreement } = OrvPageLinks;

export function describePurposes(t: PrivacyTexts) {
  // The empty name in flow below reads dataProcessingPurposesPart1, Link1 and Part2.
  const { text, list, flow } = readSection(t, 'dataProcessingPurposes');
  const { groupTransfers, transfers, rights, cookies } = targetsIn(t);

  /** Purposes, and who receives the data for them. */
  const purposes = (
    name: string,
    items: PolicyListItem[],
    recipients: number,
    ...between: PolicyContentItem[]
  ) =>
    section(
      text(name),
      unordered(...items),
      ...between,
      paragraph(bold(text(`${name}TransmitDataTo`))),
      unordered(...list(`${name}TransmitDataToListItem`, recipients)),
    );

  // Built ahead because one more paragraph must follow the recipients, whereas the helper puts
  // extra content before them. The copy below appends it to the finished content: 20 purposes, 10
  // recipients, then the paragraph on objecting.
  const interests = purposes('SubSection4', list('SubSection4ListItem', 20), 10);
  return section(
    text(),
    paragraph(...flow('', userAgreement)),
    subSections(
      purposes(
        'SubSection1',
        [
          ...list('SubSection1ListItem', 5),
          runs(...flow('SubSection1ListItem6', userAgreement)),
          runs(...flow('SubSection1ListItem7', groupTransfers, transfers)),
          text('SubSection1ListItem8'),
        ],
        5,
      ),
      purposes('SubSection2', list('SubSection2ListItem', 6), 8),
      purposes('SubSection3', list('SubSection3ListItem', 1), 4),
      {
        ...interests,
        content: [
          ...interests.content,
          paragraph(...flow('SubSection4TransmitDataToObject', rights, cookies)),
        ],
      },
      purposes(
        'SubSection5',
        [runs(...flow('SubSection5ListItem1', cookies)), ...list('SubSection5ListItem', 3, 2)],
        5,
        paragraph(...flow('SubSection5Withdraw', rights, cookies)),
      ),
    ),
  );
}
