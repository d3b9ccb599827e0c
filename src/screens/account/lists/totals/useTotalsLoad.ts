import { useCallback } from 'react';
import { useLoadWhenShown } from '../../../../frame/useAfterGap';
import { useWhileShown } from '../../../../frame/useWhileShown';
import type { LotRows } from '../row/lotRows';

/** One request for all that changes until then. */
const WAIT = 3000;

/** Loads totals when their page is shown, and after their rows have changed. Keep `load` stable. */
export function useTotalsLoad(load: () => void, rows: LotRows): void {
  useLoadWhenShown(load);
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
