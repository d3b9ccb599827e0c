/*
 * Shows the price of a lot, its number of bids and, for fixed-price lots, a line about offers. The
 * live price is the starting point; the status then decides whether the premium is added or the
 * price is left out. Changes are animated by the counting text, so the steps in between don't
 * redraw this component.
 */
import { useWindowDimensions, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { checkForReserveNotMet } from '../../../utils/lotStates';
import { calculateBuyersPremium } from '../../../utils/money/buyersPremium';
import { useLivePrice } from '../live/useLiveLot';
import { CountingAmount } from './CountingAmount';
import type { LotItemCardProps } from './LotItemCard';
import { pickLotListStyles } from './LotListStyles';

const { orBestOffer, bid } = translationKeys.singleLot;

/** What a lot costs by now: sold auction lots with the premium that their buyer paid on top. */
export function LotCardPrice(props: LotItemCardProps) {
  const { status, isFixedPrice, numberOfBids } = props;
  const price = useLivePrice(props);
  const styles = pickLotListStyles(useWindowDimensions().width);
  // Both flags are read before the early return, because React needs the same hooks in the same
  // order on each render.
  const isPriceHidden = useFeatureFlag(FeatureFlag.marketplaceHidePrice);
  const isOfferByForm = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  if (isFixedPrice && isPriceHidden) return null;

  const isSold = status === 'COMPLETED_SOLD';
  // An unsold lot hides its price if the reserve was not reached: 300 against a reserve of 500 is
  // hidden, against 200 it is shown.
  const isPassed = status === 'COMPLETED_UNSOLD' && checkForReserveNotMet(price, props.reserve);
  // A sold auction lot at 100 with a premium of 20 shows 120. Fixed-price lots keep their plain
  // price, and a price of 0 or undefined passes through.
  const amount =
    price && isSold && !isFixedPrice
      ? calculateBuyersPremium(price, props.buyersPremium, props.lotEndTimeStamp)
      : price;
  const bidText = appI18n.string(numberOfBids === 1 ? bid.bidKeys.bidText : bid.bidKeys.bidsText);

  // The ternary turns an amount of 0 into null, since a bare number outside a text element fails
  // in React Native. The bid count is checked against undefined instead, so that "0 bids" still
  // appears.
  return (
    <>
      <View style={styles.itemPriceRow}>
        {amount && !isPassed ? (
          <CountingAmount
            amount={amount}
            testID={OrvDataTextId.singleItemPage.bidPrice}
            style={[CommonTextStyles.subtitle2Text, styles.bidAmount]}
          />
        ) : null}
        {!isFixedPrice && !props.isSimpleAuction && numberOfBids !== undefined && (
          <OrvText style={[CommonTextStyles.body2Text, styles.bidNumber]}>
            {`${numberOfBids} ${bidText.toLowerCase()}`}
          </OrvText>
        )}
      </View>
      {isFixedPrice && props.isOffersAllowed && !isSold && (
        <OrvText numberOfLines={1} style={CommonTextStyles.caption4Text}>
          {appI18n.string(isOfferByForm ? translationKeys.counteroffer.openingOffer : orBestOffer)}
        </OrvText>
      )}
    </>
  );
}
