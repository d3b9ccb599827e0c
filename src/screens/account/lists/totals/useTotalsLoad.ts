import { useCallback } from 'react';
import { useLoadWhenShown } from '../../../../frame/useAfterGap';
import { useAskRepeatedly } from '../../../../frame/useAskRepeatedly';
import { useWhileShown } from '../../../../frame/useWhileShown';
import type { LotRows } from '../row/lotRows';

/** One request for all that changes until then. */
const WAIT = 3000;

/** Rows that aren't drawn tell nothing. */
const ASK_EVERY_MS = 30_000;

/**
 * Loads totals when their page is shown, after its rows have changed, and from time to time. Keep
 * `load` stable.
 */
export function useTotalsLoad(load: () => void, rows: LotRows): void {
  useLoadWhenShown(load);
  useAskRepeatedly(true, load, ASK_EVERY_MS);
  useWhileShown(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const end = rows.follow(() => {
        timer ??= setTimeout(() => {
          timer = undefined;
          load();
        }, WAIT);
      });
      return () => {
        clearTimeout(timer);
        end();
      };
    }, [load, rows]),
  );
}
