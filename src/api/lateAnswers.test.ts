/*
 * Checks what callers see when a live message or a change of the user's own overtakes an answer
 * that is still on its way. `holdNext` fixes that order: a test starts a call, waits for
 * `arrived`, lets the newer event happen and only then calls `release`. The last replies and
 * messages about lots are shared through `lotNews`, so each test uses a lot id of its own there.
 */
import { findKnownLot, noteMessage } from '../utils/lotNews';
import { apiClient } from './http/client';
import { getLots } from './lots';
import { answerJson, startService } from './testing/service';
import { addToWatchList, getWatchlistLots } from './watchList';

jest.mock('axios', () => jest.requireActual('../../node_modules/axios/dist/node/axios.cjs'));

let service: Awaited<ReturnType<typeof startService>>;

beforeAll(async () => {
  service = await startService(apiClient);
});
afterAll(() => service.stop());

/** Answers the next request only when it is told to, and all others at once. */
function holdNext(lateAnswer: unknown, otherAnswer: unknown) {
  let release = () => {};
  const arrived = new Promise<void>((resolve) => {
    service.answer = (reply, request) => {
      // Swapped before the held request is answered, so that a second request sent meanwhile, or
      // after the release, doesn't wait too.
      service.answer = answerJson(otherAnswer);
      release = () => answerJson(lateAnswer)(reply, request);
      resolve();
    };
  });
  // `release` is replaced once the request arrives. Returning it directly would hand out the empty
  // function it starts as.
  return { arrived, release: () => release() };
}

test('a late answer puts no old price over a newer live one', async () => {
  const lots = [{ lot_id: '1', status: 'Live', current_price: 100, end_timestamp: '2030-01-01' }];
  const late = holdNext({ statusCode: 200, body: { lots } }, {});
  const answer = getLots(['one']);
  await late.arrived;
  // `sentAt` counts whole milliseconds; the pause puts the messages clearly after it.
  await new Promise((resolve) => setTimeout(resolve, 5));
  noteMessage({ type: 'BID_UPDATE', lot_id: '1', bid: 150 });
  noteMessage({ type: 'EXTENDED_BIDDING', lot_id: '1', new_end_timestamp: '2030-01-01T00:30' });
  late.release();
  expect((await answer).body?.lots).toEqual([
    {
      lot_id: '1',
      status: 'Extended_Bidding',
      current_price: 150,
      end_timestamp: '2030-01-01T00:30',
    },
  ]);
});

test('a page that opens a lot finds what its list and later messages told, but no bids of one’s own', async () => {
  const lot = { lot_id: '2', meta_slug: 'two', status: 'Live', current_price: 100 };
  service.answer = answerJson({ statusCode: 200, body: { lots: [{ ...lot, max_bid: 900 }] } });
  await getLots(['two']);
  noteMessage({ type: 'BID_UPDATE', lot_id: '2', bid: 150 });
  // The live 150 replaces the listed 100, and `max_bid` is gone.
  expect(findKnownLot('two')).toEqual({ ...lot, current_price: 150 });

  const sold = { ...lot, status: 'Completed_Sold', current_price: 183 };
  service.answer = answerJson({ statusCode: 200, body: { lots: [sold] } });
  await getLots(['two']);
  expect(findKnownLot('two')).toBeUndefined();
});

test('a watch list that was asked for before a star was pressed is asked for again', async () => {
  const list = (...lots: string[]) => ({ statusCode: 200, body: { lots } });
  // The held list is empty and the next one holds the lot, so only a second request can give
  // `['1']`.
  const late = holdNext(list(), list('1'));
  const answer = getWatchlistLots({ responseType: 'Id' });
  await late.arrived;
  await addToWatchList('1');
  late.release();
  expect((await answer).body.lotIds).toEqual(['1']);
});
