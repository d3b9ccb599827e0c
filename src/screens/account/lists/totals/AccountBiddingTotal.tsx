/*
 * Picks the sums to draw by the list's title and leaves each kind to a component of its own, so
 * that a list without sums asks for nothing. `useTotalsLoad` calls the matching operation, whose
 * result comes back through the store, from which the component selects its totals. Totals that
 * are undefined are still on their way, and `KeptRoom` is then told that they are loading.
 */
import { StyleSheet, View } from 'react-native';
import { KeptRoom } from '../../../../frame/KeptRoom';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { getBuyingTotal, getSellingTotal } from '../../../../store/accountSelectors';
import { accountOperations } from '../../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../../store/hooks';
import { BiddingTotalItem } from '../../../ownLists/BiddingTotalItem';
import type { ListingKind } from '../listingKind';
import type { LotRows } from '../row/lotRows';
import { buyItems, sellAuctionItems, sellFixedPriceItems } from './totalItems';
import { useTotalsLoad } from './useTotalsLoad';

const { userLots, biddingTotal } = translationKeys.Account.summary;
/**
 * Lists are told apart by their translated titles, so callers must pass texts made from these same
 * keys.
 */
const biddingTitle = appI18n.string(userLots.biddingList);
const listedPrices = appI18n.string(biddingTotal.totalListedPrices);
const sellingTitles = [userLots.activeList, userLots.awaitingPaymentList].map((key) =>
  appI18n.string(key),
);

interface TotalProps {
  rows: LotRows;
  selectedLotTab: ListingKind;
}

interface AccountBiddingTotalProps extends TotalProps {
  /** The title of the list. */
  title: string;
}

/** The sums above the lists of bids and sales. Other lists have none, nor do sums that failed to load. */
export function AccountBiddingTotal({ title, ...props }: AccountBiddingTotalProps) {
  if (title === biddingTitle) return <BuyingTotal {...props} />;
  return sellingTitles.includes(title) ? <SellingTotal {...props} /> : null;
}

function BuyingTotal({ rows }: TotalProps) {
  const totals = useAppSelector(getBuyingTotal);
  // This has to stay above the early return: hooks must run on each render, and the repeated
  // asking is what brings the sums back after a failure.
  useTotalsLoad(useOperations(accountOperations).getUserBuyingTotal, rows);
  if (totals?.showError) return null;
  return (
    <KeptRoom name="buying totals" isLoading={!totals} usualHeight={188}>
      {totals ? (
        <View style={styles.totals}>
          {buyItems.map(({ key, note, ...item }) => {
            // A sum that is missing from the totals gives undefined and is skipped, but a sum of 0
            // is drawn.
            const { total, total_with_premium } = totals[key] ?? {};
            return total === undefined ? null : (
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
      ) : null}
    </KeptRoom>
  );
}

function SellingTotal({ rows, selectedLotTab }: TotalProps) {
  const totals = useAppSelector(getSellingTotal);
  useTotalsLoad(useOperations(accountOperations).getUserSellingTotal, rows);
  // Both tabs read the same loaded totals, so a change of tab only picks other fields.
  const items = selectedLotTab === 'Fixed_Price' ? sellFixedPriceItems : sellAuctionItems;
  // One known sum of the open tab is enough, and 0 counts as known. With nothing but
  // `current_lots_total`, the auction tab shows one item and the fixed-price tab nothing at all.
  const isKnown = items.some(({ key }) => totals?.[key] !== undefined);
  if (totals && !isKnown) return null;
  return (
    <KeptRoom name="selling totals" isLoading={!totals} usualHeight={88}>
      <View style={styles.totals}>
        {items.map(({ key, title }) => {
          const total = totals?.[key];
          return total === undefined ? null : (
            <BiddingTotalItem key={key} title={title} total={total} description={listedPrices} />
          );
        })}
      </View>
    </KeptRoom>
  );
}

const styles = StyleSheet.create({
  totals: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingVertical: 16 },
});
