import { StyleSheet } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { TextLink } from '../../../ui/orv/sentences/TextLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { fontFamily, fontWeight, v2FontSizes, v2LineHeights } from '../../../ui/theme/tokens';
import type { PolicyTextPart } from './policy';

interface TextSectionProps {
  part: PolicyTextPart;
  onLinkPress: (url: string) => void;
}

/** One run of a text. */
export function TextSection({ part, onLinkPress }: TextSectionProps) {
  const { text, bold, increasedSpacing, link, url } = part;
  const look = [policyText.body, bold && CommonTextStyles.body1StrongText];
  if (link && url) {
    return (
      <TextLink
        href={url}
        onPress={() => onLinkPress(url)}
        style={[look, CommonTextStyles.underlineText]}
      >
        {text}
      </TextLink>
    );
  }
  return <OrvText style={[look, increasedSpacing && policyText.spaced]}>{text}</OrvText>;
}

interface TextBlockProps {
  parts: PolicyTextPart[];
  /** For runs that are a heading. */
  headingLevel?: number;
  onLinkPress: (url: string) => void;
}

/** Runs that flow on as one text. */
export function TextBlock({ parts, headingLevel, onLinkPress }: TextBlockProps) {
  const isSpaced = parts.some(({ increasedSpacing }) => increasedSpacing);
  return (
    <OrvText
      role={headingLevel ? 'heading' : undefined}
      aria-level={headingLevel}
      style={[policyText.body, isSpaced && policyText.spaced]}
    >
      {parts.map((part, index) => (
        <TextSection key={index} part={part} onLinkPress={onLinkPress} />
      ))}
    </OrvText>
  );
}

export const policyText = StyleSheet.create({
  body: {
    fontFamily: fontFamily.AreaNormal,
    fontSize: v2FontSizes.small,
    fontWeight: fontWeight.light,
    lineHeight: v2LineHeights.medium,
    letterSpacing: 0.01,
  },
  spaced: { lineHeight: v2LineHeights.xLarge },
});
