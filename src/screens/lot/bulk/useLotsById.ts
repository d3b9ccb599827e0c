import { useCallback, useState } from 'react';
import { toOutcome } from '../../../api/http/failures';
import { getLotsData } from '../../../api/lots';
import { useLoadWhenShown } from '../../../frame/useAfterGap';
import { createAnswerOrder } from '../../../store/answerOrder';
import type { Lot } from '../../../types/lot';

/** The lots with these ids, loaded again when the ids change and after each gap in live messages. */
export function useLotsById(lotIds: readonly string[]) {
  const [lots, setLots] = useState<Lot[]>();
  const [isFailed, setIsFailed] = useState(false);
  const [answers] = useState(createAnswerOrder);
  // The same lots in another order are no others.
  const wanted = JSON.stringify([...lotIds].sort());

  const load = useCallback(async () => {
    const id: string[] = JSON.parse(wanted);
    if (id.length === 0) return;
    const isInOrder = answers.start();
    const outcome = toOutcome(await getLotsData({ queryType: 'Featured', id }));
    if (!isInOrder()) return;
    setIsFailed(!outcome.ok);
    if (outcome.ok) setLots(outcome.data.body?.lots ?? []);
  }, [wanted, answers]);
  useLoadWhenShown(load);

  return { lots, isFailed, load };
}
