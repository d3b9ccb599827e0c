import { StyleSheet } from 'react-native';
import { grays, spacing } from '../../../ui/theme/tokens';

const FORM_WIDTH = 500;

/** Styles that the sign-in pages and their forms share. */
export const authPageStyles = StyleSheet.create({
  formContainer: {
    flexGrow: 1,
    marginTop: 40,
    alignSelf: 'center',
    width: FORM_WIDTH,
    maxWidth: '80%',
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  fill: { width: FORM_WIDTH, maxWidth: '100%' },
  spacerSm: { marginTop: 16 },
  spacerLg: { marginTop: 32 },
  buttonContainer: { width: '100%' },
  // As high with its spinner as with its title.
  button: { width: '100%', maxWidth: FORM_WIDTH, minHeight: 58 },
  divider: { width: '100%', height: 2, backgroundColor: grays.borderGray },
  container: { gap: spacing[400] },
});
