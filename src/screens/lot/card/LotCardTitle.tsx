/*
 * Draws the text part of a lot card as one link: trending badge, lot number, time line and title.
 * Two feature decisions and the layout width determine which parts appear and how many lines the
 * title may take. Live prices play no part here, and memo keeps the component from redrawing while
 * its props stay shallowly equal.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { checkForDesktopWidth, getRowLayoutWidth } from '../../../utils/width';
import { LotCardLink } from './LotCardLink';
import type { LotItemCardProps } from './LotItemCard';
import { LotItemCardTimer } from './LotItemCardTimer';
import { pickLotListStyles } from './LotListStyles';

const { lotNumber: lotNumberKey, bid } = translationKeys.singleLot;

export const LotCardTitle = memo(function LotCardTitle(
  props: LotItemCardProps & { testID: string },
) {
  const { title, lotNumber, listView, isFixedPrice, isTrending, timeStamp, status } = props;
  // The column width goes into the calculation, so that a card in a narrow column of a wide window
  // is not laid out by the window alone.
  const width = getRowLayoutWidth(useWindowDimensions().width, props.columnWidth);
  const styles = pickLotListStyles(width);
  const isWide = checkForDesktopWidth(width);
  const isBulkBidding = useDecision(FeatureFlagsEnum.bulkBidding).decision.enabled;
  const isBadgeOn = useDecision(FeatureFlagsEnum.trendingLotBadge).decision.enabled;
  // The time line needs a timestamp and either the list view or a fixed price; an auction card in
  // a grid gets none from here. Boolean turns an empty timestamp into false, so no bare string
  // ends up in the JSX.
  const hasTimeLine = Boolean(timeStamp) && (listView || isFixedPrice);

  // The title gets two lines when bulk bidding is on and the layout is not wide, otherwise three.
  // The grid title style applies outside the list view, if the layout is wide or full-width grid
  // is not set.
  return (
    <LotCardLink {...props} testID={`${props.testID}-${OrvDataTextId.lotItemCards.lotTitle}`}>
      <View style={styles.itemRow}>
        {isBadgeOn && isTrending && (
          <OrvText style={[CommonTextStyles.caption2Text, styles.trendingBadge]}>
            {appI18n.string(bid.bidKeys.messages.bidMessage.trending).toUpperCase()}
          </OrvText>
        )}
        {!isFixedPrice && lotNumber ? (
          <OrvText numberOfLines={3} style={[CommonTextStyles.caption4Text, styles.itemLotNumber]}>
            {appI18n.string(lotNumberKey, { lotNumber })}
          </OrvText>
        ) : null}
      </View>
      {hasTimeLine && (
        <LotItemCardTimer
          {...{ status, timeStamp, isFixedPrice, listView }}
          numberOfBids={props.numberOfBids}
          pallet={listView ? 'DEFAULT' : 'PREVIEW'}
        />
      )}
      <OrvText
        numberOfLines={isBulkBidding && !isWide ? 2 : 3}
        style={[
          listView ? CommonTextStyles.body2StrongText : CommonTextStyles.body2Text,
          styles.itemTitle,
          !listView && (isWide || !props.setFullWidthGrid) && styles.itemTitleGrid,
        ]}
      >
        {title}
      </OrvText>
    </LotCardLink>
  );
});
