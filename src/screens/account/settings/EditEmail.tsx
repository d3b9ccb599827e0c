/*
 * Offers a field for a new e-mail address and passes it on once it has the right form; the saving
 * is left to the caller.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { Textbox } from '../../../ui/forms/Textbox';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { accountFormStyles } from '../../paying/accountFormStyles';

interface EditEmailProps {
  email: string;
  submitEmail: (email: string) => void;
}

const { labels, errorMessages } = translationKeys.auth.authKeys;

const pickStyles = CombineResponsiveStyles(accountFormStyles);

function validateEmail(email: string): string {
  const { noEmail, noValid } = errorMessages.email;
  if (!email) return authI18n.string(noEmail);
  return /^[^\s@]+@[^\s@]+\.[a-z]{2,}$/i.test(email) ? '' : authI18n.string(noValid);
}

/** Enters another address to sign in with. */
export function EditEmail({ email, submitEmail }: EditEmailProps) {
  const styles = pickStyles(useWindowDimensions().width);
  // The prop only fills the field at first. A later change of it doesn't overwrite what has been
  // typed.
  const [entered, setEntered] = useState(email);
  const [message, setMessage] = useState('');
  // Sets the message on each press, so a corrected address clears the old error, but only when it
  // is submitted.
  const submit = () => {
    const error = validateEmail(entered);
    setMessage(error);
    if (!error) submitEmail(entered);
  };
  return (
    <View style={styles.loginBlock}>
      <Textbox
        label={authI18n.string(labels.email)}
        value={entered}
        onChangeText={setEntered}
        errorMessage={message}
        autoCapitalize="none"
        keyboardType="email-address"
      />
      <OrvButton
        title={authI18n.string(translationKeys.buttons.buttonKeys.save)}
        onPress={submit}
      />
    </View>
  );
}
