import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { renderCurrentBidTextWithReserve } from '../../../ui/orv/info/renderCurrentBidTextWithReserve';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { getSingleLotBidText, type LotType, type UserLotType } from '../../../utils/lotStates';
import { BidFigures } from './BidFigures';
import { LotInterest } from './LotInterest';
import { MaxBidRow } from './MaxBidRow';
import { TimeRow } from './TimeRow';

export interface LotBidInfoProps {
  /** 0 while nobody knows the price. */
  currentBid: number;
  /** No bid is known: `currentBid` is where the bidding starts. */
  isOpeningPrice: boolean;
  numberOfBids: number;
  isCountKnown: boolean;
  /** The user's own maximum bid. */
  secretMaxBid?: number;
  /** The lot's end, or the start of a preview lot. */
  timeStamp: string;
  lotType: LotType;
  userLotType: UserLotType;
  /** In percent. */
  buyersPremium?: number;
  reserveText?: string;
  lotTitle?: string;
  /** Minutes that each bid keeps the lot open for in extended bidding. */
  extendedBiddingDuration?: string | number;
  /** Decides which rule for the buyer's premium holds. */
  lotEndTimeStamp?: string;
  isSimpleAuction?: boolean;
  /** Within the last day. */
  numberOfViews?: number;
  isTrending?: boolean;
  /** Missing until the history is there. */
  toggleBidHistory?: () => void;
}

const DEFAULT_INTERVAL = 30;
const { reserveNotMet } = translationKeys.singleLot.bid.bidKeys.messages.bidMessage;

/** What the lot costs, what the user would pay for it, and how long it runs. */
export const LotBidInfo = memo(function LotBidInfo(props: LotBidInfoProps) {
  const { currentBid, lotType, reserveText = '', extendedBiddingDuration } = props;
  const isNotMet = reserveText === appI18n.string(reserveNotMet);
  const hasPassed = lotType === 'COMPLETED_UNSOLD' && isNotMet;
  // As before the bidding, an opening price is called that.
  const pricedType = props.isOpeningPrice && !hasPassed ? 'PREVIEW' : lotType;
  const isOver = lotType === 'COMPLETED_UNSOLD' || lotType === 'COMPLETED_SOLD';

  return (
    <View style={styles.rows}>
      <LotInterest numberOfViews={props.numberOfViews} isTrending={props.isTrending} />
      <InfoRow
        containerStyle={styles.row}
        title={renderCurrentBidTextWithReserve(
          currentBid ? getSingleLotBidText(pricedType, isNotMet) : '',
          reserveText,
          [styles.title, hasPassed && styles.passed],
          styles.reserve,
        )}
      >
        {hasPassed ? null : <BidFigures {...props} />}
      </InfoRow>
      <OrvDivider dividerStyles={styles.divider} />
      {props.secretMaxBid ? (
        <>
          <MaxBidRow {...props} maxBid={props.secretMaxBid} />
          <OrvDivider dividerStyles={styles.divider} />
        </>
      ) : null}
      {props.timeStamp ? <TimeRow {...props} /> : null}
      {isOver ? null : (
        <OrvText style={[styles.interval, !props.timeStamp && styles.firstLine]}>
          {'Extended Bidding Interval '}
          <OrvText style={styles.minutes}>
            {`${extendedBiddingDuration ?? DEFAULT_INTERVAL} minutes`}
          </OrvText>
        </OrvText>
      )}
      <OrvDivider dividerStyles={styles.divider} />
    </View>
  );
});

const styles = StyleSheet.create({
  rows: { marginBottom: 16 },
  row: { paddingVertical: 8, columnGap: 16 },
  divider: { marginVertical: 0 },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  passed: { fontWeight: fontWeight.bold },
  reserve: { marginTop: 10, fontSize: fontSize.small },
  interval: {
    paddingBottom: 8,
    textAlign: 'right',
    fontSize: fontSize.small,
    color: color.lightForeground3,
  },
  firstLine: { paddingTop: 8 },
  minutes: { fontWeight: fontWeight.medium, color: color.black },
});
