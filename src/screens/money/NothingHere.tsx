import { EmptyStateText } from '../../ui/orv/info/EmptyStateText';
import { OrvActionForEmptyLot } from '../../ui/orv/sentences/OrvActionForEmptyLot';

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
    <EmptyStateText title={heading}>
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
