/*
 * Builds a centred paragraph with a link between two pieces of text. No press handler is passed,
 * so `TextLink` opens the address itself, with "_blank" as its target.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CommonTextStyles } from '../../theme/textStyles';
import { OrvText } from '../OrvText';
import { TextLink } from './TextLink';

export interface OrvTextWithActionItemProps {
  /**
   * Spaces around the link have to be part of this string and of `lastSentence`, as none are
   * added.
   */
  firstSentence: string;
  actionItem: string;
  lastSentence: string;
  /** A web or mail address. */
  link: string;
  mainContainerStyles?: StyleProp<ViewStyle>;
  /**
   * Applies to the link alone, which is underlined in any case; `mainTextStyles` goes to the
   * paragraph and isn't repeated on the link.
   */
  linkTextStyles?: StyleProp<TextStyle>;
  mainTextStyles?: StyleProp<TextStyle>;
}

/** A sentence with an address in it that opens outside the app. */
export const OrvTextWithActionItem = memo(function OrvTextWithActionItem(
  props: OrvTextWithActionItemProps,
) {
  return (
    <View style={[styles.container, props.mainContainerStyles]}>
      <OrvText style={[CommonTextStyles.centerAlignText, props.mainTextStyles]}>
        {props.firstSentence}
        <TextLink
          accessibilityLabel={props.actionItem}
          href={props.link}
          target="_blank"
          style={[CommonTextStyles.underlineText, props.linkTextStyles]}
        >
          {props.actionItem}
        </TextLink>
        <OrvText>{props.lastSentence}</OrvText>
      </OrvText>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { justifyContent: 'center', alignItems: 'center' },
});
