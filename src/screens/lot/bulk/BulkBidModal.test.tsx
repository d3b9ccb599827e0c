/*
 * Checks the offer for a lot as plain numbers, and then the whole way of a bid through the modal
 * with a real store. The second test opens the modal three times over the same store, to add,
 * change and remove one bid. Since `close` is a mock that hides nothing, the test unmounts the
 * modal itself between the rounds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getBiddingLots } from '../../../api/bidding';
import { createStore } from '../../../store/store';
import type { Lot } from '../../../types/lot';
import { BulkBidModal } from './BulkBidModal';
import { getBulkBidOffer } from './bulkBidOffer';

jest.mock('../../../api/bidding');

// Without bids the price itself is enough, while with 3 or an unknown number the minimum is a step
// of 10 above 150. A price of 0 yields a single quick amount, although two are asked for.
test.each([
  [100, 0, 100, [100, 110]],
  [150, 3, 160, [160, 170]],
  [150, undefined, 160, [160, 170]],
  [0, 0, 0, [2]],
])('a lot at %p with %p bids takes %p and offers %p', (price, bids, minimumBid, quickAmounts) => {
  expect(getBulkBidOffer(price, bids, 2)).toEqual({ minimumBid, quickAmounts });
});

test('a bid is queued, changed and taken out again', async () => {
  const store = createStore();
  const queue = () => store.getState().bulkBid.bidQueue;
  const close = jest.fn();
  // The user's maximum of 150 lies above the price of 100, so the form has to start from 150 and
  // refuse 155.
  const lots = [{ lot_id: 'a', max_bid: 150, current_price: 100 }] as Lot[];
  jest.mocked(getBiddingLots).mockResolvedValue({ statusCode: 200, body: { lots } });
  const open = async () => {
    render(
      <Provider store={store}>
        <BulkBidModal lotId="a" lotPrice={100} lotNumberOfBids={2} onClose={close} />
      </Provider>,
    );
    // The form replaces the spinner once the user's own maximum has arrived, so typing has to wait
    // for it.
    await act(async () => {});
  };
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Custom Amount'), text);
  const submit = (title: string) => fireEvent.press(screen.getByText(title));

  await open();
  type('155');
  submit('Add Pending Bid');
  expect(screen.getByText('Please bid at least $160')).toBeTruthy();
  type('170,50');
  submit('Add Pending Bid');
  expect(screen.getByText('Invalid bid, please try again')).toBeTruthy();
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('$170'));
  submit('Add Pending Bid');
  expect(queue()).toEqual([{ lotId: 'a', bidAmount: 170 }]);
  expect(close).toHaveBeenCalledTimes(1);

  // Mounting again makes the form read its first choice from the queue, which is why the button
  // now offers an update.
  screen.unmount();
  await open();
  type('$1,2345');
  expect(screen.getByDisplayValue('$12,345')).toBeTruthy();
  submit('Update Bid');
  expect(queue()).toEqual([{ lotId: 'a', bidAmount: 12345 }]);

  screen.unmount();
  // Nothing is typed this time. The form starts with the queued 12345, and submitting an unchanged
  // amount removes it.
  await open();
  submit('Clear Bid');
  expect(queue()).toEqual([]);
});
