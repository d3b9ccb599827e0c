/*
 * Lists the facts on a fixed-price listing below its title: offers, price, and the dates of sale
 * and listing. Whether it was sold decides which price is read and how it is labelled. A fact that
 * is unknown loses its whole line. `OffersLine` takes the part about offers, which differs between
 * a running listing and one that is over.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Lot } from '../../../../types/lot';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { formatPrice } from '../../../../utils/money/offerAmount';
import { getTimeFormatting } from '../../../../utils/time';
import { pickLotListStyles } from '../../../lot/card/LotListStyles';
import { LotInfoLine } from '../../../ownLists/LotInfoLine';
import { useRowWidth } from '../../../ownLists/useRowWidth';

const { userOffer, summary } = translationKeys.Account;
const { soldPrice, listedPrice } = translationKeys.fixedPrice;
/**
 * Takes a translation key, not a finished text, and adds the colon that the titles here share.
 */
const label = (key: string) => `${appI18n.string(key)}:`;

/** What is known of a listing's offers, price and dates. Whoever only watches it sees no offers. */
export function ListingInfo({ lot, isWatchListItem }: { lot: Lot; isWatchListItem: boolean }) {
  const sheet = pickLotListStyles(useRowWidth());
  const isSold = lot.status === 'Completed_Sold';
  // Compared with undefined below, so a price of 0 is still shown. A sold listing without a
  // `final_price` gets no price line, as `current_price` does not step in.
  const price = isSold ? lot.final_price : lot.current_price;
  // False for a listing that is not sold, which drops the line even if the lot has a `sold_at`.
  const soldAt = isSold && getTimeFormatting(undefined, lot.sold_at);
  const listedAt = getTimeFormatting(undefined, lot.created_at);
  // `allow_offers` has three cases. False shows the notice and no offers, while true and undefined
  // both show no notice and lead to `OffersLine`, unless the user only watches.
  return (
    <>
      {lot.allow_offers === false ? (
        <OrvText style={sheet.doesNotAllowOffersStyle}>
          {appI18n.string(summary.userLots.doesNotAllowOffers)}
        </OrvText>
      ) : null}
      <OrvDivider dividerStyles={sheet.rowDivider} />
      {lot.allow_offers !== false && !isWatchListItem ? (
        <OffersLine lot={lot} isSold={isSold} />
      ) : null}
      {price === undefined ? null : (
        <LotInfoLine title={label(isSold ? soldPrice : listedPrice)}>
          {formatPrice(price)}
        </LotInfoLine>
      )}
      {soldAt ? (
        <LotInfoLine title={label(userOffer.dateSold)} isPlain>
          {soldAt}
        </LotInfoLine>
      ) : null}
      {listedAt ? (
        <LotInfoLine title={label(userOffer.dateListed)} isPlain>
          {listedAt}
        </LotInfoLine>
      ) : null}
    </>
  );
}

/** The offers on a listing that runs, and the accepted one on one that is over. */
function OffersLine({ lot, isSold }: { lot: Lot; isSold: boolean }) {
  const { final_price, number_of_offers: count, highest_offer_price: highest } = lot;
  const title = label(isSold ? userOffer.yourAcceptedOffer : summary.userLots.offerList);
  // Each status other than 'Live' ends here. The test of `allow_offers` is stricter than the one
  // in `ListingInfo`: undefined passes there, but draws nothing here. A sold listing with offers
  // allowed and a `final_price` of 250 shows 250 as the accepted offer.
  if (lot.status !== 'Live') {
    return final_price === undefined || !lot.allow_offers ? null : (
      <LotInfoLine title={title}>{formatPrice(final_price)}</LotInfoLine>
    );
  }
  // An unknown count draws nothing, whereas a count of 0 is drawn as 0.
  if (count === undefined) return null;
  // Both parts are needed. A `count` of 3 with a `highest` of 250 gives '3 | ', the formatted 250
  // and the text for the highest offer. With a `count` of 0 a leftover `highest` is ignored.
  const hasHighest = count > 0 && highest !== undefined;
  return (
    <LotInfoLine title={title}>
      <OrvText style={styles.offers}>
        <OrvText style={styles.count}>{count}</OrvText>
        {hasHighest ? ` | ${formatPrice(highest)} ${appI18n.string(userOffer.highestOffer)}` : null}
      </OrvText>
    </LotInfoLine>
  );
}

const styles = StyleSheet.create({
  offers: { textAlign: 'right', fontSize: fontSize.normal },
  count: { fontWeight: fontWeight.bold },
});
