import { EmptyStateText } from '../../ui/orv/info/EmptyStateText';
import { OrvActionForEmptyLot } from '../../ui/orv/sentences/OrvActionForEmptyLot';
import { AccountLotListStyles } from '../ownLists/AccountLotListStyles';

export interface NothingHereProps {
  heading: string;
  /** Its word "here" leads to `link`. */
  sentence: string;
  link: string;
}

const HERE = 'here';

/** What an empty list says, and where to find something for it. */
export function NothingHere({ heading, sentence, link }: NothingHereProps) {
  const start = sentence.indexOf(HERE);
  return (
    <EmptyStateText
      title={heading}
      containerStyles={AccountLotListStyles.defaultStyle.emptyContainer}
    >
      {start < 0 ? null : (
        <OrvActionForEmptyLot
          firstSentence={sentence.slice(0, start)}
          actionItem={HERE}
          lastSentence={sentence.slice(start + HERE.length)}
          link={link}
        />
      )}
    </EmptyStateText>
  );
}
