/*
 * Draws a figure and the word Login in a pill. The target is given twice, as the anchor's href and
 * through the GoToURL callback, both from the same prop so that they can't differ.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';

/** The pill that leads to the sign-in page. */
export function Login({ href, testId }: { href: string; testId?: string }) {
  // GoToURL(href) is called in each render but opens nothing yet; it returns the function that a
  // press runs.
  return (
    <OrvAnchorButton
      href={href}
      callBack={GoToURL(href)}
      accessibilityLabel={appI18n.string(translationKeys.accessibility.login)}
      testID={testId}
      style={styles.pill}
    >
      <Svg width={16} height={16} viewBox="0 0 16 16">
        <Path
          d="M8 8a3.25 3.25 0 1 0 0-6.5A3.25 3.25 0 0 0 8 8Zm0 1.5c-3.3 0-6 1.6-6 3.75v1.25h12v-1.25C14 11.1 11.3 9.5 8 9.5Z"
          fill={color.darkForeground2}
        />
      </Svg>
      <OrvText style={styles.word}>Login</OrvText>
    </OrvAnchorButton>
  );
}

/**
 * The radius of 20 is half the height of 40, which makes the ends full half circles; change both
 * together.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 97,
    height: 40,
    marginLeft: 4,
    borderRadius: 20,
    backgroundColor: color.lightBackground2,
  },
  word: {
    color: color.lightForeground3,
    fontSize: fontSize.normal,
    fontWeight: fontWeight.normal,
  },
});
