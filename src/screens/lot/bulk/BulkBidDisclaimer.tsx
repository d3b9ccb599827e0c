/*
 * Shows the legal texts around bulk bidding in two pieces, a short sentence with a link to the
 * user agreement and a longer text without links. Both are put together from translations and
 * share one small, muted style.
 */
import { StyleSheet } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTextWithMultipleLinks } from '../../../ui/orv/sentences/OrvTextWithMultipleLinks';
import { color, fontSize } from '../../../ui/theme/tokens';

const { caution1, caution2, caution3, caution4 } = translationKeys.singleLot.bid.bidKeys;

/** What whoever places bids agrees to. */
export function BulkBidDisclaimer() {
  // Used twice, as the middle of the sentence and as the part to be linked, so both must be the
  // same string. The three pieces are joined without a separator, so spaces between them have to
  // be in the translations.
  const agreement = appI18n.string(caution2);
  return (
    <OrvTextWithMultipleLinks
      sentence={[caution1, caution2, caution3].map((key) => appI18n.string(key)).join('')}
      splitSentence={[{ text: agreement, linkData: { link: OrvPageLinks.userAgreement } }]}
      textStyles={styles.text}
    />
  );
}

/** The terms at length. They stand last, so that they don't hide the bids. */
export function BulkBidTerms() {
  return (
    <OrvText style={styles.text} testID={OrvDataTextId.bulkBid.disclaimerText}>
      {appI18n.string(caution4).trim()}
    </OrvText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.xSmall, lineHeight: 14, color: color.lightForeground3 },
});
