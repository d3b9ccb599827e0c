import type { Lot } from '../../types/lot';

/** What makes lots alike. */
export const similarLotFields = [
  'title',
  'sub_category',
  'player',
  'season',
  'sport',
  'team',
  'manufacturer',
  'grade',
  'set',
  'player_subject',
] as const satisfies (keyof Lot)[];

/** The search text for lots like this one, made of those of the fields that it has. */
export function getKeywordsForSimilarLots(fields: readonly string[], lot?: object): string {
  const values = new Map<string, unknown>(Object.entries(lot ?? {}));
  return fields
    .map((field) => String(values.get(field) ?? '').trim())
    .filter(Boolean)
    .join(' ');
}
