import { useCallback, useRef, useState } from 'react';
import { getBiddingLots } from '../../../../api/bidding';
import { mapBidMessageTypes } from '../../../../api/normalizers/bids';
import { selectUser } from '../../../../auth/session/selectors';
import { accountOperations } from '../../../../store/connectors/withAccount';
import { commonOperations } from '../../../../store/connectors/withCommon';
import { useAppStore, useOperations } from '../../../../store/hooks';
import type { Lot } from '../../../../types/lot';
import { useAction } from '../../../../ui/useAction';
import { mapBidTypesToToaster } from '../../../../utils/lotStates';
import type { SubmittedBid } from '../../../lot/bid/BidModal';
import { createBidRequest } from '../../../lot/bid/createBidRequest';
import { acceptedBids } from '../../../lot/page/bidding';
import type { SetError } from '../../useReports';
import type { LotRows } from '../row/lotRows';
import { getStanding } from '../row/standing';
import { useBidConditions } from './useBidConditions';

const refused: SubmittedBid = { success: false };
/** Their outcome stands in the modal, not in a toast. */
const toldByModal = ['HIGHEST_BIDDER', 'OUTBID', 'CREDIT_LIMIT'];

/**
 * Bidding from the rows of a list, on one lot at a time. The list holds it: a row may leave the list
 * while its user still bids.
 */
export function useListBidding(rows: LotRows, setError: SetError) {
  const store = useAppStore();
  const readUserId = () => selectUser(store.getState())?.id;
  const { submitBid, resetBid } = useOperations(commonOperations);
  const { getUserBuyingTotal } = useOperations(accountOperations);
  const { canOpenBidModal, prompt } = useBidConditions(setError);
  const [lot, setLot] = useState<Lot>();
  /** The amount that waits for its confirmation. */
  const [userBid, setUserBid] = useState(0);
  const [isCreditLimitShown, setIsCreditLimitShown] = useState(false);
  /** Amounts that were sent without an answer, by lot: nobody knows whether they have arrived. */
  const lostBids = useRef(new Map<string, number>());

  const { run: openBidModal } = useAction(async (wanted: Lot) => {
    if (!(await canOpenBidModal())) return;
    setUserBid(0);
    setLot(wanted);
  });

  const refuse = (type: string, message = mapBidMessageTypes(type)) => {
    setError(mapBidTypesToToaster(type), message);
    return refused;
  };

  /** Asks the house whether a bid without an answer has arrived. */
  const { run: findLostBid, isRunning: isLookingForBid } = useAction(async (on: Lot) => {
    const at = performance.now();
    const { statusCode, body } = await getBiddingLots({ slug: on.meta_slug });
    if (statusCode !== 200) return 'unknown';
    const record = body.lots?.[0];
    const hasArrived = record?.max_bid === lostBids.current.get(on.lot_id);
    lostBids.current.delete(on.lot_id);
    if (!record || !hasArrived) return 'lost';
    rows.tell(on.lot_id, { type: 'record', lot: record, standing: getStanding(record), at });
    setUserBid(0);
    return 'arrived';
  });

  const { run: handleSubmitBid, isRunning: isBiddingLoading } = useAction(
    async (amount: number): Promise<SubmittedBid> => {
      const { currentPrice = 0 } = (lot && rows.get(lot.lot_id)) ?? {};
      if (!lot?.auction_id || !amount || !currentPrice) return refused;
      if (lostBids.current.has(lot.lot_id)) {
        const fate = await findLostBid(lot);
        if (fate !== 'lost') return fate === 'unknown' ? refuse('SERVER_ERROR') : refused;
      }
      const bidderId = readUserId();
      const sentAt = performance.now();
      resetBid();
      const answer = await submitBid(createBidRequest(lot, amount, currentPrice));
      const { success, type = 'SERVER_ERROR', message } = answer;
      // What became of it is no concern of whoever has signed in since.
      if (readUserId() !== bidderId) return refused;
      if (!success) {
        if (type === 'SERVER_ERROR') {
          lostBids.current.set(lot.lot_id, amount);
          findLostBid(lot);
        }
        return refuse(type, message);
      }
      const at = performance.now();
      const state = rows.tell(lot.lot_id, { type: 'bid answered', amount, sentAt, at, answer });
      getUserBuyingTotal();
      setUserBid(0);
      if (type === 'CREDIT_LIMIT') setIsCreditLimitShown(true);
      if (!toldByModal.includes(type)) refuse(type, message);
      return { success: acceptedBids.includes(type), type, userLotType: state?.standing };
    },
  );

  return {
    lot,
    userBid,
    openBidModal,
    closeBidModal: useCallback(() => setLot(undefined), []),
    selectBid: (amount: string) => {
      const { maxBid = 0 } = (lot && rows.get(lot.lot_id)) ?? {};
      setUserBid(Math.max(Number(amount), maxBid));
    },
    handleSubmitBid,
    isBiddingLoading,
    isBiddingDisabled: isLookingForBid,
    prompt,
    isCreditLimitShown,
    hideCreditLimit: useCallback(() => setIsCreditLimitShown(false), []),
  };
}

export type ListBidding = ReturnType<typeof useListBidding>;
