/*
 * Draws a dark band with a heading, a picture and one button, whose label and action depend on the
 * session. A signed-in user goes to the sell page, while a guest stays here and gets a prompt.
 * Whether that prompt is open is the only state kept here. The parent passes the width, which
 * decides between a row and a column.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { env } from '../../../config/env';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { SellPrompt } from '../../../ui/orv/modals/SellPrompt';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fixedWidth } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { checkForDesktopWidth } from '../../../utils/width';

const PICTURE = `${env.cloudFrontURL}/assets/images/footer/consign-banner-image-cards.png`;
const { getStarted, signUpNow } = translationKeys.buttons.buttonKeys;

/** Invites people to sell their things at the house. */
const SellWithUsBanner = memo(function SellWithUsBanner(props: { width: number; testID: string }) {
  const { isLoggedIn } = useIsSessionActive();
  // Only a guest's press sets this. Closing the prompt sets it back, so that the next press can
  // open it again.
  const [isPromptShown, setIsPromptShown] = useState(false);
  const isWide = checkForDesktopWidth(props.width);
  const title = appI18n.string(translationKeys.Footer.sellWithUs);
  // Made in one place and drawn in one of two: before the heading when wide, after the button when
  // narrow. The two conditions below exclude each other, so it never appears twice.
  const picture = <OrvImage src={PICTURE} alt={title} style={styles.picture} />;

  return (
    <View testID={props.testID} style={styles.band}>
      <View style={[styles.content, isWide ? styles.row : styles.column]}>
        {isWide && picture}
        <OrvText
          role="heading"
          style={[CommonTextStyles.display5Text, styles.title, !isWide && styles.narrowTitle]}
        >
          {title}
        </OrvText>
        <OrvButton
          title={appI18n.string(isLoggedIn ? getStarted : signUpNow)}
          pallet="white"
          onPress={isLoggedIn ? GoToURL(OrvPageLinks.sell) : () => setIsPromptShown(true)}
          styles={styles.button}
          textStyles={CommonTextStyles.body2StrongText}
          testID={OrvDataTextId.footer.signUpNow}
        />
        {!isWide && picture}
      </View>
      <SellPrompt isVisible={isPromptShown} closeModal={() => setIsPromptShown(false)} />
    </View>
  );
});

export default SellWithUsBanner;

/**
 * The picture is at most 344 wide and keeps its proportion, which makes it about 183 high (344 ×
 * 185 / 348). In a narrower band `maxWidth` shrinks it, and the height follows.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: color.tarrowBlack, alignItems: 'center', marginTop: 16 },
  content: { alignItems: 'center', width: '100%', maxWidth: fixedWidth.mainMaxWidth },
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 32,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  column: { paddingTop: 32, paddingBottom: 24, paddingHorizontal: 16, gap: 12 },
  title: { color: color.darkForeground1, flexShrink: 1 },
  narrowTitle: { fontSize: 25, textAlign: 'center' },
  button: { maxWidth: 180, borderRadius: 12, paddingVertical: 10 },
  picture: { width: 344, maxWidth: '100%', aspectRatio: 348 / 185 },
});
