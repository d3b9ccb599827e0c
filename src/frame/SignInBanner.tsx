/*
 * Shows guests a heading, an explanation and a sign-in button, and shows nothing to whoever is
 * logged in. Its two looks are plain objects with the same keys, so one markup reads its styles
 * from whichever was picked. Only the fullscreen look lists the points, and only the compact one
 * ends in a divider.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../i18n/i18n';
import { OrvIcomoonIcon } from '../ui/icons/OrvIcomoonIcon';
import { OrvAppLoginButton } from '../ui/orv/modals/OrvAppLoginButton';
import { OrvDivider } from '../ui/orv/OrvDivider';
import { OrvText } from '../ui/orv/OrvText';
import { CommonTextStyles } from '../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../ui/theme/tokens';

interface SignInBannerProps {
  isLoggedIn: boolean;
  /** Fills the screen and says what an account is good for. */
  isFullscreen?: boolean;
  /**
   * Handed on to the sign-in button; the banner draws no spinner of its own.
   */
  setIsLoading?: (isLoading: boolean) => void;
}

const texts = translationKeys.Account.messages.messagesKeys;
/**
 * Keys, not texts: they are translated at each render. Each also serves as the React key of its
 * row, so they must differ.
 */
const points = [texts.guestSignInPoint1, texts.guestSignInPoint2, texts.guestSignInPoint3];

/** Invites guests to sign in. */
export function SignInBanner({ isLoggedIn, isFullscreen, setIsLoading }: SignInBannerProps) {
  // A hook added to this component has to go above this return, or the number of hooks would
  // change when the user signs in.
  if (isLoggedIn) return null;
  const look = isFullscreen ? fullscreen : compact;
  return (
    <>
      <View style={look.block}>
        <OrvText role="heading" style={[look.title, CommonTextStyles.lightForeground1Text]}>
          {appI18n.string(texts.guestSignIn)}
        </OrvText>
        <OrvText style={look.explanation}>{appI18n.string(texts.guestSignInExplanation)}</OrvText>
        {isFullscreen &&
          points.map((point) => (
            <View key={point} style={styles.point}>
              <OrvIcomoonIcon name="Checkmark-1" size={20} color={color.primary500} />
              <OrvText style={[CommonTextStyles.body2Text, CommonTextStyles.lightForeground2Text]}>
                {appI18n.string(point)}
              </OrvText>
            </View>
          ))}
        <OrvAppLoginButton
          title={appI18n.string(translationKeys.buttons.buttonKeys.getStarted)}
          setIsLoading={setIsLoading}
          buttonStyles={look.button}
          textStyles={CommonTextStyles.body2StrongText}
        />
      </View>
      {!isFullscreen && <OrvDivider dividerStyles={styles.divider} />}
    </>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  divider: { marginVertical: 0 },
});

/**
 * `title` and `explanation` are lists, in which later entries win: the light weight here overrides
 * any that `body2Text` sets.
 */
const compact = {
  ...StyleSheet.create({
    block: { padding: 16, gap: 6 },
    button: { maxWidth: 200, borderRadius: 12, paddingVertical: 10, marginTop: 8 },
  }),
  title: [CommonTextStyles.subtitle1Text, { fontSize: fontSize.xLarge }],
  explanation: [
    CommonTextStyles.body2Text,
    CommonTextStyles.lightForeground3Text,
    { fontWeight: fontWeight.light },
  ],
};

/**
 * Needs the same four keys as `compact`. Its block pushes the content to the bottom, which shows
 * only if the parent has height to spare.
 */
const fullscreen = {
  ...StyleSheet.create({
    block: { flex: 1, justifyContent: 'flex-end', padding: 24, gap: 8 },
    button: { maxWidth: '100%', borderRadius: 16, paddingVertical: 16, marginVertical: 16 },
  }),
  title: CommonTextStyles.display4Text,
  explanation: [CommonTextStyles.body1StrongText, CommonTextStyles.lightForeground2Text],
};
