/*
 * Shows a translated title and subtitle in place of the lots when a listing comes back empty;
 * LotGridLots uses it only when there is no error message, as a failed load gets a retry instead.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import { fontFamily, fontSize, fontWeight } from '../../../ui/theme/tokens';

/** Stands where a search found nothing. */
export function LotGridLotsEmptyState() {
  const { emptyLots, emptyLotSubheading } = translationKeys.Auctions.emptyState;
  return (
    <EmptyStateText
      title={appI18n.string(emptyLots)}
      subtitle={appI18n.string(emptyLotSubheading)}
      containerStyles={styles.container}
      headingStyles={styles.heading}
      subtitleStyles={styles.subheading}
    />
  );
}

/**
 * The space between the two texts comes from the margin below the heading.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingHorizontal: 32, paddingVertical: 48 },
  heading: {
    fontFamily: fontFamily.AktivGrotesk,
    fontSize: fontSize.xxxLarge,
    fontWeight: fontWeight.medium,
    marginBottom: 15,
  },
  subheading: { fontFamily: fontFamily.AktivGrotesk, fontSize: fontSize.normal },
});
