/*
 * Checks what a bidder hears of a bid of 200, running the real hook, state and sending code over a
 * mocked bidding API. A test opens a page on one lot, sets the answer to the bid and the reply
 * about the user's own bids, places the bid and reads the toast. The first tests let that reply
 * come at once; the later group holds it back under fake timers, to look at the time in which an
 * outcome is still open. The toast host, the session and the mocks are shared, so they are put
 * back around each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getBiddingLots, submitBid } from '../../../api/bidding';
import { asFailed } from '../../../api/http/failures';
import { unknownOutcome } from '../../../auth/session/useOutcome';
import { closeSession, openSession } from '../../../platform/identity/sessionEntries';
import { makeLot } from '../../../testing/lots';
import { buyer, show } from '../../../testing/show';
import type { BidResult } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { addToastHost, getToastFor, hideToast } from '../../../ui/orv/toasts/showToast';
import { type BiddingState, nothingKnown } from './biddingState';
import { createBidding, useBiddingState } from './createBidding';
import { getUserLotType } from './getUserLotType';
import { LotBidModal } from './LotBidModal';
import { usePlaceBid } from './usePlaceBid';

jest.mock('../../../api/bidding');

type Answer = Awaited<ReturnType<typeof getBiddingLots>>;

/**
 * `loadBidRecord` reads only the first lot of a reply. A maximum of 200 proves that the bid of 200
 * has arrived, while 150 stems from an earlier one.
 */
const holds = (max_bid: number, bidding_status: Lot['bidding_status']): Answer => ({
  statusCode: 200,
  body: { lots: [makeLot({ max_bid, bidding_status })] },
});
/**
 * A failed reply gives no record at all and leaves the state as it was, unlike a good reply
 * without lots, which counts as an empty record.
 */
const silence: Answer = asFailed({ statusCode: 400, body: { lots: [] } });
const error: BidResult = { statusCode: 400, message: '', type: 'SERVER_ERROR' };
const lost: BidResult = { ...error, failure: 'lost' };
const judged = (type: string): BidResult => ({
  statusCode: 200,
  message: '',
  type,
  bidAmount: 110,
});

const host = Symbol('test');
let removeHost: () => void;
/**
 * The page sets it anew whenever it renders, so a test calls what the hook gave last.
 */
let place: ReturnType<typeof usePlaceBid>;

interface PageProps {
  bidding: ReturnType<typeof createBidding>;
  hasWindow?: boolean;
}

function Page({ bidding, hasWindow }: PageProps) {
  const readUserLotType = (state: BiddingState) => getUserLotType(state, { userId: buyer.id });
  place = usePlaceBid({ bidding, readUserLotType });
  const state = useBiddingState(bidding);
  // Without the window a test calls `submitBid` itself and says by its second argument whether a
  // window counts as shown.
  return hasWindow ? (
    <LotBidModal
      {...place}
      state={state}
      userLotType={readUserLotType(state)}
      selectBid={(amount) => {
        bidding.tell({ type: 'amount chosen', amount: Number(amount), at: performance.now() });
      }}
      onClose={jest.fn()}
    />
  ) : null;
}

function open(hasWindow = false) {
  const bidding = createBidding('lot-1', nothingKnown);
  // `sendBid` refuses to send without a lot and a price, so the lot has to be there before the
  // first bid.
  bidding.tell({ type: 'lot loaded', lot: makeLot(), at: 0 });
  show(<Page bidding={bidding} hasWindow={hasWindow} />, { user: buyer });
  removeHost = addToastHost(host);
  return bidding;
}

/** Bids 200, and gives whether that counts and the toast that tells of it. */
async function bid(isWindowShown = true) {
  let outcome: unknown;
  // This waits until the bid has its outcome, so the toast is read afterwards. It would hang on a
  // bid whose outcome needs a record that is held back; such tests start the bid without awaiting
  // it.
  await act(async () => {
    outcome = await place.submitBid(200, () => isWindowShown);
  });
  return { ...(outcome as { success: boolean }), told: getToastFor(host)?.text1 };
}

beforeEach(() => {
  // A reset also drops answers queued for one call that a test left unused, which the next test
  // would get otherwise.
  jest.mocked(submitBid).mockReset();
  jest.mocked(getBiddingLots).mockReset();
});
afterEach(() => {
  // A test may have closed the session in the middle of its bid, and the next one needs a
  // signed-in buyer.
  openSession();
  act(() => {
    hideToast();
    removeHost();
  });
});

const { title: unknown } = unknownOutcome;
const leading = 'You are the highest bidder';
const invalid = 'Invalid bid. Please refresh and try again.';
const sorry = 'Sorry, there was an error on our end. Please try again.';

// The rows give the answer to the bid, the reply about the user's own bids and the toast that must
// follow. In the last one the bid leads at first, but as no window is shown, the hook waits for
// the record, finds the user outbid and tells that instead.
test.each<[string, BidResult, Answer, string]>([
  ['without an answer that has arrived', lost, holds(200, 'winning'), leading],
  ["without an answer that isn't there yet", lost, holds(150, 'outbid'), unknown],
  ['without an answer, where the house is silent', lost, silence, unknown],
  ['that the house failed at', error, holds(150, 'outbid'), sorry],
  ['that the house failed at, but holds', error, holds(200, 'outbid'), "You've Been Outbid"],
  ['that was refused', { ...error, failure: 'refused' }, silence, sorry],
  ['that is invalid', judged('INVALID'), holds(150, 'winning'), invalid],
  ['that is invalid, where the house is silent', judged('INVALID'), silence, invalid],
  [
    'that is invalid as the house has it already',
    judged('INVALID'),
    holds(200, 'winning'),
    leading,
  ],
  [
    'that leads, until a rival bids more',
    judged('HIGHEST_BIDDER'),
    holds(200, 'outbid'),
    "You've Been Outbid",
  ],
])('whoever has left hears of a bid %s', async (_, answer, record, told) => {
  open();
  jest.mocked(submitBid).mockResolvedValue(answer);
  jest.mocked(getBiddingLots).mockResolvedValue(record);
  expect((await bid(false)).told).toBe(told);
});

test('nobody looks for a bid as a guest: it may have arrived', async () => {
  open();
  // The session ends before the answer is there, so the search already finds the sender gone and
  // must not ask for anybody's bids.
  jest.mocked(submitBid).mockImplementation(async () => {
    closeSession();
    return error;
  });
  expect((await bid()).told).toBe(unknown);
  expect(getBiddingLots).not.toHaveBeenCalled();
});

describe('while the house takes long to tell of the own bids', () => {
  let tellRecord = (_: Answer) => {};
  beforeEach(() => {
    jest.useFakeTimers();
    // Only the first request hangs until `tellRecord` is called. Later ones get what a test sets
    // for them, so a second bid can finish while the first is still open.
    jest.mocked(getBiddingLots).mockReturnValueOnce(
      new Promise((resolve) => {
        tellRecord = resolve;
      }),
    );
  });
  afterEach(() => jest.useRealTimers());

  test('the next bid goes out at once, and is the only one that tells', async () => {
    open();
    jest.mocked(submitBid).mockResolvedValueOnce(lost);
    let first: unknown;
    await act(async () => {
      place
        .submitBid(200, () => true)
        .then((outcome) => {
          first = outcome;
        });
    });
    jest.mocked(submitBid).mockResolvedValueOnce(judged('HIGHEST_BIDDER'));
    jest.mocked(getBiddingLots).mockResolvedValue(holds(200, 'winning'));
    expect(await bid()).toMatchObject({ success: true, told: undefined });
    expect(submitBid).toHaveBeenCalledTimes(2);
    // Three seconds are past the two after which an open outcome is told, but within the ten that
    // a record may take. The older bid must stay silent, as it is no longer the newest.
    await act(() => jest.advanceTimersByTimeAsync(3_000));
    expect(getToastFor(host)).toBeNull();
    await act(async () => tellRecord(holds(200, 'winning')));
    // The record would prove the first bid, yet a newer one has gone out, so `findOutcome` gives
    // nothing and the hook answers with a plain refusal.
    expect(first).toEqual({ success: false });
  });

  test('that nobody knows the outcome of a bid is told until the next one has its own', async () => {
    open();
    jest.mocked(submitBid).mockResolvedValueOnce(lost);
    await act(async () => {
      place.submitBid(200, () => true);
      await jest.advanceTimersByTimeAsync(3_000);
    });
    expect(getToastFor(host)?.text1).toBe(unknown);
    jest.mocked(submitBid).mockResolvedValueOnce(judged('HIGHEST_BIDDER'));
    jest.mocked(getBiddingLots).mockResolvedValue(holds(200, 'winning'));
    // The answer to the second bid takes back the toast of the first. Its own success raises none
    // here, because the window is shown and tells it.
    expect(await bid()).toMatchObject({ success: true, told: undefined });
  });

  const field = () => screen.getByPlaceholderText('Amount in $');
  const press = (title: string) => fireEvent.press(screen.getByText(title));
  test.each([
    ['chosen', () => press('Bid $225'), () => screen.getByText('Confirm Your Bid')],
    ['typed', () => fireEvent.changeText(field(), '9'), () => screen.getByDisplayValue('9')],
  ])('what was %s since a bid went out outlasts its outcome', async (_, goOn, getNext) => {
    const bidding = open(true);
    // Whoever hears of a rival meanwhile may not lead any more: the window waits for the record.
    jest.mocked(submitBid).mockImplementation(async () => {
      const news = { type: 'OUTBID', lot_id: '1', bid: 105 } as const;
      // Being outbid is heard after the sending, so the hook waits for the record although the
      // answer says that the bid leads. That wait is the gap in which the user goes on.
      bidding.tell({ type: 'message', news, at: performance.now() });
      return judged('HIGHEST_BIDDER');
    });
    fireEvent.changeText(field(), '200');
    press('Place Bid');
    await act(async () => press('Confirm Your Bid'));
    goOn();
    // When the record ends the wait, the old bid's outcome must not wipe out the new choice or the
    // typed text.
    await act(async () => tellRecord(holds(200, 'winning')));
    expect(getNext()).toBeOnTheScreen();
  });

  test('a bid that it calls invalid may still be one that it holds', async () => {
    open();
    jest.mocked(submitBid).mockResolvedValue(judged('INVALID'));
    jest.mocked(getBiddingLots).mockResolvedValue(holds(200, 'winning'));
    let outcome: unknown;
    await act(async () => {
      place
        .submitBid(200, () => true)
        .then((answer) => {
          outcome = answer;
        });
      await jest.advanceTimersByTimeAsync(3_000);
    });
    // An invalid bid counts as open while the record is missing, so the toast says that nobody
    // knows yet.
    expect(getToastFor(host)?.text1).toBe(unknown);
    await act(async () => tellRecord(holds(200, 'winning')));
    // The held maximum of 200 covers the bid and the record says that it is winning, so the
    // refusal turns into a success.
    expect(outcome).toMatchObject({ success: true, type: 'HIGHEST_BIDDER' });
  });
});
