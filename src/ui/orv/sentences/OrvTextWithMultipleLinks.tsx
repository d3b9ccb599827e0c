import { Fragment } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { CommonTextStyles } from '../../theme/textStyles';
import { OrvText } from '../OrvText';
import { TextLink } from './TextLink';

export interface SentenceLink {
  /** The part of the sentence that becomes a link. */
  text: string;
  /** A path of the app or, with `useAnchor`, an address that opens in a window of its own. */
  linkData: { link: string; useAnchor?: boolean };
}

export interface OrvTextWithMultipleLinksProps {
  sentence: string;
  splitSentence: SentenceLink[];
  textStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  linkTextStyles?: StyleProp<TextStyle>;
}

/** What stands before the text; all of the sentence where the text doesn't occur. */
function before(sentence: string, text: string) {
  const start = sentence.indexOf(text);
  return start < 0 ? sentence : sentence.slice(0, start);
}

function after(sentence: string, text: string) {
  const start = sentence.indexOf(text);
  return start < 0 ? '' : sentence.slice(start + text.length);
}

/** One paragraph in which each of the given texts is a link. */
export function OrvTextWithMultipleLinks({
  sentence,
  splitSentence,
  textStyles,
  containerStyles,
  linkTextStyles,
}: OrvTextWithMultipleLinksProps) {
  return (
    <View style={containerStyles}>
      <OrvText style={textStyles}>
        {before(sentence, splitSentence[0]?.text ?? '')}
        {splitSentence.map(({ text, linkData }, index) => {
          const rest = after(sentence, text);
          const next = splitSentence.at(index + 1)?.text;
          return (
            <Fragment key={`${text}-${linkData.link}`}>
              <TextLink
                accessibilityLabel={text}
                href={linkData.link}
                target={linkData.useAnchor ? '_blank' : undefined}
                style={[
                  CommonTextStyles.underlineText,
                  linkData.useAnchor && textStyles,
                  linkTextStyles,
                ]}
              >
                {text}
              </TextLink>
              {next === undefined ? rest : before(rest, next)}
            </Fragment>
          );
        })}
      </OrvText>
    </View>
  );
}
