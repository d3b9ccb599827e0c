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
const label = (key: string) => `${appI18n.string(key)}:`;

/** Offers, price and dates of a listing. Whoever only watches it sees no offers. */
export function ListingInfo({ lot, isWatchListItem }: { lot: Lot; isWatchListItem: boolean }) {
  const sheet = pickLotListStyles(useRowWidth());
  const isSold = lot.status === 'Completed_Sold';
  return (
    <>
      {lot.allow_offers ? null : (
        <OrvText style={sheet.doesNotAllowOffersStyle}>
          {appI18n.string(summary.userLots.doesNotAllowOffers)}
        </OrvText>
      )}
      <OrvDivider dividerStyles={sheet.rowDivider} />
      {lot.allow_offers && !isWatchListItem ? (
        <LotInfoLine
          title={label(isSold ? userOffer.yourAcceptedOffer : summary.userLots.offerList)}
        >
          {lot.status === 'Live' ? <Offers lot={lot} /> : formatPrice(lot.final_price)}
        </LotInfoLine>
      ) : null}
      <LotInfoLine title={label(isSold ? soldPrice : listedPrice)}>
        {formatPrice(isSold ? lot.final_price : lot.current_price)}
      </LotInfoLine>
      {isSold ? (
        <LotInfoLine title={label(userOffer.dateSold)} isPlain>
          {getTimeFormatting(undefined, lot.sold_at)}
        </LotInfoLine>
      ) : null}
      <LotInfoLine title={label(userOffer.dateListed)} isPlain>
        {getTimeFormatting(undefined, lot.created_at)}
      </LotInfoLine>
    </>
  );
}

function Offers({ lot }: { lot: Lot }) {
  const count = lot.number_of_offers ?? 0;
  const highest = formatPrice(lot.highest_offer_price);
  return (
    <OrvText style={styles.offers}>
      <OrvText style={styles.count}>{count}</OrvText>
      {count > 0 ? ` | ${highest} ${appI18n.string(userOffer.highestOffer)}` : null}
    </OrvText>
  );
}

const styles = StyleSheet.create({
  offers: { textAlign: 'right', fontSize: fontSize.normal },
  count: { fontWeight: fontWeight.bold },
});
