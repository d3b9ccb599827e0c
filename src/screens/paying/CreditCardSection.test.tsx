/*
 * Runs CreditCardSection with the real useCardChoice and checks that the card on show is the one
 * that pays. Page holds the state that the section expects from its parent and prints the paying
 * card's id, which paying() reads back. The card list changes only through rerender, because
 * getPaymentData never settles.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { SavedCard } from '../../types/account';
import { CreditCardSection } from './CreditCardSection';
import { useCardChoice } from './useCardChoice';

/**
 * The name has to begin with "mock": Jest lifts jest.mock above the imports and lets its factory
 * use only such outer variables. It returns undefined, so the form renders null, and its recorded
 * props let a test call cardAdded itself.
 */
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

// Still loading: the tests hand in what the list holds.
const getPaymentData = () => new Promise(() => undefined);

/** A page that holds the choice. */
function Page({ cards, isActive = true }: { cards?: SavedCard[]; isActive?: boolean }) {
  const { card, chooseCard } = useCardChoice(cards);
  const [isAddingCard, setIsAddingCard] = useState<boolean>();
  return (
    <>
      <Text testID="paying">{card?.id}</Text>
      <CreditCardSection
        cardDetails={cards}
        getPaymentData={getPaymentData}
        isActive={isActive}
        {...{ card, chooseCard, isAddingCard, setIsAddingCard }}
      />
    </>
  );
}
const paying = () => screen.getByTestId('paying').props.children;

test('the card shown is the one that pays: the first, then the picked one, whatever loads', () => {
  const { rerender } = render(<Page cards={[visa, amex]} />);
  screen.getByText('visa... 4242');
  expect(paying()).toBe('pm_visa');

  fireEvent.press(screen.getByText('Edit'));
  fireEvent.press(screen.getByRole('button', { name: 'Select amex 4242' }));
  screen.getByText('amex... 4242');
  expect(paying()).toBe('pm_amex');

  // Another way to pay was chosen for a while, and the cards came anew.
  rerender(<Page cards={[visa, amex]} isActive={false} />);
  // The list comes back with a new card in front and amex as a copy, so the choice must be kept by
  // id, not by position or object.
  rerender(<Page cards={[jcb, visa, { ...amex }]} />);
  screen.getByText('amex... 4242');
  expect(paying()).toBe('pm_amex');
});

// Nobody picked visa; it paid as the first in the list. When it goes, the section offers the list
// again instead of moving on to amex.
test('a card that is gone is not paid with, and no other one takes its place', () => {
  const { rerender } = render(<Page cards={[visa, amex]} />);
  rerender(<Page cards={[amex]} />);
  expect(paying()).toBeUndefined();
  screen.getByRole('button', { name: 'Select amex 4242' });
});

test('who has no card can add one, which pays as soon as the list holds it', () => {
  const { rerender } = render(<Page cards={[]} />);
  // Without a card the section is open from the start. Close can't shut it, since no card is there
  // to show, so the link for a new one remains.
  fireEvent.press(screen.getByText('Close'));
  fireEvent.press(screen.getByText('Add New Payment Method'));
  const { isVisible, cardAdded } = mockForm.mock.lastCall?.[0] ?? {};
  expect(isVisible).toBe(true);
  // The id is chosen before the list holds it. Nothing pays until pm_jcb arrives, and then it goes
  // before visa, although visa comes first.
  act(() => cardAdded('pm_jcb'));
  expect(paying()).toBeUndefined();
  rerender(<Page cards={[visa, jcb]} />);
  screen.getByText('jcb... 4242');
  expect(paying()).toBe('pm_jcb');
});

// Each row gives the card's data, the text when it is the chosen card, and the text in the list.
// The second has a month but no year, so neither place may show half a date.
test.each([
  [{ brand: 'visa' }, 'visa', 'visa'],
  [{ last4: '4242', exp_month: 8 }, '... 4242', '...4242'],
  [{ exp_month: 8, exp_year: 2030 }, 'Exp 8/2030', '8/2030'],
])('of a card, what is known shows: %j', (card, chosen, listed) => {
  render(<Page cards={[{ id: 'pm_some', card }]} />);
  screen.getByText(chosen);
  fireEvent.press(screen.getByText('Edit'));
  screen.getByText(listed);
  expect(screen.queryByText(/undefined/)).toBeNull();
});
