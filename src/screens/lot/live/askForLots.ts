import { whenAnswered } from '../../../api/http/requests';
import { getLotsData } from '../../../api/lots';
import { isLotKnownSince } from '../../../utils/lotNews';
import { withTimeLimit } from '../../../utils/withTimeLimit';

/** A screen that asks for its lists at the same time learns the same. */
const WAIT = 1000;
/** Its answers may take longer, but nobody looks at old prices for long. */
const PATIENCE = 3000;

const missed = new Map<string, number>();

/** What lots cost by now and when they end. All cards and rows of these lots show the answer. */
export async function askForLots(ids: string[]): Promise<void> {
  if (ids.length === 0) return;
  await getLotsData({ queryType: 'Featured', id: ids, size: ids.length });
}

async function askForMissed(): Promise<void> {
  const lots = [...missed];
  missed.clear();
  await withTimeLimit(whenAnswered(), PATIENCE);
  const unknown = lots.filter(([id, time]) => !isLotKnownSince(id, time - WAIT));
  await askForLots(unknown.map(([id]) => id));
}

/**
 * Messages about a lot may have been missed until now. Unless a list brings the lot meanwhile, it is
 * asked for, together with all others that say so.
 */
export function catchUp(lotId: string): void {
  if (missed.size === 0) setTimeout(askForMissed, WAIT);
  missed.set(lotId, Date.now());
}
