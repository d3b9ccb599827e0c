/*
 * Shows a listing's price, then the buttons to buy it, offer for it and watch it, then its sales
 * history or description where these apply. What is shown and enabled is decided in the item that
 * is passed in; this component turns those flags into buttons and hands presses to its callers. A
 * private sale differs in several places: its offer button is black when enabled, it has no
 * watchlist button, and its description is shown here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Lot } from '../../../types/lot';
import { LoadFailed } from '../../../ui/LoadFailed';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { formatTestId } from '../../../utils/testIds';
import { checkForDesktopWidth } from '../../../utils/width';
import { AddToWatchListButton } from '../../lot/AddToWatchListButton';
import { LotDescription } from '../../lot/details/LotDescription';
import { LotSalesHistoryInfo } from '../../lot/notes/LotSalesHistoryInfo';
import { SINGLE_CARDS } from '../../lot/notes/LotShipInfo';
import { shareLot } from '../../lot/page/shareLot';
import type { LotWatch } from '../../lot/page/useLotWatch';
import { BuyButton } from './BuyButton';
import { LotBuyInfo } from './LotBuyInfo';
import { SendingIcon } from './SendingIcon';
import type { Item } from './useItem';

/**
 * Buying and offering are left to the page, since a press may open a window or, for a private
 * sale's offer, a form elsewhere.
 */
interface ItemDealProps {
  lot: Lot;
  item: Item;
  watching: LotWatch;
  onBuy: () => void;
  onOffer: () => void;
}

const { buyNowButton, makeOfferButton, addToWatchListButton } =
  OrvDataTextId.marketPlaceItemPage.pdpPage;

/** What a listing costs, and the ways to get it. */
export function ItemDeal({ lot, item, watching, onBuy, onOffer }: ItemDealProps) {
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // When loadMissing is set, something that the buttons depend on has failed to load. The retry
  // shows only if there is a buy or offer button that it could help.
  const { isPrivateSale, loadMissing } = item;
  // Until the offers are known both deal buttons wait, as an offer may bear on whether they can be
  // used.
  const isWaiting = !item.areOffersKnown;
  // Used in the test ids alone. "||" rather than "??" makes an empty title fall back as well.
  const name = lot.title || 'marketplace-item';
  // The text follows the watched state: it offers to remove a listing that is already watched.
  // Sharing belongs to the same button, so a sold listing or a private sale has neither.
  const watchText = watching.isWatched
    ? translationKeys.buttons.buttonKeys.removeWatchlist
    : translationKeys.singleLot.bid.bidKeys.watchText;

  return (
    <View style={[styles.panel, isWide && styles.widePanel]}>
      <LotBuyInfo
        currentPrice={lot.current_price}
        finalPrice={lot.final_price}
        soldAt={lot.sold_at}
        lotStatus={lot.status}
      />
      {item.showBuyNow ? (
        <BuyButton
          isDisabled={!item.isBuyNowEnabled}
          isWaiting={isWaiting}
          isBuying={item.isBuying}
          onPress={onBuy}
          testIdForBuyNowButton={formatTestId(`${buyNowButton} - ${name}`)}
        />
      ) : null}
      {item.showMakeOffer ? (
        <OrvButton
          title={appI18n.string(translationKeys.fixedPrice.actions.makeOffer)}
          pallet={item.isMakeOfferEnabled ? (isPrivateSale ? 'black' : 'white') : 'disable'}
          isWaiting={isWaiting}
          showIcon={item.isOffering}
          customIcon={<SendingIcon />}
          onPress={onOffer}
          testID={formatTestId(`${makeOfferButton}-${name}`)}
          styles={styles.button}
        />
      ) : null}
      {loadMissing && (item.showBuyNow || item.showMakeOffer) ? (
        <LoadFailed onRetry={loadMissing} />
      ) : null}
      {isPrivateSale || item.isItemSold ? null : (
        <AddToWatchListButton
          addToWatchList={watching.watch}
          removeFromWatchlist={watching.unwatch}
          watchlistAdded={watching.isWatched}
          addToWatchText={appI18n.string(watchText)}
          testIDForWatchListButton={formatTestId(`${addToWatchListButton}-${name}`)}
          showShareButton
          onShare={() => shareLot(lot, OrvPageLinks.fixedPriceItem)}
        />
      )}
      {lot.item_type === SINGLE_CARDS ? <LotSalesHistoryInfo lot={lot} /> : null}
      {isPrivateSale && lot.description ? <LotDescription description={lot.description} /> : null}
    </View>
  );
}

/**
 * The wide panel is the right half of the row that ItemContent lays out.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: 20 },
  widePanel: { width: '50%', marginTop: 10, paddingHorizontal: 10 },
  button: { maxWidth: '100%' },
});
