/*
 * Renders a list of parts as one text, in which strings stay plain and objects become underlined
 * links. The `testID` is also the React key, so it must differ between the links of a notice.
 */
import { OrvText } from '../../../ui/orv/OrvText';
import { TextLink } from '../../../ui/orv/sentences/TextLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { authPageStyles } from './authPageStyles';

export type NoticePart = string | { text: string; address: string; testID: string };

/** Small print whose links open beside the sign-in page. */
export function NoticeWithLinks({ parts }: { parts: readonly NoticePart[] }) {
  return (
    <OrvText style={[CommonTextStyles.body4Text, authPageStyles.spacerSm]}>
      {parts.map((part) =>
        typeof part === 'string' ? (
          part
        ) : (
          <TextLink
            key={part.testID}
            testID={part.testID}
            href={part.address}
            target="_blank"
            style={CommonTextStyles.underlineText}
          >
            {keepTogether(part.text)}
          </TextLink>
        ),
      )}
    </OrvText>
  );
}

/**
 * Non-breaking spaces keep a link on one line: "Privacy Policy" moves to the next line as a whole.
 */
const keepTogether = (text: string) => text.replaceAll(' ', '\u00A0');
