import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoadWhenShown } from '../../../../frame/useAfterGap';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { getBuyingTotal, getSellingTotal } from '../../../../store/accountSelectors';
import { accountOperations } from '../../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../../store/hooks';
import { BiddingTotalItem } from '../../../ownLists/BiddingTotalItem';
import type { ListingKind } from '../listingKind';
import { buyItems, sellAuctionItems, sellFixedPriceItems } from './totalItems';

const { userLots, biddingTotal } = translationKeys.Account.summary;
const biddingTitle = appI18n.string(userLots.biddingList);
const listedPrices = appI18n.string(biddingTotal.totalListedPrices);
const sellingTitles = [userLots.activeList, userLots.awaitingPaymentList].map((key) =>
  appI18n.string(key),
);

interface AccountBiddingTotalProps {
  /** The title of the list. */
  title: string;
  selectedLotTab?: ListingKind;
}

/** The sums above the lists of bids and sales. Other lists have none, nor do sums that failed to load. */
export function AccountBiddingTotal({ title, selectedLotTab }: AccountBiddingTotalProps) {
  const buyingTotal = useAppSelector(getBuyingTotal);
  const sellingTotal = useAppSelector(getSellingTotal);
  const { getUserBuyingTotal, getUserSellingTotal } = useOperations(accountOperations);
  useLoadWhenShown(
    useCallback(() => {
      if (title === biddingTitle) getUserBuyingTotal();
      else if (sellingTitles.includes(title)) getUserSellingTotal();
    }, [title, getUserBuyingTotal, getUserSellingTotal]),
  );

  if (buyingTotal && !buyingTotal.showError && title === biddingTitle) {
    return (
      <View style={styles.totals}>
        {buyItems.map(({ key, note, ...item }) => {
          const { total = 0, total_with_premium = 0 } = buyingTotal[key] ?? {};
          return (
            <BiddingTotalItem
              key={key}
              {...item}
              total={total}
              premium={total_with_premium}
              description={note}
            />
          );
        })}
      </View>
    );
  }
  if (sellingTotal && !sellingTotal.showError && sellingTitles.includes(title)) {
    const items = selectedLotTab === 'Fixed_Price' ? sellFixedPriceItems : sellAuctionItems;
    return (
      <View style={styles.totals}>
        {items.map(({ key, title: itemTitle }) => (
          <BiddingTotalItem
            key={key}
            title={itemTitle}
            total={sellingTotal[key]}
            description={listedPrices}
          />
        ))}
      </View>
    );
  }
  return null;
}

const styles = StyleSheet.create({
  totals: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingVertical: 16 },
});
