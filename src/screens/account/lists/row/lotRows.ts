import { useState, useSyncExternalStore } from 'react';
import type { Lot } from '../../../../types/lot';
import type { UserLotType } from '../../../../utils/lotStates';
import { deepEqual } from '../../../../utils/objects';
import { type RowEvent, type RowState, rowAfter, type ShownLot, startRow } from './rowState';

const toShown = ({ recordAt: _, newsAt: __, outbid: ___, ...shown }: RowState): ShownLot => shown;

/**
 * What the rows of a list know of their lots. It outlives rows that are scrolled away, and news of a
 * lot redraws that lot's row alone.
 */
function createLotRows() {
  const states = new Map<string, RowState>();
  /** They stay the same until there is something else to see. */
  const shownLots = new Map<string, ShownLot>();
  const listeners = new Set<() => void>();
  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    get: (lotId: string) => states.get(lotId),
    /** A lot that is new to the list starts as it was loaded. */
    open(lot: Lot, standing?: UserLotType): ShownLot {
      const known = shownLots.get(lot.lot_id);
      if (known) return known;
      const state = startRow(lot, standing);
      states.set(lot.lot_id, state);
      const shown = toShown(state);
      shownLots.set(lot.lot_id, shown);
      return shown;
    },
    /** Gives the state after the event. Lots that no row has shown yet have none. */
    tell(lotId: string, event: RowEvent): RowState | undefined {
      const before = states.get(lotId);
      const state = before && rowAfter(before, event);
      if (!state || state === before) return state;
      states.set(lotId, state);
      const shown = toShown(state);
      if (deepEqual(shown, shownLots.get(lotId) ?? {})) return state;
      shownLots.set(lotId, shown);
      for (const listener of [...listeners]) listener();
      return state;
    },
  };
}

export type LotRows = ReturnType<typeof createLotRows>;

export function useLotRows(): LotRows {
  return useState(createLotRows)[0];
}

export function useRowState(rows: LotRows, lot: Lot, standing?: UserLotType): ShownLot {
  return useSyncExternalStore(rows.subscribe, () => rows.open(lot, standing));
}
