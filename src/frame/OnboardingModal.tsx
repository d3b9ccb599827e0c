/*
 * Draws a full-screen welcome: a picture that fades to black, a logo, a line of text, and two
 * buttons to sign in or go on as a guest. The parent decides whether it is visible; the state kept
 * here only tells whether the light status bar has been put up. Opening therefore takes two
 * renders: the first mounts the bar, an effect then sets the state, and the second opens the modal
 * frame. Both buttons end in `closeModal`, and the page goes once the parent turns `isVisible`
 * off.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useContext, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { env } from '../config/env';
import { appI18n, translationKeys } from '../i18n/i18n';
import { getBuildNumber, getVersion } from '../platform/device';
import { BrandLogoSVG } from '../ui/orv/BrandLogo';
import { ModalFrame } from '../ui/orv/modals/ModalFrame';
import { OrvAppLoginButton } from '../ui/orv/modals/OrvAppLoginButton';
import { OrvButton } from '../ui/orv/OrvButton';
import { OrvImage } from '../ui/orv/OrvImage';
import { OrvText } from '../ui/orv/OrvText';
import { CommonTextStyles } from '../ui/theme/textStyles';
import { color } from '../ui/theme/tokens';

/**
 * Put together once, when the module loads, so a later change of `env` would not reach it.
 */
const banner = `${env.cloudFrontURL}/assets/images/onboarding/sample-lots-black-background.jpg`;

/** Whatever the picture shows, it ends in the page's black, on which the logo can be read. */
const fade = {
  colors: ['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0.75)', color.darkBackground1],
  locations: [0.3, 0.7, 1],
} as const;

interface OnboardingModalProps {
  isVisible: boolean;
  /**
   * Called after a sign-in, after a failed one and for a guest alike, without telling which it
   * was.
   */
  closeModal: () => void;
}

/** Welcomes whoever opens the app for the first time. Only its two buttons close it. */
export function OnboardingModal({ isVisible, closeModal }: OnboardingModalProps) {
  const { buttonKeys } = translationKeys.buttons;
  // Read from the context itself, since `useSafeAreaInsets` throws where there is no provider.
  // Here `insets` is then null and the footer simply gets no bottom padding.
  const insets = useContext(SafeAreaInsetsContext);
  // A modal keeps the status bar that it finds when it opens, so the light one comes first.
  const [isBarLight, setIsBarLight] = useState(false);
  // Runs after the commit that mounted the light bar, so `isVisible && isBarLight` is still false
  // in that first render. On the way out `isVisible` alone closes the frame at once, and the state
  // follows.
  useEffect(() => setIsBarLight(isVisible), [isVisible]);
  return (
    <>
      {isVisible ? <StatusBar style="light" /> : null}
      <ModalFrame isVisible={isVisible && isBarLight} size="screen" testID="onboarding">
        <View style={styles.page}>
          <OrvImage src={banner} isBackdrop style={styles.banner} />
          <LinearGradient colors={fade.colors} locations={fade.locations} style={styles.banner} />
          <ScrollView style={styles.welcome} contentContainerStyle={styles.welcomeContent}>
            <View style={styles.logo}>
              <BrandLogoSVG SVGFill={color.lightBackground1} />
            </View>
            <OrvText testID="onboarding-description" style={styles.tagline}>
              {appI18n.string(translationKeys.Account.messages.messagesKeys.onboardingDescription)}
            </OrvText>
          </ScrollView>
          <View style={[styles.footer, { paddingBottom: insets?.bottom }]}>
            <OrvAppLoginButton
              title={appI18n.string(buttonKeys.signInSignUp)}
              buttonStyles={styles.button}
              onSuccess={closeModal}
              onFailure={closeModal}
            />
            <OrvButton
              pallet="white"
              title={appI18n.string(buttonKeys.continueAsGuest)}
              styles={[styles.button, styles.guest]}
              onPress={closeModal}
            />
            <OrvText style={styles.version}>
              {`Version: ${getVersion()} | Build: ${getBuildNumber()}`}
            </OrvText>
          </View>
        </View>
      </ModalFrame>
    </>
  );
}

/**
 * The banner style takes the picture and the fade out of the layout, so both lie on the same 400
 * points at the top. The welcome area is drawn over them and takes the height that the footer
 * leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.darkBackground1 },
  banner: { position: 'absolute', top: 0, width: '100%', height: 400 },
  welcome: { flex: 1 },
  // Large text scrolls, rather than end behind the buttons.
  welcomeContent: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 40,
    paddingBottom: 16,
  },
  logo: { width: '100%', height: 140 },
  tagline: {
    ...CommonTextStyles.display5Text,
    maxWidth: 320,
    color: color.lightBackground1,
    textAlign: 'center',
  },
  footer: {
    alignItems: 'center',
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: color.darkStroke2,
    backgroundColor: color.darkBackground1,
  },
  button: {
    maxWidth: 480,
    marginVertical: 0,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: color.lightBackground1,
  },
  guest: { marginTop: 12 },
  version: {
    ...CommonTextStyles.caption3Text,
    width: '100%',
    paddingVertical: 16,
    color: color.darkForeground2,
    textAlign: 'center',
    backgroundColor: color.black,
  },
});
