/*
 * Draws a bar with a way out and, on the sign-in and sign-up pages, a link to the other of the
 * two. It keeps no page of its own: a press calls `setAuthPage`, and the `authPage` that comes in
 * with the next render decides which link is shown. With any other page the way out stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { BrandLogoSVG } from '../../../ui/orv/BrandLogo';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color, fixedZIndexes, grays } from '../../../ui/theme/tokens';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { useNavigateOutOfSignIn } from '../../session/navigation/useNavigateOutOfSignIn';
import { type AuthPageProps, AuthPages } from '../routes';
import { CloseIcon } from './CloseIcon';
import { TextButton } from './TextButton';

/** The way out, and on two pages the way to the other of them. */
export function AuthHeader({ authPage, setAuthPage }: AuthPageProps) {
  const leave = useNavigateOutOfSignIn();
  const { signIn, signUp } = translationKeys.buttons.buttonKeys;
  // Icon and logo share one touchable, so a press on the logo leaves too, and "Close" is the label
  // for both.
  return (
    <View style={styles.header} role="banner">
      <OrvTouchableOpacity style={styles.close} onPress={leave} accessibilityLabel="Close">
        <CloseIcon />
        <View style={styles.logo}>
          <BrandLogoSVG SVGFill={grays.logoGray} />
        </View>
      </OrvTouchableOpacity>
      {authPage === AuthPages.SignIn && (
        <TextButton
          role="link"
          title={authI18n.string(signUp)}
          onPress={() => setAuthPage(AuthPages.SignUp)}
        />
      )}
      {authPage === AuthPages.SignUp && (
        <TextButton
          role="link"
          title={authI18n.string(signIn)}
          onPress={() => setAuthPage(AuthPages.SignIn)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 20,
    zIndex: fixedZIndexes.navbar,
    backgroundColor: color.white,
  },
  close: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 101, height: 50 },
});
