/*
 * Draws the screen that takes the app's place after a crash, with a link to support, the error and
 * the details of the build. In `App` the boundary lies outside the providers, so there is no
 * store, query client or safe area above this screen, and it has to draw without them.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../i18n/i18n';
import { getBuildNumber, getVersion, PLATFORM } from '../platform/device';
import { canOpenUrl, openUrl } from '../platform/links';
import { hideSplash } from '../platform/splash';
import { BrandLogoSVG } from '../ui/orv/BrandLogo';
import { OrvText } from '../ui/orv/OrvText';
import { CommonTextStyles } from '../ui/theme/textStyles';
import { color } from '../ui/theme/tokens';

async function writeToSupport(): Promise<void> {
  // The address comes from the translated texts. If the device can't open it, the press does
  // nothing; a rejection goes to the caller, which drops it.
  const link = appI18n.string(translationKeys.fallback.emailLink);
  if (await canOpenUrl(link)) await openUrl(link);
}

/** The crash screen: what went wrong and whom to tell. Only a restart leads out of it. */
export function ErrorFallback({ error }: { error: unknown }) {
  // The app may have failed behind its launch screen.
  useEffect(hideSplash, []);
  // `String(error)` turns an `Error` into its name and message, without the stack, and also copes
  // with a thrown `undefined`.
  return (
    <View style={styles.screen}>
      <View style={styles.logo}>
        <BrandLogoSVG SVGFill={color.lightBackground1} />
      </View>
      <OrvText style={[CommonTextStyles.body2Text, styles.text, styles.message]}>
        {appI18n.string(translationKeys.fallback.errorText)}
      </OrvText>
      <OrvText
        role="link"
        style={[CommonTextStyles.body2Text, styles.text, styles.link]}
        onPress={() => writeToSupport().catch(() => undefined)}
      >
        {appI18n.string(translationKeys.fallback.email)}
      </OrvText>
      <OrvText numberOfLines={4} ellipsizeMode="tail" style={[styles.text, styles.error]}>
        {String(error)}
      </OrvText>
      <OrvText style={[CommonTextStyles.caption4Text, styles.text]}>
        {`Version: ${getVersion()} | Build: ${getBuildNumber()} | Platform: ${PLATFORM}`}
      </OrvText>
    </View>
  );
}

/**
 * `text` follows the shared text styles in the arrays above, so its colour and alignment win over
 * theirs.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: color.darkBackground1,
  },
  logo: { width: 220, height: 140 },
  text: { color: color.darkForeground2, textAlign: 'center' },
  message: { maxWidth: 320 },
  link: { textDecorationLine: 'underline' },
  error: { maxWidth: 320 },
});
