/*
 * Checks the list of billing adjustments and the coupon form through what a buyer reads and
 * presses. The API's coupon check is mocked, so each case sets the answer itself. One table drives
 * the form through an accepted answer and three refused ones, with the same steps up to the press.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { validateCoupon } from '../../../../api/orders/checkout';
import { BillingSummaryAdjustments } from './BillingSummaryAdjustments';
import { CouponForm } from './CouponForm';

jest.mock('../../../../api/orders/checkout');

test('adjustments show when asked for, coupons last, and a coupon goes by its code', () => {
  const remove = jest.fn();
  render(
    <BillingSummaryAdjustments
      adjustments={[
        { category: 'coupon', amount: -10, metadata: { couponCode: 'Welcome10' } },
        { category: 'credits', amount: -15 },
        { category: 'gift', amount: 0 },
        { category: 'lot', amount: undefined as unknown as number },
      ]}
      adjustmentsTotal={-25}
      shouldExpand
      removeCoupon={remove}
    />,
  );
  // Even with `shouldExpand` set, the rows are absent until the heading is pressed.
  expect(screen.queryByText('Credits')).toBeNull();
  fireEvent.press(screen.getByText('Adjustments'));
  // Picks titles and amounts in the order they are rendered. 'Lot' is in the pattern so that a row
  // for the adjustment without an amount would be caught, whereas the gift of 0 must appear as
  // 'Other' with '$0.00'.
  const texts = screen.getAllByText(/^(Credits|Other|Lot|WELCOME10|-?\$.*)$/);
  expect(texts.map(({ props }) => props.children)).toEqual([
    '-$25.00',
    'Credits',
    '-$15.00',
    'Other',
    '$0.00',
    'WELCOME10',
    '-$10.00',
  ]);
  // The list shows the code in capitals, but the button's name and the callback keep the spelling
  // that came with the order.
  fireEvent.press(screen.getByRole('button', { name: 'Remove Welcome10' }));
  expect(remove).toHaveBeenCalledWith('Welcome10');
});

// Each case has a name, the code typed, the answer and whether it is accepted. 'OLD' is valid but
// brings no discounts, so it is refused like the others.
test.each([
  ['a good code', 'TEN', { isValid: true, discounts: [{ amount: 10 }] }, true],
  ['one that was applied before', 'OLD', { isValid: true }, false],
  ['an unknown code', 'NO', { isValid: false }, false],
  ['a failed check', 'TEN', {}, false],
])('%s', async (_, code, answer, isAccepted) => {
  jest.mocked(validateCoupon).mockResolvedValue(answer);
  const apply = jest.fn();
  const form = (triggerReset?: string) => (
    <CouponForm
      lotIds={['a']}
      applicableCoupons={[{ code: 'OLD' }]}
      setApplicableCoupons={apply}
      triggerReset={triggerReset}
    />
  );
  const { rerender } = render(form());
  const button = screen.getByRole('button', { name: 'Apply Promo Code' });
  const field = screen.getByLabelText('Promo Code');
  expect(button).toBeDisabled();
  fireEvent.changeText(field, code);
  fireEvent.press(button);
  expect(validateCoupon).toHaveBeenLastCalledWith(['a'], code);
  if (isAccepted) {
    // The new coupon goes behind those already there, and its value 10 is the amount of the
    // answer's discount.
    await waitFor(() =>
      expect(apply).toHaveBeenCalledWith([{ code: 'OLD' }, { code: 'TEN', value: 10 }]),
    );
    // The accepted code stays there, and only another one can be applied.
    rerender(form('again'));
    expect(button).toBeDisabled();
    fireEvent.changeText(field, 'NEXT');
    expect(button).toBeEnabled();
    return;
  }
  await screen.findByText('The promo code is invalid or expired');
  expect(button).toBeDisabled();
  // One more character makes another code, such as 'NO2', so the message goes and the button works
  // again.
  fireEvent.changeText(field, `${code}2`);
  expect(screen.queryByText('The promo code is invalid or expired')).toBeNull();
  expect(button).toBeEnabled();
  expect(apply).not.toHaveBeenCalled();
});
