/*
 * Shows the user's offers one tab at a time and opens a modal on one of them. The query of tab and
 * limit lives in useStoredList; loading it fills the store, and the offers come back as props.
 * Pressing a tab starts a new query, reaching the end raises the limit, and pulling or the waiting
 * hooks ask again. A press on a row and an id from a link both end in `opened`, which the modal is
 * drawn from.
 */
import { useCallback, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { FilterOption } from '../../../../config/options';
import { FeatureFlagsEnum } from '../../../../flags/featureFlag';
import useDecision from '../../../../flags/useDecision';
import { useAfterGap } from '../../../../frame/useAfterGap';
import { useIsInFront } from '../../../../frame/useIsInFront';
import type { AccountOperations } from '../../../../store/connectors/withAccount';
import type { AccountOffer, OfferStatus } from '../../../../types/offer';
import { List } from '../../../../ui/List';
import { LoadFailed } from '../../../../ui/LoadFailed';
import { EmptyStateText } from '../../../../ui/orv/info/EmptyStateText';
import { CombineResponsiveStyles } from '../../../../ui/theme/responsive';
import { useAction } from '../../../../ui/useAction';
import { AccountFilter } from '../../../ownLists/AccountFilter';
import { AccountLotListStyles } from '../../../ownLists/AccountLotListStyles';
import { useOpened } from '../../../ownLists/useOpened';
import { useStoredList } from '../../../ownLists/useStoredList';
import type { OfferFilter } from '../findBuyerOffer';
import { ManageOfferModal } from '../lazyModals';
import { isOfferNamed } from '../offerState';
import { useWaitForAnswers } from '../useWaitForAnswers';
import { AccountOfferItem } from './AccountOfferItem';
import { OfferListHeader } from './OfferListHeader';
import { getFilterNoDataHeadings } from './offerListTexts';

export interface AccountOfferListProps {
  title: string;
  /** The tabs; the first one is open at the start. */
  filters: FilterOption[];
  offers: AccountOffer[];
  /** The status that `offers` were asked for with, and how many there are of it. */
  storedStatus?: string;
  /**
   * Counts as 0 when missing, and then no further page is asked for.
   */
  offerCount?: number;
  /** What all open offers come to. */
  offersTotal?: number;
  /** Puts the offers of a status into the store, from where they come back as `offers`. */
  getUserOfferList: AccountOperations['getOffers'];
  /** What the list says when it is empty at first. */
  nodataHeading: string;
  /** The offer that a link opens. */
  offerIdParam?: string;
}

/**
 * The size of the first page and also the step by which the limit grows.
 */
const PAGE_SIZE = 10;
/**
 * One shared array, so that an empty list is the same value at each draw and doesn't look like new
 * data.
 */
const none: AccountOffer[] = [];
/** Links don't open what has run out. */
const closedForLinks: (OfferStatus | undefined)[] = ['EXPIRED', 'CLOSED'];

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** What the user has offered for listings. */
export function AccountOfferList(props: AccountOfferListProps) {
  const { title, filters, offerCount = 0, getUserOfferList, nodataHeading } = props;
  const styles = pickStyles(useWindowDimensions().width);
  // Goes only to the modal's isVisible. `opened` is left as it is, so the modal keeps its offer
  // while it is hidden.
  const isInFront = useIsInFront();
  // Takes effect only together with the tab titled "Didn't Win". The title is compared as text, so
  // renaming that tab in the options must be matched here.
  const hidesAccepted = useDecision(FeatureFlagsEnum.myAccountRefresh).decision.enabled;
  // The prop is only the starting value: if it changes later, the heading follows at the next
  // press on a tab.
  const [emptyHeading, setEmptyHeading] = useState(nodataHeading);

  const { query, isLoading, hasFailed, show, refresh } = useStoredList({
    first: { tab: filters[0], limit: PAGE_SIZE },
    // The limit isn't compared, so a longer page of the same tab still counts as the same stored
    // list.
    isStored: ({ tab }) => tab?.value === props.storedStatus,
    // The limit counts from the start of the list and is no offset: 10 is sent as undefined, and
    // the next step asks for the first 20.
    load: ({ tab, limit }) =>
      getUserOfferList(
        tab?.value,
        // The first page is the service's own.
        limit > PAGE_SIZE ? limit : undefined,
        hidesAccepted && tab?.title === "Didn't Win",
      ),
  });
  const { tab, limit } = query;
  // Drops whatever arguments the hooks may pass, so that none is taken for a query, and stays the
  // same function as long as refresh does.
  const reload = useCallback(() => refresh(), [refresh]);
  useAfterGap(reload);
  // Only a pull turns the list's spinner on; reloads started by the other hooks leave it off.
  const { run: pull, isRunning: isPulled } = useAction(reload);

  // Keeps stored offers from standing under a tab they may not belong to. It also empties the list
  // after a failure, without which the retry in ListEmptyComponent would not be drawn.
  const offers = isLoading || hasFailed ? none : props.offers;
  const hasOpenOffer = offers.some(({ offerStatus }) => offerStatus === 'PENDING');
  useWaitForAnswers(hasOpenOffer, reload);
  // A link is looked up among the offers on show, so it finds nothing while they load. The check
  // for ended offers applies to links alone: a press on a row hands its offer to `manage`
  // directly.
  const {
    opened,
    open: manage,
    close,
    forgetLink,
  } = useOpened(props.offerIdParam, (id) =>
    offers.find((offer) => isOfferNamed(offer, id) && !closedForLinks.includes(offer.status)),
  );
  // The link is dropped first, so that it can't open its offer in a tab that the user has chosen
  // since. The limit starts again at 10.
  const openTab = (pressed: FilterOption) => {
    forgetLink();
    setEmptyHeading(getFilterNoDataHeadings(pressed.value, nodataHeading));
    show({ tab: pressed, limit: PAGE_SIZE });
  };
  const loadMore = () => {
    // A list shorter than its limit has nothing more to give, and an empty one during loading asks
    // for nothing. With 14 offers, 10 of 10 raises the limit to 20; then 14 is less than 20 and it
    // stops.
    const isFull = offers.length >= limit;
    if (isFull && offerCount > limit) refresh({ tab, limit: limit + PAGE_SIZE });
  };
  // Must stay the same between draws, as must `manage`, or the memoized rows would all be drawn
  // again.
  const renderOffer = useCallback(
    ({ item }: { item: AccountOffer }) => <AccountOfferItem offer={item} onManage={manage} />,
    [manage],
  );

  // The tabs are part of the list's header, so they can still be pressed when the list is empty or
  // has failed. A retry shows the same query again, with its tab and limit.
  return (
    <>
      <List
        data={offers}
        renderItem={renderOffer}
        keyExtractor={({ offerId }) => offerId}
        estimatedItemSize={300}
        refreshing={isPulled}
        onRefresh={pull}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={styles.listContainer}
        ListHeaderComponent={
          <OfferListHeader title={title} total={props.offersTotal} isLoading={isLoading}>
            <AccountFilter filters={filters} activeFilter={tab} filterClick={openTab} />
          </OfferListHeader>
        }
        ListEmptyComponent={
          hasFailed ? (
            <LoadFailed onRetry={() => show(query)} />
          ) : (
            <EmptyStateText title={emptyHeading} isLoading={isLoading} />
          )
        }
      />
      {opened ? (
        <ManageOfferModal
          isVisible={isInFront}
          lotId={opened.lotId}
          lotMetaSlug={opened.lotMetaSlug ?? ''}
          offerIdParam={opened.offerId}
          selectedFilter={tab?.value as OfferFilter}
          lotTitle={opened.lotTitle}
          onClose={close}
        />
      ) : null}
    </>
  );
}
