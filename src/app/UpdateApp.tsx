/*
 * Draws a screen whose single button leads to the app store. `App` spreads the reply of its
 * compatibility check into the props, so that reply can bring its own title and message. As the
 * screen stands in for the whole app, it has neither store nor query client around it, only the
 * safe area from `ForcedUpdate`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTrackScreenViewOnMount } from '../analytics/productAnalytics';
import { OrvPageLinks } from '../config/pageLinks';
import { appI18n, translationKeys } from '../i18n/i18n';
import { BrandLogoSVG } from '../ui/orv/BrandLogo';
import { OrvButton } from '../ui/orv/OrvButton';
import { OrvText } from '../ui/orv/OrvText';
import { CommonTextStyles } from '../ui/theme/textStyles';
import { color, grays } from '../ui/theme/tokens';
import { GoToURL } from '../ui/urlOpener';

/**
 * A missing text is replaced by the translated one. An empty one isn't, as `??` replaces only
 * `null` and `undefined`: it would leave its place blank.
 */
export interface UpdateAppProps {
  title?: string;
  message?: string;
}

/**
 * Made once, when the module loads, so every drawing passes the button the same handler.
 */
const goToStore = GoToURL(OrvPageLinks.appStoreLink);

/** Asks for a newer version of the app. It has no way past it. */
export function UpdateApp({ title, message }: UpdateAppProps) {
  useTrackScreenViewOnMount('update-app');
  return (
    <SafeAreaView style={styles.screen}>
      {/* Its button is the only way on, also with large text. */}
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.logo}>
          <BrandLogoSVG SVGFill={grays.logoGray} />
        </View>
        <View style={styles.content}>
          <OrvText role="heading" style={[CommonTextStyles.display5Text, styles.text]}>
            {title ?? appI18n.string(translationKeys.updateApp.heading)}
          </OrvText>
          <OrvText style={[CommonTextStyles.body2Text, styles.text, styles.message]}>
            {message ?? appI18n.string(translationKeys.updateApp.text)}
          </OrvText>
          <OrvButton
            styles={styles.button}
            title={appI18n.string(translationKeys.buttons.buttonKeys.updateNow)}
            onPress={goToStore}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Limits both the column and its button. On a page 500 wide the column is 360 and the message, at
 * 80%, at most 288; on one 320 wide they are 320 and 256.
 */
const CONTENT_WIDTH = 360;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.lightBackground1 },
  page: { alignItems: 'center', paddingTop: 50, paddingBottom: 24 },
  logo: { width: 101, height: 50 },
  content: { width: '100%', maxWidth: CONTENT_WIDTH, alignItems: 'center', marginTop: '10%' },
  text: { textAlign: 'center' },
  message: { marginTop: 16, maxWidth: '80%' },
  button: { width: '100%', maxWidth: CONTENT_WIDTH, marginTop: 32 },
});
