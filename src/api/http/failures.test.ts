/*
 * Checks how `toOutcome` tells a usable answer from a failed one: a mark left by `asFailed`
 * decides first, then the answer's own status or `success`, so an empty list is data unless it is
 * marked.
 */
import { asFailed, toOutcome } from './failures';

test.each([
  ['a user without orders', [], 'ok'],
  ['orders that were not loaded', asFailed([]), 'unanswered'],
  ['a user without cards', { statusCode: 400, body: [] }, 'ok'],
  ['cards that the service keeps back', { statusCode: 400 }, 'refused'],
  ['offers that were not loaded', asFailed({ statusCode: 0, offers: [] }), 'unanswered'],
  ['a list that tells no status', { body: { lots: [] } }, 'ok'],
  ['a change that was not made', { success: false }, 'refused'],
  ['a refusal without a status of its own', asFailed({ order: '1' }, 'refused'), 'refused'],
])('%s', (_, answer, outcome) => {
  expect(toOutcome(answer)).toEqual(
    outcome === 'ok' ? { ok: true, data: answer } : { ok: false, reason: outcome },
  );
});
