/*
 * Draws a modal's buttons, the secondary one above the primary one, and keeps no state. For an
 * ordinary button, the handler and the disabled flag together choose the look. A sign-in prompt
 * swaps the primary button for a login button, which gets onClose for success and failure alike.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CommonTextStyles } from '../../theme/textStyles';
import { color } from '../../theme/tokens';
import { OrvButton } from '../OrvButton';
import type { OrvButtonPallet } from '../OrvButton.pallets';
import { OrvAppLoginButton } from './OrvAppLoginButton';

export interface ModalFooterProps {
  /** The modal's: each of its steps has another one. */
  title?: string;
  /** Without it there is no footer at all. */
  primaryButtonTitle?: string;
  /**
   * Not used in a sign-in prompt, and neither are the primary button's pallet, flags and test id.
   */
  onPrimaryButtonPress?: () => void;
  /**
   * Wins over the derived look: a button without a handler turns to "disable" only if this is
   * missing.
   */
  primaryButtonPallet?: OrvButtonPallet;
  isPrimaryButtonDisabled?: boolean;
  isPrimaryButtonLoading?: boolean;
  secondaryButtonTitle?: string;
  onSecondaryButtonPress?: () => void;
  isSecondaryButtonDisabled?: boolean;
  isSecondaryButtonHidden?: boolean;
  /** The primary button closes the modal and leads to the sign-in screen. */
  isSignInPrompt?: boolean;
  onClose?: () => void;
  primaryButtonTestId?: string;
  secondaryButtonTestId?: string;
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: StyleProp<TextStyle>;
}

export function ModalFooter(props: ModalFooterProps) {
  // The title is joined to the button titles for their meaning, so it defaults to an empty string;
  // undefined would give "undefinedSave". No space is added between the two.
  const { title = '', primaryButtonTitle, secondaryButtonTitle, onClose } = props;
  // This drops a secondary button as well, even if its title and handler are given.
  if (!primaryButtonTitle) return null;

  // Both buttons share these arrays, so the caller can't style one without the other. The caller's
  // styles come last and win.
  const buttonStyles = [styles.button, props.buttonStyles];
  const textStyles = [CommonTextStyles.body1StrongText, props.buttonTextStyles];
  // A button counts as inert when it is disabled or has nothing to call, so forgetting the handler
  // shows at once in its look.
  const isPrimaryInert = props.isPrimaryButtonDisabled || !props.onPrimaryButtonPress;
  const isSecondaryInert = props.isSecondaryButtonDisabled || !props.onSecondaryButtonPress;

  // Disabling the primary button also passes it as loading, whereas a missing handler changes only
  // its pallet.
  return (
    <View style={styles.footer}>
      {secondaryButtonTitle && !props.isSecondaryButtonHidden ? (
        <OrvButton
          title={secondaryButtonTitle}
          meaning={title + secondaryButtonTitle}
          pallet={isSecondaryInert ? 'disable' : 'white'}
          onPress={props.onSecondaryButtonPress}
          testID={props.secondaryButtonTestId}
          styles={buttonStyles}
          textStyles={textStyles}
        />
      ) : null}
      {props.isSignInPrompt ? (
        <OrvAppLoginButton
          title={primaryButtonTitle}
          buttonStyles={buttonStyles}
          textStyles={textStyles}
          onSuccess={onClose}
          onFailure={onClose}
        />
      ) : (
        <OrvButton
          title={primaryButtonTitle}
          meaning={title + primaryButtonTitle}
          pallet={props.primaryButtonPallet ?? (isPrimaryInert ? 'disable' : 'black')}
          onPress={props.onPrimaryButtonPress}
          isLoading={props.isPrimaryButtonDisabled || props.isPrimaryButtonLoading}
          isDisabled={props.isPrimaryButtonDisabled}
          testID={props.primaryButtonTestId}
          styles={buttonStyles}
          textStyles={textStyles}
        />
      )}
    </View>
  );
}

/**
 * paddingBottom is more specific than padding and wins: the footer has 16 on three sides and 32
 * below.
 */
const styles = StyleSheet.create({
  footer: {
    width: '100%',
    gap: 12,
    padding: 16,
    paddingBottom: 32,
    borderTopWidth: 1,
    borderTopColor: color.lightStroke2,
  },
  // As tall with a spinner as with a title.
  button: {
    maxWidth: '100%',
    minHeight: 60,
    borderRadius: 16,
    marginVertical: 0,
    padding: 16,
  },
});
