/*
 * Runs the bulk bid page through its two stages, a queue to confirm and then the result of placing
 * it. The queue and the bidding power come from the store, while the result is local state, and
 * once it is set it decides which header, cards and lots are shown. Loaded lots are matched with
 * the queue to give pending bids, invalid bids and a total, and the pending ones alone are turned
 * into requests. The same total is held against the bidding power to decide whether placing is
 * offered.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { selectUser } from '../../../auth/session/selectors';
import { useOutcome } from '../../../auth/session/useOutcome';
import { PageNames } from '../../../config/pageNames';
import { ScreenWrapper } from '../../../frame/ScreenWrapper';
import { useLoadWhenShown } from '../../../frame/useAfterGap';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { type AccountOperations, withAccount } from '../../../store/connectors/withAccount';
import { type BulkBidOperations, withBulkBid } from '../../../store/connectors/withBulkBid';
import { useAppSelector } from '../../../store/hooks';
import type { AccountState } from '../../../store/slices/account';
import type { BulkBidState } from '../../../store/slices/bulkBid';
import type { BulkBidResult } from '../../../types/bid';
import { LoadFailed } from '../../../ui/LoadFailed';
import { mainColumn } from '../../../ui/theme/commonStyles';
import { useAction } from '../../../ui/useAction';
import { makeBidRequest } from '../bidding/makeBidRequest';
import { BulkBidDisclaimer, BulkBidTerms } from './BulkBidDisclaimer';
import { ConfirmHeader, PlacedHeader } from './BulkBidHeader';
import { BulkBidToast } from './BulkBidToast';
import { EmptyQueue } from './EmptyQueue';
import { PlacedBids } from './PlacedBids';
import { getPlacedBidsOutcome } from './placedBidsOutcome';
import { QueuedBids } from './QueuedBids';
import { sortQueuedLots } from './queuedLots';
import { useLotsById } from './useLotsById';

interface BulkBidProps extends BulkBidOperations, Pick<AccountOperations, 'getUserBiddingPower'> {
  bulkBid: BulkBidState;
  account: AccountState;
}

/** Prices and standings have settled by then. */
const SETTLING_TIME = 1500;

/** Shows the bids that wait to be placed together, places them, and tells what became of each. */
function BulkBid(props: BulkBidProps) {
  const { removeBidFromQueue, resetBulkBidQueue, submitBidQueue, getUserBiddingPower } = props;
  const { bidQueue } = props.bulkBid;
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({
      title: `${appI18n.string(translationKeys.bulkBid.confirmBids)} | Velmor`,
    });
  }, [navigation]);
  // Undefined until bids have been placed. Nothing sets it back, so the page leaves the second
  // stage only by being mounted again.
  const [result, setResult] = useState<BulkBidResult>();
  // Once there is a result, the ids come from all its groups instead of the queue, so the cards of
  // placed bids find their lots whatever the queue holds by then.
  const { lots, isFailed, load } = useLotsById(
    (result ? Object.values<typeof result.winning>({ ...result }).flat() : bidQueue).map(
      ({ lotId }) => lotId,
    ),
  );
  const { pending, invalid, total } = sortQueuedLots(lots ?? [], bidQueue);
  const hasQueue = bidQueue.length > 0;

  // With an empty queue there is nothing to hold the power against, so it isn't asked for.
  // `hasQueue` is a dependency because the callback must change when the first bid arrives.
  const loadPower = useCallback(async () => {
    if (hasQueue) await getUserBiddingPower();
  }, [hasQueue, getUserBiddingPower]);
  useLoadWhenShown(loadPower);
  const biddingPower = props.account.userData?.biddingPower;
  // Unknown power counts as 0, which keeps any positive total from being placed until the real
  // figure is there.
  const power = Number(biddingPower?.data?.bidding_power ?? 0);

  const { follow } = useOutcome();
  const { run: placeBids, isRunning } = useAction(async () => {
    // Taken before the bids are sent, while the titles are at hand. `tell` can then report the
    // outcome even if the user has left the page during the wait.
    const { tell } = follow(pending.map(({ lot }) => lot.title).join(', '));
    const requests = pending.map(({ lot, bidAmount }) => makeBidRequest(lot, bidAmount));
    const placed = await submitBidQueue(requests.map((request) => ({ ...request, tag: 'Bulk' })));
    setResult(placed);
    tell(getPlacedBidsOutcome(placed));
  });
  // Loads the lots once more after placing, so that the cards don't keep prices from the moment of
  // the bids. The cleanup drops the timer when the page goes or `load` changes.
  useEffect(() => {
    if (!result) return;
    const timer = setTimeout(load, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [result, load]);

  // An empty queue needs no lots, and a failed load has to end the waiting so that the retry can
  // be reached.
  const isLoading = hasQueue && !lots && !isFailed;
  // Lots and power are both needed to judge the queue. The retry asks for both, whichever is
  // missing.
  const isUnknown = hasQueue && (!lots || biddingPower?.showError);
  // `onPlace` is handed over with at least one pending bid and a total within the power: 427
  // against 1000 passes, 427 against 400 leaves it undefined. The toast gets the difference, here
  // -27, or 0 when the power itself is 0.
  return (
    <ScreenWrapper pageTitle={PageNames.bulkBid} isLoading={isRunning || isLoading}>
      <ScrollView contentContainerStyle={styles.page}>
        {result ? (
          <PlacedHeader result={result} />
        ) : (
          <ConfirmHeader
            total={total}
            onPlace={pending.length > 0 && total <= power ? placeBids : undefined}
            onRemoveAll={hasQueue ? resetBulkBidQueue : undefined}
          />
        )}
        {result || hasQueue ? <BulkBidDisclaimer /> : <EmptyQueue />}
        {isUnknown && <LoadFailed onRetry={() => Promise.all([load(), loadPower()])} />}
        {result ? (
          <PlacedBids result={result} lots={lots ?? []} />
        ) : (
          <QueuedBids {...{ pending, invalid, removeBidFromQueue }} />
        )}
        {(result || hasQueue) && <BulkBidTerms />}
      </ScrollView>
      <BulkBidToast
        bulkBidQueue={result && bidQueue}
        bidPowerRemainingAmount={power && power - total}
      />
    </ScreenWrapper>
  );
}

const Connected = withAccount(withBulkBid(BulkBid));

/** What became of one user's bids is nothing for the next. */
export default function BulkBidPage() {
  // As the key, a new user id mounts the page again and so discards the local result.
  const userId = useAppSelector((state) => selectUser(state)?.id);
  return <Connected key={userId} />;
}

const styles = StyleSheet.create({
  // The last card scrolls out from under the toast.
  page: { ...mainColumn, padding: 16, paddingBottom: 180, gap: 24 },
});
