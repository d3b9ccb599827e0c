import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { SavedCard } from '../../types/account';
import { CreditCardSection } from './CreditCardSection';

const mockForm = jest.fn();
jest.mock('./PaymentForm', () => ({
  PaymentForm: (props: object) => mockForm(props) ?? null,
}));

const makeCard = (brand: string): SavedCard => ({
  id: `pm_${brand}`,
  card: { brand, last4: '4242', exp_month: 8, exp_year: 2030 },
});
const [visa, amex, jcb] = ['visa', 'amex', 'jcb'].map(makeCard) as [
  SavedCard,
  SavedCard,
  SavedCard,
];

const [setDefaultCard, setPaymentId] = [jest.fn(), jest.fn()];
// Still loading: the tests hand in what the list holds.
const getPaymentData = () => new Promise(() => undefined);

const section = (cardDetails?: SavedCard[], change = {}) => (
  <CreditCardSection
    cardDetails={cardDetails}
    getPaymentData={getPaymentData}
    isActive
    setDefaultCard={setDefaultCard}
    setPaymentId={setPaymentId}
    {...change}
  />
);
const reported = () => [setDefaultCard.mock.lastCall?.[0]?.id, setPaymentId.mock.lastCall?.[0]];

test('the card shown is the one reported: the first, then the picked one, whatever loads', () => {
  const { rerender } = render(section([visa, amex]));
  screen.getByText('visa... 4242');
  expect(reported()).toEqual(['pm_visa', 'pm_visa']);

  fireEvent.press(screen.getByText('Edit'));
  fireEvent.press(screen.getByRole('button', { name: 'Select amex 4242' }));
  screen.getByText('amex... 4242');
  expect(reported()).toEqual(['pm_amex', 'pm_amex']);

  // Another way to pay was chosen for a while, and the cards came anew.
  setPaymentId('');
  rerender(section([visa, amex], { isActive: false }));
  rerender(section([jcb, visa, { ...amex }]));
  screen.getByText('amex... 4242');
  expect(reported()).toEqual(['pm_amex', 'pm_amex']);
});

test('a card that is gone is not paid with, and no other one takes its place', () => {
  const { rerender } = render(section([visa, amex]));
  rerender(section([amex]));
  expect(reported()).toEqual([undefined, '']);
  screen.getByRole('button', { name: 'Select amex 4242' });
});

test('who has no card can add one, which pays as soon as the list holds it', () => {
  const { rerender } = render(section([]));
  fireEvent.press(screen.getByText('Close'));
  fireEvent.press(screen.getByText('Add New Payment Method'));
  const { isVisible, cardAdded } = mockForm.mock.lastCall?.[0] ?? {};
  expect(isVisible).toBe(true);
  act(() => cardAdded('pm_jcb'));
  expect(reported()).toEqual([undefined, '']);
  rerender(section([visa, jcb]));
  screen.getByText('jcb... 4242');
  expect(reported()).toEqual(['pm_jcb', 'pm_jcb']);
});
