import { useCallback } from 'react';
import { getLots } from '../../../../api/lots';
import { NormalizeSingleItem } from '../../../../api/normalizers/lots';
import { useEachSecond } from '../../../../frame/useEachSecond';
import { useWhileShown } from '../../../../frame/useWhileShown';
import { getSingleLotTimeText } from '../../../../utils/time';
import type { LotRows } from './lotRows';
import type { ShownLot } from './rowState';

const ASK_EVERY_MS = 30_000;
const nothing = () => {};

/**
 * Whether the lot's time is up and the house decides how it goes on. The row asks for the outcome:
 * at once where nobody can go on bidding, and then from time to time.
 */
export function useSettling(rows: LotRows, { lot, lotType, timeStamp }: ShownLot): boolean {
  const { lot_id, meta_slug, number_of_bids } = lot;
  const { isSettling } = useEachSecond(() => {
    const { type } = getSingleLotTimeText(lotType, timeStamp, number_of_bids ?? 0, false);
    return { isSettling: type === 'PROCESSING' };
  });
  const isDecided = number_of_bids !== undefined && number_of_bids < 2;

  useWhileShown(
    useCallback(() => {
      if (!isSettling || !meta_slug) return nothing;
      const reload = async () => {
        const at = performance.now();
        const record = NormalizeSingleItem(await getLots([meta_slug]));
        if (record) rows.tell(lot_id, { type: 'record', lot: record, at });
      };
      if (isDecided) reload();
      const timer = setInterval(reload, ASK_EVERY_MS);
      return () => clearInterval(timer);
    }, [rows, isSettling, isDecided, lot_id, meta_slug]),
  );
  return isSettling;
}
