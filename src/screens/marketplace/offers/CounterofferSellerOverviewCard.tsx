/*
 * Shows one page of a listing's offers, active or closed, under a header for the lot. The tab is
 * kept here, while the parent owns the page numbers and gets each change through `setPages`.
 * `useSellerOffers` turns lot, tab and page into the rows shown. If the first page holds the
 * linked offer, an effect reports it to the parent, which is expected to clear the link.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Lot } from '../../../types/lot';
import type { LotOffer } from '../../../types/offer';
import { LoadFailed } from '../../../ui/LoadFailed';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import { QuorPagination } from '../../../ui/quor/QuorPagination';
import { color } from '../../../ui/theme/tokens';
import { createThumbnailImageURL } from '../../../utils/images';
import { Tabs } from '../../ownLists/Tabs';
import { isOfferNamed } from './offerState';
import { LotOfferHeader } from './rows/LotOfferHeader';
import { SellerLotCounterofferList } from './rows/SellerLotCounterofferList';
import { OFFER_PAGE_SIZE, type OfferTab, useSellerOffers } from './useSellerOffers';

/** The page that is open in each tab, counted from 1. */
export type OfferPages = Record<OfferTab, number>;

interface SellerOverviewProps {
  lot: Lot;
  /**
   * Holds both tabs, so switching back to a tab returns to the page left there.
   */
  pages: OfferPages;
  setPages: (pages: OfferPages) => void;
  /** An offer that `onLinkFound` gets once, if the first page holds it. */
  linkedOfferId?: string;
  /**
   * Should keep its identity between renders, as the effect that calls it runs again whenever it
   * changes.
   */
  onLinkFound: (offer: LotOffer) => void;
  isAnswering: boolean;
  onRespond: (offer: LotOffer) => void;
}

/**
 * The tab titles are read once, when the module loads.
 */
const { active, closed, noOffersFound } = translationKeys.counteroffer;
const tabs: { title: string; value: OfferTab }[] = [
  { title: appI18n.string(active), value: 'active' },
  { title: appI18n.string(closed), value: 'closed' },
];

/** The offers on a listing, of which the seller chooses one to answer. */
export function CounterofferSellerOverviewCard(props: SellerOverviewProps) {
  const { lot, pages, setPages, linkedOfferId, onLinkFound, isAnswering, onRespond } = props;
  // Starts with the active offers, so a linked offer that is closed is not found until its tab is
  // opened.
  const [tab, setTab] = useState<OfferTab>('active');
  const { offers, page, loadedCount, isLoading, isLoadingError, reload } = useSellerOffers({
    lot,
    tab,
    page: pages[tab],
  });
  // `false` on later pages and `undefined` if no offer matches; both keep the effect quiet.
  const linked = page === 1 && offers.find((offer) => isOfferNamed(offer, linkedOfferId));
  // Reported after rendering, because the callback sets state in the parent, which must not happen
  // while this card renders.
  useEffect(() => {
    if (linked) onLinkFound(linked);
  }, [linked, onLinkFound]);

  // The empty text also stands for a later page without offers. It is drawn only once loading has
  // ended without an error.
  const list =
    offers.length > 0 ? (
      <SellerLotCounterofferList
        offers={offers}
        lot={lot}
        isSeller
        isLocked={isAnswering}
        onRespond={onRespond}
      />
    ) : (
      <EmptyStateText title={appI18n.string(noOffersFound)} containerStyles={styles.notice} />
    );
  // Pressing the open tab again reloads it, and pressing the other one switches. The page buttons
  // appear from a full page on and change this tab alone: from `{ active: 1, closed: 1 }`, "next"
  // among the closed offers gives `{ active: 1, closed: 2 }`. They stay outside the choice between
  // spinner, error and list, so a page that fails to load can still be left.
  return (
    <>
      <LotOfferHeader
        isSeller
        imgUrl={createThumbnailImageURL(lot)}
        lotTitle={lot.title}
        lotPrice={lot.current_price}
        lotOffers={lot.number_of_pending_offers}
      />
      <View role="tablist" style={styles.tabs}>
        <Tabs
          options={tabs}
          selected={tabs.find(({ value }) => value === tab)?.title}
          onSelect={({ value }) => (value === tab ? reload() : setTab(value))}
        />
      </View>
      <View style={styles.list}>
        {isLoading ? (
          <ActivityIndicator size="small" color={color.lightForeground3} style={styles.notice} />
        ) : isLoadingError ? (
          <LoadFailed onRetry={reload} />
        ) : (
          list
        )}
        {loadedCount >= OFFER_PAGE_SIZE ? (
          <QuorPagination
            onlyPrevNext
            currentPage={page}
            pageSize={OFFER_PAGE_SIZE}
            totalCount={loadedCount}
            onPageChange={(next) => setPages({ ...pages, [tab]: next })}
          />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    gap: 24,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  notice: { paddingVertical: 32 },
});
