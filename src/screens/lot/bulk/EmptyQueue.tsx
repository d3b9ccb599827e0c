/*
 * Draws a bordered card with a title, an explanation and a button that leads to the buy page. It
 * takes no props and holds no state, so the caller decides when the queue counts as empty.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { color } from '../../../ui/theme/tokens';

/**
 * These are keys, not texts: they are looked up during render, so the strings come from whatever
 * language is set by then.
 */
const { noBids, noBidsExplanation, browseAuctions } = translationKeys.bulkBid;

/** Stands where nothing waits to be placed. */
export function EmptyQueue() {
  return (
    <View style={styles.card}>
      <EmptyStateText
        title={appI18n.string(noBids)}
        subtitle={appI18n.string(noBidsExplanation)}
        headingStyles={styles.heading}
      >
        <OrvButton
          isLink
          link={OrvPageLinks.buy}
          app={{ to: OrvPageLinks.buy }}
          title={appI18n.string(browseAuctions)}
          styles={styles.button}
        />
      </EmptyStateText>
    </View>
  );
}

/**
 * The heading and button styles are handed to the shared components and adjust their look for this
 * card alone.
 */
const styles = StyleSheet.create({
  card: {
    padding: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.lightStroke2,
    backgroundColor: color.lightBackground2,
  },
  heading: { fontSize: 17, marginBottom: 8 },
  button: { alignSelf: 'center', marginTop: 20, borderRadius: 8 },
});
