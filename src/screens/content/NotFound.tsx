/*
 * Renders a fixed page with the number 404, one sentence and two link buttons, to the buying page
 * and to the home page, and sets the document's title. It takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../config/pageLinks';
import { OrvButton } from '../../ui/orv/OrvButton';
import { OrvText } from '../../ui/orv/OrvText';
import { fontSize, fontWeight } from '../../ui/theme/tokens';
import { useDocumentHead } from './useDocumentHead';

/** For addresses that no page has. */
export function NotFound() {
  useDocumentHead({ title: 'Page Not Found | Velmor' });
  // Each link doubles as the key of its button, so two entries of the list must not lead to the
  // same page.
  return (
    <View nativeID="page-content" style={styles.page}>
      <OrvText role="heading" style={styles.number}>
        404
      </OrvText>
      <OrvText style={styles.text}>The page you're looking for no longer exists.</OrvText>
      <View nativeID="button-container" style={styles.buttons}>
        {[
          { title: 'Keep Shopping', link: OrvPageLinks.buy },
          { title: 'Back to Home', link: OrvPageLinks.home },
        ].map(({ title, link }) => (
          <OrvButton
            key={link}
            title={title}
            pallet="black"
            isLink
            link={link}
            app={{ to: link }}
            styles={styles.button}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * A button may shrink and is at most 150 wide. React Native doesn't shrink items by default, so
 * without `flexShrink` two long titles could push the row past the edges of a narrow screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 16 },
  number: { textAlign: 'center', fontSize: fontSize.mega, fontWeight: fontWeight.extrabold },
  text: { textAlign: 'center', fontSize: fontSize.xNormal },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: { flexShrink: 1, maxWidth: 150, paddingHorizontal: 8 },
});
