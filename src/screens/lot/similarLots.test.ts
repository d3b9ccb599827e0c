/*
 * Checks that the search text follows the order of the fields, skips null, empty and missing
 * values, and ignores properties that aren't among the fields.
 */
import { getKeywordsForSimilarLots } from './similarLots';

test.each([
  [{ title: 'Rookie Card', player: null, team: '', grade: 9, other: 'x' }, 'Rookie Card 9'],
  [{ other: 'x' }, ''],
  [undefined, ''],
])('lots like %j are searched by "%s"', (lot, keyword) => {
  const fields = ['title', 'player', 'team', 'season', 'grade'];
  expect(getKeywordsForSimilarLots(fields, lot)).toBe(keyword);
});
