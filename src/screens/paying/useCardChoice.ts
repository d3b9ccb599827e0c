import { useState } from 'react';
import type { SavedCard } from '../../types/account';

/**
 * Which saved card pays: the first, until another is picked. It stays that one when the list is loaded
 * anew, and no other takes its place when it is gone. Held by the page: what shows it comes and goes.
 */
export function useCardChoice(cards: SavedCard[] | undefined) {
  const [chosen, setChosen] = useState<{ id: string; isNew?: boolean }>();
  if (!chosen && cards?.[0]) setChosen({ id: cards[0].id });
  return {
    card: cards?.findLast(({ id }) => id === chosen?.id),
    chooseCard: (id: string, isNew: boolean) => setChosen({ id, isNew }),
    /** A card that was just added needs no CVC. */
    isCvcRequired: !chosen?.isNew,
  };
}
