/*
 * Checks that `catchUp` gathers the calls of several cards into one request, and that this request
 * leaves out lots which a list has brought in the meantime. The clock is faked, so the seconds in
 * the table are exact.
 */
import { load } from '../../../api/http/requests';
import { getLotsData } from '../../../api/lots';
import { noteReply } from '../../../utils/lotNews';
import { catchUp } from './askForLots';

jest.mock('../../../api/lots', () => ({ getLotsData: jest.fn() }));

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

/** A list that was asked for now and is answered after that many seconds. */
function loadList(lotIds: string[], seconds: number): void {
  // Taken before the wait: a reply is noted with the time of its question, not of its arrival.
  const askedAt = Date.now();
  const send = async () => {
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
    const lots = lotIds.map((lot_id) => ({ lot_id, status: 'Live', current_price: 10 }));
    noteReply(lots, askedAt);
    return { data: lots, status: 200 } as never;
  };
  load('lots', send, (lots) => lots);
}

test.each([
  ['the rest, when the list is there', 2, ['3', '4'], 2],
  ['all, when the list takes too long', 20, ['1', '2', '3', '4'], 4],
])('cards of a screen that loads its list ask once for %s', async (_what, takes, ids, after) => {
  // The calls of the row before would otherwise still be counted.
  jest.mocked(getLotsData).mockClear();
  loadList(['1', '2'], takes);
  for (const id of ['1', '2', '3', '4']) catchUp(id);
  // The cards wait 1 s, then up to 3 s for the list. A list of 2 s ends that at 2 s, one of 20 s
  // runs into the limit at 1 + 3 = 4 s. One millisecond earlier nothing may have been sent.
  await jest.advanceTimersByTimeAsync(after * 1000 - 1);
  expect(getLotsData).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(jest.mocked(getLotsData).mock.calls).toEqual([
    [{ queryType: 'Featured', id: ids, size: ids.length }],
  ]);
});
