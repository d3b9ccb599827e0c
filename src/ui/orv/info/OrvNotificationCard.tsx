/*
 * Draws a card in error colours with a title, a paragraph and an optional button. It keeps no
 * state: a press goes straight to the caller's handler, and the card stays until the caller stops
 * rendering it.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonTextStyles } from '../../theme/textStyles';
import { color } from '../../theme/tokens';
import { OrvButton } from '../OrvButton';
import { OrvText } from '../OrvText';

interface OrvNotificationCardProps {
  /** Without effect: there is one look. */
  pallet?: string;
  title: string;
  descriptionText: string;
  /** Runs on in the same paragraph. */
  descriptionElement?: ReactNode;
  buttonTitle?: string;
  /**
   * The button depends on buttonTitle alone: this handler without a title draws no button.
   */
  onButtonPress?: () => void;
}

/** Something that keeps the user from going on, and what to do about it. */
export const OrvNotificationCard = memo(function OrvNotificationCard(
  props: OrvNotificationCardProps,
) {
  const { title, descriptionText, descriptionElement, buttonTitle } = props;
  // The element sits in the same OrvText as the description, so the two read as one paragraph. No
  // space is put between them; the caller has to include one in either part.
  return (
    <View style={styles.card}>
      <OrvText style={[CommonTextStyles.body1StrongText, CommonTextStyles.error700Text]}>
        {title}
      </OrvText>
      <OrvText style={[CommonTextStyles.body4Text, CommonTextStyles.error700Text]}>
        {descriptionText}
        {descriptionElement}
      </OrvText>
      {buttonTitle ? (
        <OrvButton
          title={buttonTitle}
          onPress={props.onButtonPress}
          styles={styles.button}
          textStyles={[CommonTextStyles.body2StrongText, CommonTextStyles.lightError2Text]}
        />
      ) : null}
    </View>
  );
});

/**
 * The automatic width and flex-start keep the button as wide as its title needs instead of
 * stretching it across the card. The card's gap does the spacing, hence the button's vertical
 * margin of 0.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    marginTop: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.error200,
    backgroundColor: color.lightError3,
  },
  button: {
    width: 'auto',
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    marginVertical: 0,
    alignSelf: 'flex-start',
    borderWidth: 0,
    borderRadius: 8,
    backgroundColor: color.white,
  },
});
