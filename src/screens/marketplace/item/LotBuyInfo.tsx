/*
 * Shows one price and, for a sold listing, a row with the time of the sale. The status alone
 * decides which price is taken: the final one once sold, the current one before.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { getTimeFormatting } from '../../../utils/time';
import { ListingPriceView } from '../buying/ListingPriceView';

/**
 * Plain values instead of the whole lot let memo do its work: when a lot is loaded again with the
 * same price and status, this isn't rendered anew.
 */
interface LotBuyInfoProps {
  currentPrice?: number;
  finalPrice?: number;
  soldAt?: string;
  lotStatus?: string;
}

/** What a listing costs, or what it was sold for and when. */
export const LotBuyInfo = memo(function LotBuyInfo(props: LotBuyInfoProps) {
  const isSold = props.lotStatus === 'Completed_Sold';
  // False for a listing that isn't sold, even if it has a time of sale. The row is also left out
  // when the formatting gives an empty result.
  const soldAt = isSold && getTimeFormatting('COMPLETED_SOLD', props.soldAt);
  return (
    <View style={styles.block}>
      <ListingPriceView listingPrice={isSold ? props.finalPrice : props.currentPrice} />
      {soldAt ? (
        <>
          <OrvDivider />
          <InfoRow
            title={`${appI18n.string(translationKeys.singleLot.sold)}:`}
            titleStyles={styles.title}
            containerStyle={styles.row}
          >
            <OrvText style={styles.time}>{soldAt}</OrvText>
          </InfoRow>
        </>
      ) : null}
      <OrvDivider />
    </View>
  );
});

/**
 * The row's own vertical padding is removed, as the dividers already set it apart.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 8 },
  row: { paddingVertical: 0 },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  time: { fontSize: fontSize.small, color: color.lightForeground3 },
});
