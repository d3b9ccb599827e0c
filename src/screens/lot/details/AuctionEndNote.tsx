/*
 * Picks one of two translated sentences about the end of an auction and fills in its name, date
 * and time. Both sentences get the same three values, so either can be chosen without further
 * changes.
 */
import { StyleSheet } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { getLocalDate, getLocalTime } from '../../../utils/time';

interface AuctionEndNoteProps {
  auctionName?: string;
  endsAt: string;
  isWeeklyAuction?: boolean;
}

/**
 * These are keys, not texts: the translation is looked up at each render.
 */
const { lotWeeklyAuctionInfo, lotAuctionInfo } =
  translationKeys.singleLot.bidlotInfo.bidlotInfoKeys;

/** Tells when extended bidding starts, and who may take part. */
export function AuctionEndNote({ auctionName = '', endsAt, isWeeklyAuction }: AuctionEndNoteProps) {
  // Read even for a weekly auction, since a hook can't be skipped. Either condition is enough:
  // with the flag on, other auctions get the weekly sentence too.
  const { enabled } = useDecision(FeatureFlagsEnum.openExtendedBidding).decision;
  return (
    <OrvText style={styles.note}>
      {appI18n.string(isWeeklyAuction || enabled ? lotWeeklyAuctionInfo : lotAuctionInfo, {
        auctionName,
        auctionEndDate: getLocalDate(endsAt),
        auctionEndTime: getLocalTime(endsAt, true),
      })}
    </OrvText>
  );
}

const styles = StyleSheet.create({
  note: {
    textAlign: 'left',
    fontSize: fontSize.small,
    fontWeight: fontWeight.light,
    lineHeight: 18,
    color: grays.textGray,
  },
});
