/*
 * Walks through a whole offer of $800, from the amount to the refusal for a missing tax number,
 * once with a balance that covers part of it and once with one that covers it all. Holder stands
 * in for the page: it keeps the balance and the result in state and feeds them back to the
 * checkout as props.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MakeOfferStatus } from '../../../api/enums';
import { settle } from '../../../testing/settle';
import { show } from '../../../testing/show';
import type { SavedCard } from '../../../types/account';
import { MakeOfferCheckout } from './MakeOfferCheckout';

// Paying with the balance is switched off for now.
jest.mock('../../../flags/useDecision', () => {
  // The real module stays in place except for its default export.
  const actual = jest.requireActual('../../../flags/useDecision');
  // The mocked hook ignores which flag is asked for, so the flags for card fees read as enabled
  // too.
  const enabled = { ...actual.decide('checkout_pay_with_balance').decision, enabled: true };
  return { ...actual, __esModule: true, default: () => ({ decision: enabled }) };
});

const card: SavedCard = {
  id: 'pm_visa',
  card: { brand: 'visa', last4: '4242', exp_month: 8, exp_year: 2030 },
};
const submitOffer = jest.fn();

/** The balance is known once the payment step has asked for it. */
function Holder({ balance }: { balance: number }) {
  const [accountBalance, setAccountBalance] = useState(0);
  const [result, setResult] = useState<MakeOfferStatus>();
  // The outer function is the initializer of useState, which keeps the inner one the same between
  // renders. The payment step loads again whenever this function changes.
  const [getTransactions] = useState(() => async () => setAccountBalance(balance));
  const payment = {
    accountBalance,
    getTransactions,
    card,
    chooseCard: jest.fn(),
    cardDetails: [card],
    getPaymentData: async () => true,
  };
  return (
    <MakeOfferCheckout
      isVisible
      listingPrice={1000}
      offersRemaining={5}
      payment={payment}
      defaultCard={card}
      onClickPayment={async () => true}
      submitOffer={(...offer) => {
        // Records the offer for the assertion, then answers as the server would, which moves the
        // modal on.
        submitOffer(...offer);
        setResult(MakeOfferStatus.unverifiedTIN);
      }}
      isSending={false}
      result={result}
      forgetResult={() => setResult(undefined)}
      closeModal={jest.fn()}
      openBuyNowModal={jest.fn()}
    />
  );
}

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

// Of 800, a balance of 350 leaves $450.00 for the card. A balance of 5,000 gives just the 800
// needed and leaves no card row.
test.each([
  [350, 'Use $350.00 of your $350.00 Velmor balance', '$450.00', 350],
  [5000, 'Use $800.00 of your $5,000.00 Velmor balance', undefined, 800],
])('a balance of %d pays what it can of an offer', async (balance, label, rest, used) => {
  show(<Holder balance={balance} />);
  fireEvent.changeText(screen.getByPlaceholderText('Opening Offer'), '800');
  await press('Continue');
  await screen.findByText(label);
  await press('Review Offer');
  if (rest) screen.getByText(rest);
  else expect(screen.queryByText('Payment Method')).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Agree & Make Offer');
  // The last argument is the part taken from the balance: 350 or 800.
  expect(submitOffer).toHaveBeenLastCalledWith(800, 'pm_visa', true, used);
  screen.getByRole('button', { name: 'Complete Form' });
});
