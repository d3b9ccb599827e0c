/*
 * Draws a full-height dark screen with a banner image at the top and the logo and a translated
 * sentence over it. It takes no props and keeps no state; the window's width is read only to
 * choose the text styles.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { env } from '../../../config/env';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { CommonScreenStyles } from '../../theme/commonStyles';
import { CombineResponsiveStyles } from '../../theme/responsive';
import { color } from '../../theme/tokens';
import { BrandLogo } from '../BrandLogo';
import { OrvImage } from '../OrvImage';
import { OrvText } from '../OrvText';

const banner = `${env.cloudFrontURL}/assets/images/onboarding/sample-lots-black-background.jpg`;
const { onboardingDescription } = translationKeys.Account.messages.messagesKeys;
/**
 * This is a function of the window's width. It is set up once here and called in each render,
 * where the dimensions hook makes the texts follow a turned or resized window.
 */
const textStyles = CombineResponsiveStyles(CommonScreenStyles);

/** Stands in for the app until its navigation can show a first screen. */
export function OrvAppFallback() {
  const texts = textStyles(useWindowDimensions().width);
  return (
    <View style={styles.modalContainer}>
      <View style={styles.modalBanner}>
        <OrvImage src={banner} isBackdrop style={styles.bannerIcon} />
      </View>
      <View style={styles.logoIcon}>
        <BrandLogo SVGFill={color.lightBackground1} />
      </View>
      <OrvText style={[texts.body1StrongText, texts.darkForeground2Text, styles.modalSubtitle]}>
        {appI18n.string(onboardingDescription)}
      </OrvText>
    </View>
  );
}

/**
 * The banner is positioned absolutely, so it takes no part in the centring, and being drawn first
 * it lies beneath the rest. The subtitle's bottom margin of 120 counts in the centring and so
 * lifts logo and text by 60.
 */
const styles = StyleSheet.create({
  modalContainer: {
    height: '100%',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: color.darkBackground1,
  },
  modalBanner: { position: 'absolute', top: 0, width: '100%' },
  bannerIcon: { height: 400, width: '100%' },
  logoIcon: { height: 140, width: '100%' },
  modalSubtitle: { textAlign: 'center', maxWidth: 320, marginBottom: 120 },
});
