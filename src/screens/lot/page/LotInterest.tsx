/*
 * Shows a badge for a trending lot and a count of recent views in one row, closed by a divider.
 * Each part needs its own feature flag and its own value, and the divider goes away together with
 * the row when neither part is left.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';

interface LotInterestProps {
  /** Within the last day. */
  numberOfViews?: number;
  isTrending?: boolean;
}

const { trending, recentViews } = translationKeys.singleLot.bid.bidKeys.messages.bidMessage;

/** How many people look at the lot. Nothing as long as both flags are off. */
export function LotInterest({ numberOfViews, isTrending }: LotInterestProps) {
  // Both flags are read before the early return, since hooks have to run in the same order on each
  // render.
  const isTrendingOn = useDecision(FeatureFlagsEnum.trendingLotBadge).decision.enabled;
  const isCountOn = useDecision(FeatureFlagsEnum.viewCountPastDay).decision.enabled;
  const isBadgeShown = isTrendingOn && isTrending;
  // Zero views count as nothing to show: with the flag on, 0 and undefined both give false, while
  // 12 gives true and reads as 12 followed by the translated text.
  const isCountShown = isCountOn && Boolean(numberOfViews);
  // The divider belongs to the row, so leaving here keeps a lone line off the page.
  if (!isBadgeShown && !isCountShown) return null;
  return (
    <>
      <View style={styles.row}>
        {isBadgeShown ? (
          <OrvText style={styles.badge}>{appI18n.string(trending).toUpperCase()}</OrvText>
        ) : null}
        {isCountShown ? (
          <OrvText style={styles.views}>
            {`${numberOfViews} ${appI18n.string(recentViews)}`}
          </OrvText>
        ) : null}
      </View>
      <OrvDivider dividerStyles={styles.divider} />
    </>
  );
}

/**
 * On the badge, overflow hidden clips the background to the rounded corners, which the radius
 * alone doesn't do for a text on iOS.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  divider: { marginVertical: 0 },
  badge: {
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color.primary500,
    fontSize: fontSize.small,
    color: color.primary500,
    backgroundColor: color.primary25,
  },
  views: { fontSize: fontSize.small, color: color.lightForeground3 },
});
