/*
 * Builds a centred paragraph from three strings, the middle one a link to a place in the app.
 * `useInAppLink` supplies both the address for the browser and the press handler, which `TextLink`
 * uses in place of its own opener.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { CommonTextStyles } from '../../theme/textStyles';
import { OrvText } from '../OrvText';
import { type InAppLink, useInAppLink } from '../useInAppLink';
import { TextLink } from './TextLink';

export interface OrvActionForEmptyLotProps {
  /**
   * The parts are joined without spaces: "Nothing here. ", "Browse" and " instead" need their own.
   */
  firstSentence: string;
  actionItem: string;
  lastSentence: string;
  link: InAppLink['to'];
  textStyles?: StyleProp<TextStyle>;
  /**
   * A function made anew on each render defeats the `memo`.
   */
  callBack?: () => void;
}

/** A sentence with an in-app link in it, for places that have nothing to show. */
export const OrvActionForEmptyLot = memo(function OrvActionForEmptyLot({
  firstSentence,
  actionItem,
  lastSentence,
  link,
  textStyles,
  callBack,
}: OrvActionForEmptyLotProps) {
  const { href, follow } = useInAppLink({ to: link }, callBack);
  return (
    <View style={styles.container}>
      <OrvText style={[CommonTextStyles.centerAlignText, textStyles]}>
        {firstSentence}
        <TextLink href={href} onPress={follow} style={[CommonTextStyles.underlineText, textStyles]}>
          {actionItem}
        </TextLink>
        {lastSentence}
      </OrvText>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { justifyContent: 'center', alignItems: 'center' },
});
