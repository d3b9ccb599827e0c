import { OrvPageLinks } from '../../../config/pageLinks';
import type { userAgreement } from '../../../i18n/en/legal/agreement/userAgreement';
import { bold, link, ordered, paragraph, section } from './policy';

type Texts = Record<keyof typeof userAgreement.userAgreementKeys, string>;

export function describeLegalDisputes(t: Texts) {
  return section(
    t.legalDisputes,
    paragraph(bold(t.legalDisputesPart1)),
    paragraph(t.legalDisputesPart2),
    paragraph(t.legalDisputesPart3),
    ordered(
      section(t.legalDisputesListItem1, paragraph(t.legalDisputesListItem1Part1)),
      section(
        t.legalDisputesListItem2,
        paragraph(bold(t.legalDisputesListItem2Part1)),
        paragraph(bold(t.legalDisputesListItem2Part2)),
        describeArbitration(t),
      ),
      section(t.legalDisputesListItem3, paragraph(t.legalDisputesListItem3Text)),
    ),
  );
}

function describeArbitration(t: Texts) {
  return ordered(
    section(
      t.legalDisputesListItem2SubListItem1,
      paragraph(t.legalDisputesListItem2SubListItem1Part1),
      paragraph(t.legalDisputesListItem2SubListItem1Part2),
    ),
    section(
      t.legalDisputesListItem2SubListItem2,
      paragraph(
        bold(t.legalDisputesListItem2SubListItem2Part1),
        t.legalDisputesListItem2SubListItem2Part2,
      ),
    ),
    section(
      t.legalDisputesListItem2SubListItem3,
      paragraph(t.legalDisputesListItem2SubListItem3Part1),
      paragraph(
        t.legalDisputesListItem2SubListItem3Part2,
        link(t.legalDisputesListItem2SubListItem3Link1, OrvPageLinks.adr),
        t.legalDisputesListItem2SubListItem3Part3,
        link(t.legalDisputesListItem2SubListItem3Link2, OrvPageLinks.icdr),
        t.legalDisputesListItem2SubListItem3Part4,
      ),
      paragraph(
        t.legalDisputesListItem2SubListItem3Part5,
        link(t.legalDisputesListItem2SubListItem3Link3, OrvPageLinks.noticeOfDispute),
        t.legalDisputesListItem2SubListItem3Part6,
      ),
      paragraph(t.legalDisputesListItem2SubListItem3Part7),
      paragraph(t.legalDisputesListItem2SubListItem3Part8),
      paragraph(t.legalDisputesListItem2SubListItem3Part9),
    ),
    section(
      t.legalDisputesListItem2SubListItem4,
      paragraph(t.legalDisputesListItem2SubListItem4Text),
    ),
    section(
      t.legalDisputesListItem2SubListItem5,
      paragraph(t.legalDisputesListItem2SubListItem5Text),
    ),
    section(
      t.legalDisputesListItem2SubListItem6,
      paragraph(bold(t.legalDisputesListItem2SubListItem6Part1)),
      paragraph(t.legalDisputesListItem2SubListItem6Part2),
    ),
    section(
      t.legalDisputesListItem2SubListItem7,
      paragraph(t.legalDisputesListItem2SubListItem7Text),
    ),
  );
}
