/*
 * Turns the lot and the shared bidding object into the flat props of the status banner, which is
 * memoised and so redraws when one of these values changes.
 */
import { useWindowDimensions } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { SingleLotStatusBanner } from './SingleLotStatusBanner';
import type { LotBidding } from './useLotBidding';

const { reserveNotMet } = translationKeys.singleLot.bid.bidKeys.messages.bidMessage;

/** The banner above the lot, once it is known how long that runs. One that is withdrawn has none. */
export function LotStanding({ lot, bidding }: { lot: Lot; bidding: LotBidding }) {
  const { width } = useWindowDimensions();
  const { lotType, timeStamp } = bidding.state;
  // For a lot in preview timeStamp is the start, for a live one the end.
  if (!timeStamp || lot.status === 'Withdrawn') return null;
  // reserveText arrives translated, so it is compared with the translation of the key; the key
  // itself would not match.
  return (
    <SingleLotStatusBanner
      onclick={bidding.selectBid}
      lotType={lotType}
      userLotType={bidding.userLotType}
      timeStamp={timeStamp}
      width={width}
      isProcessing={bidding.isProcessing}
      isWeeklyAuction={lot.auction_type === 'Weekly'}
      reserveNotMet={bidding.reserveText === appI18n.string(reserveNotMet)}
      lotTitle={lot.title}
    />
  );
}
