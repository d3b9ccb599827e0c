import { getLotsData } from '../../../api/lots';
import { isLotKnownSince } from '../../../utils/lotNews';

/** A list that loads at the same time tells the same. */
const WAIT = 1000;

const missed = new Map<string, number>();

/** What lots cost by now and when they end. All cards and rows of these lots show the answer. */
export async function askForLots(ids: string[]): Promise<void> {
  if (ids.length === 0) return;
  await getLotsData({ queryType: 'Featured', id: ids, size: ids.length });
}

function askForMissed(): void {
  const ids = [...missed].filter(([id, time]) => !isLotKnownSince(id, time - WAIT));
  missed.clear();
  askForLots(ids.map(([id]) => id));
}

/**
 * Messages about a lot may have been missed until now. Unless a list brings the lot meanwhile, it is
 * asked for, together with all others that say so.
 */
export function catchUp(lotId: string): void {
  if (missed.size === 0) setTimeout(askForMissed, WAIT);
  missed.set(lotId, Date.now());
}
