/*
 * Builds the text side of a purchase: its status in words on narrow rows, the lot number, the
 * title as a link, and lines of a key with its value. The lines are gathered in one table first
 * and drawn by one loop, which leaves out those without a value. Status and link come from the
 * same helpers as in PurchaseImage, so picture and text can't disagree.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { PurchasedItem } from '../../../types/account';
import { LinkButton } from '../../../ui/orv/LinkButton';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { getTimeFormatting } from '../../../utils/time';
import { checkForDesktopWidth } from '../../../utils/width';
import { pickLotListStyles } from '../../lot/card/LotListStyles';
import { LotInfoLine } from '../../ownLists/LotInfoLine';
import { useRowWidth } from '../../ownLists/useRowWidth';
import { isFixedPrice, purchaseLink } from './purchaseLink';
import { getBannerData, getDisplayTextForAuctionType } from './purchaseStatus';

const { Purchases } = translationKeys;

/** What was bought, for how much, and when. */
export function PurchaseInfo({ item }: { item: PurchasedItem }) {
  const width = useRowWidth();
  const sheet = pickLotListStyles(width);
  // The first colour of its gradient tints the status text, which ties it to the strip on the
  // picture.
  const banner = getBannerData(item);
  // A fixed-price purchase shows no lot number, and its price is named without a buyer's premium.
  const isListing = isFixedPrice(item);
  const { auctionType, lotNumber, price, dueDate, purchaseDate, orderNumber } = item;
  // Each value has to be falsy when there is nothing to tell, as that drops its line: a price of 0
  // becomes undefined instead of a formatted zero. The text key doubles as the React key, so it
  // may stand here only once. With auctionType 'Weekly' the price is named with the premium; with
  // none at all it is plainly the final price, and the format line is gone.
  const lines: [key: string, value: string | number | false | undefined, isPlain?: boolean][] = [
    [
      auctionType && !isListing ? Purchases.finalPriceWBuyersPremium : Purchases.finalPrice,
      price ? convertNumberToCurrency(price) : undefined,
    ],
    [Purchases.dueDate, dueDate && getTimeFormatting(undefined, dueDate), true],
    [Purchases.purchaseDate, purchaseDate && getTimeFormatting(undefined, purchaseDate), true],
    [Purchases.orderNo, orderNumber],
    [Purchases.format, auctionType && getDisplayTextForAuctionType(auctionType)],
  ];
  return (
    <View style={sheet.itemTextContainerList}>
      {banner && !checkForDesktopWidth(width) ? (
        // The strip on the picture is too narrow for a text there.
        <OrvText style={[styles.status, { color: banner.gradient.color[0] }]}>
          {banner.text}
        </OrvText>
      ) : null}
      {lotNumber && !isListing ? (
        <OrvText style={styles.lotNumber}>{appI18n.string(Purchases.lotNo, { lotNumber })}</OrvText>
      ) : null}
      <LinkButton {...purchaseLink(item)} style={styles.title}>
        <OrvText style={sheet.newitemTitle}>{item.title}</OrvText>
      </LinkButton>
      <OrvDivider dividerStyles={sheet.rowDivider} />
      {lines.map(([key, value, isPlain]) =>
        value ? (
          <LotInfoLine key={key} title={appI18n.string(key)} isPlain={isPlain}>
            {value}
          </LotInfoLine>
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lotNumber: { fontSize: fontSize.small, color: color.lightForeground2 },
  status: { fontSize: fontSize.small, fontWeight: fontWeight.bold },
  title: { paddingVertical: 6 },
});
