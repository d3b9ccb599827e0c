/*
 * Lays out the facts about an auction lot, from the title down to the number of watchers. The
 * values that change with the bidding come in as props next to the lot, so this component holds no
 * bidding state and follows whatever its parent passes. Price and remaining time are handed on to
 * components of their own. Wide rows begin with the lot number, narrow ones with the user's
 * standing.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Lot } from '../../../../types/lot';
import { LinkButton } from '../../../../ui/orv/LinkButton';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize } from '../../../../ui/theme/tokens';
import { type LotType, mapConsignorStatus, type UserLotType } from '../../../../utils/lotStates';
import { convertNumberToCurrency } from '../../../../utils/money/currency';
import { checkForDesktopWidth } from '../../../../utils/width';
import { pickLotListStyles } from '../../../lot/card/LotListStyles';
import { lotLink } from '../../../lot/lotLink';
import { LotInfoLine } from '../../../ownLists/LotInfoLine';
import { getAuctionStrip } from '../../../ownLists/statusStrips';
import { useRowWidth } from '../../../ownLists/useRowWidth';
import { AccountLotPrice } from './AccountLotPrice';
import { AccountLotRemainingTime } from './AccountLotRemainingTime';

interface AccountLotInfoProps {
  lotData: Lot;
  /** The signed-in user's standing on the lot. */
  userLotType?: UserLotType;
  /**
   * Compared with the lot's `seller_id`. Without it the status line for the seller is left out.
   */
  userSub?: string;
  /** The lot's price by now. */
  bidValue: number;
  /**
   * Only passed on to `AccountLotPrice`, where it decides the label and whether a premium is
   * added.
   */
  isOpeningPrice: boolean;
  lotStatus: LotType;
  /** The user's own maximum bid. */
  maxBid?: number;
  /**
   * Only passed on to `AccountLotRemainingTime`, which needs it to work out its text.
   */
  numberOfBids: number;
  /** The lot's end, or the start of a preview lot. */
  timeRemaining: string;
}

const { singleLot: ownTexts } = translationKeys.Account.lotInfo;
const { maxBidDescription } = translationKeys.singleLot.bidlotInfo.bidlotInfoKeys;

/** What a row of the user's lists tells about an auction lot. */
export function AccountLotInfo(props: AccountLotInfoProps) {
  // `lot` carries the facts that are drawn as they are. For price, status and maximum bid the
  // separate props count, even where the lot has fields of its own for them.
  const { lotData: lot, userLotType, bidValue, lotStatus, maxBid } = props;
  const width = useRowWidth();
  const sheet = pickLotListStyles(width);
  const isWide = checkForDesktopWidth(width);
  // Either ending hides the secret bid below, even if `maxBid` is still set.
  const isOver = lotStatus === 'COMPLETED_SOLD' || lotStatus === 'COMPLETED_UNSOLD';

  // A line without a value is dropped together with its title: a `bidValue` of 0 draws no price
  // and 0 watchers draw no watchers line. The lot number differs, as a wide row keeps its text
  // element and leaves it empty. The seller's status line needs a known user who is the lot's
  // seller, and a status other than 'DEFAULT', so a missing `userSub` can't match a missing
  // `seller_id`.
  return (
    <View style={sheet.itemTextContainerList}>
      {isWide ? (
        <OrvText style={styles.small}>{lot.lot_number ? `LOT #${lot.lot_number}` : ''}</OrvText>
      ) : (
        <Standing standing={userLotType} />
      )}
      <LinkButton {...lotLink(lot.meta_slug)} style={styles.link}>
        <OrvText style={sheet.newitemTitle}>{lot.title}</OrvText>
      </LinkButton>
      <OrvDivider dividerStyles={sheet.rowDivider} />

      {props.userSub && lot.seller_id === props.userSub && lotStatus !== 'DEFAULT' ? (
        <LotInfoLine title={`${appI18n.string(ownTexts.status)}:`}>
          {mapConsignorStatus(lotStatus)}
        </LotInfoLine>
      ) : null}
      {bidValue ? (
        <AccountLotPrice
          lot={lot}
          lotStatus={lotStatus}
          bidValue={bidValue}
          isOpeningPrice={props.isOpeningPrice}
        />
      ) : null}
      {lot.auction_title ? (
        <LotInfoLine title="Auction" isPlain>
          {lot.auction_title}
        </LotInfoLine>
      ) : null}
      {maxBid && !isOver ? (
        <LotInfoLine
          title={
            <View>
              <OrvText style={styles.small}>{`${appI18n.string(ownTexts.secretBid)}:`}</OrvText>
              <OrvText style={styles.note}>{appI18n.string(maxBidDescription)}</OrvText>
            </View>
          }
        >
          {convertNumberToCurrency(maxBid)}
        </LotInfoLine>
      ) : null}
      <AccountLotRemainingTime
        lotStatus={lotStatus}
        timeRemaining={props.timeRemaining}
        endTimestamp={lot.end_timestamp}
        numberOfBids={props.numberOfBids}
      />
      {lot.number_of_watchers ? (
        <LotInfoLine title="Watchers:">{lot.number_of_watchers}</LotInfoLine>
      ) : null}
    </View>
  );
}

/** In narrow windows the strip on the picture has no text: it stands here. */
function Standing({ standing }: { standing?: UserLotType }) {
  const sheet = pickLotListStyles(useRowWidth());
  // The same standing gives the strip and this text. One that has no strip, or no standing at all,
  // draws nothing here.
  const strip = getAuctionStrip(standing);
  if (!strip) return null;
  // `wonText` comes last in the style array, so it overrides what `bidText` sets. For other
  // standings the entry is false, which React Native skips.
  const isWon = standing === 'COMPLETED WON';
  return <OrvText style={[sheet.bidText, isWon && sheet.wonText]}>{strip.title}</OrvText>;
}

/**
 * These styles hold at each width. What varies with the width comes from `pickLotListStyles`.
 */
const styles = StyleSheet.create({
  small: { fontSize: fontSize.small, color: color.lightForeground2 },
  note: { fontSize: fontSize.xSmall, color: color.lightForeground3 },
  link: { paddingVertical: 6 },
});
