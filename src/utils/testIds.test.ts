/*
 * Checks that formatTestId lowercases ids and never merges neighbouring separators.
 */
import { formatTestId } from './testIds';

test('each blank, tab and underscore of a test id becomes a dash of its own', () => {
  expect(formatTestId('Bid  Now\tLot_12')).toBe('bid--now-lot-12');
});
